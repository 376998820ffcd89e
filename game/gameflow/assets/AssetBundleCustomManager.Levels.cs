// What a level needs: its scene, and everything that shall wait for its turn in it.
public partial class AssetBundleCustomManager
{
    /// Loads the scene on top of the one that is there, which then goes.
    public static IEnumerator<Wait> LoadScene(string _BundleName)
    {
        TavikDebug.LogAssetBundle("Load Scene AssetBundle : " + _BundleName);
        foreach (var prefab in s_LoadedPrefabs) prefab.IsExpected = false;
        string path = EnsureBundlePath(AssetBundleType.Scene, _BundleName.ToLowerInvariant());
        if (currentSceneBundle is null || currentSceneBundle.Path != path)
        {
            var bundle = new CustomAssetBundle(path, AssetBundleType.Scene);
            TavikDebug.LogAssetBundle("async loading of scene AssetBundle : " + path);
            yield return Wait.For(((ICustomAssetBundle)bundle).Load());
            currentSceneBundle = bundle.Bundle;
        }
        if (currentSceneBundle is null) yield break;            // it said why
        string scene = currentSceneBundle.SceneName;
        yield return Wait.For(SynchronousLoading ? CustomSceneManager.Sync_LoadScene(scene, true) : CustomSceneManager.Async_LoadScene(scene, true));
    }

    public static IEnumerator<Wait> UnloadCurrentScene()
    {
        currentSceneBundle?.Close(withAssets: true);
        currentSceneBundle = null;
        yield return Wait.NextFrame;
    }

    /// Skins, heroes and ghosts, then the pools. Without a map nothing but what others have queued.
    public static IEnumerator<Wait> LoadDependancies(PerMapData _MapDependancies)
    {
        TavikDebug.LogAssetBundle("AssetBundleCustomManager.LoadDependancies starts");
        PoolingInProgress = true;
        if (_MapDependancies is not null) QueueDependancies(_MapDependancies);
        while (s_ActionQueue.TryDequeue(out var action)) yield return Wait.For(action.Run(false));
        PoolingInProgress = false;
        TavikDebug.LogAssetBundle("AssetBundleCustomManager.LoadDependancies done");
    }

    static void QueueDependancies(PerMapData map)
    {
        PlayerNetSpawner.SwitchToPlayersType(map.playerType);
        LoadResource(map.skinsPerMap.objects, AssetBundleType.Skin);
        TimeGhostManager.LoadAllGhostIfNeeded(map.playerType);
        var settings = GlobalSettingsInfo.singleton;
        if (settings == null || !settings.skipLoadEnnemies) PoolPrefabs(map.enemiesPerMap.objects, AssetBundleType.Enemy);
        if (settings == null || !settings.skipLoadFxes) PoolPrefabs(map.fxPerMap.objects, AssetBundleType.Fx);
        if (settings == null || !settings.skipLoadGpes) PoolPrefabs(map.gpePerMap.objects, AssetBundleType.Gpe);
    }

    static void Normalise(PooledObjectInfo[] records, AssetBundleType type)
    {
        foreach (var record in records)
        {
            if (record.bundleType == AssetBundleType.BadType) record.bundleType = type;
            record.bundleName = EnsureBundlePath(record.bundleType, record.bundleName);
        }
    }

    static bool IsAmong(PooledObjectInfo[] records, CustomAssetBundle bundle) =>
        Array.Exists(records, record => CleanBundleName(record.bundleName) == bundle.BundlePath);

    static bool IsStale(PooledObjectInfo[] records, CustomAssetBundle_Prefab bundle) => !bundle.IsExpected && !IsAmong(records, bundle);

    /// Templates of that type that the level neither lists nor expects are forgotten.
    static void PoolPrefabs(PooledObjectInfo[] _MapDependancies, AssetBundleType _Type)
    {
        Normalise(_MapDependancies, _Type);
        foreach (var stale in s_LoadedPrefabs.FindAll(bundle => bundle.BundleType == _Type && IsStale(_MapDependancies, bundle))) Forget(stale);
        foreach (var record in _MapDependancies)
        {
            TavikDebug.LogAssetBundle("Pool Prefab of " + _Type + " " + record.prewarmNumber + "x AssetBundle : " + record.bundleName);
            s_ActionQueue.Enqueue(new(AssetBundleAction.EAction.PoolPrefab, record.bundleType, record.bundleName, record.prewarmNumber));
        }
    }

    // A ghost only borrows the frames of a hero, who needs them still; a creature of the last level may walk over the loading screen.
    static void Forget(CustomAssetBundle_Prefab bundle)
    {
        if (bundle.Content != null && bundle.Content.Get<TimeGhost>() == null && !CustomAnimator.IsShown(bundle.Content))
            CustomAnimator.UnFillAnimationData(bundle.Content);
        s_LoadedPrefabs.Remove(bundle);
    }

    /// Resources of that type that the level doesn't list go, with what was taken from them, and so do templates of the type `Specific`.
    static void LoadResource(PooledObjectInfo[] _MapDependancies, AssetBundleType _Type)
    {
        Normalise(_MapDependancies, _Type);
        foreach (var stale in s_LoadedResources.FindAll(bundle => bundle.BundleType == _Type && !IsAmong(_MapDependancies, bundle)))
        {
            s_LoadedResources.Remove(stale);
            UnloadBundle(stale, true);
        }
        foreach (var stale in s_LoadedPrefabs.FindAll(bundle => bundle.BundleType == AssetBundleType.Specific && IsStale(_MapDependancies, bundle)))
        {
            Forget(stale);
            UnloadBundle(stale, true);
        }
        foreach (var record in _MapDependancies)
        {
            if (s_LoadedPrefabs.Exists(bundle => bundle.BundlePath == CleanBundleName(record.bundleName))) continue;
            TavikDebug.LogAssetBundle("load Resource of " + _Type + " AssetBundle : " + record.bundleName);
            s_ActionQueue.Enqueue(new(AssetBundleAction.EAction.LoadInMemory, record.bundleType, record.bundleName));
        }
    }
}
