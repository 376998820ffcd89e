using Xunit.Abstractions;

/// What a bot went through on his way: where he was each second, where his life went, and what he pressed.
public sealed class Travelogue(ITestOutputHelper output, Bot bot)
{
    readonly float begun = Clock.Now;
    float told, life;
    Custom2DController was;

    public float Seconds => Clock.Now - begun;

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
            Lost += life - now;
            if (hero == null) Beaten++;
            output.WriteLine($"{Seconds:0.0} s at {bot.Place}: -{life - now}{(hero == null ? ", beaten" : "")}");
        }
        (was, life) = (hero, now);
    }

    public void Close() => output.WriteLine($"{Seconds:0.0} s, {Lost} life, {Beaten} times beaten, at {bot.Place}; {bot.Thumbs.Recorded}");
}
