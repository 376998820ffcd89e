/// All that a save holds.
// later: collectibles, skills, options.
public class SavedData
{
    public GameSaveValues savedGameValues = new();
    public CheckPointHardSaveValues savedCheckPointValues = new();
    public OptionsSaveValues optionsGameValues = new();
    public SkillSaveData skills = new();
    public CollectibleSaveData collectibleSaveData = new();
    public List<AdditionalContentSceneInfo> infoPerScene = new();

    public bool GetLevelHasInfo(string levelName) => InfoOf(levelName) is not null;
    public bool GetLevelIsDone(string levelName) => InfoOf(levelName) is { levelIsDone: true };

    AdditionalContentSceneInfo InfoOf(string levelName) => infoPerScene?.Find(info => info.scene == levelName);
}
