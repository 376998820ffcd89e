/// The second level, played from its first lantern to its last.
public class MeadowTests : GameTest
{
    [Fact]
    public void A_bot_rides_from_the_gate_to_the_mill()
    {
        GlobalParam.LoadAll();
        Scenes.Load("Meadow");
        GameLoop.RunFor(1, Bot.Frame);
        var bot = new Bot(0, new());
        float from = Clock.Now;
        Bot.Play([bot], each => [.. MeadowWay.Outward(each), .. MeadowWay.Homeward(each)], 300);
        Assert.True(Scenes.FindFirst<TransitionPoint>().Arrivals > 0);
        Assert.InRange(Clock.Now - from, 60, 240);                     // seconds of play
    }
}
