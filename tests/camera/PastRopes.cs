using static Thumbs;

/// Ropes that only stop beasts don't hold back the view of a lone hero on foot, as walls do.
public class PastRopes : GameTest
{
    [Theory, InlineData("Meadow", 945, Buttons.Right), InlineData("Kiln", 172, Buttons.Left), InlineData("Kiln", 130, Buttons.Left)]
    public void A_runner_sees_far_beyond_a_rope_for_beasts(string level, float x, Buttons way)
    {
        var bot = Bot.Open(level, x);
        float least = float.PositiveInfinity;
        Bot.Play([bot], _ => [Bot.Hold(way, 70)], 5, () =>
        {
            var view = PlayerCamera.singleton.CurrentView;
            float at = bot.Hero.GetPosition().X;
            least = MathF.Min(least, way == Buttons.Right ? view.Right - at : at - view.X);
        });
        Assert.True(least > 25, $"only {least:0} units");
    }
}
