using static AssetBundleCustomManager;

// The place where pooled objects wait: far above every level, and not part of any level.
public partial class ScenesLoader
{
    public static readonly Vector3 c_PoolPosition = new(0, 10000, 0);

    static readonly Dictionary<(AssetBundleType, bool), string> rootNames = new();      // remembered, because every effect needs one

    [NotStored] public readonly Dictionary<string, Transform> m_PoolRoots = new();

    public Transform AlwaysLoadedFxRoot => GetPoolingRoot(AssetBundleType.Fx, true);
    public Transform FXRoot => GetPoolingRoot(AssetBundleType.Fx, false);

    /// Returns the object under which pooled instances of this type wait, and creates it if necessary. Null if there is no `ScenesLoader`.
    public static Transform GetPoolingRoot(AssetBundleType _BundleType, bool _AlwaysLoaded)
    {
        if (singleton == null) return null;
        if (!rootNames.TryGetValue((_BundleType, _AlwaysLoaded), out string name)) rootNames[(_BundleType, _AlwaysLoaded)] = name = RootName(_BundleType, _AlwaysLoaded);
        return singleton.PoolRoot(name);
    }

    static string RootName(AssetBundleType type, bool stays) => (stays ? "AlwaysLoaded" : "") + (Enum.IsDefined(type) ? type : AssetBundleType.BadType);

    Transform PoolRoot(string name)
    {
        if (m_PoolRoots.TryGetValue(name, out var root) && root != null) return root;
        if (!m_PoolRoots.TryGetValue("Pools", out var pools) || pools == null)
        {
            pools = new SceneObject("Pools").Transform;
            pools.Position = c_PoolPosition;
            Scenes.KeepForever(pools.Object);
            m_PoolRoots["Pools"] = pools;
        }
        root = new SceneObject(name, pools).Transform;
        root.Position = c_PoolPosition * (m_PoolRoots.Count + 1);
        return m_PoolRoots[name] = root;
    }

    /// Effects of the old level don't play on in the new one.
    public void ReleasePooledFX()
    {
        foreach (var root in new[] { AlwaysLoadedFxRoot, FXRoot })
            for (int i = root.ChildCount - 1; i >= 0; i--) PrefabPool.Release(root.Child(i).Object);
        FxSpawner.ClearFX();
    }
}
