using Tavik.Visual;

// The pause: opening it, going back in it, and leaving it.
// later: its questions, extras, options and photo mode, and what it hides of the HUD.
public partial class PlayerUI
{
    const float PAUSEMENU_FADE_DURATION = 1, PAUSEMENU_FADEIN_DURATION = 0.5f;          // real seconds

    public SceneObject pauseMenu;           // its first page
    public SceneObject pauseInGameMenu;     // all that fades
    public SceneObject pauseBackground, pauseCollectibleInfo, pausePhotoModeInfo, inputInfoMenu;
    public DirectArtSetting pauseArtSetting;

    [Runtime] public bool isInPhotoMode;

    Routine fadeoutPauseMenu;

    /// While it is set, going back in a menu means this.
    public Action OverrideOnCancelInMenu { get; set; }

    /// By the scene: the map type is the title's also in a level that the game was launched into.
    public static bool IsAtTitle => ScenesLoader.singleton != null && ScenesLoader.singleton.CurrentScene == CustomSceneManager.c_MainMenuSceneName;

    CanvasGroup PauseMenuGroup => pauseInGameMenu != null ? pauseInGameMenu.Get<CanvasGroup>() : null;

    public float pauseMenuAlpha
    {
        get => PauseMenuGroup.Is(out var group) ? group.alpha : 0;
        set
        {
            if (PauseMenuGroup.Is(out var group)) group.alpha = value;
        }
    }

    void ListenForPause()
    {
        if (menuManager == null || IsInAdditionalMenu || !canPause || Modal.Top != null) return;
        bool isOpen = pauseMenu != null && menuManager.currentMenu == pauseMenu, goesBack = Input.AnyPressed(ActionId.MenuCancel);
        if (goesBack && OverrideOnCancelInMenu is { } back) back();
        else if (goesBack && isOpen || Input.AnyPressed(ActionId.Start) && (isOpen || menuManager.currentMenu == null && !PlayerNetSpawner.IsStartPressedToJoin)) PauseUnPause();
        else return;
        Input.SpendPresses();
    }

    public void PauseUnPause()
    {
        if (!PauseManager.IsPaused) EffectivePausePlayerUI(extraMenu: false, fromAdditionalMenu: false);
        else EffectiveUnPausePlayerUI();
    }

    public void EffectivePausePlayerUI(bool extraMenu, bool fromAdditionalMenu)
    {
        if (!ScenesLoader.LoadingFinished || IsLoadingScreenUp || PauseManager.IsPaused || IsAtTitle) return;
        PauseManager.PauseGame();
        if (Get<InputNeededFromEveryOne>().Is(out var prompt)) prompt.Pause();
        pauseBackground.SetActive(true);
        inputInfoMenu.SetActive(true);
        SelectMenu(pauseMenu);
        if (!fromAdditionalMenu) Audio.Fire(GlobalGameParam.singleton.pauseMenuEnter);
    }

    public void EffectiveUnPausePlayerUI()
    {
        ClosePause();
        if (Get<InputNeededFromEveryOne>().Is(out var prompt)) prompt.UnPause();
        Audio.Fire(GlobalGameParam.singleton.pauseMenuExit);
        PauseManager.ResumeGame(true);
    }

    void ClosePause()
    {
        if (menuManager != null) menuManager.HideCurrentMenu();
        inputInfoMenu.SetActive(false);
        HidePauseBackground();
    }

    void HidePauseBackground()
    {
        pauseBackground.SetActive(false);
        if (pauseArtSetting != null) pauseArtSetting.RemoveEffects();
    }

    public void OptionsButtonDone() { }
    public void PhotoModeDone() { }
    public void ExitPhotoMode() { }

    IEnumerator<Wait> EffectiveBackToMainMenu()
    {
        if (PlayerCamera.singleton != null) PlayerCamera.singleton.FadeInCamera();
        FadePauseMenu(FadeOutInGamePauseMenu());
        yield return Wait.RealSeconds(GlobalGameParam.singleton.loadingFadeTime * FadeWaits);
        ClosePause();
        CustomSceneManager.ReturnToMainMenu();
        (IsInAdditionalMenu, canPause) = (false, true);
        StopPauseMenuFade();
        pauseMenuAlpha = 1;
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
