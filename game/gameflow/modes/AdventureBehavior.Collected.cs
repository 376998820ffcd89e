// Coins, scrolls and keys. Each coin that appears has a token, so that it doesn't count again if heroes take it again after a return to the checkpoint.
public partial class AdventureBehavior
{
    int spawnedCoinCpt, spawnedLargeCoinCpt = 20;               // the tokens that the next small and the next large coin get
    int saveSpawnedCoinCpt, saveSpawnedLargeCoinCpt = 20;       // the next tokens as they were at the last checkpoint
    int mapCollectedCoin, mapCollectedScroll, mapCollectedKey;
    int coinsBeforeVisit;
    LevelDescriptor visitedLevel;

    public int MapCollectedCoin => mapCollectedCoin;            // total value of the coins
    public int MapCollectedScroll => mapCollectedScroll;
    public int MapCollectedKey => mapCollectedKey;

    /// Pips gained in this visit, even those that the level doesn't count.
    public int CoinsOfThisVisit => CoinsEverFound - coinsBeforeVisit;

    static int CoinsEverFound => SaveManager.GetSavedData().savedGameValues.coinsCount;

    /// Ends the visit: the next load counts as a new one, even of the same level.
    public void EndLevelVisit() => visitedLevel = null;

    void ReadCollectedCounts()
    {
        var saved = SaveManager.GetSavedData().collectibleSaveData;
        string map = currentLevel.levelName;
        mapCollectedCoin = saved.GetMapCoinCollectibleTotalValue(map);
        mapCollectedScroll = saved.GetMapCollectibleCount(map, CollectibleData.CollectibleType.Scroll, currentLevel.collectibleScrollCount);
        mapCollectedKey = saved.GetMapKeyCollectibleTotalValue(map, currentLevel.collectibleKeyCount);
    }

    /// Whether the level may have one more coin of this size. A level without a `LevelDescriptor` may have any number of coins.
    public bool CanSpawnCoin(bool large)
    {
        if (currentLevel == null) return true;
        int small = currentLevel.smallCoinCountToSpawn;
        return large ? spawnedLargeCoinCpt < small + currentLevel.largeCoinCountToSpawn : spawnedCoinCpt < small;
    }

    // These two methods count a new coin and return its number. `CoinsAlreadyCollected` needs the number to tell whether the coin was taken.
    public int CoinSpawned() => spawnedCoinCpt++;
    public int LargeCoinSpawned() => spawnedLargeCoinCpt++;

    public bool CoinsAlreadyCollected(int index) => currentStats.IsCoinCollected(index);

    public void AddCoinCollectible(int index, Custom2DController controller, CollectibleData.SizeInfo coinSize, bool alreadyCollected)
    {
        if (controller != null && PlayerNetSpawner.GetHardWareFromPlayer(controller) is { } slot) currentStats.RecordCollector(index, slot.index);
        if (!alreadyCollected) mapCollectedCoin += SaveManager.GetSavedData().collectibleSaveData.GetCoinValue(coinSize);
        if (Hud != null) Hud.UpdateCollectibleInfoText();
    }

    public void AddScrollCollectible() => mapCollectedScroll++;
    public void AddKeyCollectible() => mapCollectedKey++;
}
