using static AssetBundleCustomManager;

/// A template that lives in a bundle, by kind and name. It is loaded when somebody needs it.
public class BundleReference
{
    public string bundleName;               // with or without the folder of its kind
    public AssetBundleType bundleType;

    (string Name, AssetBundleType Type, SceneObject Template) found;       // remembered, because searching makes garbage and every shot needs it

    public bool IsValid => !string.IsNullOrEmpty(bundleName) && bundleType != AssetBundleType.BadType;

    /// The template. It is loaded at once if necessary; null if that fails.
    public SceneObject Prefab
    {
        get
        {
            if (found.Template == null || found.Name != bundleName || found.Type != bundleType)
                found = (bundleName, bundleType, IsUsable("Prefab", "get") ? GetPrefab(this) : null);
            return found.Template;
        }
    }

    /// Loads the template in the background.
    public void PreLoad()
    {
        if (IsUsable("PreLoad", "preloading")) PreloadPrefab(this);
    }

    public IEnumerator<Wait> Load()
    {
        if (IsUsable("Load", "loading")) yield return Wait.For(LoadPrefab(this));
    }

    bool IsUsable(string operation, string tried)
    {
        if (!IsValid) TavikDebug.LogAssetBundleError($"BundleReference.{operation} : Try {tried} Invalid AssetBundle of : " + bundleName);
        return IsValid;
    }
}
