namespace Brondelix.Content;

/// The menus in the HUD: the manager of their pages, the back key, the catalogue of full-screen menus, and all pop-ups.
public static class HudMenus
{
    /// Call it after all pages have been added to the HUD, so that windows lie over them.
    public static void Fit(PlayerUI ui)
    {
        var hud = ui.Object.With<BackButtonOverrideAndroid>().WithNoticeBoard();
        ui.menuManager = hud.Add<MenuManager>();
        ui.menuManager.menuFilter = new SceneObject("Quiet", hud.Transform).Shows(Ambience.Quiet);
        ui.menuManager.menuFilter.Enabled = false;
        ui.additionalMenu =
        [
            .. PlainPages.Catalogue, LevelEndScreen.Entry, GardenMap.Entry, CreditsScreen.Entry,
            SkinPackets.Entry, SkillPackets.Entry, PlaybillWall.Entry,
        ];
        (ui.UIButtonControl, ui.inputText, ui.inputTextUI) = (ButtonGlyphs.InWorld, ButtonGlyphs.KeyNameInWorld, ButtonGlyphs.KeyName);
        (ui.confirmationWindowPrefab, ui.confirmWidowParent) = (Popups.Question, hud.Part("Questions").Transform);
        BoardSheet.Hang(hud);
        LegalLines.HangPages(ui);
        Popups.Message(hud);
        Popups.News(hud);
        Popups.Toasts(hud);
    }
}
