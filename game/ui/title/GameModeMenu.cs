/// The title's menu: on from the last lantern, to the map, to the extras and the options, and out of the game. Full-screen menus lead back to it.
public partial class GameModeMenu : Behaviour
{
    const int WindowShade = 230;                // of 255
    const string Welcome = "Homescreen";        // how the heroes stand at the title

    public Button AdventureButton;              // answers to the confirm button when nothing is selected
    public Button goOnButton;                   // there once somebody has got anywhere
    public SceneObject shortCut;                // the button that leads past it into the adventure
    public SceneObject gameModeMenuObject;      // the page with the title's tags
    public SceneObject extraMenu;               // its other side: skins, artworks, credits
    public Animator menuAnimator;               // turns it over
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
    [AudioEvent] public string afterMapMusicSound = "Title_Music";         // the map has a tune of its own

    [Runtime] public bool canGoBackFromSubMenu = true;          // not out of a film
    [Runtime] public bool inSubMenu, inAdditionalMenu;

    CanvasGroup buttonCanvasGroup;
    InGameConfirmWindow confirmWndComp;
    SceneObject lastSelectedButton;
    string lastScene = "";                      // of the save, when it was looked for
    bool canGoOn;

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
            hero.Play(Welcome);
        }
        while (ScenesLoader.LoadingInProgress) yield return Wait.NextFrame;
        Audio.Fire(onStartSound, Object);
    }

    // ---- what players press

    public override void OnFrame()
    {
        ShowWaysIn();
        if (inAdditionalMenu || PlayerUI.IsInAdditionalMenu || Modal.Top != null || Hud == null || Hud.IsOptionsShown()) return;
        if (inSubMenu || mapSelectionMenu != null && mapSelectionMenu.Active) ListenForBack();
        else if (gameModeMenuObject.ActiveInHierarchy) ListenAtTitle();
    }

    void ShowWaysIn()
    {
        bool isKnown = SaveManager.InitDone;
        Show(AdventureButton, isKnown);
        if (isKnown && Save.scene != lastScene) (lastScene, canGoOn) = (Save.scene, LevelLaunch.CanGoOn);
        Show(goOnButton, canGoOn);
        shortCut.SetActive(goOnButton.Object.Active);
    }

    static void Show(Button button, bool shown)
    {
        if (button.Object.Active != shown) button.Object.Active = shown;
    }

    void ListenForBack()
    {
        if (!canGoBackFromSubMenu || !Input.AnyPressed(ActionId.MenuCancel)) return;
        Input.SpendPresses();
        LeaveExtras();
    }

    // A press that a window or a selected tag has answered is spent by now.
    void ListenAtTitle()
    {
        bool isFilmOn = videoLauncher != null && videoLauncher.IsVideoPlaying();
        foreach (var player in Input.Players)
        {
            if (player.Pressed(ActionId.Start) && !isFilmOn) OpenOptionMenu();
            else if (player.Pressed(ActionId.MenuValidate) && AdventureButton.IsUsable) AdventureButton.Click();
            else if (player.Pressed(ActionId.MenuTriggerRight) && AdventureButton.IsUsable) AdventureButton.Click();        // past the way on
            else if (App.IsDevelopment && player.Pressed(ActionId.RightStickClick) && player.Held(ActionId.Select)) AskForReset();
            else continue;
            Input.SpendPresses();
            return;
        }
    }

    /// Bound to the tags' selection.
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
