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
        Console.WriteLine($"ridge after {Clock.Now - from}");
    }

    [Fact]
    public void A_bot_gets_from_the_ridge_to_the_door()
    {
        var bot = BeginAt(430);
        float from = Clock.Now;
        Bot.Play([bot], FingersWay.Onward, 300);
        Console.WriteLine($"door after {Clock.Now - from}");
    }
}
