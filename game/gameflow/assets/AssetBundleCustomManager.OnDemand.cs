// Loads bundles on request: in the background, at once, or while a routine waits.
public partial class AssetBundleCustomManager
{
    /// <summary>
    /// Callers must ask this before they build a path, because GetFolderName throws for BadType.
    /// True means that the request was logged and has to be dropped.
    /// </summary>
    static bool IsBadType(AssetBundleType type, string name, string operation, string tried)
    {
        if (type != AssetBundleType.BadType) return false;
        TavikDebug.LogAssetBundleWarning($"AssetBundleCustomManager.{operation} : Trying to {tried} (" + name + ")");
        return true;
    }

    /// Loads the bundle in the background. If it is already loaded, the callback runs at once.
    public static void PreloadPrefab(AssetBundleType _Type, string _BundleName, Action _AfterLoad = null)
    {
        if (IsBadType(_Type, _BundleName, "PreloadPrefab", "Preload BadType Prefab")) return;
        TavikDebug.LogAssetBundle("Preload Prefab of " + _Type + " AssetBundle : " + _BundleName);
        string path = EnsureBundlePath(_Type, _BundleName);
        if (TryGetPrefab(_Type, path, out _))
        {
            _AfterLoad?.Invoke();
            return;
        }
        TavikDebug.LogAssetBundle("Push Preload prefab loading of " + _Type + " AssetBundle : " + path);
        // BackgroundOperations runs the action once no level is loading and no pools are being
        // filled, unless LoadDependancies empties the queue earlier. The callback then runs from
        // NotifyDone, which logs its exceptions, whereas the direct call above passes them on to
        // the caller.
        Enqueue(AssetBundleAction.EAction.PreloadPrefab, _Type, path, _AfterLoad);
    }

    public static void PreloadPrefab(BundleReference _BundleReference, Action _AfterLoad = null) =>
        PreloadPrefab(_BundleReference.bundleType, _BundleReference.bundleName, _AfterLoad);

    /// <summary>
    /// Works like PreloadPrefab, but the bundle itself stays open in s_LoadedResources. It is
    /// closed by ReleaseResource, or by a level that doesn't list it when the resources of its type
    /// are loaded.
    /// </summary>
    public static void PreloadResource(AssetBundleType _Type, string _BundleName, Action _AfterLoad = null)
    {
        if (IsBadType(_Type, _BundleName, "PreloadResource", "Preload BadType Resource")) return;
        TavikDebug.LogAssetBundle("Preload resource of " + _Type + " AssetBundle : " + _BundleName);
        string path = EnsureBundlePath(_Type, _BundleName);
        if (TryGetResource(_Type, path, out _))
        {
            _AfterLoad?.Invoke();
            return;
        }
        TavikDebug.LogAssetBundle("Push preload resource loading of " + _Type + " AssetBundle : " + path);
        Enqueue(AssetBundleAction.EAction.LoadInMemory, _Type, path, _AfterLoad);
    }

    /// <summary>
    /// Expects a complete path. The constructor of the action passes it through EnsureBundlePath
    /// again, which leaves it unchanged because it already begins with its folder.
    /// </summary>
    static void Enqueue(AssetBundleAction.EAction what, AssetBundleType type, string path, Action afterwards)
    {
        var action = new AssetBundleAction(what, type, path);
        // Adding null to an event does nothing, so a request without a callback needs no check.
        action.AfterRun += afterwards;
        s_ActionQueue.Enqueue(action);
    }

