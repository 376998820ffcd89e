/// A template to pool in advance, and how many instances of it.
public class PooledObjectInfo
{
    public AssetBundleCustomManager.AssetBundleType bundleType;     // if this is `BadType`, the type of the list that contains this record counts instead
    public string bundleName;
    public int prewarmNumber;

    public PooledObjectInfo() { }

    public PooledObjectInfo(string bundle, int number = 5)
    {
        (bundleName, prewarmNumber) = (bundle, number);
        if (IsLogged) TavikDebug.LogPooling("created pooled object : " + bundle + " - " + number);
    }

    public PooledObjectInfo(string bundle, AssetBundleCustomManager.AssetBundleType type, int number = 5)
    {
        (bundleName, bundleType, prewarmNumber) = (bundle, type, number);
        if (IsLogged) TavikDebug.LogPooling("created pooled object : " + number);
    }

    public PooledObjectInfo(BundleReference reference, int number) =>
        (bundleName, bundleType, prewarmNumber) = (reference.bundleName, reference.bundleType, number);

    public PooledObjectInfo(PooledObjectInfo other) =>
        (bundleName, bundleType, prewarmNumber) = (other.bundleName, other.bundleType, other.prewarmNumber);

    static bool IsLogged => App.IsPlaying && GlobalEditorParam.instance.Is(out var switches) && switches.logPoolInfo;
}

public class ObjectsPerMap
{
    public PooledObjectInfo[] objects = [];
}

/// Two other formats for lists of what to pool; nothing reads them.
public class PrePooledFxs
{
    public string fxName;
    public int nbToLoad;
}

public class PrePooledObjects
{
    public SceneObject prefab;
    public int nbToLoad;
}
