using static Thumbs;

/// How a bot gets through the third level, from bough to bough.
public static class BoughWay
{
    public static Steps[] Outward(Bot bot) =>
    [
        Bot.Hold(Buttons.None, 30), bot.Run(36), bot.Run(62), Over(bot, 94, 6), Over(bot, 128, 11), Over(bot, 162, 16), Over(bot, 194, 18),
        Over(bot, 219, 18), Over(bot, 239, 20), Over(bot, 259, 22), Over(bot, 279, 20), Over(bot, 312, 18),
        Swing(bot, 331), Swing(bot, 354), Swing(bot, 377), OpenBud(bot, 388, 30, bud: 410), Over(bot, 415, 20),
        Over(bot, 446, 20), Over(bot, 482, 20), OpenBud(bot, 503, 20, bud: 648), Over(bot, 518, 20), Over(bot, 562, 20),
    ];

    public static Steps[] Onward(Bot bot) =>
    [
        bot.Glide(626), Over(bot, 634, 20), Over(bot, 668, 22), Over(bot, 694, 26), Over(bot, 722, 22), Thrown(bot, 740, 40), Over(bot, 764, 40),
        Over(bot, 814, 40), OrchardWay.Win(bot, 852), Over(bot, 868, 36), bot.Run(950), Over(bot, 968, 22), bot.Run(994),
    ];

    /// Plays like a newcomer: runs to the end of each bough, and then jumps to where the next begins.
    public static Steps[] FromEndToEnd(Bot bot) =>
    [
        Bot.Hold(Buttons.None, 30), bot.Run(56),
        .. Enumerable.Range(0, ends.Length - 1).SelectMany(i => new[] { bot.Run(ends[i].to - 1.5f), bot.Leap(ends[i + 1].from + 3, ends[i + 1].y) }),
    ];

    /// Holds right, and jumps twice every 1.6 seconds.
    public static Steps Blindly => Bot.Hold(Buttons.Right | Buttons.Jump, 16).Concat(Bot.Hold(Buttons.Right, 6)).Concat(Bot.Hold(Buttons.Right | Buttons.Jump, 16)).Concat(Bot.Hold(Buttons.Right, 58));

    static readonly (float from, float to, float y)[] ends = [(46, 70, 2), (82, 106, 6), (116, 140, 11), (150, 174, 16), (182, 208, 18), (214, 224, 18), (234, 244, 20), (254, 264, 22), (274, 284, 20), (294, 318, 18)];

    /// Leaps to the bough at (`x`, `y`). After a fall, the bot bounces back up on springy caps.
    public static Steps Over(Bot bot, float x, float y)
    {
        int frame = 0;
        while ((MathF.Abs(bot.Place.X - x) > 6 || bot.Place.Y < y - 8) && !(bot.Place.X > x + 12 && bot.Place.Y > y - 2 && Stands(bot)))         // also ends when the hero stands beyond `x`
            foreach (var held in IsInTheMoss(bot) ? OutOfTheMoss(bot, x) : Stands(bot) && NextStemStep(bot.Place.Y) is { } aside && y > 12 ? bot.Leap(bot.Place.X + aside, bot.Place.Y + 12) : bot.Leap(x, y)) yield return Hangs(bot) && ++frame % 30 < 4 ? held | Buttons.Jump : held;
    }

    /// Weighs down the end of a bough until the bud that is tied to it opens.
    public static Steps OpenBud(Bot bot, float end, float y, float bud)
    {
        const float dips = 12;                  // a bough dips while a hero stands within this many units of its end
        var gate = Scenes.FindAll<ClipActivable>().Where(each => each.Name == "BudGate").MinBy(each => MathF.Abs(Bot.PlaceOf(each).X - bud));
        while (!gate.IsActivated && bot.Place.X < bud)
            foreach (var held in IsOnABough(bot) && MathF.Abs(bot.Place.X - end) < dips ? [bot.Toward(end)] : Over(bot, end, y).Append(bot.Toward(end))) yield return held;
    }

    static bool IsOnABough(Bot bot) => bot.Hero.Is(out var hero) && Scenes.FindAll<ShedsFoes>().Any(each => each.Contains(hero));

    // Whether the hero hangs on a root, perhaps caught by accident.
    static bool Hangs(Bot bot) => bot.Hero.Is(out var hero) && hero.stateMachine.IsStateActive(StateNames.GrabCorner);

    // Each stem has two steps. Returns how far aside the next place up is: to the right of the lower step, or to the left of the upper one.
    // Returns null if the hero stands on neither step.
    static float? NextStemStep(float y) => MathF.Abs(y + 5) < 1 ? 12 : MathF.Abs(y - 7) < 0.7f ? -6 : null;

    static bool Stands(Bot bot) => bot.Hero.Is(out var hero) && hero.IsGrounded;

    static bool IsInTheMoss(Bot bot) => bot.Place is { X: > 80, Y: < -12 } || Stands(bot) && bot.Place.Y < -10;          // the second condition is for heroes on the log in the moss

    static Vector2 Eyes(Vector2 place) => Brondelix.Content.LevelPart.World(place.X, place.Y + 8);

