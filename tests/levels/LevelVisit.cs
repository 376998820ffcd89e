/// A level in the real game, played from its first lantern to the results by up to four players.
public abstract class LevelVisit(string level) : FlowTest
{
    protected readonly Bot[] team = [.. Enumerable.Range(0, 4).Select(i => new Bot(i, new(new Pad($"Pad{i + 1}"))))];

    (bool IsDone, int Keys, int Pips, int Seconds) Saved
    {
        get
        {
            var save = SaveManager.GetSavedData();
            return (save.GetLevelIsDone(level), save.savedGameValues.keyCount, save.collectibleSaveData.GetMapCoinCollectibleTotalValue(level), save.GetBestLevelTime(level));
        }
    }

    Steps[] Way(Bot bot) => Routes.Through(level, bot, leader: team[0]);

    /// Plays to the results, with each player starting a little after the one before.
    protected void PlayThrough(int players, float seconds)
    {
        Enter(players);
        Bot.Play(team[..players], bot => [Bot.Hold(Thumbs.Buttons.None, 25 * bot.Player), .. Way(bot)], seconds);
        AwaitResults();
    }

    /// Plays to the results, though the second player leaves after a while, the third is beaten again and again, and the fourth never moves.
    protected void PlayThroughWithBadLuck(float seconds)
    {
        Enter(players: 4);
        int frame = 0;
        Bot.Play(team[..1], Way, seconds, () =>
        {
            if (++frame == 900) Input.Unplug(team[1].Thumbs.Pad);
            if (frame % 600 == 0 && team[2].Hero.Is(out var unlucky)) unlucky.Death(null);
        });
        AwaitResults();
    }

    /// Goes from the results through the map to the title. The next run of the game must find everything that was saved.
    protected void CheckSaveAfterRestart(int keys, int fastest, int slowest = int.MaxValue)
    {
        GameLoop.RunFor(4);
        var brought = Saved;
        Assert.True(brought is { IsDone: true, Pips: > 30 } && brought.Keys >= keys && brought.Seconds > fastest && brought.Seconds < slowest, $"{brought}");
        Press(KeyCode.Enter);
        Playthrough.ReadLessons(team[0]);
        Press(KeyCode.Backspace);
        if (!GameLoop.RunUntil(() => !IsAt(level), 5)) Press(KeyCode.Backspace);        // a map place with two levels was open, and the first press only closed it
        Arrive(Title);
        Quit();
        Boot();
        Assert.Equal(brought, Saved);
    }

    void Enter(int players)
    {
        Boot();
        foreach (var bot in team[..players]) Input.Plug(bot.Thumbs.Pad);
        LevelLaunch.Start(GlobalParam.CheckPointsList.GetCheckPointsPerSceneOrdered(level)[0]);
        Arrive(level);
        AwaitHeroes();
        GameLoop.RunFor(1);
        foreach (var friend in team[1..players]) Playthrough.Join(friend);
    }

    void AwaitResults()
    {
        Assert.True(GameLoop.RunUntil(() => PlayerUI.GetCurrentAdditionalMenu is AdventureEndOfLevel { canContinue: true }, 20));
        Assert.True(Saved.IsDone);
    }
}
