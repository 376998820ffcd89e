using static Thumbs;

/// The fourth level, played from its first lantern to the door behind his garden.
public class LongHedgeTests : GameTest
{
    static BossFight Fight => Scenes.FindFirst<BossFight>();

    static Bot Begin()
    {
        GlobalParam.LoadAll();
        Scenes.Load("HedgeBoss");
        GameLoop.RunFor(1, Bot.Frame);
        return new(0, new());
    }

    [Fact]
    public void WhoLuresTheHookAndWatchesTheCentipedeReachesTheDoor()
    {
        var bot = Begin();
        float from = Clock.Now;
        Bot.Play([bot], each => [.. HedgeWay.Outward(each), .. HedgeWay.Onward(each)], 400);
        File.WriteAllText("/tmp/longhedge/presses.txt", bot.Thumbs.Recorded);
        Assert.InRange(Clock.Now - from, 60, 260);
        Assert.True(SaveManager.GetSavedData().collectibleSaveData.NumberOfscrollCollected() > 0);
    }

    [Fact]
    public void TwelveBootsInOneGoBurstTheDew()
    {
        var bot = Begin();
        var dew = Scenes.FindAll<ClipActivable>().First(each => each.Name == "Dewdrop");
        Bot.Play([bot], each => [.. HedgeWay.Outward(each)[..2], each.Run(0), HedgeWay.Dance(each, 54), Bot.Hold(Buttons.None, 40)], 60);
        Assert.True(dew.IsActivated);
    }
}
