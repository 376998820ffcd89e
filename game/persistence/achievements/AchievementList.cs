/// All achievements of the game, each with its condition.
public class AchievementList : Asset
{
    public AchievementDataDirectory AllAchievementData = new();

    Dictionary<AchievementName, AchievementData> achievmentDictionary;

    public Dictionary<AchievementName, AchievementData> AchievementDictionary { get => achievmentDictionary ??= ByName(); set => achievmentDictionary = value; }

    public AchievementData GetAchievement(AchievementName name) => AchievementDictionary.GetValueOrDefault(name);

    public List<AchievementData> GetAllAchievements() => [.. (AllAchievementData?.subDirectories ?? []).SelectMany(static group => group.achievementGroup).Distinct()];

    public AchievementGroup GetDirectory(string name) => AllAchievementData?.subDirectories.Find(group => group.Name == name);

    Dictionary<AchievementName, AchievementData> ByName()
    {
        var byName = new Dictionary<AchievementName, AchievementData>();
        foreach (var each in GetAllAchievements())
            if (!byName.TryAdd(each.achievementName, each)) each.uniqueName += NameIndex.CopySuffix;
        return byName;
    }
}

public class AchievementDataDirectory
{
    public string Name = "";
    public List<AchievementGroup> subDirectories = new();
}

public class AchievementGroup
{
    public string Name = "";
    public List<AchievementData> achievementGroup = new();
}

public class AchievementData
{
    public AchievementName achievementName;
    public string uniqueName = "";
    [I2Term] public string description = "";
    public PerPlatformID idPerPlatform = new();
    public Achievement achievement;             // its condition
}
