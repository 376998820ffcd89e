/// The second level in the real game, from the map and back to it.
public class MeadowWithFriends : FlowTest
{
    const string Level = "Meadow";

    readonly Bot[] team = [.. Enumerable.Range(0, 4).Select(i => new Bot(i, new(new Pad($"Pad{i + 1}"))))];

    void Enter(int players)
    {
        Boot();
        foreach (var bot in team[..players]) Input.Plug(bot.Thumbs.Pad);
        LevelLaunch.Start(GlobalParam.CheckPointsList.GetCheckPointsPerSceneOrdered(Level)[0]);
        Arrive(Level);
        AwaitHeroes();
        GameLoop.RunFor(1);
        foreach (var friend in team[1..players]) Playthrough.Join(friend);
    }

    static Steps[] ToTheMill(Bot bot) => [.. MeadowWay.Outward(bot), .. MeadowWay.Homeward(bot)];

    static void AwaitResults() => Assert.True(GameLoop.RunUntil(() => PlayerUI.GetCurrentAdditionalMenu is AdventureEndOfLevel { canContinue: true }, 20));

    static (bool, int, int, int) Saved
    {
        get
        {
            var save = SaveManager.GetSavedData();
            return (save.GetLevelIsDone(Level), save.savedGameValues.keyCount, save.collectibleSaveData.GetMapCoinCollectibleTotalValue(Level), save.GetBestLevelTime(Level));
        }
    }

    // The second leaves on the way to the race, the third is beaten again and again, and the fourth never moves.
    [Fact]
    public void One_gets_through_with_friends_who_leave_fall_and_stand_still()
    {
        Enter(players: 4);
        int frame = 0;
        Bot.Play(team[..1], ToTheMill, 300, () =>
        {
            if (++frame == 900) Input.Unplug(team[1].Thumbs.Pad);
            if (frame % 600 == 0 && team[2].Hero.Is(out var unlucky)) unlucky.Death(null);
        });
        AwaitResults();
        Assert.True(SaveManager.GetSavedData().GetLevelIsDone(Level));
    }

    [Fact]
    public void What_was_brought_home_is_there_on_the_next_day()
    {
        Enter(players: 1);
        Bot.Play(team[..1], ToTheMill, 200);
        AwaitResults();
        GameLoop.RunFor(4);
        var brought = Saved;
        Assert.True(brought is (true, >= 2, > 30, > 50 and < 160), $"{brought}");
        Press(KeyCode.Enter);
        AwaitMap();
        Press(KeyCode.Backspace);
        Arrive(Title);
        Quit();
        Boot();
        Assert.Equal(brought, Saved);
    }
}
