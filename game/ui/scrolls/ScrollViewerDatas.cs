using static ScrollViewerUI;

/// The pages of the playbill viewer, world by world.
public class ScrollViewerDatas : Asset
{
    public WorldInfo[] worldList = [];

    /// Returns the pictures that players can open with the keys they have. Returns none while skills are left to buy, because those need the keys.
    public static List<ScrollInfo> FindOpenable()
    {
        var openable = new List<ScrollInfo>();
        if (!GlobalParam.ScrollViewerDatas.Is(out var datas) || SkillList.IsAnyLeftToBuy) return openable;
        var save = SaveManager.GetSavedData();
        int keys = save.savedGameValues.GetAvalaibleKeysCount();
        foreach (var page in datas.worldList.SelectMany(static world => world.scrollList).Where(static page => page.scrollImage != null))
        {
            int missing = page.GetNumberOfLocks() - (save.buyableArtworkSaveData.GetSavedArtwork(page.associatedScrollmap)?._unlockedKeys.Count ?? 0);
            if (missing <= 0 || missing > keys) continue;
            keys -= missing;
            openable.Add(page);
        }
        return openable;
    }
}
