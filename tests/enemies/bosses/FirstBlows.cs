using static Thumbs;

/// A boss hurts nobody while his name is on screen, not even players who strike him first. That gives them time to read it.
public class FirstBlows : BossTest
{
    string arena;

    protected override string Arena => arena;

    /// The player runs at the boss and strikes again and again.
    [Theory, InlineData("Hedge"), InlineData("Fingers"), InlineData("Potman"), InlineData("Digger"), InlineData("Barefoot"), InlineData("Moth")]
    public void NobodyIsStruckWhileABosssNameShows(string where)
    {
        arena = where;
        var bot = Begin()[0];
        bool IsNamed() => Fight.CurrentStep >= 0 && PlayerUI.Current.panelNameInstance != null;
        Bot.Play([bot], _ => [bot.Enter(IsNamed)], 40);
        float life = bot.Hero.HealthManager.CurrentLife, from = Clock.Now;
        Bot.Play([bot], _ => [Blindly(bot, () => !IsNamed())], 8);
        Assert.InRange(Clock.Now - from, 4, 6);
        Assert.Equal(life, bot.Hero.HealthManager.CurrentLife);
    }

    static Steps Blindly(Bot bot, Func<bool> isOver)
    {
        while (!isOver())
        {
            float way = Fight.Boss.Transform.Position.X - bot.Place.X;
            var toward = way > 0 ? Buttons.Right : Buttons.Left;
            foreach (var held in MathF.Abs(way) > 8 ? [toward] : Bot.Strike(toward)) yield return held;
        }
    }
}
