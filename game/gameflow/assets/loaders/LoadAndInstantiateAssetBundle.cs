/// Puts a copy of a bundle's template into the scene, as soon as it is loaded.
public class LoadAndInstantiateAssetBundle : Behaviour
{
    public AssetBundleCustomManager.AssetBundleType type;
    public string assetBundleName, objectName;

    public override void OnStart() => Run(Load());

    IEnumerator<Wait> Load()
    {
        yield return Wait.For(AssetBundleCustomManager.LoadPrefab(type, assetBundleName));
        var template = AssetBundleCustomManager.GetPrefab(type, assetBundleName);
        if (template != null) Copy(template);
        TavikDebug.DebugLog("Time After Load Bundle : " + Clock.Now);
    }
}
