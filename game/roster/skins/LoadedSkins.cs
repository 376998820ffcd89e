/// The materials of the skins in use, shared by all who wear them.
// later: loading them.
public static class LoadedSkins
{
    public static readonly Dictionary<string, Material> allData = new();

    public static Material GetSkin(SkinData skinData, bool uiMaterial) => allData.GetValueOrDefault(uiMaterial ? skinData.materialUIName : skinData.materialName);

    public static void Unload(SkinData skinData)
    {
        allData.Remove(skinData.materialName);
        allData.Remove(skinData.materialUIName);
    }

    public static void UnloadAll() => allData.Clear();
}