    /// Returns the bundle's first template, and loads the bundle first if necessary. Null if that fails.
    public static SceneObject GetPrefab(AssetBundleType _Type, string _BundleName)
    {
        if (IsBadType(_Type, _BundleName, "GetPrefab", "Get BadType Prefab")) return null;
        TavikDebug.LogAssetBundle("Get Prefab of " + _Type + " AssetBundle : " + _BundleName);
        var prefab = CheckForPrefab(_Type, _BundleName, out string path, out bool hasPrefab);
        if (!hasPrefab)
        {
            TavikDebug.LogAssetBundleWarning("Hot prefab loading of " + _Type + " AssetBundle : " + path);
            prefab = new(path, _Type);
            prefab.LoadNow();
            // A failed load is listed too, with no content. The next GetPrefab then drops that
            // entry through CheckForPrefab and tries again.
            s_LoadedPrefabs.Add(prefab);
            // The template stays in the entry's Content, so the bundle can be closed without
            // unloading its assets.
            UnloadBundle(prefab);
        }
        return prefab.Content;
    }

    public static SceneObject GetPrefab(BundleReference _BundleReference) => GetPrefab(_BundleReference.bundleType, _BundleReference.bundleName);

    /// Finds a bundle that is already loaded. If its template is gone, the bundle is dropped, and `hasPrefab` is false.
    public static CustomAssetBundle_Prefab CheckForPrefab(AssetBundleType bundleType, string bundleName, out string bundlePath, out bool hasPrefab)
    {
        // The path is set in every case, because GetPrefab needs it to load a bundle that wasn't
        // found.
        bundlePath = EnsureBundlePath(bundleType, bundleName);
        hasPrefab = TryGetPrefab(bundleType, bundlePath, out var found);
        if (!hasPrefab || found.Content != null) return found;
        TavikDebug.LogAssetBundleWarning("Bundle loaded But no Content, remove it then relad it " + bundleType + " AssetBundle : " + bundlePath);
        s_LoadedPrefabs.Remove(found);
        hasPrefab = false;
        // The dropped entry is still returned here, so callers must go by hasPrefab and not test
        // the result for null.
        return found;
    }

    /// Returns the bundle, and opens it first if necessary. Null if that fails.
    public static Bundle GetResource(AssetBundleType _Type, string _BundleName)
    {
        if (IsBadType(_Type, _BundleName, "GetResource", "Get BadType Resource")) return null;
        TavikDebug.LogAssetBundle("Get Resource of " + _Type + " AssetBundle : " + _BundleName);
        string path = EnsureBundlePath(_Type, _BundleName);
        if (TryGetResource(_Type, path, out var resource)) return resource.Bundle;
        TavikDebug.LogAssetBundleWarning("Hot resource loading of " + _Type + " AssetBundle : " + path);
        resource = new(path, _Type);
        resource.LoadNow();
        // Unlike a template's bundle, this one isn't closed after loading, since the caller
        // receives the open bundle itself.
        s_LoadedResources.Add(resource);
        return resource.Bundle;
    }

    /// <summary>
    /// There is no count of users: one call drops the bundle, however many callers have asked for
    /// it. If it isn't loaded, nothing happens.
    /// </summary>
    public static void ReleaseResource(AssetBundleType _Type, string _BundleName)
    {
        if (IsBadType(_Type, _BundleName, "ReleaseResource", "Release BadType Resource")) return;
        TavikDebug.LogAssetBundle("Release Resource of " + _Type + " AssetBundle : " + _BundleName);
        // The entry leaves its list at once, so lookups no longer find it, while the closing
        // itself may come later.
        if (TryPopResource(_Type, EnsureBundlePath(_Type, _BundleName), out var resource)) UnloadBundle(resource);
    }

    /// Doesn't wait if the resource is already loaded, or if another request is still loading it.
    public static IEnumerator<Wait> LoadResource(AssetBundleType _Type, string _BundleName)
    {
        if (IsBadType(_Type, _BundleName, "LoadResource", "Load BadType Resource")) yield break;
        TavikDebug.LogAssetBundle("Load resource of " + _Type + " AssetBundle : " + _BundleName);
        string path = EnsureBundlePath(_Type, _BundleName);
        if (TryGetResource(_Type, path, out _)) yield break;
        TavikDebug.LogAssetBundle("async loading resource of " + _Type + " AssetBundle : " + path);
        var resource = new CustomAssetBundle(path, _Type);
        // Listed before the wait, so that a second request for the same path finds this entry and
        // opens nothing.
        s_LoadedResources.Add(resource);
        yield return Wait.For(((ICustomAssetBundle)resource).Load());
    }

