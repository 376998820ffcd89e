using Xunit.Abstractions;
using static Bot;
using static Thumbs;

/// Hot Clay, played from its doorstep to the slide.
public class ClayTests(ITestOutputHelper output) : GameTest
{
    static Bot Begin(float? at = null)
    {
        (OpenedAlone.beginAt, GlobalParam.GlobalGameParam) = (at, null);        // so the scene loads all that the game would have
        PlayerNetSpawner.hardwareController[0].SetActive(true);
        Scenes.Load("Clay");
        GameLoop.RunFor(0.5, Frame);
        return new(0, new());
    }

    void Play(Bot bot, Func<Bot, Steps[]> way, float seconds)
    {
        float life = bot.Hero.HealthManager.CurrentLife, from = Clock.Now;
        int frame = 0; try { Bot.Play([bot], way, seconds, () => { if (Environment.GetEnvironmentVariable("TRACE") is { } && frame++ % 30 == 0 && frame < 1500) output.WriteLine($"{Clock.Now:0.0} {bot.Place} {(bot.Hero.Is(out var h) ? h.stateMachine.GetLowestActiveStateTag() + " " + h.IsGrounded + h.WallFront : "-")}"); }); }
        finally { output.WriteLine($"{Clock.Now - from:0.0} s, life {life:0} to {(bot.Hero.Is(out var hero) ? hero.HealthManager.CurrentLife : 0):0}, at {bot.Place}, foes: {string.Join(' ', Scenes.FindAll<CustomBehavior>().Where(foe => !foe.GetIsPlayer()).Select(foe => $"{foe.Name} {Of(foe.Transform)} {foe.IsDead}"))} {string.Join(' ', Scenes.FindAll<EnemySpawnerActivable>().Select(each => $"{Of(each)} {each.activated}"))}"); }
    }

    [Fact]
    public void Lake() => Play(Begin(), ClayWay.Lake, 120);

    [Fact]
    public void Soup() => Play(Begin(284), ClayWay.Soup, 60);

    [Fact]
    public void Yard() => Play(Begin(384), ClayWay.Yard, 120);

    [Fact]
    public void Tiles() => Play(Begin(470), ClayWay.Tiles, 60);

    [Fact]
    public void Weight() => Play(Begin(612), ClayWay.Weight, 60);

    [Fact]
    public void Kiln() => Play(Begin(716), ClayWay.Kiln, 90);

    [Fact]
    public void Towers() => Play(Begin(781), ClayWay.Towers, 120);

    [Fact]
    public void Roof() => Play(Begin(868), ClayWay.Roof, 60);
}
