using Tavik.Visual;

// Opens and closes the pause, and hides parts of the HUD meanwhile. All of it runs on real time.
public partial class PlayerUI
{
    const float PAUSEMENU_FADE_DURATION = 1, PAUSEMENU_FADEIN_DURATION = 0.5f;          // real seconds
    const float PauseButtonDelay = 0.1f;                                                // real seconds without input, so that a jump pressed a moment ago doesn't press a menu button

    public SceneObject pauseInGameMenu;     // the whole pause menu, which fades in and out
    public SceneObject pauseMenu, extraPauseMenu, bonusesMenu, lanternsMenu, optionMenu;                // the pages of the pause
    public SceneObject pauseBackground, pauseCollectibleInfo, pausePhotoModeInfo, inputInfoMenu;
    public Selectable pauseMenuFirstSelectedButton;
    public PauseMenuMobile pauseMenuMobile;
    public DirectArtSetting pauseArtSetting;

    Routine fadeoutPauseMenu, enableButtonCoroutine;

    public static bool IsPauseMenuShown => PauseManager.IsPaused && instance != null && instance.pauseBackground != null && instance.pauseBackground.ActiveInHierarchy;

    /// Checks the scene, not the map type: if the program was started directly in a scene without lanterns, the map type still says "title".
    public static bool IsAtTitle => ScenesLoader.singleton != null && ScenesLoader.singleton.CurrentScene == CustomSceneManager.c_MainMenuSceneName;

    public static bool IsAdventure => GlobalGameplayManager.singleton.Is(out var game) && game.GetCurrentGameMode() == GlobalGameplayManager.GameMode.Adventure;

    SceneObject CurrentPage => menuManager != null ? menuManager.currentMenu : null;

    public bool IsOptionsShown() => optionMenu != null && CurrentPage == optionMenu;
    public bool IsExtrasMenuShow() => extraPauseMenu != null && CurrentPage == extraPauseMenu;

    public void PauseUnPause()
    {
        if (!PauseManager.IsPaused && HaveHeroesSpawned) EffectivePausePlayerUI(extraMenu: false, fromAdditionalMenu: false);
        else EffectiveUnPausePlayerUI();
    }

    // ---- opening

    static bool IsPauseRefused => !ScenesLoader.LoadingFinished || IsLoadingScreenUp || PauseManager.IsPaused || IsAtTitle;

    public void EffectivePausePlayerUI(bool extraMenu, bool fromAdditionalMenu)
    {
        if (IsPauseRefused) return;
        GcCustomBehavior.EnableGC();
        OpenPause(extraMenu ? extraPauseMenu : pauseMenu, isHeard: !extraMenu && !fromAdditionalMenu);
        if (!extraMenu && pauseMenuFirstSelectedButton != null) Selection.Reselect(pauseMenuFirstSelectedButton.Object);
        HideGauges();
        mobilePlayableCharacterControlUI.SetActive(false);
        mobilePauseButton.SetActive(false);
        GarbageCollector.Run();             // a good moment to free memory: nobody notices the delay
    }

    /// Opens the pause menu when the system is about to suspend the game. The heroes' panels stay on screen.
    public void PauseOnSuspendingEvent()
    {
        if (IsPauseRefused) return;
        OpenPause(pauseMenu, isHeard: true);
        GarbageCollector.Run();
    }

    void OpenPause(SceneObject page, bool isHeard)
    {
        ShowUI(null);
        Vibration.StopAllVibration();
        ShowPausePage(page);
        RemoveNotSelectablePlayers();
        if (bossLifeBarActivated) bossLifeBarInfo.handler.SetActive(false);
        if (Get<InputNeededFromEveryOne>().Is(out var prompt)) prompt.Pause();
        PauseStory();
        AllowPauseButtons(false);
        enableButtonCoroutine = Run(AllowPauseButtonsSoon());
        PauseManager.PauseGame();
        pauseBackground.SetActive(true);
        if (isHeard) Audio.Fire(GlobalGameParam.singleton.pauseMenuEnter);
    }

