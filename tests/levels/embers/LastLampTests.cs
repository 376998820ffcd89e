using static Thumbs;

/// The last level, played from its stage door.
public class LastLampTests : GameTest
{
    static Bot BeginAt(float? x = null)
    {
        OpenedAlone.beginAt = x;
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
}
