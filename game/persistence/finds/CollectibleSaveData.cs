using static CollectibleData;

/// What players have collected in all levels.
public class CollectibleSaveData
{
    public class CollectibleActivated
    {
        public string associatedMap = "";
        public int index;
        public CollectibleType type;
        public bool activated;
    }

    public List<CollectibleActivated> collectiblesActivated = new();

    public bool IsCollected(CollectibleData data) => data is not null && EntryOf(data) is { activated: true };

    /// Does nothing for finds that the catalogue doesn't list.
    public void SetCollected(string mapName, int index, CollectibleType type, bool hardSaveAfter)
    {
        if (DataOf(mapName, index, type) is not { } data || IsCollected(data)) return;
        if (EntryOf(data) is { } entry) entry.activated = true;
        else collectiblesActivated.Add(new() { associatedMap = data.associatedMap, index = data.collectibleIndex, type = data.type, activated = true });
        if (type == CollectibleType.Scroll && GlobalParam.UnlockableList.Is(out var unlockables)) unlockables.RefreshUnlocked();
        if (hardSaveAfter) SaveManager.SaveNormalSave();
        if (type == CollectibleType.Key) BrondelAnalytics.OnKeyCollected(mapName);
    }

    public int NumberOfscrollCollected() => CountCollected(CollectibleType.Scroll);
    public int NumberOfKeysCollected() => CountCollected(CollectibleType.Key);

    public int GetNumberOfScrollCollectedRatio() => Percent("scroll", NumberOfscrollCollected(), GlobalGameParam.singleton.totalScrolls);
    public int GetNumberOfKeysCollectedRatio() => Percent("keys", NumberOfKeysCollected(), GlobalGameParam.singleton.totalKeys);

    /// 0 for a directory that isn't in the catalogue.
    public int CountInDirectory(string name) => GlobalParam.CollectibleList.Is(out var list) ? list.GetDirectory(name)?.All.Count(IsCollected) ?? 0 : 0;

    /// Checks the numbers from 0 to `count`, both included, because levels may count their finds from 0 or from 1.
    public int GetMapCollectibleCount(string mapName, CollectibleType type, int count) => Enumerable.Range(0, Math.Max(count + 1, 0)).Count(index => IsCollected(DataOf(mapName, index, type)));

    public int GetMapCoinCollectibleTotalValue(string mapName) => FoundIn(mapName, CollectibleType.Coin).Sum(coin => GetCoinValue(coin.size));
    public int GetMapKeyCollectibleTotalValue(string mapName, int count) => FoundIn(mapName, CollectibleType.Key).Count();

    /// Counts only the coins in a level's webs. The level's total leaves them out, because they have no size.
    public (int found, int all) CountCoinsInWebs(string mapName)
    {
        if (!GlobalParam.CollectibleList.Is(out var list)) return default;
        CollectibleData[] webs = [.. list.AllCollectibleData.subDirectories.Where(static group => group?.type == CollectibleType.Coin)
            .SelectMany(static group => group.All).Where(each => each.associatedMap == mapName && each.size == SizeInfo.None)];
        return (webs.Count(IsCollected), webs.Length);
    }

    public bool GetMapCoinCollectibleComplete(string mapName, int count) => GetMapCoinCollectibleTotalValue(mapName) == count;
    public bool GetMapScrollCollectibleComplete(string mapName, int count) => GetMapCollectibleCount(mapName, CollectibleType.Scroll, count) == count;
    public bool GetMapKeyCollectibleComplete(string mapName, int count) => GetMapCollectibleCount(mapName, CollectibleType.Key, count) == count;

    public int GetCoinValue(SizeInfo size) => size switch
    {
        SizeInfo.Small => GlobalGameParam.singleton.coinSmallValue,
        SizeInfo.Large => GlobalGameParam.singleton.coinLargeValue,
        _ => 0,
    };

    static CollectibleData DataOf(string mapName, int index, CollectibleType type) => GlobalParam.CollectibleList.Is(out var list) ? list.GetCollectible(mapName, index, type) : null;

    CollectibleActivated EntryOf(CollectibleData data)
    {
        foreach (var entry in collectiblesActivated)
            if (entry.index == data.collectibleIndex && entry.type == data.type && entry.associatedMap == data.associatedMap) return entry;
        return null;
    }

    IEnumerable<CollectibleData> FoundIn(string mapName, CollectibleType type) => collectiblesActivated
        .Where(entry => entry.activated && entry.type == type && entry.associatedMap == mapName)
        .Select(entry => DataOf(mapName, entry.index, type)).Where(static data => data is not null);

    // A playbill can be in two groups: that of all playbills, and that of the playbills for one bonus. It counts only once.
    int CountCollected(CollectibleType type) => !GlobalParam.CollectibleList.Is(out var list) ? 0 : list.AllCollectibleData.subDirectories
        .Where(group => group?.type == type).SelectMany(static group => group.All)
        .DistinctBy(static each => (each.associatedMap, each.collectibleIndex)).Count(IsCollected);

    static int Percent(string what, int count, int total)
    {
        TavikDebug.DebugLog($"number of {what} collected : {count}");
        return total == 0 ? 0 : count * 100 / total;
    }
}
