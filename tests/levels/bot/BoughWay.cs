using static Thumbs;

/// How a bot gets through the third level, from bough to bough.
public static class BoughWay
{
    public static Steps[] Outward(Bot bot) =>
    [
        Bot.Hold(Buttons.None, 30), bot.Run(36), bot.Run(62), Over(bot, 94, 6), Over(bot, 128, 11), Over(bot, 162, 16), Over(bot, 194, 18),
        Over(bot, 219, 18), Over(bot, 239, 20), Over(bot, 259, 22), Over(bot, 279, 20), Over(bot, 312, 18),
        Swing(bot, 331), Swing(bot, 354), Swing(bot, 377), Over(bot, 406, 20),
        Over(bot, 446, 20), Over(bot, 482, 20), Over(bot, 518, 20), Over(bot, 562, 20),
    ];

    public static Steps[] Onward(Bot bot) =>
    [
        bot.Glide(626), Over(bot, 634, 20), Over(bot, 668, 22), Over(bot, 694, 26), Over(bot, 722, 22), Thrown(bot, 740, 40), Over(bot, 764, 40),
        Over(bot, 814, 40), OrchardWay.Win(bot, 852), Over(bot, 868, 36), bot.Run(950), Over(bot, 968, 22), bot.Run(994),
    ];

    /// Runs on until the bough ends, and jumps there to the next. Who falls comes back by the caps.
    static Steps Over(Bot bot, float x, float y)
    {
        while (MathF.Abs(bot.Place.X - x) > 6 || bot.Place.Y < y - 8)
            foreach (var held in bot.Leap(x, y)) yield return held;
    }

    // Onto the cap, and off it when he is high enough.
    static Steps Thrown(Bot bot, float cap, float high) => Bot.Hold(Buttons.Right | Buttons.Jump, 12).Concat(Until(() => bot.Place.Y > high + 4, () => bot.Toward(cap))).Concat(Until(() => bot.Hero.Is(out var hero) && hero.IsGrounded && bot.Place.Y > high - 2, () => Buttons.Right));

    static Steps Until(Func<bool> holds, Func<Buttons> held)
    {
        while (!holds()) yield return held();
    }

    // Catches it, swings twice, and lets go at the far end.
    static Steps Swing(Bot bot, float x)
    {
        foreach (var held in Bot.Hold(Buttons.Right | Buttons.Jump, 22)) yield return held;
        for (int frame = 0; frame < 90 && !(bot.Hero.Is(out var hero) && hero.stateMachine.IsStateActive(StateNames.GrabCorner)); frame++) yield return bot.Toward(x) | (frame is > 2 and < 24 ? Buttons.Jump : Buttons.None);
        foreach (var held in Bot.Hold(Buttons.Right, 50)) yield return held;
    }
}
