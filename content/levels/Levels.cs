namespace Brondelix.Content;

/// Every scene that the game can go to: what is known of it, and what it loads.
public sealed class Levels : ContentPart
{
    static readonly GlobalLevelDescriptor descriptors = new();
    static readonly PreLoadingDataPerMap loads = new();

    public override void Add(Pack pack)
    {
        Describe("Orchard", "Lantern Orchard", 1, target: "02:40");
        Describe("Meadow", "Dandelion Meadow", 2, target: "02:40", set: level =>
        {
            level.loadingData = new() { newParams = new(null, "", LanternNight.Stage) };
            (level.collectibleCoinCount, level.collectibleKeyCount, level.collectibleScrollCount) = (Meadow.PipValue, Meadow.Keys, Meadow.Playbills);
        });
        Describe("SupperTable", "Supper Table", 99);
        Describe(CustomSceneManager.c_MainMenuSceneName, "Title", 100, LevelType.Menu);
        Describe(CustomSceneManager.EmptySceneName, "Nothing", 101, LevelType.Menu);
        pack.Resource(GlobalParam.LEVEL_DESCRIPTOR_NAME, descriptors);
        pack.Resource(GlobalParam.LOADING_LIST_NAME, loads);
    }

    static void Describe(string scene, string name, int id, LevelType type = LevelType.Level, string target = LevelTime.UsualTarget, Action<LevelDescriptor> set = null, Action<PerMapData> load = null)
    {
        var level = new LevelDescriptor { Name = scene, uniqueLevelId = id, levelType = type, levelName = scene, inGameLevelName = "World And Level Names/" + name };
        (level.bestRankTime, level.leaderboardID) = (target, scene);
        if (Finds.In(scene) is { } finds) (level.collectibleCoinCount, level.collectibleScrollCount, level.collectibleKeyCount) = (finds.PipValue, finds.Playbills, finds.Keys);
        set?.Invoke(level);
        descriptors.levels.Add(new(scene, level));
        var map = new PerMapData(scene) { levelType = type, playerType = type == LevelType.Menu ? PlayerSubType.None : PlayerSubType.Normal };
        map.enemiesPerMap.objects = Foes.Pools(scene);
        load?.Invoke(map);
        loads.allMapping.Add(map);
    }
}
