/// The HUD in front of the level. It lives as long as the game and is never switched off: only `interfaceGO` hides.
public partial class PlayerUI : Behaviour
{
    static PlayerUI currentPlayerUI;

    [NotStored] public SceneObject debugButtons, debugInfos;    // for developers; players don't have them
    public static bool alwaysHideUI;

    public SceneObject interfaceGO;         // everything that is shown during play
    public LoadingScreen loadingScreen;
    public FPSControl fpsControl;
    public bool hideSave = true;            // no sign of saving before the title appears

    /// Texts in the level that were meant to show the time. The list is stored, but never read.
    public List<Text> additionnalPvpTimerHolder { get; set; } = new();

    /// What players last chose on the map.
    public int lastSelectedWorldInMenu { get; set; } = -1;
    public int lastSelectedLevelInMenu { get; set; }
    public int lastSelectedSubLevelInMenu { get; set; } = -1;

    /// The title's menu, while it is there.
    public GameModeMenu MainMenuReference { get; set; }

    /// Null if there is no HUD.
    public static PlayerUI Current => currentPlayerUI;

    static PlayerUI instance => currentPlayerUI;

    public static PlayerUI GetPlayerUI()
    {
        if (instance == null) TavikDebug.LogUIError("Fail to Get Player UI !");
        return instance;
    }

    public static Color GetColorOfPlayer(int hardwareIndex) => GlobalGameParam.singleton.ColorOfPlayer(hardwareIndex);

    public override void OnWake() => currentPlayerUI = this;

    public override void OnEnabled() => ForEachListener(EventManager.AddListener);
    public override void OnDisabled() => ForEachListener(EventManager.RemoveListener);

    void ForEachListener(Action<CustomMessage, Action<object>> join)
    {
        join(CustomMessage.EndOfLoading, AllSceneLoadedShowUI);
        join(CustomMessage.CinematicStart, HideUI);
        join(CustomMessage.CinematicEnd, ShowUINoForceUpdate);
        join(CustomMessage.HeroFoundLife, ShowLifeGain);
        join(CustomMessage.HeroFoundPower, ShowPowerGain);
        join(CustomMessage.HeroFoundOil, ShowOil);
        join(CustomMessage.HeroLeftEnemy, ShowOwnPortrait);
    }

    void ShowLifeGain(object hero) => LifeGain(((Custom2DController)hero).UniquePlayerPrefabID);
    void ShowPowerGain(object hero) => PowerUpRessourceGain(((Custom2DController)hero).UniquePlayerPrefabID);
    void ShowOil(object hero)
    {
        if (!CheckPoint.NoLanternNeedsOil) SetCheckpointInfoVisibility(true, false);
    }
    void ShowOwnPortrait(object hero) => UpdateLastPortraitSprite(((Custom2DController)hero).GetIdPlayerUI_ID());

    public override void OnStart()
    {
        if (loadingScreen == null) loadingScreen = GetBelow<LoadingScreen>(true);
        if (App.IsDevelopment) MakersTools.AddTo(this);
        PauseManager.ResumeGame(true);
        IsInAdditionalMenu = IsInConfirmationWindow = false;
        StartPanels();
        StartStory();
        if (alwaysHideUI || IsLoadingScreenUp) HideUI(null);        // hidden until the loading screen goes; a scene that is opened directly has no loading screen
    }

    public override void OnFrame()
    {
        if (!Input.IsReady) return;
        UpdateTouchControls();
        ListenForPause();
        RefreshPanels();
        HideSkipOffersInPlay();
        CountQuietTime();
    }

    // ---- shown and hidden; the unused parameter lets messages call these methods

    public bool ShownUI() => !alwaysHideUI && interfaceGO != null && interfaceGO.Active;

    public void HideUI(object param) => ShowInterface(false);

    public void ShowUI(object param) => RevealInterface(withPanels: true);

    /// Shows the HUD again. Panels that have faded out stay hidden.
    public void ShowUINoForceUpdate(object param)
    {
        if (IsInAdditionalMenu) return;
        RevealInterface(withPanels: false);
        if (TimeManager.CurrentTimeScale <= 0) SetPlayerInfoVisibility(false, true);
    }

    void RevealInterface(bool withPanels)
    {
        if (alwaysHideUI) return;
        ShowInterface(true);
        PlayerUIUpdate(withPanels, true);
    }

    void ShowInterface(bool shown)
    {
        mobilePlayableCharacterControlUI.SetActive(shown && HasTouchControls);
        bool comes = shown && interfaceGO is { Active: false };
        interfaceGO.SetActive(shown);
        if (!comes) return;
        foreach (var gauge in interfaceGO.GetAllBelow<ClipPlayer>()) gauge.ShowStart();     // or the HUD would flash up in its old place if it appears after this frame's animation
    }
}
