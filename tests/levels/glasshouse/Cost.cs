using static Bot;
using static Thumbs;
public class Cost : GameTest
{
    [Theory, InlineData(177, 1), InlineData(486, -1)]
    public void Balls(float at, int way)
    {
        GlobalParam.GlobalGameParam = null;
        OpenedAlone.beginAt = at;
        Scenes.Load("Panes");
        GameLoop.RunFor(1, Frame);
        var bot = new Bot(0, new());
        var ball = Scenes.FindAll<Grabbable>().Where(each => each.Name == "SoapBall").MinBy(each => MathF.Abs(Of(each).X - at));
        string trail = "";
        int frame = 0;
        Steps[] steps = way > 0 ? [bot.Run(Of(ball).X - 4), Hold(Buttons.None, 5), Bot.Strike(Buttons.Right), Hold(Buttons.None, 240)]
            : [bot.Run(504), Bot.Strike(Buttons.Right), bot.Run(Of(ball).X + 4), Hold(Buttons.None, 5), Bot.Strike(Buttons.Left), Hold(Buttons.None, 240)];
        Bot.Play([bot], _ => steps, 60, () => { if (frame++ % 6 == 0 && frame > 20) trail += ball == null ? "x " : $"{Of(ball).X:0},{Of(ball).Y:0} "; });
        Assert.Fail(trail + " web pips left: " + Scenes.FindAll<CoinCollectible>().Count(c => c.index >= 100));
    }
}
