public partial class AssetBundleCustomManager
{
    /// A bundle with its type, path and state. Routines can wait for it with `Wait.While(() => bundle.keepWaiting)`.
    public class CustomAssetBundle(string _BundlePath, AssetBundleType _BundleType) : ICustomAssetBundle
    {
        public Bundle Bundle { get; private set; }
        public string BundlePath => _BundlePath;                // with the folder of its type
        public AssetBundleType BundleType => _BundleType;
        public bool HasError { get; protected set; }
        public bool IsDownload;
        bool needUnloadAssets;

        public bool IsBundleLoaded => Bundle is not null;
        public virtual bool keepWaiting => !IsLoaded && !HasError;
        public virtual bool NeedUnloadAssets { get => needUnloadAssets; set => needUnloadAssets = value; }
        public virtual bool IsLoaded => IsBundleLoaded;

        string FullPath => GetDirectoryDependingOnPlatform() + "/" + BundlePath;

        IEnumerator<Wait> ICustomAssetBundle.Load()
        {
            if (SynchronousLoading) Sync_Load();
            else yield return Wait.For(Async_Load());
        }

        public virtual void LoadNow() => Try("LoadNow", Load);
        public virtual void UnloadNow(bool unloadAssets = false) => Try("UnloadNow", () => Unload(unloadAssets));

        public virtual IEnumerator<Wait> Async_Load() => IsDownload ? Async_DownloadBundle() : Async_LoadBundle();
        public virtual void Load() => Try("Load", OpenBundle);
        public virtual void Sync_Load() => OpenBundle();

        void OpenBundle()
        {
            if (IsDownload) Sync_DownloadBundle();
            else Sync_LoadBundle();
        }

        public void Unload(bool unloadAssets)
        {
            TavikDebug.LogAssetBundle("Effectively Unload Bundle of " + BundleType + " AssetBundle : " + BundlePath);
            if (Bundle is null) return;
            Try("Unload", () => Bundle.Close(unloadAssets));
            BundleCounter--;
            Bundle = null;
        }

        public void Sync_LoadBundle()
        {
            if (TryUseOpenBundle()) return;
            TavikDebug.LogAssetBundle("try to load BUNDLE ! URL:" + FullPath);
            try { OnOpened(Bundle.Load(BundlePath), null); }
            catch (BundleException error) { OnOpened(null, error); }
            catch (Exception error) { Fail("Error during Sync_LoadBundle : " + error.Message); }
        }

        public IEnumerator<Wait> Async_LoadBundle()
        {
            if (TryUseOpenBundle()) yield break;
            TavikDebug.LogAssetBundle("try to load BUNDLE ! URL:" + FullPath);
            var opening = Bundle.LoadOverFrames(BundlePath);
            yield return Wait.For(opening);
            if (opening.Error is null or BundleException) OnOpened(opening.Result, opening.Error);
            else Fail("Error during Async_LoadBundle 2 : " + opening.Error.Message + " Path : " + FullPath);
        }

        // Uses the bundle if other code has already opened it.
        bool TryUseOpenBundle()
        {
            if (!TryGetLoadedBundle(BundlePath, out var open)) return false;
            Bundle = open;
            BundleCounter++;
            return true;
        }

        void OnOpened(Bundle bundle, Exception error)
        {
            Bundle = bundle;
            if (bundle is null)
            {
                HasError = true;
                TavikDebug.LogAssetBundleError("Fail to load BUNDLE ! URL:" + FullPath + " " + error?.Message);
                return;
            }
            BundleCounter++;
            TavikDebug.LogAssetBundle("Success to load BUNDLE  ! URL:" + FullPath);
        }

        public void Sync_DownloadBundle() => throw new NotImplementedException();
        public IEnumerator<Wait> Async_DownloadBundle() => throw new NotImplementedException();

        /// Records the error, so that routines stop waiting for the bundle.
        private protected void Fail(string message)
        {
            HasError = true;
            TavikDebug.DebugLogError(message);
        }

        private protected void Try(string operation, Action action)
        {
            try { action(); }
            catch (Exception error) { Fail($"Error during {operation} : " + error.Message); }
        }
    }
}
