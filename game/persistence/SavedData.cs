/// All that a save holds.
// later: collectibles, skills, options.
public class SavedData
{
    public SavedGameValues savedGameValues = new();
    public OptionsSaveValues optionsGameValues = new();
    public SkillSaveData skills = new();
    public CollectibleSaveData collectibleSaveData = new();
}

/// Where the current run stands.
public class SavedGameValues
{
    public int checkPointID;                // 0: at the beginning of the level
    public int[] wallJumpCounts = new int[5];       // of each hero

    public void IncreaseWallJumpCount(Custom2DController hero) => wallJumpCounts[hero.UniquePlayerPrefabID]++;
}
