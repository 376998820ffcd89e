/// Settings for developers: which channels write to the log, whether the frame rate is shown, and whether scenes are simpler.
public class DebugParameters : Asset
{
    public bool m_LogAnimData, m_LogArtSettings, m_LogAssetBundle, m_LogAudio, m_LogCustomAnimator, m_LogFX, m_LogLoading,
        m_LogNetwork, m_LogPerformance, m_LogPlatform, m_LogPooling, m_LogPrefab, m_LogSave, m_LogSettings, m_LogSkin,
        m_LogSpawning, m_LogUI, m_LogUnknownStateTags;
    public bool m_LoadPrefabFromEditor = true;
    public bool m_ShowFPS;
    public bool m_AutoScaleResolution = true;
    public bool m_SimplerScenes;
    public bool m_DeActivateAllDynamicFX;

    static DebugParameters s_Instance;
    static bool isAssetMissing;
    static readonly DebugParameters defaults = new();

    /// Loaded on first use.
    public static DebugParameters Instance
    {
        get
        {
            if (s_Instance == null) s_Instance = Resources.Load<DebugParameters>("DebugParameters");
            if (s_Instance != null || isAssetMissing) return s_Instance;
            isAssetMissing = true;          // so that the error below is written only once, not with every line of the log
            TavikDebug.DebugLogError("Cannot find DebugParameters, check path");
            return null;
        }
        set => s_Instance = value;
    }

    // If `DebugParameters` can't be loaded, every switch has its default.
    static DebugParameters Switches => Instance.Is(out var found) ? found : defaults;

    public static bool LogAnimData { get => Switches.m_LogAnimData; set => Switches.m_LogAnimData = value; }
    public static bool LogArtSettings { get => Switches.m_LogArtSettings; set => Switches.m_LogArtSettings = value; }
    public static bool LogAssetBundle { get => Switches.m_LogAssetBundle; set => Switches.m_LogAssetBundle = value; }
    public static bool LogAudio { get => Switches.m_LogAudio; set => Switches.m_LogAudio = value; }
    public static bool LogCustomAnimator { get => Switches.m_LogCustomAnimator; set => Switches.m_LogCustomAnimator = value; }
    public static bool LogFX { get => Switches.m_LogFX; set => Switches.m_LogFX = value; }
    public static bool LogLoading { get => Switches.m_LogLoading; set => Switches.m_LogLoading = value; }
    public static bool LogNetwork { get => Switches.m_LogNetwork; set => Switches.m_LogNetwork = value; }
    public static bool LogPerformance { get => Switches.m_LogPerformance; set => Switches.m_LogPerformance = value; }
    public static bool LogPlatform { get => Switches.m_LogPlatform; set => Switches.m_LogPlatform = value; }
    public static bool LogPooling { get => Switches.m_LogPooling; set => Switches.m_LogPooling = value; }
    public static bool LogPrefab { get => Switches.m_LogPrefab; set => Switches.m_LogPrefab = value; }
    public static bool LogSave { get => Switches.m_LogSave; set => Switches.m_LogSave = value; }
    public static bool LogSettings { get => Switches.m_LogSettings; set => Switches.m_LogSettings = value; }
    public static bool LogSkin { get => Switches.m_LogSkin; set => Switches.m_LogSkin = value; }
    public static bool LogSpawning { get => Switches.m_LogSpawning; set => Switches.m_LogSpawning = value; }
    public static bool LogUI { get => Switches.m_LogUI; set => Switches.m_LogUI = value; }
    public static bool LogUnknownStateTags { get => Switches.m_LogUnknownStateTags; set => Switches.m_LogUnknownStateTags = value; }
    public static bool ShowFPS { get => Switches.m_ShowFPS; set => Switches.m_ShowFPS = value; }
    public static bool AutoScaleResolution { get => Switches.m_AutoScaleResolution; set => Switches.m_AutoScaleResolution = value; }
    public static bool SimplerScenes { get => Switches.m_SimplerScenes; set => Switches.m_SimplerScenes = value; }
    public static bool DeActivateAllDynamicFX { get => Switches.m_DeActivateAllDynamicFX; set => Switches.m_DeActivateAllDynamicFX = value; }
}
