using static Thumbs;

/// The last level, played from its stage door.
public class LastLampTests : GameTest
{
    static Bot BeginAt(float? x = null, float? below = null)
    {
        (OpenedAlone.beginAt, OpenedAlone.beginBelow) = (x, below is { } y ? Brondelix.Content.LevelPart.World(0, y).Y : null);
        GlobalParam.LoadAll();
        Scenes.Load("MFBoss");
        GameLoop.RunFor(1, Bot.Frame);
        return new(0, new());
    }

    [Fact]
    public void WhoFollowsTheLightReachesHisStage()
    {
        var bot = BeginAt();
        Bot.Play([bot], each => [.. LampWay.Backstage(each), .. LampWay.UnderTheBoards(each), .. LampWay.Upward(each), .. LampWay.Backward(each)], 200);
        Assert.InRange(bot.Place.Y, 38, 45);
    }

    [Fact]
    public void WhoWatchesHimBowHearsTheHallClap()
    {
        var bot = BeginAt(290, below: 60);
        float from = Clock.Now;
        Bot.Play([bot], LampWay.HisStage, 300);
        Assert.InRange(Clock.Now - from, 60, 260);
    }
}
