/// Knows which bundles are open, loads them at once or over frames, and gives a level all that it needs.
public partial class AssetBundleCustomManager : SingletonTavik<AssetBundleCustomManager>
{
    public enum AssetBundleType
    {
        BadType = 0, Fx = 1, Sounds = 2, animData = 3, Scene = 4, AudioMiddleware = 5, MultiPlayerPrefab = 6, Enemy = 7, Video = 8,
        Main = 9, Skin = 10, Specific = 11, Gpe = 12, Pvp = 13, PvpControllable = 14, Player = 15,
    }

    static LoadingType s_LoadingMethod;
    static readonly Queue<AssetBundleAction> s_ActionQueue = new();
    static readonly Stack<CustomAssetBundle> s_AssetBundleToUnload = new();
    static readonly List<CustomAssetBundle_Prefab> s_AlwaysLoadedPrefabs = new(), s_LoadedPrefabs = new();
    static readonly List<CustomAssetBundle> s_AlwaysLoadedResources = new(), s_LoadedResources = new();
    static Bundle currentSceneBundle;
    static int s_BundleCounter;

    public static bool SynchronousLoading => s_LoadingMethod == LoadingType.Synchronous;

    /// True while pools are being filled: during a load, and for a while after the first one. Other loading in the background waits until then.
    public static bool PoolingInProgress { get; set; }

    /// The number of bundles opened, minus those closed again. Closed scenes aren't subtracted, so it rises with each new level.
    public static int BundleCounter
    {
        get => s_BundleCounter;
        set
        {
            s_BundleCounter = value;
            if (DebugParameters.LogAssetBundle) TavikDebug.LogAssetBundleWarning("(BundleCounter) " + value + " / " + Bundle.Opened.Count);
        }
    }

    public override void OnStart()
    {
        if (GlobalSettingsInfo.singleton != null) s_LoadingMethod = GlobalSettingsInfo.singleton.parallelLoading;
        s_AlwaysLoadedPrefabs.Clear();
        s_AlwaysLoadedResources.Clear();
        s_LoadedPrefabs.Clear();
        s_LoadedResources.Clear();
        s_AssetBundleToUnload.Clear();
        TavikMonoBehaviour.StartCoroutineFast(this, BackgroundOperations(), c_LoadingFrameMaxDuration_Background);
    }

    public static IEnumerator<Wait> OnStartFirstLoading()
    {
        if (singleton != null) yield return Wait.For(singleton.RunFirstLoadActions());
    }

    /// Starts the actions that follow the first load. They run in the background.
    public static void OnEndFirstLoading()
    {
        if (singleton != null) TavikMonoBehaviour.StartCoroutineFast(singleton, singleton.RunAfterFirstLoadActions(), c_LoadingFrameMaxDuration_Active);
    }
}
