/// Everything in a save except skills and ghosts. The file uses the names and the order of all fields, here and in the records below: don't change them.
public class SavedData
{
    public GameSaveValues savedGameValues = new();
    public CheckPointHardSaveValues savedCheckPointValues = new();
    public AbilitiesHardSaveValues abilitiesHardSaveValues = new();
    public CollectibleSaveData collectibleSaveData = new();
    public AchievementSaveData achievementSaveData = new();
    public BuyableSaveData buyableSaveData = new();
    public OptionsSaveValues optionsGameValues = new();
    public BuyableArtworkSaveData buyableArtworkSaveData = new();
    public List<AdditionalContentSceneInfo> infoPerScene = new();
    public bool alreadyDisplayedNewContent;
    public bool displayTimerInGame;

    public CollectibleSaveData CollectibleSaveData => collectibleSaveData ??= new();
    public AchievementSaveData AchievementSaveData => achievementSaveData ??= new();
    public BuyableSaveData BuyableSaveData => buyableSaveData ??= new();

    /// Whole seconds; 0 for a level that was never finished.
    public int GetBestLevelTime(string levelName) => infoPerScene is null ? -1 : InfoOf(levelName)?.bestTime ?? 0;

    public bool GetLevelHasInfo(string levelName) => InfoOf(levelName) is not null;
    public bool GetLevelIsDone(string levelName) => InfoOf(levelName) is { levelIsDone: true };
    public bool GotDiamondMedal(string levelName) => InfoOf(levelName) is { diamondUnlock: true };

    /// Marks a level as finished or skipped, and returns its results.
    public AdditionalContentSceneInfo MarkDone(LevelDescriptor level)
    {
        if (InfoOf(level.levelName) is { } known) return known;
        var record = new AdditionalContentSceneInfo { scene = level.levelName, WorldId = level.worldId, levelIsDone = true };
        infoPerScene.Add(record);
        RefundKeysOf(level.levelName);
        return record;
    }

    // The artwork of a finished level is unlocked for free, so players get back the keys that they have put into its locks.
    void RefundKeysOf(string levelName)
    {
        if (buyableArtworkSaveData.GetSavedArtwork(levelName)?._unlockedKeys is not { Count: > 0 } keys) return;
        savedGameValues.SpendCollectedKeys(-keys.Count);
        keys.Clear();
    }

    /// Brings an older save up to date: adds the game's new lanterns, achievements and things to buy, and sorts the levels into their current worlds.
    public void AddMissingEntries()
    {
        SortLevelsIntoWorlds();
        savedCheckPointValues.AddMissingEntries();
        BuyableSaveData.AddMissingEntries();
        AchievementSaveData.AddMissingEntries();
    }

    void SortLevelsIntoWorlds()
    {
        if (!GlobalParam.LevelDescriptorList.Is(out var all)) return;
        foreach (var info in infoPerScene.OfType<AdditionalContentSceneInfo>()) info.WorldId = WorldOf(info.scene) ?? info.WorldId;
        foreach (var rank in savedGameValues.rankPerScene.OfType<SceneRank>()) rank.WorldId = WorldOf(rank.scene) ?? rank.WorldId;

        int? WorldOf(string levelName) => all.levels.Find(each => each.descriptor.levelName == levelName)?.descriptor.worldId;
    }

    AdditionalContentSceneInfo InfoOf(string levelName) => infoPerScene?.Find(info => info.scene == levelName);
}
