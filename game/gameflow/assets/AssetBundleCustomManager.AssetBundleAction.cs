public partial class AssetBundleCustomManager
{
    /// A job with a bundle, done in small steps.
    public class AssetBundleAction
    {
        /// <summary>
        /// LoadInMemory keeps the bundle open in a resource list. PreloadPrefab keeps only its
        /// template and has the bundle closed; PoolPrefab does the same and then makes copies.
        /// InstantiateManager copies the bundle's scene objects at once and enters it in no list.
        /// </summary>
        public enum EAction { LoadInMemory = 0, InstantiateManager = 1, PoolPrefab = 2, PreloadPrefab = 3 }

        public EAction Action;
        public AssetBundleType BundleType;
        public string BundleName;                       // with the folder of its type
        /// <summary>
        /// The number of copies that PoolPrefab makes; the other actions don't read it. With 0 the
        /// template is loaded, but nothing is copied.
        /// </summary>
        public int PoolingCount;

        /// Called when the action has ended, even if it failed.
        public event Action AfterRun;

        /// <summary>
        /// Nothing completes BundleName here, so it must be given with its folder and forward
        /// slashes, or the lookups in the lists won't match it.
        /// </summary>
        public AssetBundleAction() { }

        /// <summary>
        /// EnsureBundlePath throws for BadType, so callers must rule that type out first. The name
        /// "spark" of type Fx becomes "allfxs/spark".
        /// </summary>
        public AssetBundleAction(EAction _Action, AssetBundleType _BundleType, string _BundleName, int _PoolingCount = 0) =>
            (Action, BundleType, BundleName, PoolingCount) = (_Action, _BundleType, EnsureBundlePath(_BundleType, _BundleName), _PoolingCount);

        /// Whatever the first load loads stays until the game is closed.
        public IEnumerator<Wait> Run(bool _IsFirstLoad)
        {
            // This only creates the routine; none of its code runs before the Wait.For below. An
            // unknown action gives null and goes straight to the callbacks.
            var work = Action switch
            {
                EAction.LoadInMemory => LoadInMemory(_IsFirstLoad),
                EAction.InstantiateManager => InstantiateManager(),
                EAction.PoolPrefab => PoolPrefab(_IsFirstLoad),
                EAction.PreloadPrefab => LoadTemplate(_IsFirstLoad),
                _ => null,
            };
            if (work is not null) yield return Wait.For(work);
            NotifyDone();
        }

        // An exception in a callback must not stop the other jobs.
        void NotifyDone()
        {
            try { AfterRun?.Invoke(); }
            catch (Exception error) { TavikDebug.DebugLogException(error); }
        }

        IEnumerator<Wait> LoadInMemory(bool stays)
        {
            if (!TryGetResource(BundleType, BundleName, out _))
            {
                // Listed before it is loaded, so that a request made meanwhile finds the entry and
                // doesn't open the bundle a second time.
                var bundle = new CustomAssetBundle(BundleName, BundleType);
                (stays ? s_AlwaysLoadedResources : s_LoadedResources).Add(bundle);
                yield return Wait.For(((ICustomAssetBundle)bundle).Load());
            }
            yield return NonRedeemableWait.Instance;
        }

        IEnumerator<Wait> InstantiateManager()
        {
            var bundle = new CustomAssetBundle(BundleName, BundleType);
            yield return Wait.For(((ICustomAssetBundle)bundle).Load());
            yield return RedeemableWait.Instance;
            yield return RedeemableWait.Instance;
            if (bundle.Bundle is null) yield break;             // the reason is already in the log
            foreach (var asset in ReadAll(bundle))
            {
                if (asset is SceneObject template) Copy(template);
                yield return RedeemableWait.Instance;
            }
            yield return NonRedeemableWait.Instance;
            yield return NonRedeemableWait.Instance;
            // The copies still use the bundle's assets, so it is closed without asking for those
            // to be unloaded.
            UnloadBundle(bundle);
        }

        // A bundle that can't be read must not stop the other jobs.
        static EngineObject[] ReadAll(CustomAssetBundle bundle)
        {
            // This is a method of its own because C# allows no yield return in a try block that
            // has a catch. After an error the caller gets an empty array, copies nothing and still
            // closes the bundle.
            try { return bundle.Bundle.GetAll<EngineObject>(); }
            catch (BundleException error)
            {
                TavikDebug.LogAssetBundleError(error.Message);
                return [];
            }
        }

        IEnumerator<Wait> LoadTemplate(bool stays)
        {
            if (TryGetPrefab(BundleType, BundleName, out var begun))
            {
                while (!begun.IsContentLoaded && !begun.HasError) yield return Wait.NextFrame;          // the first load may still be busy with it
                yield break;
            }
            var bundle = new CustomAssetBundle_Prefab(BundleName, BundleType);
            (stays ? s_AlwaysLoadedPrefabs : s_LoadedPrefabs).Add(bundle);
            yield return Wait.For(((ICustomAssetBundle)bundle).Load());
            yield return NonRedeemableWait.Instance;
            yield return NonRedeemableWait.Instance;
            // Only the bundle is closed. Its entry stays in the list and holds the template in
            // Content for later requests.
            UnloadBundle(bundle);
        }

        IEnumerator<Wait> PoolPrefab(bool stays)
        {
            yield return Wait.For(LoadTemplate(stays));
            yield return NonRedeemableWait.Instance;
            // LoadTemplate hands back no result, so the entry is looked up again. After a failed
            // load it can be there without content.
            if (!TryGetPrefab(BundleType, BundleName, out var bundle) || bundle.Content == null)
            {
                TavikDebug.LogPoolingError("Unable to load bundle content for " + BundleName + ", check if this bundle exists");
                yield break;
            }
            if (!stays) yield return Wait.For(PreloadReferences(bundle));
            // A template with this flag set stays loaded, but no copies of it are made.
            if (bundle.Content.GetBelow<OnSpawnPlayer>() is { forceAI_Adventure: true }) yield break;
            var root = ScenesLoader.GetPoolingRoot(BundleType, stays);
            for (int i = 0; i < PoolingCount; i++)
            {
                PrefabPool.Instantiate(bundle.Content, root, disableAfterSpawn: true, isPersistent: stays);
                TavikDebug.LogPooling("Pooling Prefab " + BundleName);
                yield return RedeemableWait.Instance;
            }
        }
    }
}
