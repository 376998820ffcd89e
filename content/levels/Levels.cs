namespace Brondelix.Content;

/// Every scene that the game can go to: what is known of it, and what it loads.
public sealed class Levels : ContentPart
{
    /// In the order of their numbers.
    public static readonly Level[] All = [.. Subclasses.All<Level>().OrderBy(level => level.Card.Number)];

    static readonly GlobalLevelDescriptor descriptors = new();
    static readonly PreLoadingDataPerMap preloads = new();

    public override void Add(Pack pack)
    {
        foreach (var level in All)
        {
            var card = level.Card;
            var known = AddScene(level.Scene, card.Term, card.Number);
            (known.bestRankTime, known.leaderboardID) = (card.TargetTime, Garden.LeaderboardOf(level.Scene));
            (known.collectibleCoinCount, known.collectibleScrollCount, known.collectibleKeyCount) =
                (card.Pickups.PipValue, card.Pickups.Playbills, card.Pickups.Keys);
            level.Describe(known);
        }
        AddScene("SupperTable", "World And Level Names/Supper Table", 99).displayLevelNameOnLaunch = false;     // this scene shows a question where its name would be
        AddScene(NewGame.OpeningScene, "", 98, LevelType.Menu);                                                 // menus have no name
        AddScene(CustomSceneManager.c_MainMenuSceneName, "", 103, LevelType.Menu);
        AddScene(CustomSceneManager.EmptySceneName, "", 101, LevelType.Menu);
        AddScene(CustomSceneManager.c_LevelSelectorSceneName, "", 102, LevelType.Menu);
        pack.AddResource(GlobalParam.LEVEL_DESCRIPTOR_NAME, descriptors);
        pack.AddResource(GlobalParam.LOADING_LIST_NAME, preloads);
    }

    static LevelDescriptor AddScene(string scene, string term, int number, LevelType type = LevelType.Level)
    {
        if (number is SaveDataContainer.MainId or SkillSaveData.saveId)
            throw new ContentException($"The level \"{scene}\" has the number {number}, which saves need for something else: give it another on its card");
        if (descriptors.levels.Find(other => other.descriptor.uniqueLevelId == number) is { } other)
            throw new ContentException($"The levels \"{other.name}\" and \"{scene}\" both have the number {number}, but saves tell levels apart by it: give one of them another on its card");
        var level =
            new LevelDescriptor { Name = scene, uniqueLevelId = number, levelType = type, levelName = scene, inGameLevelName = term, displayLevelNameOnLaunch = type != LevelType.Menu, leaderboardID = scene, worldId = Garden.WorldOf(scene) };
        descriptors.levels.Add(new(scene, level));
        var map = PreloadsOf(scene);
        (map.levelType, map.playerType) = (type, type == LevelType.Menu ? PlayerSubType.None : PlayerSubType.Normal);
        return level;
    }

    /// Returns the list of things that the game makes in advance for a scene.
    public static PerMapData PreloadsOf(string scene)
    {
        if (preloads.allMapping.Find(map => map.Name == scene) is { } known) return known;
        preloads.allMapping.Add(new(scene));
        return preloads.allMapping[^1];
    }
}
