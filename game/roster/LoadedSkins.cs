/// The materials of the skins in use, shared by all who wear them.
// later: loading them.
public static class LoadedSkins
{
    public static readonly Dictionary<string, Material> allData = new();

    public static void UnloadAll() => allData.Clear();
}
