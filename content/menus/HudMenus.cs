namespace Brondelix.Content;

/// The HUD's share of the menus: the pages' manager, the back key, the catalogue of full-screen menus, and all that pops up.
public static class HudMenus
{
    /// Pages are added to the HUD before this, so that windows lie over them.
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