    public static IEnumerator<Wait> LoadPrefab(AssetBundleType _Type, string _BundleName)
    {
        if (IsBadType(_Type, _BundleName, "LoadPrefab", "Load BadType Prefab")) yield break;
        TavikDebug.LogAssetBundle("Load Prefab of " + _Type + " AssetBundle : " + _BundleName);
        string path = EnsureBundlePath(_Type, _BundleName);
        if (!TryGetPrefab(_Type, path, out var prefab))
        {
            TavikDebug.LogAssetBundle("async loading prefab of " + _Type + " AssetBundle : " + path);
            s_LoadedPrefabs.Add(prefab = new(path, _Type));
            yield return Wait.For(((ICustomAssetBundle)prefab).Load());
            UnloadBundle(prefab);
        }
        // This is also done for a template found in the list, because a PreloadPrefab action loads
        // the template without what it refers to.
        yield return Wait.For(PreloadReferences(prefab));
    }

    /// <summary>
    /// Goes through a template's references once per level: LoadScene clears IsReferenced for the
    /// entries in s_LoadedPrefabs. The flag also keeps a template from being dropped as stale when
    /// a level's needs are worked out.
    /// </summary>
    static IEnumerator<Wait> PreloadReferences(CustomAssetBundle_Prefab prefab)
    {
        if (prefab.IsReferenced || prefab.Content == null) yield break;
        // Must be set before the references are loaded, or templates that refer to each other
        // would never finish. If A spawns B and B spawns A, loading A marks A, then loads and
        // marks B, which asks for A again; that call finds A marked and ends.
        prefab.IsReferenced = true;
        yield return Wait.For(PreloadReferences(prefab.Content));
    }

    /// Also loads what the object will spawn or throw later, or the game would stutter when it does.
    public static IEnumerator<Wait> PreloadReferences(SceneObject thing)
    {
        // Inactive parts are searched as well, since they may be switched on later. The references
        // are loaded one after the other, and empty or invalid ones are skipped before Load would
        // log an error for them.
        foreach (var reader in thing.GetAllBelow<IPreloads>(inactiveToo: true)) yield return Wait.For(reader.Preload());
        foreach (var owner in thing.GetAllBelow<IBundleReferences>(inactiveToo: true))
            foreach (var template in owner.BundleReferences)
                if (template is { IsValid: true }) yield return Wait.For(template.Load());
    }

    public static IEnumerator<Wait> LoadPrefab(BundleReference _BundleReference) => LoadPrefab(_BundleReference.bundleType, _BundleReference.bundleName);

    /// Closes the bundle when the game isn't busy; editing tools close it at once.
    public static void UnloadBundle(CustomAssetBundle _Bundle, bool unloadAssets = false)
    {
        // BackgroundOperations runs only while the game is playing, so outside play nothing would
        // take the bundle off the stack.
        if (!App.IsPlaying)
        {
            TavikDebug.LogAssetBundle("Immediatly Unload Bundle of " + _Bundle.BundleType + " AssetBundle : " + _Bundle.BundlePath);
            _Bundle.UnloadNow(unloadAssets);
            return;
        }
        TavikDebug.LogAssetBundle("Push Unload Bundle of " + _Bundle.BundleType + " AssetBundle : " + _Bundle.BundlePath);
        // Kept with the bundle, because BackgroundOperations reads it when it closes the bundle
        // later. It takes one bundle at a time, the last one pushed first, and only when no action
        // is queued.
        _Bundle.NeedUnloadAssets = unloadAssets;
        s_AssetBundleToUnload.Push(_Bundle);
    }
}
