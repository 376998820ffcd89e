/// The third level in the real game, for four: all weigh, and all get out.
public class BoughWithFriends : FlowTest
{
    const string Level = "Bough";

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

    static Steps[] ToTheHole(Bot bot) => [Bot.Hold(Thumbs.Buttons.None, 25 * bot.Player), .. BoughWay.Outward(bot), .. BoughWay.Onward(bot)];

    static void AwaitResults() => Assert.True(GameLoop.RunUntil(() => PlayerUI.GetCurrentAdditionalMenu is AdventureEndOfLevel { canContinue: true }, 20));

    static (bool, int, int, int) Saved
    {
        get
        {
            var save = SaveManager.GetSavedData();
            return (save.GetLevelIsDone(Level), save.savedGameValues.keyCount, save.collectibleSaveData.GetMapCoinCollectibleTotalValue(Level), save.GetBestLevelTime(Level));
        }
    }

    [Fact]
    public void Four_get_from_the_root_through_the_hole()
    {
        Enter(players: 4);
        Bot.Play(team, ToTheHole, 300);
        AwaitResults();
        Assert.True(SaveManager.GetSavedData().GetLevelIsDone(Level));
    }

    // The second leaves at the brittle twigs, the third is beaten again and again, and the fourth never moves.
    [Fact]
    public void One_gets_through_with_friends_who_leave_fall_and_stand_still()
    {
        Enter(players: 4);
        int frame = 0;
        Bot.Play(team[..1], ToTheHole, 300, () =>
        {
            if (++frame == 900) Input.Unplug(team[1].Thumbs.Pad);
            if (frame % 600 == 0 && team[2].Hero.Is(out var unlucky)) unlucky.Death(null);
        });
        AwaitResults();
    }

    [Fact]
    public void What_was_brought_home_is_there_on_the_next_day()
    {
        Enter(players: 1);
        Bot.Play(team[..1], ToTheHole, 200);
        AwaitResults();
        GameLoop.RunFor(4);
        var brought = Saved;
        Assert.True(brought is (true, >= 2, > 30, > 50 and < 110), $"{brought}");
        Press(KeyCode.Enter);
        Playthrough.ReadLesson(team[0]);
        AwaitMap();
        Press(KeyCode.Backspace);
        Arrive(Title);
        Quit();
        Boot();
        Assert.Equal(brought, Saved);
    }
}
