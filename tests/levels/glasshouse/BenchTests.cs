using Xunit.Abstractions;
using static Bot;
using static Thumbs;

/// The fifth level, played by pressing buttons.
public class BenchTests(ITestOutputHelper output) : GameTest
{
    static Bot Begin(float? x = null, float? under = null)
    {
        GlobalParam.GlobalGameParam = null;                 // so the scene loads all that the game would have
        (OpenedAlone.beginAt, OpenedAlone.beginBelow) = (x, under);
        Scenes.Load("Bench-1");
        GameLoop.RunFor(1, Frame);
        return new(0, new());
    }

    (float seconds, float lost) Play(Bot bot, float seconds, params Steps[] way)
    {
        float from = Clock.Now, lost = 0, life = -1, told = 0;
        Custom2DController was = null;
        try
        {
            Bot.Play([bot], _ => way, seconds, () =>
            {
                if (Clock.Now > told) { told = Clock.Now + 0.25f; output.WriteLine($"  {Clock.Now - from:0} {bot.Place.X:0} {bot.Place.Y:0} " + string.Join(" ", Scenes.FindAll<RidesBelts>().Where(p => p.Name.StartsWith("Pot") && Of(p).X > 325).Select(p => $"({Of(p).X:0},{Of(p).Y:0})"))); }
                if (bot.Hero is not { isControlled: false } hero) return;
                float now = hero.HealthManager.CurrentLife;
                if (hero == was && now < life)
                {
                    lost += life - now;
                    output.WriteLine($"{Clock.Now - from:0.0} s at {bot.Place}: -{life - now}");
                }
                (was, life) = (hero, now);
            });
        }
        finally { output.WriteLine($"{Clock.Now - from:0.0} s, {lost} life; {bot.Thumbs.Recorded}"); }
        return (Clock.Now - from, lost);
    }

    [Fact]
    public void A_bot_gets_from_the_sill_to_the_door()
    {
        var bot = Begin();
        var (seconds, lost) = Play(bot, 300, [.. BenchWay.Along(bot), .. BenchWay.Back(bot), .. BenchWay.Out(bot)]);
        Assert.True(Scenes.FindFirst<TransitionPoint>().Arrivals > 0);
        Assert.InRange(seconds, 60, 200);
        Assert.InRange(lost, 0, 250);
    }

    [Fact]
    public void Every_pip_that_the_level_counts_is_there_once()
    {
        Begin();
        var hung = Scenes.FindAll<CoinCollectible>(true).Where(find => find.IsCoin && find.index < Brondelix.Content.Finds.FirstWebPip).Select(find => find.index);
        var kept = Scenes.FindAll<SpawnCoinsOnDestruction>(true).Select(pot => pot.coinIndex);
        Assert.Equal(Enumerable.Range(0, 100), hung.Concat(kept).Order());
    }

    [Theory, InlineData(0), InlineData(1), InlineData(2), InlineData(3), InlineData(4), InlineData(5)]
    public void Each_key_can_be_had_alone(int key)
    {
        const int Yestin = 1;
        if (key == 3) PlayerNetSpawner.hardwareController[0].playerprefabIndex = Yestin;        // only she throws a swallow
        var (x, under, _) = BenchWay.ToKey(new(0, new()), key);
        var bot = Begin(x, under);
        Play(bot, 90, BenchWay.ToKey(bot, key).way);
        Assert.DoesNotContain(key, Scenes.FindAll<CoinCollectible>(true).Where(find => find.Name == "Key").Select(find => find.index));
    }
}