    /// Runs to the nearest springy cap on this side of a wall. With jump pressed in time, it throws the hero high enough to glide on.
    public static Steps OutOfTheMoss(Bot bot, float x)
    {
        const float top = -12;
        float cap = Scenes.FindAll<BouncingPlatform>().Select(Bot.PlaceOf).Where(each => each.Y < top && !Physics.LineCast(Eyes(bot.Place), Eyes(each), LayerMask.Of(Layers.Ground), out _, triggers: false)).MinBy(each => MathF.Abs(each.X - bot.Place.X)).X;
        return bot.Run(cap + 9 * Sign(bot.Place.X - cap)).Concat(Until(() => bot.Place.Y > top + 6, () => bot.Toward(cap) | Buttons.Jump)).Concat(Until(() => bot.Place.Y < top + 4, () => bot.Toward(cap)))
            .Concat(Until(() => bot.Place.Y > top + 24 || IsInTheMoss(bot) || Stands(bot), () => bot.Toward(cap) | Buttons.Jump)).Append(Buttons.None).Concat(bot.Glide(x));
    }

    /// Where to begin, and the way from there to the key.
    public static (Vector2 place, Steps[] way) ToKey(Bot bot, int key) => key switch
    {
        0 => (new(766, 40), [Over(bot, 814, 40), OrchardWay.Win(bot, 852), Bot.Hold(Buttons.None, 90)]),
        1 => (new(306, 18), [Swing(bot, 331), Swing(bot, 354), Swing(bot, 377), Over(bot, 404, 20), Bot.Hold(Buttons.Down, 2), Bot.Hold(Buttons.Down | Buttons.Jump, 4), Bot.Hold(Buttons.None, 40), bot.Run(404), Bot.Hold(Buttons.Jump, 20), Bot.Hold(Buttons.None, 40)]),
        2 => (new(260, -16), [bot.Run(300)]),
        3 => (new(548, 20), [bot.Run(557.5f), Bot.Hold(Buttons.None, 20), Bot.Tap(Buttons.Grab, 150), bot.Run(593), Bot.Hold(Buttons.None, 60), Bot.Hold(Buttons.Jump, 20), Bot.Hold(Buttons.None, 60)]),
        4 => (new(655, 40), [Over(bot, 668, 22), Over(bot, 694, 26), Over(bot, 722, 22), Bot.Hold(Buttons.Right | Buttons.Jump, 24), Bot.Hold(Buttons.Right, 30)]),
        _ => (new(422, -16), [RollOnto(bot, 434), bot.Run(488), Bot.Hold(Buttons.None, 60), bot.Run(508)]),
    };

    // Strikes the thing, which is a button or a loose pot, until it lies on the plate.
    // If the bot has no ground to stand on behind the thing, it knocks the thing over the edge: a pot returns to its place by itself after a fall.
    public static Steps RollOnto(Bot bot, float plate, string thing = "LostButton")
    {
        var button = Scenes.FindAll<Grabbable>().Where(each => each.Name == thing).MinBy(each => MathF.Abs(Bot.PlaceOf(each).X - plate));
        while (MathF.Abs(Bot.PlaceOf(button).X - plate) > 2.5f)
        {
            float way = Sign(plate - Bot.PlaceOf(button).X);
            if (!IsGround(button, -4 * way)) way = -way;
            float stand = Bot.PlaceOf(button).X - 4 * way;
            for (int frame = 0; MathF.Abs(bot.Place.X - stand) > 1; frame++) yield return bot.Toward(stand) | (bot.Hero is { WallFront: true } && frame % 30 < 22 ? Buttons.Jump : Buttons.None);
            foreach (var held in Bot.Strike(way > 0 ? Buttons.Right : Buttons.Left).Concat(Bot.Hold(Buttons.None, 50))) yield return held;
        }
    }

    static bool IsGround(Component button, float beside) => Physics.RayCast(button.Transform.Position.Flat() + new Vector2(beside, 0), -Vector2.UnitY, 6, LayerMask.Of(Layers.Ground), out _);

    // Jumps onto the springy cap, and steers off to the right once the hero is high enough.
    static Steps Thrown(Bot bot, float cap, float high) => Bot.Hold(Buttons.Right | Buttons.Jump, 12).Concat(Until(() => bot.Place.Y > high + 4, () => bot.Toward(cap))).Concat(Until(() => bot.Hero.Is(out var hero) && hero.IsGrounded && bot.Place.Y > high - 2, () => Buttons.Right));

    static Steps Until(Func<bool> holds, Func<Buttons> held)
    {
        while (!holds()) yield return held();
    }

    // Catches the root and swings it to the right. The next step begins with a jump, which lets go of the root.
    static Steps Swing(Bot bot, float x)
    {
        foreach (var held in Bot.Hold(Buttons.Right | Buttons.Jump, 22)) yield return held;
        for (int frame = 0; frame < 90 && !Hangs(bot); frame++) yield return bot.Toward(x) | (frame is > 2 and < 24 ? Buttons.Jump : Buttons.None);
        foreach (var held in Bot.Hold(Buttons.Right, 50)) yield return held;
    }
}
