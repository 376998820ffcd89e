using static Thumbs;

/// How a bot gets through the level where lights hang on threads.
public static class LightsWay
{
    public static Steps[] Upward(Bot bot) =>
    [
        Bot.Hold(Buttons.None, 30), bot.Run(24), Bot.Hold(Buttons.None, 40), Shoot(Buttons.Right, IsLit(37)), bot.Run(43),
        Sling(bot, 92, 120, 20), bot.Run(134), Bot.Hold(Buttons.Right | Buttons.Jump, 24), Sling(bot, 156, 160, 39), Sling(bot, 165, 190, 66), bot.Run(212), Drift(bot, 296), bot.Run(310),
    ];

    public static Steps[] Onward(Bot bot) =>
    [
        bot.Run(360), Bot.Hold(Buttons.None, 60), Battle(bot, IsStreetFree), bot.Run(428),
        Boats(bot), .. Homeward(bot),
    ];

    public static Steps[] ToTheHall(Bot bot) => [.. ThroughTheHatch(bot), Bot.Until(() => bot.Place.Y < -20), Ride(bot, 1104)];

    /// The hatch opens only once the hero's light has shot the hook.
    public static Steps[] ThroughTheHatch(Bot bot) => [bot.Run(592), Shoot(Buttons.None, () => bot.Place.Y < 44)];

    public static Steps[] Homeward(Bot bot) =>
    [
        .. ToTheHall(bot),
        Wake(bot), RunTo(bot, 1193),
    ];

    static bool IsStreetFree() => Scenes.FindAll<ClipActivable>().All(each => each.Name != "BudGate" || MathF.Abs(Bot.PlaceOf(each).X - 390) > 2 || each.IsActivated);

    // Rings every bell that sleeps, and keeps the fry away in between.
    static Steps Wake(Bot bot)
    {
        var bells = Scenes.FindAll<ClipActivable>().Where(each => each.Name == "HallBell").ToArray();
        while (Scenes.FindFirst<TransitionPoint>() == null)
            foreach (var held in bells.Where(each => !each.IsActivated).MinBy(each => MathF.Abs(Bot.PlaceOf(each).X - bot.Place.X)) is { } bell ? Ring(bot, bell) : Battle(bot, () => Scenes.FindFirst<TransitionPoint>() != null || bells.Any(each => !each.IsActivated)))
                yield return held;
    }

    // Runs past the fry. `Bot.Run` would stop to strike them, but heroes can't strike in this level.
    static Steps RunTo(Bot bot, float x)
    {
        while (MathF.Abs(x - bot.Place.X) > 1) yield return bot.Toward(x);
    }

    static Steps Ring(Bot bot, ClipActivable bell)
    {
        while (MathF.Abs(bot.Place.X - Bot.PlaceOf(bell).X) > 1.5f) yield return bot.Toward(Bot.PlaceOf(bell).X);
        for (int frame = 0; frame < 20; frame++) yield return Buttons.None;
        for (int frame = 0; frame < 30 && !bell.IsActivated; frame++) yield return Buttons.Up | Buttons.Strike;
    }

    static readonly (Buttons keys, Vector2 way)[] aims =
    [
        (Buttons.Right, new(1, 0)), (Buttons.Left, new(-1, 0)), (Buttons.Up, new(0, 1)), (Buttons.Down, new(0, -1)),
        (Buttons.Right | Buttons.Up, new(0.707f, 0.707f)), (Buttons.Left | Buttons.Up, new(-0.707f, 0.707f)), (Buttons.Right | Buttons.Down, new(0.707f, -0.707f)), (Buttons.Left | Buttons.Down, new(-0.707f, -0.707f)),
    ];

    /// Lines up with the nearest foe, and shoots.
    public static Steps Battle(Bot bot, Func<bool> isOver)
    {
        while (!isOver())
        {
            if (!LightOf(bot).Is(out var light) || Target(Bot.PlaceOf(light)) is not { } foe)
            {
                yield return Buttons.None;
                continue;
            }
            var way = foe - Bot.PlaceOf(light);
            var (keys, best) = aims.MaxBy(aim => Vector2.Dot(aim.way, way));
            float off = MathF.Abs(best.X * way.Y - best.Y * way.X);
            if (off < 2 && way.Length() < 22)
            {
                for (int frame = 0; frame < 14; frame++) yield return keys | Buttons.Strike;
                yield return Buttons.None;
            }
            else for (int frame = 0; frame < 6; frame++) yield return bot.Toward(foe.X - Sign(way.X) * MathF.Abs(way.Y));
        }
    }

    static Vector2? Target(Vector2 from)
    {
        var foes = EnemiesManager.MyInstance.GetAllEnemies(false).Select(foe => foe.Get<AI2DController>()).Where(foe => !foe.IsDead).Select(foe => Bot.PlaceOf(foe) + new Vector2(0, 2)).ToArray();
        return foes.Length == 0 ? null : foes.MinBy(foe => Vector2.Distance(foe, from));
    }

