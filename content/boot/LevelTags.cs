namespace Brondelix.Content;

/// The list of levels: paper tags at the title.
static class LevelTags
{
    static readonly SceneObject tag = Template("Tag").AsTag(null, width: 400, icon: "icons/play").Quiet();

    public static void Hang(PlayerUI ui)
    {
        var menus = ui.Object.Part("Levels");
        var title = menus.Page(BackButtonOverrideAndroid.TitleMenuName);
        var tags = title.Sliding(-420, 0).Part("Tags").Column(12);
        tags.Get<CanvasRect>().HangAt(0, 0, new(64, 64));
        title.With<LoadMenu>(m => (m.loadButton, m.content) = (tag, tags.Transform));
        menus.With<LevelList>(l =>
            (l.title, l.playIcon, l.optionsIcon, l.quitIcon) = (title.Get<LoadMenu>(), Drawings.Art("icons/play"), Drawings.Art("icons/options"), Drawings.Art("icons/door")));
    }
}
