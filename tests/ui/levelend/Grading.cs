using static AdventureEndOfLevel;
using static DifficultyMode;

/// The team's rank, the order of its players, and records. The level's target time is 160 seconds.
public class Grading : LevelEndTest
{
    public Grading()
    {
        Boot();
        Visit("Clearing");
    }

    static AdventureEndOfLevel Graded(double seconds)
    {
        var screen = new SceneObject().Add<AdventureEndOfLevel>();
        screen.ComputePlayersRank(TimeSpan.FromSeconds(seconds));
        return screen;
    }

    [Fact]
    public void TheRankDependsOnTimeDeathsAndDifficulty()
    {
        (Difficulty way, double seconds, int deaths, Rank time, Rank final, bool diamond)[] runs =
        [
            (Difficulty.Normal, 160.9, 2, Rank.S, Rank.S, false),
            (Difficulty.Normal, 161, 0, Rank.A, Rank.A, false),
            (Difficulty.Normal, 100, 3, Rank.S, Rank.A, false),
            (Difficulty.Normal, 100, 15, Rank.S, Rank.B, false),
            (Difficulty.Normal, 400, 14, Rank.B, Rank.C, false),
            (Difficulty.Normal, 0, 0, Rank.C, Rank.S, false),
            (Difficulty.Easy, 100, 0, Rank.S, Rank.A, false),
            (Difficulty.Hard, 100, 0, Rank.S, Rank.S, true),
            (Difficulty.Hard, 200, 0, Rank.A, Rank.A, false),
        ];
        foreach (var run in runs)
        {
            ChangeDifficulty(run.way);
            SetStatistics(0, run.deaths);
            var screen = Graded(run.seconds);
            Assert.Equal(run, run with { time = screen.totalTimeRank, final = screen.finalRank, diamond = screen.gotDiamondRank });
        }
    }

    [Fact]
    public void CoinsOfPlayersWhoLeftAreShared()
    {
        SetStatistics(0, deaths: 5);
        SetStatistics(1, coins: 5, plays: false);
        SetStatistics(2);
        var screen = Graded(100);
        Assert.Equal([(3, 1), (2, 0)], screen.playerStat[..2].Select(stats => (stats.CoinCollected, stats.rankingPosition)));
        Assert.Equal(Rank.S, screen.finalRank);         // five lost lives, shared by two players, count as two each: few enough for an S

        for (int slot = 0; slot < 3; slot++) SetStatistics(slot);
        Assert.Equal([2, 1, 0], Graded(100).playerStat[..3].Select(stats => stats.rankingPosition));
    }

    [Fact]
    public void TheSaveKeepsOnlyBetterResults()
    {
        foreach (var (seconds, skipped, rank, best) in new[]
        {
            (10000, true, Rank.C, 0), (420.9, false, Rank.B, 420), (900, false, Rank.B, 420), (150, false, Rank.S, 150), (0.4, false, Rank.S, 150), (10000, true, Rank.S, 150),
        })
        {
            AdventureBehavior.lastLevelWasSkipped = skipped;
            Graded(seconds);
            Assert.Equal((rank, best, true), ((Rank)Save.savedGameValues.GetBestLevelRank("Clearing"), Save.GetBestLevelTime("Clearing"), Save.GetLevelIsDone("Clearing")));
        }
    }
}
