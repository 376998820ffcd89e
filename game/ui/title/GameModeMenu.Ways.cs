using static AdditionalMenuData;

// Where the title's menu buttons lead, and how players return from the menus behind them.
public partial class GameModeMenu
{
    const float ExtrasFadeTime = 0.5f;          // seconds

    // ---- into the levels

    public void ContinueButtonDone() => LevelLaunch.Continue();

    /// A save without any progress begins with the story, every other one with the map.
    public void AdventureButtonDone()
    {
        if (!IsDemoMode && NewGame.IsDue) NewGame.Begin();
        else if (videoLauncher != null) videoLauncher.WaitForLoadedThenDisplayThenLoadMapSelector();
        else LoadMapSelector();
    }

    /// Opens the map. The first time in each save, players see a tip before the map: if the picture stutters, they can lower its quality.
    public void LoadMapSelector()
    {
        if (Save.needToDisplayPerformancePopUp) Ask(confirmPerformanceTitleTerm, confirmPerformanceDescTerm, confirmPerformanceButtonTerm, null, ConfirmPerformanceMode);
        else EffectiveLoadMapSelector();
    }

    public void ConfirmPerformanceMode()
    {
        SetButtonsInteractable(true);
        Save.needToDisplayPerformancePopUp = false;
        SaveManager.SaveNormalSave();
        EffectiveLoadMapSelector();
    }

    void EffectiveLoadMapSelector()
    {
        if (PlatformManager.Current.Is(out var platform) && !platform.IsStartOK()) platform.DisplaySaveWarning();
        if (IsDemoMode) StartDemo();
        else OpenMenu(AdditionalMenuType.MapSelector, clearsScreen: false, menu =>
        {
            if (menu is AdventureMapSelection map)
            {
                (map.OpenMenuFrom, map.MainMenuReference) = (AdventureMapSelection.MenuSource.MainMenu, Object);
                Audio.Fire(map.gameMenuMusic);
            }
            else if (menu is MapSelector plain) (plain.OpenMenuFrom, plain.MainMenuReference) = (MapSelector.MenuSource.MainMenu, Object);
        });
    }

    // ---- the extras

    public void GoToExtraMenu()
    {
        if (!PlayerUI.IsInAdditionalMenu) ShowTags(extras: true);
    }

    public void BackToGameMenuSelection()
    {
        if (!PlayerUI.IsInAdditionalMenu) ShowTags(extras: false);
    }

    /// Called by the cancel button, the back key or the menu button for going back.
    public void LeaveExtras()
    {
        BackToGameMenuSelection();
        Audio.Fire(Tuning.menu_cancelMediumSoundEvent);
    }

    void ShowTags(bool extras)
    {
        lastSelectedButton = null;
        inSubMenu = extras;
        ToggleExtraMenu(extras);
        Hud.SelectMenu(gameModeMenuObject);
    }

    /// Slides the extras in or out.
    public void ToggleExtraMenu(bool shown)
    {
        if (menuAnimator != null) menuAnimator.SetBool("ExtrasMenu", shown);
    }

    public void LoadSkinSelector() => OpenHeroPages(AdditionalMenuType.SkinSelector);
    public void LoadSkillTree() => OpenHeroPages(AdditionalMenuType.SkillTree);

    void OpenHeroPages(AdditionalMenuType type) => OpenMenu(type, clearsScreen: false, menu =>
    {
        if (menu is HeroPagesUI pages) (pages.OpenMenuFrom, pages.MainMenuReference) = (HeroPagesUI.MenuSource.MainMenu, Object);
    });

    public void LoadScrollViewer() => OpenMenu(AdditionalMenuType.ScrollViewer, clearsScreen: true, menu =>
    {
        if (menu is ScrollViewerUI viewer) (viewer.OpenMenuFrom, viewer.MainMenuReference) = (ScrollViewerUI.MenuSource.MainMenu, Object);
    });

    public void LoadCredits() => OpenMenu(AdditionalMenuType.Credits, clearsScreen: true, menu =>
    {
        if (menu is CreditsMenuUI credits) (credits.OpenMenuFrom, credits.MainMenuReference) = (CreditsMenuUI.MenuSource.MainMenu, Object);
    });

