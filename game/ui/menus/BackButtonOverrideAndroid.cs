/// Escape always leads one step back: out of a window, a menu or the pause. During play, it opens the pause; at the title, it asks whether to quit.
/// No other code reads that key.
public class BackButtonOverrideAndroid : Behaviour
{
    public const string FirstPageName = "First press", TitleMenuName = "Game Mode Menu", OptionsMenuName = "OptionMenu";

    const int ShadeOpacity = 200;

    [I2Term] public string confirmResetTitleTerm = "UI_MENU/ExitGame", confirmResetDescTerm = "UI_MENU/ExitGameDesc";
    [I2Term] public string confirmButton = "UI_MENU/ControlRemapper/Yes", refuseButton = "UI_MENU/ControlRemapper/No";

    public override void OnFrame()
    {
        if (!MenuInput.IsOn || !Input.Keyboard.Pressed(KeyCode.Escape) || !PlayerUI.GetPlayerUI().Is(out var hud)) return;
        Input.ConsumePresses();
        if (Modal.DismissTop() || LeaveFilm() || LeavePage(hud) || LeaveAdditionalMenu(PlayerUI.GetCurrentAdditionalMenu)) return;
        if (Scenes.FindFirst<CharacterChooser>().Is(out var table))
        {
            table.LeaveForTitle();
            return;
        }
        if (hud.isInPhotoMode)
        {
            Log.Info("!!!! exit photo mode");
            hud.photoMode.GoBack();
        }
        else if (!PlayerUI.IsInAdditionalMenu)      // ending the pause would let the game run on behind an open menu
        {
            Log.Info("!!!! pauseunpause");
            if (PauseManager.IsPaused) hud.CancelPauseButtonDown();
            else hud.PauseButtonDown();
        }
    }

    static bool LeaveFilm()
    {
        if (Scenes.FindFirst<Prologue>().Is(out var prologue)) prologue.Finish();
        else if (!PlayVideoWhenIdle.IsGameStoppedByFilm) return false;
        else if (PlayVideoWhenIdle.singleton.isVideoPlaying) PlayVideoWhenIdle.singleton.TrySkip();
        return true;
    }

    public void OpenQuitWindow()
    {
        var hud = PlayerUI.GetPlayerUI();
        var window = InGameConfirmWindow.InstantiateConfirmWindow(hud.confirmationWindowPrefab, hud.confirmWidowParent);
        window.IgnoresHastyPresses = true;
        window.ConfirmAction += () => App.Quit();
        window.Init(confirmResetTitleTerm, confirmResetDescTerm, confirmButton, refuseButton, ShadeOpacity, true);
    }

    bool LeavePage(PlayerUI hud)
    {
        if (!hud.menuManager.Is(out var manager))
        {
            Log.Info("!!!! NO MANAGER");
            return false;
        }
        switch (manager.currentMenu != null ? manager.currentMenu.Name : null)
        {
            case FirstPageName or TitleMenuName:
                if (hud.MainMenuReference is { } title && title.inSubMenu) title.LeaveExtras();
                else OpenQuitWindow();
                return true;
            case OptionsMenuName:
                Log.Info("!!!! showing last menu from " + OptionsMenuName);
                if (hud.OverrideOnCancelInMenu is { } keepAndLeave) keepAndLeave();
                else manager.ShowLastMenu();
                return true;
            default: return false;
        }
    }

    static bool LeaveAdditionalMenu(AdditionalMenuUI menu)
    {
        if (menu == null) return false;
        switch (menu.Name)
        {
            case "Adv_SkinSelectionMenu(Clone)":
                Log.Info(menu is SkinSelectorUI ? "!!!! skinsel exists" : "!!!! skinsel DOES NOT exists");
                Leave(menu as SkinSelectorUI);
                break;
            case "Adv_SkillTreeMenu(Clone)":
                Log.Info(menu is SkillTreeUI ? "!!!! skillsel exists" : "!!!! skillsel DOES NOT exist");
                Leave(menu as SkillTreeUI);
                break;
            case "Adv_MapSelectorPanelMenu_Mobile(Clone)" when menu is AdventureMapSelection map: Leave(map); break;
            case "Adv_ScrollViewerMenu(Clone)" when menu is ScrollViewerUI viewer: viewer.CancelButtonDown(); break;
            case var _ when menu is PlainPageUI page: page.GoBack(); break;
            case var _ when menu is CreditsMenuUI credits: credits.CancelButtonDown(); break;
            case var _ when menu is MapSelector map: map.GoBack(); break;
            default: return false;
        }
        return true;
    }

    static void Leave(HeroPagesUI pages)
    {
        if (pages == null) return;
        if (pages.quitMenuButton.Active) pages.BackOnCharacterSel();
        else pages.BackToCharacterSel();
    }

    static void Leave(AdventureMapSelection map)
    {
        Log.Info("!!!! mapselector menu");
        if (map.MapDescriptionOpen)
        {
            Log.Info("!!!! close map description");
            map.CloseMapDescriptorButton();
        }
        else if (map.IsSubLevelContainerOpen)
        {
            Log.Info("!!!! close sub level menu");
            map.CloseSubLevelMenu();
        }
        else map.InitiateBackToPreviousMenu();
    }
}
