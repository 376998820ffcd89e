using static Bot;
using static Thumbs;

/// The rafters, played from their hatch to the door behind the counter.
public class FingersTests : BossTest
{
    protected override string Arena => "Fingers";

    static Bot BeginAt(float? x = null)
    {
        OpenedAlone.beginAt = x;
        GlobalParam.LoadAll();
        Scenes.Load("Bench-2");
        GameLoop.RunFor(1, Frame);
        return new(0, new());
    }

    [Fact]
    public void A_bot_gets_from_the_hatch_to_the_ridge()
    {
        var bot = BeginAt();
        float from = Clock.Now;
        Bot.Play([bot], FingersWay.Outward, 120);
        File.AppendAllText("/tmp/fingers/log", "\n" + $"ridge after {Clock.Now - from}");
    }

    [Fact]
    public void A_bot_gets_from_the_ridge_to_the_door()
    {
        var bot = BeginAt(430);
        float from = Clock.Now;
        int n = 0;
        var pots = Scenes.FindAll<SlowMotionHittableObject>();
        Bot.Play([bot], FingersWay.Onward, 200, () => { if (n++ % 6 == 0 && bot.Place.X is > 655 and < 690) File.AppendAllText("/tmp/fingers/log", "\n" + $"{Clock.Now:0.0} {bot.Place} {string.Join(" ", bot.Hero != null && bot.Hero.stateMachine.IsStateActive(StateNames.SlowMoHit))} {string.Join(" ", pots.Select(p => Of(p.rigid).ToString("0")))}"); });
        File.AppendAllText("/tmp/fingers/log", "\n" + $"door after {Clock.Now - from}");
    }
}
