/// The third level, played from its first lantern to its last.
public class BoughTests : GameTest
{
    [Fact]
    public void A_bot_gets_from_the_root_to_the_hole_in_the_trunk()
    {
        GlobalParam.LoadAll();
        Scenes.Load("Bough");
        GameLoop.RunFor(1, Bot.Frame);
        var bot = new Bot(0, new());
        float from = Clock.Now, told = 0;
        Bot.Play([bot], each => [.. BoughWay.Outward(each), .. BoughWay.Onward(each)], 300, () =>
        {
            if (Clock.Now < told) return;
            told = Clock.Now + 0.5f;
            File.AppendAllText("/tmp/bough/way.txt", $"{Clock.Now - from:0.0} {bot.Place} {(bot.Hero.Is(out var hero) ? $"{hero.IsGrounded} {hero.HealthManager.CurrentLife:0}" : "beaten")}" + "\n");
        });
        File.WriteAllText("/tmp/bough/presses.txt", bot.Thumbs.Recorded);
        Assert.InRange(Clock.Now - from, 10, 240);
    }
}
