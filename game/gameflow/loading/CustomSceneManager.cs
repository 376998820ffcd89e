/// Every change of scene begins here: it ends everything that belongs to the old level, and asks for the new one.
public static partial class CustomSceneManager
{
    public enum MapType { MainMenu = 0, MapChooser = 1, GameMap = 2, Credits = 3 }

    public const string c_MainMenuSceneName = "RaskoKing_KeyArt_Merged", c_LevelSelectorSceneName = "AdventureMapSelection_Merged",
        c_CreditsSceneName = "Credits", c_GameOver_Map = "Mus_Elt_Map_GameOver", EmptySceneName = "Empty";

    static MapType s_MapType;
    static Action waiting;                  // the last scene asked for while another was loading

    /// The kind of the scene that is played or being loaded.
    public static MapType CurrentMapType { get => s_MapType; set => s_MapType = value; }
    public static bool InPreSceneLoading { get; set; }
    public static string LastLoadedSceneName { get; set; }
    public static string PreviousLastLoadedSceneName { get; set; }

    public static void UpdateMapType(string _SceneName) => s_MapType = _SceneName switch
    {
        c_MainMenuSceneName => MapType.MainMenu,
        c_LevelSelectorSceneName => MapType.MapChooser,
        c_CreditsSceneName => MapType.Credits,
        _ => MapType.GameMap,
    };

    /// Only one scene loads at a time. Requests during a load wait until it is over, and only the last one counts.
    /// While a level is being left, it still runs behind the fade, but its requests are ignored.
    public static void StartLoadingScene(string _SceneName, bool _ForceModeAdventure)
    {
        if (IsLeavingLevel) return;
        if (ScenesLoader.LoadingInProgress || PlayerUI.IsLoadingScreenUp) waiting = () => LeaveFor(_SceneName, _ForceModeAdventure);
        else LeaveFor(_SceneName, _ForceModeAdventure);
    }

    static bool IsLeavingLevel => InPreSceneLoading || ScenesLoader.IsOldLevelLoaded;

    internal static void LoadPendingScene()
    {
        if (waiting is null || PlayerUI.IsLoadingScreenUp) return;
        var next = waiting;
        waiting = null;
        next();
    }

    static void LeaveFor(string scene, bool forceAdventure)
    {
        InPreSceneLoading = true;
        try { BeginLoading(scene, forceAdventure); }
        finally { InPreSceneLoading = false; }
    }

    static void BeginLoading(string scene, bool forceAdventure)
    {
        RecordSceneChange(scene);
        EventManager.SendMessage(CustomMessage.BeforeSceneLoading);
        UpdateMapType(scene);
        ForgetLevel();
        PlayerUI.SetupUIForNewLevel(scene);
        MobileSpecialInputHandler.ResetSpecialValues();
        IAGraph.atLeastOneAiGraphInCurrentMap = false;
        if (forceAdventure && GlobalGameplayManager.singleton != null)
            GlobalGameplayManager.singleton.ChangeGameMode(GlobalGameplayManager.GameMode.Adventure, false);
        CinematicManager.StopCurrentCine();
        CinematicManager.StopCurrentFastCine();
        CheckPoint.ReInit();
        ScenesLoader.LoadScene(scene);
    }

    static void RecordSceneChange(string scene)
    {
        bool isOther = scene != LastLoadedSceneName;
        if (isOther) BrondelAnalytics.OnChangeMap(LastLoadedSceneName, scene);
        PreviousLastLoadedSceneName = LastLoadedSceneName;
        LastLoadedSceneName = scene;
        if (isOther && GlobalSettingsInfo.singleton != null && GlobalSettingsInfo.singleton.demoMode)
            SaveManager.GetSavedData().savedGameValues.checkPointID = 0;
    }

    static void ForgetLevel()
    {
        if (PlayerNetSpawner.MyInstance.Is(out var roster)) roster.firstPlayersAlreadySpawned = roster.loadingFinished = false;
        PlayerNetSpawner.EmptyControlledAndWaitingControllableControllers.Clear();
        PlayerNetSpawner.ClearDeadPlayers();
        PlayerNetSpawner.OnPlayerRespawnToRespawnPath = null;
        MeshBuilderDelayer.ReInit();
        if (TargetObjectsManager.singleton != null) TargetObjectsManager.singleton.Clear();
    }

    public static void LoadLevelSelectorScene()
    {
        if (IsLeavingLevel) return;
        PlayerNetSpawner.ResetSpawningInfo();
        StartLoadingScene(c_LevelSelectorSceneName, true);
    }

    public static void ReturnToMainMenu()
    {
        if (IsLeavingLevel) return;
        PlayerNetSpawner.ResetSpawningInfo();
        StartLoadingScene(c_MainMenuSceneName, true);
        LoadedSkins.UnloadAll();
        float fade = GlobalGameParam.singleton.loadingFadeTime;
        if (PlayerUI.GetCurrentAdditionalMenu.Is(out var menu)) TavikUtility.RunAfter(() => Close(menu), fade, true);
        TavikUtility.RunAfter(PlayerNetSpawner.RemoveAllPlayers, fade, true);
        SaveManager.SaveNormalSave();
    }

    static void Close(AdditionalMenuUI menu)
    {
        if (PlayerUI.GetCurrentAdditionalMenu != menu) return;
        menu.Exit();
        if (PauseManager.IsPaused) PauseManager.ResumeGame(true);
    }
}
