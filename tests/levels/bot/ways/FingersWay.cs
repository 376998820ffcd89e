using static Thumbs;

/// How a bot gets through the rafters: it keeps running from the shadow, aims a pot at the gong, and beats the owner of the tongs.
public static class FingersWay
{
    /// Skips the rest of these steps once the bot is beyond them: its friends may have pulled it on into the den.
    public static Steps[] Outward(Bot bot) => [.. Upward(bot).Select(step => step.TakeWhile(_ => bot.Place.X < 500))];

    static Steps[] Upward(Bot bot) =>
    [
        bot.Run(46), Up(bot, 58, 14), bot.Run(82), Up(bot, 94, 28), bot.Run(118), Up(bot, 130, 42), bot.Run(154), Up(bot, 166, 56), bot.Run(194), Up(bot, 206, 70),
        bot.Run(246), .. shelves.Select(x => Up(bot, x, 70)), bot.Run(444),
    ];

    static readonly float[] shelves = [269, 297, 327, 360, 391, 420];

    public static Steps[] Onward(Bot bot) => [bot.Run(466).TakeWhile(_ => bot.Place.X < 500), Slide(bot, 604), Ring(bot), Bot.Until(() => bot.Place.X > 702, Buttons.Right), Win(bot), bot.Run(860), bot.Run(873)];

    /// Where to begin, and with which hero.
    public static (float x, int hero) BeforeKey(int key) => key switch { 1 => (206, 0), 2 => (130, 0), 3 => (430, 3), 4 => (612, 0), _ => (430, 0) };

    public static Steps[] ToKey(Bot bot, int key) => key switch
    {
        1 => [bot.Run(236), Jumps],
        2 => [bot.Run(142), Jumps],
        3 => [bot.Run(441), .. Enumerable.Repeat(Bot.Strike(Buttons.Right), 3), bot.Run(446), Bot.Hold(Buttons.Jump, 10), Bot.Hold(Buttons.None, 60)],
        4 => [Ring(bot), bot.Leap(696, 40), Bot.Hold(Buttons.None, 60), Bot.Hold(Buttons.Jump, 10), Bot.Hold(Buttons.None, 60)],
        _ => [bot.Run(421), Bot.Strike(Buttons.Left), bot.Run(461), Bot.Strike(Buttons.Right), bot.Run(441), Jumps],
    };

    static Steps Jumps => Bot.Hold(Buttons.Jump, 22).Append(Buttons.None).Concat(Bot.Hold(Buttons.Jump, 22)).Concat(Bot.Hold(Buttons.None, 60));

    /// Leaps to the place (`x`, `y`). After a fall, the bot bounces back up on springy caps.
    static Steps Up(Bot bot, float x, float y)
    {
        while (MathF.Abs(bot.Place.X - x) > 7 || bot.Place.Y < y - 4)
        {
            bool isBelow = y == 70 && bot.Place is { X: > 250 and < 414, Y: < 60 };
            foreach (var held in isBelow ? Bounce(bot, bot.Place.X < 332 ? 256 : 408) : bot.Leap(x, y)) yield return held;
        }
    }

    static Steps Bounce(Bot bot, float cap)
    {
        while (MathF.Abs(bot.Place.X - cap) > 2 && bot.Place.Y < 60) yield return bot.Toward(cap) | (bot.Hero.Is(out var hero) && MathF.Abs(bot.Place.X - cap) < 9 && hero.IsGrounded ? Buttons.Jump : Buttons.None);
        for (int frame = 0; frame < 80 && bot.Place.Y < 72; frame++) yield return bot.Toward(cap);
        while (bot.Hero.Is(out var hero) && !hero.IsGrounded) yield return cap < 300 ? Buttons.Left : Buttons.Right;
    }

    // Jumps over each shadow that lies on the canvas.
    static Steps Slide(Bot bot, float x)
    {
        while (bot.Place.X < x) yield return Buttons.Right | (Shadows.Any(at => at - bot.Place.X is > 0 and < 9) ? Buttons.Jump : Buttons.None);
    }

    static IEnumerable<float> Shadows => Scenes.FindAll<SnatchingShadow>().Where(each => each.darkShadow.ActiveInHierarchy || each.tongs.ActiveInHierarchy).Select(each => Bot.PlaceOf(each).X);

    // Aims until somebody has hit the gong.
    static Steps Ring(Bot bot)
    {
        var blind = Scenes.FindAll<ClipActivable>().First(each => each.Name == "BlindGate");
        return AimAtTheGong(bot, blind).TakeWhile(_ => !blind.IsActivated);
    }

    // Strikes the last pot. An arrow then shows where the pot will fly: the bot turns the arrow up to the gong, and strikes again.
    static Steps AimAtTheGong(Bot bot, ClipActivable blind)
    {
        var pot = Scenes.FindAll<SlowMotionHittableObject>().Where(each => Bot.PlaceOf(each).X < 690).MaxBy(each => Bot.PlaceOf(each).X);
        while (!blind.IsActivated)
        {
            foreach (var held in bot.Run(666).Concat(Bot.Until(() => Vector2.Distance(Bot.PlaceOf(pot.rigid), Bot.PlaceOf(pot)) < 1))) yield return held;
            foreach (var held in Bot.Hold(Buttons.Jump | Buttons.Right, 16).Concat(Bot.Hold(Buttons.Strike, 3)).Concat(Bot.Hold(Buttons.None, 8))) yield return held;
            for (int frame = 0; frame < 60 && (frame < 4 || Angles.ShortestTurn(0, pot.arrow.Angle + 90) < 44); frame++) yield return Buttons.Up;
            foreach (var held in Bot.Hold(Buttons.Strike, 3).Concat(Bot.Hold(Buttons.None, 50))) yield return held;
        }
    }

    // A beaten bot comes back at the lantern, and then goes back into the fight.
    static Steps Win(Bot bot)
    {
        while (Scenes.FindFirst<BossFight>() is { IsWon: false } fight)
        {
            var visitor = new LoftVisitor(bot, fight, middle: 754);
            foreach (var held in bot.Enter(() => fight.CurrentStep >= 0 || fight != Scenes.FindFirst<BossFight>())) yield return held;
            foreach (var held in visitor.Answer(() => fight == null || fight.IsWon || fight.CurrentStep < 0)) yield return held;
        }
    }
}