    // Opens a full-screen menu over the title. If the HUD lacks that menu, nothing happens.
    void OpenMenu(AdditionalMenuType type, bool clearsScreen, Action<AdditionalMenuUI> tell)
    {
        if (inAdditionalMenu || PlayerUI.IsInAdditionalMenu || !Hud.HasMenu(type)) return;
        PauseMenuMusic();
        ShowCornerButtons(false);
        inAdditionalMenu = true;
        lastSelectedButton = null;
        Hud.EnableAdditionalMenu(type, true, clearsScreen, false, () => tell(PlayerUI.GetCurrentAdditionalMenu));
        Hud.menuManager.HideCurrentMenu();      // otherwise its buttons would show in front of the black screen
    }

    void ShowCornerButtons(bool shown)
    {
        optionsButton.SetActive(shown);
        userInfoUI.SetActive(shown);
    }

    // ---- back

    Routine comingBack;

    public void BackFromMapSelection()
    {
        Audio.Fire(onLeaveMapSound);
        BackFromAddiotionalMenu(extras: false);
    }

    public void BackFromSkinSelection() => BackFromAddiotionalMenu(extras: true);
    public void BackFromScrollViewer() => BackFromAddiotionalMenu(extras: true);
    public void BackFromCredits() => BackFromAddiotionalMenu(extras: true);

    void BackFromAddiotionalMenu(bool extras)
    {
        inAdditionalMenu = false;
        ShowCornerButtons(true);
        ReinitCamera();
        ResumeMenuMusic();
        titleUI.SetActive(false);               // so that the game's name drops in again
        comingBack.Stop();
        comingBack = Run(ComeBack(extras));
        if (PlatformManager.Current.Is(out var platform)) platform.RichPresenceToDisplay((int)RichPresence.Adventure);
    }

    // Waits until the other menu has gone, because it hides the title until then.
    IEnumerator<Wait> ComeBack(bool extras)
    {
        while (PlayerUI.IsInAdditionalMenu) yield return Wait.NextFrame;
        ShowTags(extras);
        PlayTitle(titleStartAnimState);
        if (!extras || !extraMenu.Get<CanvasGroup>().Is(out var group)) yield break;
        group.alpha = 0;
        TavikAnimation.CrossFadeAlphaCanvasGroup(this, group, 1, ExtrasFadeTime);
    }

    void PlayTitle(string state)
    {
        if (titleUI == null) return;
        titleUI.Active = true;
        if (titleUI.Get<Animator>().Is(out var name)) name.Play(state);
    }

    // ---- options

    public void OpenOptionMenu()
    {
        PauseManager.PauseGame();
        Audio.Fire(Tuning.menu_validateLightSoundEvent);
        Hud.SelectMenu(Hud.optionMenu);
    }

    public void CloseOptionMenu()
    {
        TavikDebug.LogUIError("user sign out and promp engagement done");
        if (!Hud.IsOptionsShown()) return;
        Hud.OptionsButtonDone();
        Hud.EffectiveUnPausePlayerUI();
    }

    public void BackFromOption() => PlayTitle(titleIdleAnimState);

    // ---- questions

    public void ExitGame()
    {
        if (Ask(confirmExitGameTitleTerm, confirmExitGameDescTerm, confirmExitGameYesButtonTerm, confirmExitGameNoButtonTerm, ConfirmQuitGame, CancelQuitGame)) PauseMenuMusic();
    }

    public void ConfirmQuitGame() => App.Quit();

    public void CancelQuitGame()
    {
        SetButtonsInteractable(true);
        ResumeMenuMusic();
    }

    void AskForReset() => Ask(confirmResetTitleTerm, confirmResetDescTerm, null, null, ResetSave, () => SetButtonsInteractable(true));

    void ResetSave()
    {
        SetButtonsInteractable(true);
        SaveManager.StartNewGame();
    }

    // Opens a window with a question; without a `no`, it is only a notice.
    bool Ask(string title, string description, string yesTerm, string noTerm, Action yes, Action no = null)
    {
        confirmWndComp = InGameConfirmWindow.InstantiateConfirmWindow(confirmationWindowPrefab, Hud.confirmWidowParent);
        if (confirmWndComp == null) return false;
        confirmWndComp.IgnoresHastyPresses = no is not null;
        confirmWndComp.ConfirmAction += yes;
        confirmWndComp.CancelAction += no ?? (() => SetButtonsInteractable(true));
        confirmWndComp.Init(title, description, yesTerm, noTerm, ShadeOpacity, no is not null);
        SetButtonsInteractable(false);
        return true;
    }

    void SetButtonsInteractable(bool may)
    {
        if (buttonCanvasGroup != null) buttonCanvasGroup.takesInput = may;
    }
}
