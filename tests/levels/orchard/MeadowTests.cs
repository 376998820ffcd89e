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
        float from = Clock.Now, told = 0;
        Bot.Play([bot], each => [.. MeadowWay.Outward(each), .. MeadowWay.Homeward(each)], 300, () =>
        {
            if (Clock.Now < told) return;
            told = Clock.Now + 3;
            File.AppendAllText("/tmp/lead/way.txt", $"{Clock.Now - from:0.0} {bot.Place} {(bot.Hero.Is(out var hero) ? $"{hero.isControlled} {hero.HealthManager.CurrentLife:0}" : "beaten")}" + "\n");
        });
        Assert.InRange(Clock.Now - from, 60, 240);
    }
}
