namespace Brondelix.Content;

/// Every scene that the game can go to: what is known of it, and what it loads.
public sealed class Levels : ContentPart
{
    /// In the order of their numbers.
    public static readonly Level[] All = [.. Kinds.All<Level>().OrderBy(level => level.Card.Number)];

    static readonly GlobalLevelDescriptor descriptors = new();
    static readonly PreLoadingDataPerMap loads = new();

    public override void Add(Pack pack)
    {
        foreach (var level in All)
        {
            var card = level.Card;
            var known = Enlist(level.Scene, card.Term, card.Number);
            (known.bestRankTime, known.leaderboardID) = (card.TargetTime, Garden.BoardOf(level.Scene));
            (known.collectibleCoinCount, known.collectibleScrollCount, known.collectibleKeyCount) =
                (card.Finds.PipValue, card.Finds.Playbills, card.Finds.Keys);
            level.Describe(known);
        }
        Enlist("SupperTable", "World And Level Names/Supper Table", 99).displayLevelNameOnLaunch = false;       // this scene shows a question where its name would be
        Enlist(NewGame.Opening, "", 98, LevelType.Menu);        // menus have no name
        Enlist(CustomSceneManager.c_MainMenuSceneName, "", 103, LevelType.Menu);
        Enlist(CustomSceneManager.EmptySceneName, "", 101, LevelType.Menu);
        Enlist(CustomSceneManager.c_LevelSelectorSceneName, "", 102, LevelType.Menu);
        pack.Resource(GlobalParam.LEVEL_DESCRIPTOR_NAME, descriptors);
        pack.Resource(GlobalParam.LOADING_LIST_NAME, loads);
    }

    static LevelDescriptor Enlist(string scene, string term, int number, LevelType type = LevelType.Level)
    {
        if (number is SaveDataContainer.MainId or SkillSaveData.saveId)
            throw new ContentException($"The level \"{scene}\" has the number {number}, under which saves keep something else: give it another on its card");
        if (descriptors.levels.Find(other => other.descriptor.uniqueLevelId == number) is { } other)
            throw new ContentException($"The levels \"{other.name}\" and \"{scene}\" both have the number {number}, by which saves know them: give one of them another on its card");
        var level =
            new LevelDescriptor { Name = scene, uniqueLevelId = number, levelType = type, levelName = scene, inGameLevelName = term, displayLevelNameOnLaunch = type != LevelType.Menu, leaderboardID = scene, worldId = Garden.WorldOf(scene) };
        descriptors.levels.Add(new(scene, level));
        var map = LoadsOf(scene);
        (map.levelType, map.playerType) = (type, type == LevelType.Menu ? PlayerSubType.None : PlayerSubType.Normal);
        return level;
    }

    /// What the game makes in advance for a scene.
    public static PerMapData LoadsOf(string scene)
    {
        if (loads.allMapping.Find(map => map.Name == scene) is { } known) return known;
        loads.allMapping.Add(new(scene));
        return loads.allMapping[^1];
    }
}
