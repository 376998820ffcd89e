using Xunit.Abstractions;

/// Logs how a bot fared: where it was each second, where it lost life, and what it pressed.
public sealed class Travelogue(ITestOutputHelper output, Bot bot)
{
    readonly float begun = Clock.Now;
    float loggedAt, life;
    Custom2DController lastHero;

    /// Plays the whole way and logs it.
    public static Travelogue Play(ITestOutputHelper output, Bot bot, float seconds, params Steps[] way)
    {
        var log = new Travelogue(output, bot);
        try { Bot.Play([bot], _ => way, seconds, log.LogFrame); }
        finally { log.Close(); }
        return log;
    }

    public float Seconds => Clock.Now - begun;

    /// Life lost, not counting the blows that beat the hero.
    public float Lost { get; private set; }

    public int Beaten { get; private set; }

    public void LogFrame()
    {
        if (Clock.Now - loggedAt > 1)
        {
            loggedAt = Clock.Now;
            output.WriteLine($"{Seconds:0} s {bot.Place:0}");
        }
        var hero = bot.Hero;
        float now = hero == null ? 0 : hero.HealthManager.CurrentLife;
        if (lastHero != null && now < life && (hero == lastHero || hero == null))
        {
            if (hero == null) Beaten++;
            else Lost += life - now;
            output.WriteLine($"{Seconds:0.0} s at {bot.Place}: -{life - now}{(hero == null ? ", beaten" : "")}");
        }
        (lastHero, life) = (hero, now);
    }

    public void Deconstruct(out float seconds, out float lost) => (seconds, lost) = (Seconds, Lost);

    public void Close() => output.WriteLine($"{Seconds:0.0} s, {Lost} life, {Beaten} times beaten, at {bot.Place}; {bot.Thumbs.Recorded}");
}
