/// A template that lives in a bundle, by kind and name.
// later: loading it.
public class BundleReference
{
    public string bundleName;               // with or without the folder of its kind
    public AssetBundleCustomManager.AssetBundleType bundleType;

    public bool IsValid => !string.IsNullOrEmpty(bundleName) && bundleType != AssetBundleCustomManager.AssetBundleType.BadType;
}
