namespace Brondelix.Content;

/// The list of levels: paper tags at the title.
static class LevelTags
{
    static readonly SceneObject tag = Template("Tag").AsTag(null).Quiet();

    public static void Hang(PlayerUI ui)
    {
        var menus = ui.Object.Part("Levels");
        var title = menus.Page(BackButtonOverrideAndroid.TitleMenuName);
        var tags = title.Sliding(-420, 0).Part("Tags").Column(12);
        tags.Get<CanvasRect>().HangAt(0, 0, new(64, 64));
        title.With<LoadMenu>(m => (m.loadButton, m.content) = (tag, tags.Transform));
        menus.With<LevelList>(l => l.title = title.Get<LoadMenu>());
    }
}