    /// Where to begin, and the way from there to the key.
    public static (Vector2 place, Steps[] way) ToKey(Bot bot, int key) => key switch
    {
        1 => (new(128, 20), [bot.Run(134), Bot.Hold(Buttons.Right | Buttons.Jump, 24), Sling(bot, 158, 158, 39), SlingUp(bot, 158), SlingUp(bot, 158)]),
        2 => (new(128, 20), [bot.Run(138), Walk(bot, 144), Bot.Hold(Buttons.None, 40)]),
        3 => (new(396, 73), [Shoot(Buttons.Right, () => Scenes.FindAll<Destructible>().All(each => each.Name != "Shell")), bot.Run(419), Bot.Hold(Buttons.Jump, 24), Bot.Hold(Buttons.None, 60)]),
        4 => (new(588, 49), [.. ThroughTheHatch(bot), Bot.Until(() => bot.Place.X > 700 && bot.Place.Y < -20), RideShooting(bot, 1104), bot.Run(1124), Bot.Hold(Buttons.Jump, 20), Bot.Hold(Buttons.None, 40)]),
        _ => (new(400, 73), [bot.Run(360), Bot.Hold(Buttons.None, 60), Battle(bot, IsStreetFree), bot.Run(360), ToBothSides(80), ToBothSides(80), ToBothSides(45), Bot.Hold(Buttons.None, 90), bot.Run(360), Bot.Hold(Buttons.Jump, 20), Bot.Hold(Buttons.None, 40)]),
    };

    static Steps ToBothSides(int frames) => [.. Bot.Hold(Buttons.None, 20), .. Bot.Hold(Buttons.Left | Buttons.Strike, frames), .. Bot.Hold(Buttons.Right | Buttons.Strike, frames)];

    public static Steps Walk(Bot bot, float x)
    {
        for (int frame = 0; frame < 150; frame++) yield return frame % 3 == 0 ? bot.Toward(x) : Buttons.None;
    }

    static Steps SlingUp(Bot bot, float x)
    {
        while (!Hangs(bot)) yield return bot.Toward(x);
        for (int frame = 0; frame < 20; frame++) yield return bot.Toward(x);
        for (int frame = 0; frame < 54; frame++) yield return Buttons.Down | Buttons.Jump;
        for (int frame = 0; frame < 100; frame++) yield return frame < 6 ? Buttons.Down : Buttons.None;
    }

    static Steps RideShooting(Bot bot, float x)
    {
        while (bot.Place.X < x || !Stands(bot))
        {
            var light = Bot.PlaceOf(LightOf(bot));
            var next = Scenes.FindAll<Destructible>().Where(each => each.Name == "FryWithLoad" && Bot.PlaceOf(each).X > light.X + 2).Select(each => Bot.PlaceOf(each) + new Vector2(0, 4)).OrderBy(each => each.X).FirstOrDefault();
            var way = next - light;
            if (next == default || way.Length() > 45) yield return Buttons.None;
            else
                for (int frame = 0; frame < 8; frame++) yield return aims.MaxBy(aim => Vector2.Dot(aim.way, way)).keys | Buttons.Strike;
        }
    }

    // Steps from boat to boat when they meet bow to stern.
    static Steps Boats(Bot bot)
    {
        var boats = Scenes.FindAll<Shuttle>().Where(each => each.Name == "PodBoat").OrderBy(each => each.Transform.Position.X).ToArray();
        float Bow(int boat) => Bot.PlaceOf(boats[boat]).X + 6.5f;
        float Stern(int boat) => Bot.PlaceOf(boats[boat]).X - 6.5f;
        while (Stern(0) > 433) yield return Buttons.None;
        for (int boat = 0; boat < 3; boat++)
        {
            while (bot.Place.X < Stern(boat) + 5) yield return Buttons.Right;
            while (boat < 2 && Bow(boat) < Stern(boat + 1) - 2) yield return bot.Toward(Bow(boat) - 4);
        }
        while (!Stands(bot)) yield return Bow(2) > 563 ? Buttons.Right : bot.Toward(Bow(2) - 4);
    }

    static Steps Ride(Bot bot, float x)
    {
        while (bot.Place.X < x || !Stands(bot)) yield return Buttons.None;
    }

    static Func<bool> IsLit(float x) => () => Scenes.FindAll<ClipActivable>().Any(each => each.Name == "DarkLantern" && MathF.Abs(Bot.PlaceOf(each).X - x) < 2 && each.IsActivated);

    /// Lets the hero's light shoot in the direction `aim` until a shot hits.
    public static Steps Shoot(Buttons aim, Func<bool> hits)
    {
        for (int frame = 0; !hits(); frame++) yield return frame % 40 < 30 ? aim | Buttons.Strike : Buttons.None;
    }

    /// Drifts through warm air to firm ground.
    public static Steps Drift(Bot bot, float x)
    {
        while (bot.Place.X < x || !Stands(bot)) yield return bot.Toward(x + 2);
    }

    static SoulReferences LightOf(Bot bot) => bot.Hero is PlayerControllerCustom hero ? hero.underworldSoul : null;

    public static bool Hangs(Bot bot) => LightOf(bot).Is(out var light) && light.isElasticJumping;

    /// Goes along the web to one place and slings up from there to another, until the hero stands or hangs high enough.
    public static Steps Sling(Bot bot, float from, float to, float y)
    {
        while (!(Stands(bot) || Hangs(bot)) || bot.Place.Y < y - 2)
        {
            while (MathF.Abs(bot.Place.X - from) > 2) yield return bot.Toward(from);
            for (int frame = 0; frame < 20; frame++) yield return Buttons.None;
            if (!Hangs(bot)) continue;
            yield return Buttons.Down;
            for (int frame = 0; frame < 54; frame++) yield return Buttons.Down | Buttons.Jump;
            for (int frame = 0; frame < 6; frame++) yield return Buttons.Down;
            for (int frame = 0; frame < 150 && !(frame > 30 && (Stands(bot) || Hangs(bot) && bot.Place.Y > y - 2)); frame++) yield return bot.Toward(to);
        }
    }

    public static bool Stands(Bot bot) => bot.Hero.Is(out var hero) && hero.IsGrounded;
}
