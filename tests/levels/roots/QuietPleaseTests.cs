using static Thumbs;

/// The last level under the roots, from its first lantern to the cupboard.
public class QuietPleaseTests : GameTest
{
    static Bot BeginAt(float? x = null)
    {
        OpenedAlone.beginAt = x;
        GlobalParam.LoadAll();
        Scenes.Load("DigBoss");
        GameLoop.RunFor(1, Bot.Frame);
        return new(0, new());
    }

    [Fact]
    public void Explore()
    {
        var bot = BeginAt();
        int frame = 0;
        try
        {
            Bot.Play([bot], each => [.. DiggerWay.Inward(each), .. DiggerWay.OverHim(each), .. DiggerWay.Onward(each)], 300, () =>
            {
                if (frame++ % 60 != 0) return;
                var hero = bot.Hero;
                if (hero == null) { File.AppendAllText("/tmp/digger/log.txt", $"{Clock.Now:0.0} nobody" + "\n"); return; }
                File.AppendAllText("/tmp/digger/log.txt", $"{Clock.Now:0.0} {bot.Place.X:0.0} {bot.Place.Y:0.0} {hero.Name} {hero.HealthManager.CurrentLife} S{Scenes.FindFirst<BossFight>().CurrentStep} {(Scenes.FindFirst<BossFight>().Boss is { } b ? b.HealthManager.CurrentLife : -1)} L{Scenes.FindFirst<LightSleeper>() is { Listens: true }} g{hero.IsGrounded} {hero.GetCurrentAnimName()}" + "\n");
            });
        }
        catch (Exception e) { File.AppendAllText("/tmp/digger/log.txt", e.Message); }
    }
}
