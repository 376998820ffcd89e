using static Thumbs;

/// How a bot gets up the wet panes: by air.
public static class PanesWay
{
    public static Steps[] Upward(Bot bot) =>
    [
        Bot.Hold(Buttons.None, 30), Rise(bot, 70, 52, 92), bot.Run(122), RideBubble(bot, 176), bot.Run(191),
        Across(bot, 212, 92), Across(bot, 237, 92), Across(bot, 262, 92), RideCans(bot), bot.Run(338), Over(bot, 367, 128), Over(bot, 397, 128), Over(bot, 424, 128), Crank(bot), bot.Run(546), bot.Run(556),
    ];

    public static Steps[] Onward(Bot bot) =>
    [
        Fly(bot, 585, 186), Fly(bot, 655, 214), Fly(bot, 730, 222), Fly(bot, 794, 212), Fly(bot, 800, 178), Fly(bot, 880, 178), Fly(bot, 884, 206), Fly(bot, 1000, 200), Fly(bot, 1046, 182),
        OrchardWay.Win(1116, isOver => Gutter(bot, isOver)), bot.Run(1140), bot.Run(1154),
    ];

    /// The way to a key from a place shortly before it. `PanesTests` lists these places.
    public static Steps[] ToKey(Bot bot, int key) => key switch
    {
        0 => [bot.Run(1086), OrchardWay.Win(1116, new Duelist(bot).Answer), Bot.Hold(Buttons.None, 60)],
        1 => [Across(bot, 212, 92), Across(bot, 237, 92), Across(bot, 262, 92), RideCans(bot, leaves: false), Jump(bot, 292), Jump(bot, 292)],
        2 => [bot.Run(1086), OrchardWay.Win(1116, new Duelist(bot).Answer), bot.Mount(), Steer(bot, 1086, 218)],
        3 => [bot.Run(489), Bot.Hold(Buttons.None, 20), Bot.Tap(Buttons.Grab, 60), Flap(bot, 510, 226)],
        4 => [bot.Run(561), Fly(bot, 655, 214), .. new[] { (700f, 218f), (734, 228), (794, 212), (802, 176), (880, 176), (884, 204), (910, 210), (955, 204), (1000, 194), (1020, 187) }.Select(at => Fly(bot, at.Item1, at.Item2))],
        _ => [Crank(bot, 2), bot.Run(504), Bot.Strike(Buttons.Right), bot.Run(514), Bot.Hold(Buttons.Jump, 10), Bot.Hold(Buttons.None, 30)],
    };

    // If the bot comes back outside the gates of the fight, it goes in again.
    static Steps Gutter(Bot bot, Func<bool> isOver)
    {
        while (!isOver())
        {
            foreach (var held in bot.Enter(() => isOver() || bot.Place.X > 1084)) yield return held;
            foreach (var held in new Duelist(bot).Answer(() => isOver() || bot.Place.X < 1056)) yield return held;
        }
    }

    // Steers a flying beetle to this place. If the beetle throws the hero off, he gets on again.
    static Steps Steer(Bot bot, float x, float y)
    {
        while (Vector2.Distance(bot.Place, new(x, y)) > 3)
            foreach (var held in bot.Hero is { isControlled: true } ? [bot.Toward(x) | (bot.Place.Y < y ? Buttons.Up : Buttons.Down)] : bot.Mount()) yield return held;
    }

    static Steps Flap(Bot bot, float x, float y)
    {
        for (int frame = 0; frame < 60 * 14 && Vector2.Distance(bot.Place, new(x, y)) > 3; frame++) yield return bot.Toward(x) | (bot.Place.Y < y - 2 && frame % 12 < 4 ? Buttons.Jump : Buttons.None);
    }

    /// Glides in a draught up to that height, then on to the landing place.
    public static Steps Rise(Bot bot, float draught, float y, float to)
    {
        while (bot.Place.Y < y - 10 || !Stands(bot))
        {
            foreach (var held in bot.Run(draught)) yield return held;
            foreach (var held in Jump(bot, draught)) yield return held;
            foreach (var held in Jump(bot, draught)) yield return held;
            while (bot.Place.Y < y && !Stands(bot)) yield return bot.Toward(draught) | Buttons.Jump;
            while (!Stands(bot)) yield return bot.Toward(to) | Buttons.Jump;
        }
    }

    static bool Stands(Bot bot) => bot.Hero.Is(out var hero) && hero.IsGrounded;

    static Steps Jump(Bot bot, float x) => Enumerable.Range(0, 22).Select(_ => bot.Toward(x) | Buttons.Jump).Append(bot.Toward(x));

    // Gets into the bubble, and does nothing until it bursts.
    static Steps RideBubble(Bot bot, float to)
    {
        float high = bot.Place.Y + 30;
        while (bot.Place.Y < high || !Stands(bot)) yield return bot.Place.Y > high ? bot.Toward(to) : Stands(bot) ? bot.Toward(122) : Buttons.None;
    }

    public static Steps Across(Bot bot, float x, float y)
    {
        while (MathF.Abs(bot.Place.X - x) > 7 || bot.Place.Y < y - 4 || !Stands(bot))
            if (Stands(bot))
                foreach (var held in Jump(bot, x).Concat(Jump(bot, x))) yield return held;
            else yield return bot.Toward(x) | Buttons.Jump;
    }

    // Gets onto a can as it comes up, and off at the top.
    static Steps RideCans(Bot bot, bool leaves = true)
    {
        while (bot.Place.X < 316 || bot.Place.Y < 127)
        {
            if (!leaves && bot.Place.Y > 126 && bot.Place.X > 284) yield break;
            if (leaves && bot.Place.Y > 122 && Stands(bot))
                foreach (var held in Jump(bot, 324).Concat(Jump(bot, 324))) yield return held;
            else if (Stands(bot) && bot.Place.X < 270)
                foreach (var held in Jump(bot, 277).Concat(Jump(bot, 277))) yield return held;
            else yield return Stands(bot) ? Buttons.None : bot.Place.Y > 122 ? bot.Toward(326) | Buttons.Jump : bot.Toward(277);
        }
    }

    static Steps Over(Bot bot, float x, float y) => bot.Leap(x, y);

    static Steps Crank(Bot bot, int _ = 0)
    {
        while (bot.Place.Y < 170)
        {
            foreach (var held in bot.Run(449)) yield return held;
            foreach (var held in Bot.Strike(Buttons.Left).Concat(Jump(bot, 460)).Concat(Jump(bot, 460))) yield return held;
            while (bot.Place.Y < 176 && !Stands(bot)) yield return bot.Toward(460) | Buttons.Jump;
            while (!Stands(bot)) yield return bot.Toward(480) | Buttons.Jump;
        }
    }

    /// Flies to a place on a dandelion clock, and taps jump to fly faster.
    /// Also stops beyond the place, because friends may have pulled the bot past it.
    public static Steps Fly(Bot bot, float x, float y)
    {
        for (int frame = 0; Vector2.Distance(bot.Place, new(x, y)) > 5 && bot.Place.X < x + 10; frame++)
        {
            var way = new Vector2(x, y) - bot.Place;
            var held = (way.X > 1 ? Buttons.Right : way.X < -1 ? Buttons.Left : Buttons.None) | (way.Y > 1 ? Buttons.Up : way.Y < -1 ? Buttons.Down : Buttons.None);
            yield return frame % 20 < 4 ? held | Buttons.Jump : held;
        }
    }
}
