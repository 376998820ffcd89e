/// Changes levels: removes the old level behind the loading screen, then loads the new one and all that it needs.
/// This object is created by the loader scene, which follows the logos, and stays until the game is closed.
public partial class ScenesLoader : SingletonNoEdit<ScenesLoader>
{
    [AudioEvent] public const string c_Game_Map_Init = "Game_Map_Init", c_Game_Map_Loading = "Game_Map_Loading", c_StopSoundDuringLoad = "Menu_Start_EnterGame";
    public const float c_loadingFrameMaxDuration = 0.035f, c_StartuploadingFrameMaxDuration = 1;       // seconds of work in a frame
    public const float EagerFrameBudget = 0.03f, QuietFrameBudget = 0.004f;                            // seconds per frame for loading in the background: while players wait; while they play

    [NotStored] public string lastScene = "", m_CurrentScene = CustomSceneManager.c_MainMenuSceneName;
    [NotStored] public PerMapData m_CurrentMapData;
    [NotStored] public bool m_GameIsFirstLaunching = true;
    [NotStored] public float m_StartLoadingTime;            // when the last load began, in real seconds since the program started
    public LoadingType m_LoadingMethod;
    public bool m_ForceCleanOnLoad = true;

    public static bool LoadingInProgress { get; set; }
    public static bool LoadingFinished => !LoadingInProgress;
    public static bool GetIsLoaded() => LoadingFinished;

    /// True from the start of a load until the previous level has been removed.
    public static bool IsOldLevelLoaded { get; private set; }

    /// Whether the game began with the logos, rather than with a single scene opened directly.
    public static bool GameFromBuildScene { get; set; }

    public static ObjectsPerMap ControlledEnemiesToPool { get; set; }

    public static bool GameIsFirstLaunching => App.IsPlaying && (singleton == null || singleton.m_GameIsFirstLaunching);

    /// The scene that is played, even if it was opened directly.
    public static string PlayedScene => singleton != null ? singleton.CurrentScene : Scenes.Active.Name;

    public LevelType LevelTypeToLoad => m_CurrentMapData?.levelType ?? LevelType.Menu;
    public PlayerSubType PlayerPrefabSubTypeToLoad => m_CurrentMapData?.playerType ?? PlayerSubType.Normal;
    public bool SynchronousLoading => m_LoadingMethod == LoadingType.Synchronous;

    /// A scene without a `PerMapData` can't be loaded, and doesn't become the current one.
    public string CurrentScene
    {
        get => m_CurrentScene;
        set
        {
            try
            {
                var maps = GlobalParam.PreLoadingDataPerMap.allMapping.FindAll(map => map.Name == value);
                if (maps.Count == 0)
                {
                    TavikDebug.DebugLogError("(Loading)No PerMapData found for Level : " + value);
                    return;
                }
                if (maps.Count > 1) TavikDebug.LogLoadingWarning(maps.Count + " PerMapData found for Level : " + value);
                (m_CurrentScene, m_CurrentMapData) = (value, maps[0]);
            }
            catch (Exception error) { TavikDebug.DebugLogError("set CurrentScene error : " + error.Message); }
        }
    }

    public override void OnStart() => Run(Begin());

    IEnumerator<Wait> Begin()
    {
        m_GameIsFirstLaunching = LoadingInProgress = GameFromBuildScene = true;
        IsOldLevelLoaded = false;
        if (GlobalParam.PreLoadingDataPerMap == null) PlatformManager.Init();       // usually done by the splash screen, which was skipped
        if (App.IsQuitting) yield break;
        yield return Wait.NextFrame;                                                // the bundle manager can only start once the parameters are loaded
        CurrentScene = CustomSceneManager.c_MainMenuSceneName;
        ObeyLaunchCommands();
        CustomSceneManager.UpdateMapType(CurrentScene);
        TavikDebug.LogLoading("Start Sceneloader");
        if (GlobalSettingsInfo.singleton != null) m_LoadingMethod = GlobalSettingsInfo.singleton.parallelLoading;
        Audio.Fire(c_StopSoundDuringLoad);
        yield return Wait.For(LoadSafely(FirstLoading(), c_StartuploadingFrameMaxDuration));
    }

    void ObeyLaunchCommands()
    {
        int skip = Array.IndexOf(App.Arguments, "-skipScene");
        if (skip >= 0 && skip + 1 < App.Arguments.Length && App.Arguments[skip + 1] != "") CurrentScene = App.Arguments[skip + 1];
    }

    /// Call this only from `CustomSceneManager`, because a change of scene takes more than this.
    public static void LoadScene(string _SceneName)
    {
        if (singleton == null) return;
        IsOldLevelLoaded = true;
        singleton.lastScene = singleton.CurrentScene;
        singleton.CurrentScene = _SceneName;
        singleton.Run(singleton.LoadSafely(singleton.CurrentScene == _SceneName ? singleton.LoadLevel() : null, c_loadingFrameMaxDuration));
    }

    /// Starts the scene that was requested while another one was loading.
    public override void OnFrame()
    {
        if (LoadingFinished) CustomSceneManager.LoadPendingScene();
        if (LoadingFinished && isLevelDamaged && !PlayerUI.IsLoadingScreenUp) LeaveDamagedLevel();
    }
}
