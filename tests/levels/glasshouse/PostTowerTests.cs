using static Thumbs;

/// The eighth level, played from its first lantern to the door behind the bench.
public class PostTowerTests : BossTest
{
    protected override string Arena => "Potman";

    static Bot BeginAt(float? x = null)
    {
        OpenedAlone.beginAt = x;
        GlobalParam.LoadAll();
        Scenes.Load("PotBoss");
        GameLoop.RunFor(1, Bot.Frame);
        return new(0, new());
    }

    [Fact]
    public void WhoGoesByPostAndWatchesThePotmanReachesTheDoor()
    {
        var bot = BeginAt();
        float from = Clock.Now;
        Bot.Play([bot], each => [.. PotmanWay.Outward(each), .. PotmanWay.Onward(each)], 400);
        Assert.InRange(Clock.Now - from, 60, 300);
        Assert.True(SaveManager.GetSavedData().collectibleSaveData.NumberOfscrollCollected() > 0);
    }
}
