namespace Brondelix.Content;

/// The menus in the HUD: the manager of their pages, the back key, the catalogue of full-screen menus, and all pop-ups.
public static class HudMenus
{
    /// Call it after all pages have been added to the HUD, so that windows lie over them.
    public static void AddTo(PlayerUI ui)
    {
        var hud = ui.Object.With<BackButtonOverrideAndroid>().WithNoticeBoard();
        ui.menuManager = hud.Add<MenuManager>();
        ui.menuManager.menuFilter = new SceneObject("Quiet", hud.Transform).WithAmbience(Ambience.Quiet);
        ui.menuManager.menuFilter.Enabled = false;
        ui.additionalMenu =
        [
            .. PlainPages.Catalogue, LevelEndScreen.Entry, GardenMap.Entry, CreditsScreen.Entry,
            SkinSeedPackets.Entry, SkillSeedPackets.Entry, PlaybillWall.Entry,
        ];
        (ui.UIButtonControl, ui.inputText, ui.inputTextUI) = (ButtonGlyphs.GlyphInWorld, ButtonGlyphs.KeyNameInWorld, ButtonGlyphs.KeyName);
        (ui.confirmationWindowPrefab, ui.confirmWidowParent) = (Popups.Question, hud.Part("Questions").Transform);
        LeaderboardSheet.AddTo(hud);
        LegalLines.AddPagesTo(ui);
        Popups.AddMessage(hud);
        CanvasGroup[] messages = [Popups.AddNewsBanner(hud), Popups.AddToasts(hud)];
        if (ui.photoMode != null) ui.photoMode.messages = messages;         // the map's HUD has no photo mode
    }
}
