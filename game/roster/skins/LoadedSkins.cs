using static AssetBundleCustomManager;

/// The materials of the skins in use, shared by all who wear them.
public static class LoadedSkins
{
    public static readonly Dictionary<string, Material> allData = new();

    /// Loads the material on first use. Returns null if the skin has no material of its own, or if it can't be found.
    public static Material GetSkin(SkinData skinData, bool uiMaterial)
    {
        if (skinData is null) TavikDebug.DebugLogError("skinData null");
        if (string.IsNullOrEmpty(skinData?.skinMatBundleName)) return null;
        try
        {
            string material = uiMaterial ? skinData.materialUIName : skinData.materialName, key = KeyOf(skinData, material);
            if (allData.GetValueOrDefault(key) == null) LoadSkin(skinData.skinMatBundleName, material, key);
            return allData.GetValueOrDefault(key);
        }
        catch (Exception error)
        {
            TavikDebug.DebugLogError("Cannot find Skin " + skinData.Name + "  " + error.Message + error.StackTrace);
            return null;
        }
    }

    /// Loads the skins over several frames, for a character who comes later in the level.
    public static IEnumerator<Wait> Preload(SkinData[] skins)
    {
        foreach (var skin in skins)
        {
            if (string.IsNullOrEmpty(skin.skinMatBundleName) || allData.GetValueOrDefault(KeyOf(skin, skin.materialName)) != null) continue;
            yield return Wait.For(LoadResource(AssetBundleType.Skin, skin.skinMatBundleName));
            if (GetResource(AssetBundleType.Skin, skin.skinMatBundleName) is { } bundle) yield return Wait.For(bundle.GetOverFrames<Material>(skin.materialName));
            GetSkin(skin, false);
        }
    }

    static string KeyOf(SkinData skin, string material) => skin.Name + "_" + material;

    public static void LoadSkin(string skinMatBundleName, string materialName, string dictionnaryName)
    {
        if (GetResource(AssetBundleType.Skin, skinMatBundleName) is not { } bundle)
            TavikDebug.DebugLogError("Bundle Fail to get bundle for skin " + skinMatBundleName + " / " + materialName);
        else if (bundle.Get<Material>(materialName).Is(out var material)) allData[dictionnaryName] = material;
        else TavikDebug.DebugLogError("Bundle Couldn't find skin material " + materialName + " in bundle " + skinMatBundleName);
        ReleaseResource(AssetBundleType.Skin, skinMatBundleName);
    }

    public static void Unload(SkinData skinData)
    {
        if (skinData is null) return;
        allData.Remove(KeyOf(skinData, skinData.materialName));
        allData.Remove(KeyOf(skinData, skinData.materialUIName));
    }

    public static void UnloadAll() => allData.Clear();
}
