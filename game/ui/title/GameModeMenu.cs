/// The title's menu. It leads back to the last lantern, to the map, to the extras and the options, and out of the game. Full-screen menus return to it.
public partial class GameModeMenu : Behaviour
{
    const int ShadeOpacity = 230;               // opacity (0 to 255) of the shade behind the window
    const string TitleAnimation = "Homescreen"; // the heroes' animation at the title

    public Button AdventureButton;              // the confirm button presses it when nothing is selected
    public Button continueButton;               // shown once the save has any progress
    public SceneObject shortcutLabel;           // names the key that opens the adventure while `continueButton` is shown
    public SceneObject gameModeMenuObject;      // the page with the title's menu buttons
    public SceneObject extraMenu;               // the back of that page: skins, artworks, credits
    public Animator menuAnimator;               // turns the page over
    public SceneObject optionsButton, userInfoUI;
    public CameraTargetEditor cameraTarget;
    public LoadVideoAndPlayIfNeeded videoLauncher;
    public Animator[] characterAnimator = [];

    public SceneObject titleUI;                 // the game's name
    public string titleStartAnimState = "TitleStart", titleIdleAnimState = "TitleIdle";

    public SceneObject confirmationWindowPrefab;
    [I2Term] public string confirmExitGameTitleTerm = "", confirmExitGameDescTerm = "", confirmExitGameYesButtonTerm = "", confirmExitGameNoButtonTerm = "";
    [I2Term] public string confirmPerformanceTitleTerm = "", confirmPerformanceDescTerm = "", confirmPerformanceButtonTerm = "";
    [I2Term] public string confirmResetTitleTerm = "", confirmResetDescTerm = "";

    [AudioEvent] public string onStartSound = "", onStopMusicSound = "Menu_Main_Music_Stop";
    [AudioEvent] public string onPauseMusicSound = "Menu_Main_Music_Mix_Off", onResumeMusicSound = "Menu_Main_Music_Mix_On";
    [AudioEvent] public string onLeaveMapSound = "Title_Music";            // brings back the title's tune after the map, which has a tune of its own

    [NotStored] public bool canGoBackFromSubMenu = true;        // off during a film
    [NotStored] public bool inSubMenu, inAdditionalMenu;

    CanvasGroup buttonCanvasGroup;
    InGameConfirmWindow confirmWndComp;
    SceneObject lastSelectedButton;
    string lastScene = "";                      // the save's scene when `canContinue` was last worked out
    bool canContinue;

    static GlobalGameParam Tuning => GlobalGameParam.singleton;
    static PlayerUI Hud => PlayerUI.Current;
    static GameSaveValues Save => SaveManager.GetSavedData().savedGameValues;

    public override void OnWake()
    {
        if (!PlayerCamera.singleton.Is(out var camera)) return;
        camera.InitializeCamera();
        ReinitCamera();
        if (ScenesLoader.GameIsFirstLaunching) camera.SpecialFadeOutCamera();
    }

    public void ReinitCamera()
    {
        if (!PlayerCamera.singleton.Is(out var camera)) return;
        foreach (var layer in new[] { camera.multiPlayerEffectsHandler, camera.toolAndCineOffsetHandler, camera.cameraComp.Transform })
            layer.SetLocal(Vector3.Zero, Quaternion.Identity, layer.LocalScale);
        camera.BlockCameraPositionTo(cameraTarget.Transform.Position, true);
    }

    public override void OnStart()
    {
        AdventureButton.Object.Active = false;
        PrepareDemo();
        if (DemoMode) InitMenu();
        buttonCanvasGroup = gameModeMenuObject.Get<CanvasGroup>();
        foreach (var hero in characterAnimator)
            if (hero != null) hero.Object.Active = false;
    }

    public override void OnEnabled() => EventManager.AddListener(CustomMessage.EndOfLoading, InitAfterLoad);

    public override void OnDisabled()
    {
        Audio.Fire(onStopMusicSound, Object);
        EventManager.RemoveListener(CustomMessage.EndOfLoading, InitAfterLoad);
    }

    public void InitAfterLoad(object _) => Run(Open());

    IEnumerator<Wait> Open()
    {
        yield return Wait.NextFrame;
        if (!PlayerUI.IsInAdditionalMenu) ReinitCamera();
        if (Hud != null) Hud.MainMenuReference = this;
        foreach (var hero in characterAnimator)
        {
            if (hero == null) continue;
            hero.Object.Active = true;
            hero.Play(TitleAnimation);
        }
        while (ScenesLoader.LoadingInProgress) yield return Wait.NextFrame;
        Audio.Fire(onStartSound, Object);
    }

    // ---- presses

    public override void OnFrame()
    {
        ShowPlayButtons();
        if (inAdditionalMenu || PlayerUI.IsInAdditionalMenu || Modal.Top != null || Hud == null || Hud.IsOptionsShown()) return;
        if (inSubMenu || mapSelectionMenu != null && mapSelectionMenu.Active) ListenForBack();
        else if (gameModeMenuObject.ActiveInHierarchy) ListenForTitlePresses();
    }

    void ShowPlayButtons()
    {
        bool isKnown = SaveManager.InitDone;
        Show(AdventureButton, isKnown);
        if (isKnown && Save.scene != lastScene) (lastScene, canContinue) = (Save.scene, LevelLaunch.CanContinue);
        Show(continueButton, canContinue);
        shortcutLabel.SetActive(continueButton.Object.Active);
    }

    static void Show(Button button, bool shown)
    {
        if (button.Object.Active != shown) button.Object.Active = shown;
    }

    void ListenForBack()
    {
        if (!canGoBackFromSubMenu || !Input.AnyPressed(ActionId.MenuCancel)) return;
        Input.ConsumePresses();
        LeaveExtras();
    }

    // Presses that a window or a selected menu button has used are already gone by now.
    void ListenForTitlePresses()
    {
        bool isFilmOn = videoLauncher != null && videoLauncher.IsVideoPlaying();
        foreach (var player in Input.Players)
        {
            if (player.Pressed(ActionId.Start) && !isFilmOn) OpenOptionMenu();
            else if (player.Pressed(ActionId.MenuValidate) && AdventureButton.IsUsable) AdventureButton.Click();
            else if (player.Pressed(ActionId.MenuTriggerRight) && AdventureButton.IsUsable) AdventureButton.Click();        // the shortcut to the adventure
            else if (App.IsDevelopment && player.Pressed(ActionId.RightStickClick) && player.Held(ActionId.Select)) AskForReset();
            else continue;
            Input.ConsumePresses();
            return;
        }
    }

    /// Called whenever a menu button is selected.
    public void UpdateSelectedSound()
    {
        if (Selection.Current == lastSelectedButton) return;
        if (lastSelectedButton != null) Audio.Fire(Tuning.menu_switchMediumSoundEvent);
        lastSelectedButton = Selection.Current;
    }

    public void PauseMenuMusic() => Audio.Fire(onPauseMusicSound, Object);
    public void ResumeMenuMusic() => Audio.Fire(onResumeMusicSound, Object);

    public void DisplayAccountPicker() => TavikDebug.LogUIError("game mode menu display account picker ");
}
