/// Loads levels: out with the old one behind the loading screen, in with the new one and all it needs.
/// It comes with the loader scene, which the logos lead to, and stays.
public partial class ScenesLoader : SingletonNoEdit<ScenesLoader>
{
    [AudioEvent] public const string c_Game_Map_Init = "Game_Map_Init", c_Game_Map_Loading = "Game_Map_Loading", c_StopSoundDuringLoad = "Menu_Start_EnterGame";
    public const float c_loadingFrameMaxDuration = 0.035f, c_StartuploadingFrameMaxDuration = 1;       // seconds of work in a frame
    public const float EagerLoading = 0.03f, QuietLoading = 0.004f;                                     // the same for what is read in the background

    [Runtime] public string lastScene = "", m_CurrentScene = CustomSceneManager.c_MainMenuSceneName;
    [Runtime] public PerMapData m_CurrentMapData;
    [Runtime] public bool m_GameIsFirstLaunching = true;
    [Runtime] public float m_StartLoadingTime;              // real seconds since the program started
    public LoadingType m_LoadingMethod;
    public bool m_ForceCleanOnLoad = true;

    public static bool LoadingInProgress { get; set; }
    public static bool LoadingFinished => !LoadingInProgress;
    public static bool GetIsLoaded() => LoadingFinished;

    /// From the start of a load until the level before it has gone.
    public static bool OldLevelIsThere { get; private set; }

    /// The game came here by its own start, not straight into a scene.
    public static bool GameFromBuildScene { get; set; }

    public static ObjectsPerMap ControlledEnemiesToPool { get; set; }

    public static bool GameIsFirstLaunching => App.IsPlaying && (singleton == null || singleton.m_GameIsFirstLaunching);

    /// Also of a scene that was opened by itself.
    public static string SceneOfPlay => singleton != null ? singleton.CurrentScene : Scenes.Active.Name;

    public LevelType LevelTypeToLoad => m_CurrentMapData?.levelType ?? LevelType.Menu;
    public PlayerSubType PlayerPrefabSubTypeToLoad => m_CurrentMapData?.playerType ?? PlayerSubType.Normal;
    public bool SynchronousLoading => m_LoadingMethod == LoadingType.Synchronous;

    /// A scene that nobody has described can't be loaded and doesn't become the current one.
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
        OldLevelIsThere = false;
        if (GlobalParam.PreLoadingDataPerMap == null) PlatformManager.Init();       // started without the logos
        if (App.IsQuitting) yield break;
        yield return Wait.NextFrame;                                                // the bundles' manager starts with those parameters
        CurrentScene = CustomSceneManager.c_MainMenuSceneName;
        ObeyLaunchCommands();
        CustomSceneManager.UpdateMapType(CurrentScene);
        TavikDebug.LogLoading("Start Sceneloader");
        if (GlobalSettingsInfo.singleton != null) m_LoadingMethod = GlobalSettingsInfo.singleton.parallelLoading;
        Audio.Fire(c_StopSoundDuringLoad);
        yield return Wait.For(Surely(FirstLoading(), c_StartuploadingFrameMaxDuration));
    }

    void ObeyLaunchCommands()
    {
        int skip = Array.IndexOf(App.Arguments, "-skipScene");
        if (skip >= 0 && skip + 1 < App.Arguments.Length && App.Arguments[skip + 1] != "") CurrentScene = App.Arguments[skip + 1];
    }

    /// Only the scene manager calls it: there is more to a change of scene.
    public static void LoadScene(string _SceneName)
    {
        if (singleton == null) return;
        OldLevelIsThere = true;
        singleton.lastScene = singleton.CurrentScene;
        singleton.CurrentScene = _SceneName;
        singleton.Run(singleton.Surely(singleton.CurrentScene == _SceneName ? singleton.LoadLevel() : null, c_loadingFrameMaxDuration));
    }

    /// What was asked for while a level was loading comes next.
    public override void OnFrame()
    {
        if (LoadingFinished) CustomSceneManager.StartWaitingScene();
        if (LoadingFinished && isSpoiled && !PlayerUI.IsLoadingScreenUp) LeaveSpoiledLevel();
    }
}
