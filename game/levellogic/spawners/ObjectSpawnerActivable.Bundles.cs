using static AssetBundleCustomManager;

// A level doesn't hold the templates of its enemies, only the names of their bundles.
public partial class ObjectSpawnerActivable
{
    public virtual void GetEnemiesToSpawn() => LoadTemplates(toSpawn);

    protected void LoadTemplates(List<ToSpawn> list)
    {
        foreach (var entry in list)
        {
            if (entry is null) TavikDebug.DebugLog(Name + " null item to spawn", this);
            else if (entry.prefab != null) continue;            // things that aren't creatures keep their template, and need no name
            else if (string.IsNullOrEmpty(entry.assetBundleName)) TavikDebug.DebugLog(Name + " item with void assetbundle name");
            else entry.prefab = GetPrefab(AssetBundleType.Enemy, entry.assetBundleName);
        }
    }

    public virtual IEnumerator<Wait> Preload() => PreloadTemplates(toSpawn);

    protected static IEnumerator<Wait> PreloadTemplates(List<ToSpawn> list)
    {
        foreach (var entry in list)
            if (entry is { assetBundleName: not (null or "") } && entry.prefab == null)
                yield return Wait.For(new AssetBundleAction(AssetBundleAction.EAction.PreloadPrefab, AssetBundleType.Enemy, entry.assetBundleName).Run(false));
    }

    /// Replaces the templates of creatures with their names, and returns what the level should pool in advance.
    public virtual List<PooledObjectInfo> SetEnemiesToLoad()
    {
        TavikDebug.DebugLog(Name + "##base.SetEnnemitoLoad start :" + toSpawn.Count);
        var toLoad = ReplaceTemplatesWithNames(toSpawn);
        TavikDebug.DebugLog(Name + "##base.SetEnnemitoLoad end :" + toLoad.Count);
        return toLoad;
    }

    protected List<PooledObjectInfo> ReplaceTemplatesWithNames(List<ToSpawn> list)
    {
        var toLoad = new List<PooledObjectInfo>();
        foreach (var entry in list)
        {
            TavikDebug.DebugLog(entry is null ? Name + "##base.SetEnnemitoLoad : item null!" : "Set ennemy : item not null");
            if (entry is null) continue;
            if (entry.prefab == null) TavikDebug.DebugLog("Set ennemy : prefab null for " + Name);
            else if (entry.prefab.GetBelow<CustomAnimator>(inactiveToo: true) != null) toLoad.Add(ReplaceTemplateWithName(entry));
        }
        return toLoad;
    }

    static PooledObjectInfo ReplaceTemplateWithName(ToSpawn entry)
    {
        var template = entry.prefab;
        TavikDebug.DebugLog("Set ennemy : prefab = " + template + " ; assetbundleName= " + entry.assetBundleName);
        (entry.assetBundleName, entry.prefab) = (template.Name.ToLowerInvariant(), null);
        TavikDebug.DebugLog(">>>>>>>>>>>>>>>>>>Set prefab to null!!! = " + entry.prefab + " ; assetbundleName= " + entry.assetBundleName);
        return new(entry.assetBundleName, PoolPrewarmer.GetPrewarmNumber(template));
    }
}
