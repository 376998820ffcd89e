/// For tests of what happens at the end of a level, in the real game.
public abstract class LevelEndTest : FlowTest
{
    protected static AdventureBehavior Adventure => GlobalGameplayManager.singleton.adventureBehavior;
    protected static LevelDescriptor Level => Adventure.CurrentLevelDescriptor;
    protected static SavedData Save => SaveManager.GetSavedData();
    protected static Custom2DController Hero => PlayerNetSpawner.SpawnedPlayers[0];

    protected new void Visit(string level)
    {
        base.Visit(level);
        GameLoop.RunFor(1.5);
    }

    /// Sets what the player of a slot has done.
    protected static void SetStatistics(int slot, int deaths = 0, int kills = 0, int coins = 0, bool plays = true)
    {
        var player = PlayerNetSpawner.hardwareController[slot];
        player.SetActive(plays);
        player.perMapStatistics.Reset(true, new() { livesLost = (ushort)deaths, totalEnemiesKilled = (ushort)kills, collectedCoinsCount = (ushort)coins });
        player.perMapStatistics.LivesLostInRun = deaths;
    }

    protected static AdventureEndOfLevel End(bool skipped = false)
    {
        Adventure.DisplayEndOfLevelMenu(Scenes.FindAll<TransitionPoint>(inactiveToo: true)[0].destination, true, skipped, !skipped);
        return AwaitScreen();
    }

    /// Waits until the results are counted, so that the next press goes on.
    public static AdventureEndOfLevel AwaitScreen()
    {
        Assert.True(GameLoop.RunUntil(() => PlayerUI.GetCurrentAdditionalMenu is AdventureEndOfLevel { canContinue: true, IsCounting: false }, 20));
        return (AdventureEndOfLevel)PlayerUI.GetCurrentAdditionalMenu;
    }
}
