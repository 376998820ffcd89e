/// What players have collected in all levels.
// later: the record itself.
public class CollectibleSaveData
{
    public int GetMapCoinCollectibleTotalValue(string mapName) => 0;
    public int GetMapCollectibleCount(string mapName, CollectibleData.CollectibleType type, int mapCollectibleCount) => 0;
    public int GetMapKeyCollectibleTotalValue(string mapName, int mapCollectiblecount) => 0;

    public bool GetMapScrollCollectibleComplete(string mapName, int count) => GetMapCollectibleCount(mapName, CollectibleData.CollectibleType.Scroll, count) == count;
    public bool GetMapKeyCollectibleComplete(string mapName, int count) => GetMapCollectibleCount(mapName, CollectibleData.CollectibleType.Key, count) == count;

    public int GetCoinValue(CollectibleData.SizeInfo size) => size switch
    {
        CollectibleData.SizeInfo.Small => GlobalGameParam.singleton.coinSmallValue,
        CollectibleData.SizeInfo.Large => GlobalGameParam.singleton.coinLargeValue,
        _ => 0,
    };
}
