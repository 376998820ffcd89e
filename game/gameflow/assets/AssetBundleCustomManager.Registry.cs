// Finds loaded bundles. Those that stay until the game is closed come first.
public partial class AssetBundleCustomManager
{
    /// <summary>
    /// The name must be a full path as EnsureBundlePath returns it. The comparison is exact, so a
    /// different case or a missing folder means no match.
    /// </summary>
    public static bool IsMatching(CustomAssetBundle _Bundle, AssetBundleType _Type, string _BundleName) =>
        _Bundle.BundleType == _Type && _Bundle.BundlePath == _BundleName;

    public static CustomAssetBundle_Prefab FindInList(List<CustomAssetBundle_Prefab> list, AssetBundleType _Type, string _BundleName) =>
        Find(list, _Type, _BundleName);

    /// <summary>
    /// Returns the first match, or null. It serves the lists of templates and those of plain
    /// resources alike.
    /// </summary>
    static T Find<T>(List<T> list, AssetBundleType type, string path) where T : CustomAssetBundle
    {
        foreach (var bundle in list)
            if (IsMatching(bundle, type, path)) return bundle;
        return null;
    }

    /// <summary>
    /// An entry is found as soon as it is listed, even while its bundle is still loading. This is
    /// why LoadTemplate waits for the content of an entry that it finds.
    /// </summary>
    public static bool TryGetPrefab(AssetBundleType _Type, string _BundleName, out CustomAssetBundle_Prefab _Prefab)
    {
        _Prefab = Find(s_AlwaysLoadedPrefabs, _Type, _BundleName) ?? Find(s_LoadedPrefabs, _Type, _BundleName);
        return _Prefab is not null;
    }

    public static bool TryGetResource(AssetBundleType _Type, string _BundleName, out CustomAssetBundle _Resource)
    {
        _Resource = Find(s_AlwaysLoadedResources, _Type, _BundleName) ?? Find(s_LoadedResources, _Type, _BundleName);
        return _Resource is not null;
    }

    /// Removes the resource from its list, and returns it.
    public static bool TryPopResource(AssetBundleType _Type, string _BundleName, out CustomAssetBundle _Resource)
    {
        if (!TryGetResource(_Type, _BundleName, out _Resource)) return false;
        // Remove returns false if the resource isn't in the first list, and then it is taken from
        // the other. Closing the bundle is left to the caller.
        if (!s_AlwaysLoadedResources.Remove(_Resource)) s_LoadedResources.Remove(_Resource);
        return true;
    }

    /// Finds any open bundle, whatever code has opened it.
    public static bool TryGetLoadedBundle(string _BundlePath, out Bundle _Bundle)
    {
        _Bundle = null;
        foreach (var bundle in Bundle.Opened)
        {
            // Case is ignored here, unlike in IsMatching.
            if (!bundle.Path.Equals(_BundlePath, StringComparison.OrdinalIgnoreCase)) continue;
            _Bundle = bundle;
            TavikDebug.LogAssetBundleWarning("Already loaded " + _BundlePath);
            return true;
        }
        return false;
    }
}
