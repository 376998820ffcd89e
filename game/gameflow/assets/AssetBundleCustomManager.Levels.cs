// Loads a level's scene, and everything that will be needed in it later.
public partial class AssetBundleCustomManager
{
    /// Loads the scene while the current one is still there, and then removes the old one.
    public static IEnumerator<Wait> LoadScene(string _BundleName)
    {
        TavikDebug.LogAssetBundle("Load Scene AssetBundle : " + _BundleName);
        foreach (var prefab in s_LoadedPrefabs) prefab.IsReferenced = false;
        string path = EnsureBundlePath(AssetBundleType.Scene, _BundleName.ToLowerInvariant());
        if (currentSceneBundle is null || currentSceneBundle.Path != path)
        {
            var bundle = new CustomAssetBundle(path, AssetBundleType.Scene);
            TavikDebug.LogAssetBundle("async loading of scene AssetBundle : " + path);
            yield return Wait.For(((ICustomAssetBundle)bundle).Load());
            currentSceneBundle = bundle.Bundle;
        }
        if (currentSceneBundle is null) yield break;            // the reason is already in the log
        string scene = currentSceneBundle.SceneName;
        yield return Wait.For(SynchronousLoading ? CustomSceneManager.Sync_LoadScene(scene, true) : CustomSceneManager.Async_LoadScene(scene, true));
    }

    public static IEnumerator<Wait> UnloadCurrentScene()
    {
        currentSceneBundle?.Close(withAssets: true);
        currentSceneBundle = null;
        yield return Wait.NextFrame;
    }

    /// Loads skins, heroes and ghosts, then fills the pools. If `_MapDependancies` is null, it only runs the actions that are already queued.
    public static IEnumerator<Wait> LoadDependancies(PerMapData _MapDependancies)
    {
        TavikDebug.LogAssetBundle("AssetBundleCustomManager.LoadDependancies starts");
        PoolingInProgress = true;
        if (_MapDependancies is not null) QueueDependencies(_MapDependancies);
        while (s_ActionQueue.TryDequeue(out var action)) yield return Wait.For(action.Run(false));
        PoolingInProgress = false;
        TavikDebug.LogAssetBundle("AssetBundleCustomManager.LoadDependancies done");
    }

    static void QueueDependencies(PerMapData map)
    {
        PlayerNetSpawner.SwitchToPlayersType(map.playerType);
        LoadResource(map.skinsPerMap.objects, AssetBundleType.Skin);
        TimeGhostManager.LoadAllGhostIfNeeded(map.playerType);
        var settings = GlobalSettingsInfo.singleton;
        if (settings == null || !settings.skipLoadEnnemies) PoolPrefabs(map.enemiesPerMap.objects, AssetBundleType.Enemy);
        if (settings == null || !settings.skipLoadFxes) PoolPrefabs(map.fxPerMap.objects, AssetBundleType.Fx);
        if (settings == null || !settings.skipLoadGpes) PoolPrefabs(map.gpePerMap.objects, AssetBundleType.Gpe);
    }

    static void FillInRecords(PooledObjectInfo[] records, AssetBundleType type)
    {
        foreach (var record in records)
        {
            if (record.bundleType == AssetBundleType.BadType) record.bundleType = type;
            record.bundleName = EnsureBundlePath(record.bundleType, record.bundleName);
        }
    }

    static bool IsAmong(PooledObjectInfo[] records, CustomAssetBundle bundle) =>
        Array.Exists(records, record => CleanBundleName(record.bundleName) == bundle.BundlePath);

    static bool IsStale(PooledObjectInfo[] records, CustomAssetBundle_Prefab bundle) => !bundle.IsReferenced && !IsAmong(records, bundle);

    /// Drops the templates of this type that the level doesn't need, and puts those that it needs in the loading queue.
    static void PoolPrefabs(PooledObjectInfo[] _MapDependancies, AssetBundleType _Type)
    {
        FillInRecords(_MapDependancies, _Type);
        foreach (var stale in s_LoadedPrefabs.FindAll(bundle => bundle.BundleType == _Type && IsStale(_MapDependancies, bundle))) DropPrefab(stale);
        foreach (var record in _MapDependancies)
        {
            TavikDebug.LogAssetBundle("Pool Prefab of " + _Type + " " + record.prewarmNumber + "x AssetBundle : " + record.bundleName);
            s_ActionQueue.Enqueue(new(AssetBundleAction.EAction.PoolPrefab, record.bundleType, record.bundleName, record.prewarmNumber));
        }
    }

    // Drops a template, and frees its animation frames if nothing in a scene uses them.
    // A ghost's frames always stay, because the ghost's hero uses the same frames.
    static void DropPrefab(CustomAssetBundle_Prefab bundle)
    {
        if (bundle.Content != null && bundle.Content.Get<TimeGhost>() == null && !CustomAnimator.IsShown(bundle.Content))
            CustomAnimator.UnFillAnimationData(bundle.Content);
        s_LoadedPrefabs.Remove(bundle);
    }

    /// Closes what the level doesn't need: resources of this type, and templates of the type `Specific`. Then queues the resources that the level lists.
    static void LoadResource(PooledObjectInfo[] _MapDependancies, AssetBundleType _Type)
    {
        FillInRecords(_MapDependancies, _Type);
        foreach (var stale in s_LoadedResources.FindAll(bundle => bundle.BundleType == _Type && !IsAmong(_MapDependancies, bundle)))
        {
            s_LoadedResources.Remove(stale);
            UnloadBundle(stale, true);
        }
        foreach (var stale in s_LoadedPrefabs.FindAll(bundle => bundle.BundleType == AssetBundleType.Specific && IsStale(_MapDependancies, bundle)))
        {
            DropPrefab(stale);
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
