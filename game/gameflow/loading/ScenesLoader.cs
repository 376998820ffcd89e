/// Loads levels: out with the old one behind the loading screen, in with the new one and all it needs.
public partial class ScenesLoader : SingletonNoEdit<ScenesLoader>
{
    public const string c_Game_Map_Init = "Game_Map_Init", c_Game_Map_Loading = "Game_Map_Loading", c_StopSoundDuringLoad = "Menu_Start_EnterGame";
    public const float c_loadingFrameMaxDuration = 0.035f, c_StartuploadingFrameMaxDuration = 1;       // seconds of work in a frame

    [Runtime] public string lastScene = "", m_CurrentScene = CustomSceneManager.c_MainMenuSceneName;
    [Runtime] public PerMapData m_CurrentMapData;
    [Runtime] public bool m_GameIsFirstLaunching = true;
    public LoadingType m_LoadingMethod;
    public bool m_ForceCleanOnLoad = true;

    public static bool LoadingInProgress { get; set; }
    public static bool LoadingFinished => !LoadingInProgress;
    public static bool GetIsLoaded() => LoadingFinished;

    /// The game came here by its own start, not straight into a scene.
    public static bool GameFromBuildScene { get; set; }

    public static ObjectsPerMap ControlledEnemiesToPool { get; set; }

    public static bool GameIsFirstLaunching => App.IsPlaying && (singleton == null || singleton.m_GameIsFirstLaunching);

    public LevelType LevelTypeToLoad => m_CurrentMapData?.levelType ?? LevelType.Menu;
    public PlayerSubType PlayerPrefabSubTypeToLoad => m_CurrentMapData?.playerType ?? PlayerSubType.Normal;
    public bool SynchronousLoading => m_LoadingMethod == LoadingType.Synchronous;

    public string CurrentScene { get => m_CurrentScene; set => throw new NotImplementedException(); }

    public static void LoadScene(string _SceneName) => throw new NotImplementedException();
    public static void LogLoadedResources(string log) => throw new NotImplementedException();
    public void ReleasePooledFX() => throw new NotImplementedException();
}
