namespace Brondelix.Content;

/// The list of levels: paper tags at the title, and on two cords in the pause.
static class LevelTags
{
    static readonly SceneObject tag = Template("Tag").AsTag(null).Quiet();

    public static void Hang(PlayerUI ui)
    {
        var menus = ui.Object.Part("Levels");
        var title = menus.Page(BackButtonOverrideAndroid.TitleMenuName);
        var tags = title.Sliding(-420, 0).Part("Tags").Column(12);
        tags.Get<CanvasRect>().HangAt(0, 0, new(64, 64));

        Pause(ui, menus);
        menus.With<LevelList>(l => (l.title, l.pause) = (List(title, tags), List(ui.pauseMenu, ui.pauseMenu.Hanger("UI_MENU/Pause", 256))));
    }

    public static void Plain(PlayerUI ui)
    {
        Pause(ui, ui.Object.Part("Menus"));
        ui.pauseMenu.Hanger("UI_MENU/Pause", 256).Tag("UI_MENU/Continue").Calls(ui, nameof(ui.PauseUnPause));
    }

    static void Pause(PlayerUI ui, SceneObject menus)
    {
        ui.pauseBackground = menus.Page("Veil").With<CanvasGroup>().Plays(MenuMotions.Dim).Veil(0.55f);
        ui.pauseBackground.Get<Afterimage>().drift = default;
        ui.pauseInGameMenu = menus.Part("Pause").With<CanvasGroup>();
        ui.pauseMenu = ui.pauseInGameMenu.Page("Pause Menu");
        ui.pauseMenu.Help((ActionId.MenuValidate, "UI_MENU/Choose"), (ActionId.MenuCancel, "UI_MENU/Back"));
    }

    static LoadMenu List(SceneObject page, SceneObject column) => page.With<LoadMenu>(m => (m.loadButton, m.content) = (tag, column.Transform)).Get<LoadMenu>();
}
