using static Thumbs;

/// The fourth level, played from its first lantern to the door behind the Centipede's garden.
public class LongHedgeTests : BossTest
{
    protected override string Arena => "Hedge";

    static Bot BeginAt(float? x = null) => Bot.Open("HedgeBoss", x);

    [Fact]
    public void ABotLuresTheHookBeatsTheCentipedeAndReachesTheDoor()
    {
        var bot = BeginAt();
        float from = Clock.Now;
        Bot.Play([bot], each => [.. HedgeWay.Outward(each), .. HedgeWay.Onward(each)], 400);
        Assert.InRange(Clock.Now - from, 60, 260);
        Assert.True(SaveManager.GetSavedData().collectibleSaveData.NumberOfscrollCollected() > 0);
    }

    /// One key is for twelve boots struck in a row, one is in a shoebox that only Pellwin opens, one in the smallest boots, and one on a step.
    [Fact]
    public void PellwinAloneFindsAllKeysOnTheWay()
    {
        const int pellwin = 3;
        PlayerNetSpawner.hardwareController[0].playerprefabIndex = pellwin;
        var bot = BeginAt();
        Bot.Play([bot], each =>
        [
            .. HedgeWay.Outward(each)[..2], each.Run(0), HedgeWay.StrikeBoots(each, 54), each.Run(38), each.Leap(38, 14),
            each.Run(51), .. Enumerable.Repeat(Bot.Strike(Buttons.Right), 12), each.Run(62), each.Run(86), .. Enumerable.Repeat(Bot.Strike(Buttons.Right), 3), each.Run(94), each.Run(112), each.Run(146),
        ], 90);
        Assert.Equal(4, SaveManager.GetSavedData().savedGameValues.keyCount);
    }

    [Fact]
    public void AfterADefeatTheFightGoesOnAtTheCentipedesTail()
    {
        Bot[] team = [BeginAt(176)];
        Enter(team);
        Fight.Boss.HealthManager.SetLifeTo(0);
        GameLoop.RunFor(4, Bot.Frame);
        Assert.Equal(1, Fight.CurrentStep);
        Lose();
        Assert.InRange(team[0].Place.X, 165, 190);
        Enter(team);
        Assert.Equal(1, Fight.CurrentStep);
    }
}