    void HideGauges()
    {
        SetPlayerInfoVisibility(false, true);
        SetCollectibleInfoVisibility(false, true);
        ShowAllComboMeterVFX(hide: true);
        HideMoveToUIFX();
    }

    /// Shows a page of the pause, the state of the level, and on the first page also what the buttons do.
    public void ShowPausePage(SceneObject page)
    {
        if (pauseMenuMobile != null) pauseMenuMobile.UpdateMenuUI();
        pauseCollectibleInfo.SetActive(IsAdventure && PauseMenuMobile.Level != null);
        inputInfoMenu.SetActive(page == pauseMenu);
        SelectMenu(page);
    }

    void AllowPauseButtons(bool may)
    {
        enableButtonCoroutine.Stop();
        if (pauseMenu != null && pauseMenu.Get<CanvasGroup>().Is(out var buttons)) buttons.takesInput = may;
    }

    IEnumerator<Wait> AllowPauseButtonsSoon()
    {
        yield return Wait.RealSeconds(PauseButtonDelay);
        AllowPauseButtons(true);
    }

    // ---- closing

    /// Ends the pause, but not while a question is open, and not if something else has stopped the game.
    public void EffectiveUnPausePlayerUI()
    {
        if (!PauseManager.IsPaused || CurrentPage == null || IsInConfirmationWindow) return;
        GcCustomBehavior.DisableGC();
        EventManager.SendMessage(CustomMessage.UnPauseUI);
        Run(BlockHeroesThisFrame());
        ClosePause();
        if (Get<InputNeededFromEveryOne>().Is(out var prompt)) prompt.UnPause();
        UnPauseStory();
        if (bossLifeBarActivated) bossLifeBarInfo.handler.SetActive(true);
        ShowAllComboMeterVFX(hide: false);
        PauseManager.ResumeGame(true);
        CheckFullManaStatus();
        if (!CustomSceneManager.InPreSceneLoading) Audio.Fire(GlobalGameParam.singleton.pauseMenuExit);
        EventManager.SendMessage(CustomMessage.RefreshPlayerList);
        PlayerUIUpdate(true, true);
        if (CinematicManager.isInCinematic) HideUI(null);
        ArtSettingManager.ReApplyTempResetDirectArtsetting();
    }

    static IEnumerator<Wait> BlockHeroesThisFrame()
    {
        foreach (var hero in PlayerNetSpawner.SpawnedPlayers)
            if (hero != null && hero.inputHandler != null) hero.inputHandler.ResetAllInput();
        InputHandler.noInput = true;
        yield return Wait.EndOfFrame;
        InputHandler.noInput = false;
    }

    void ClosePause()
    {
        if (menuManager != null) menuManager.HideCurrentMenu();
        inputInfoMenu.SetActive(false);
        pauseCollectibleInfo.SetActive(false);
        HidePauseBackground();
    }

    public void HidePauseBackground()
    {
        pauseBackground.SetActive(false);
        if (pauseArtSetting != null) pauseArtSetting.RemoveEffects();
    }

    // ---- fades

    CanvasGroup PauseMenuGroup => pauseInGameMenu != null ? pauseInGameMenu.Get<CanvasGroup>() : null;

    public float pauseMenuAlpha
    {
        get => PauseMenuGroup.Is(out var group) ? group.alpha : 0;
        set
        {
            if (PauseMenuGroup.Is(out var group)) group.alpha = value;
        }
    }

    void FadePauseMenu(IEnumerator<Wait> fade)
    {
        StopPauseMenuFade();
        if (PauseMenuGroup != null) fadeoutPauseMenu = Run(fade);
    }

    void StopPauseMenuFade() => fadeoutPauseMenu.Stop();

    IEnumerator<Wait> FadeInInGamePauseMenu() => TavikAnimation.FadeAlpha(PauseMenuGroup, pauseMenuAlpha, 1, PAUSEMENU_FADEIN_DURATION, realTime: true);
    IEnumerator<Wait> FadeOutInGamePauseMenu() => TavikAnimation.FadeAlpha(PauseMenuGroup, pauseMenuAlpha, 0, PAUSEMENU_FADE_DURATION, realTime: true);
}
