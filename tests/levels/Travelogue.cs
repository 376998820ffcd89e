using Xunit.Abstractions;

/// What a bot went through on his way: where he was each second, where his life went, and what he pressed.
public sealed class Travelogue(ITestOutputHelper output, Bot bot)
{
    readonly float begun = Clock.Now;
    float told, life;
    Custom2DController was;

    /// The whole way.
    public static Travelogue Of(ITestOutputHelper output, Bot bot, float seconds, params Steps[] way)
    {
        var log = new Travelogue(output, bot);
        try { Bot.Play([bot], _ => way, seconds, log.Look); }
        finally { log.Close(); }
        return log;
    }

    public float Seconds => Clock.Now - begun;

    /// Besides what he had when he was beaten.
    public float Lost { get; private set; }

    public int Beaten { get; private set; }

    public void Look()
    {
        if (Clock.Now - told > 1)
        {
            told = Clock.Now;
            output.WriteLine($"{Seconds:0} s {bot.Place:0}");
        }
        var hero = bot.Hero;
        float now = hero == null ? 0 : hero.HealthManager.CurrentLife;
        if (was != null && now < life && (hero == was || hero == null))
        {
            if (hero == null) Beaten++;
            else Lost += life - now;
            output.WriteLine($"{Seconds:0.0} s at {bot.Place}: -{life - now}{(hero == null ? ", beaten" : "")}");
        }
        (was, life) = (hero, now);
    }

    public void Deconstruct(out float seconds, out float lost) => (seconds, lost) = (Seconds, Lost);

    public void Close() => output.WriteLine($"{Seconds:0.0} s, {Lost} life, {Beaten} times beaten, at {bot.Place}; {bot.Thumbs.Recorded}");
}
