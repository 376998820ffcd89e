// Work with bundles that should not stall play.
public partial class AssetBundleCustomManager          // later: the actions' work, their lists and the loop in the background
{
    public const float c_LoadingFrameMaxDuration_Background = 0.015f, c_LoadingFrameMaxDuration_Active = 0.06f;     // seconds of work in a frame

    public class AssetBundleAction(AssetBundleAction.EAction _Action, AssetBundleType _BundleType, string _BundleName, int _PoolingCount = 0)
    {
        public enum EAction { LoadInMemory = 0, InstantiateManager = 1, PoolPrefab = 2, PreloadPrefab = 3 }

        public EAction Action = _Action;
        public AssetBundleType BundleType = _BundleType;
        public string BundleName = EnsureBundlePath(_BundleType, _BundleName);
        public int PoolingCount = _PoolingCount;
        public event Action AfterRun;

        public IEnumerator<Wait> Run(bool _IsFirstLoad)
        {
            AfterRun?.Invoke();
            yield break;
        }
    }

    public IEnumerator<Wait> BackgroundOperations()
    {
        yield break;
    }

    public IEnumerator<Wait> RunFirstLoadActions()
    {
        yield break;
    }

    public IEnumerator<Wait> RunAfterFirstLoadActions()
    {
        yield break;
    }
}
