using static Thumbs;

/// How a bot gets through the level in which supper is laid on the ceiling.
public static class SupperWay
{
    const float Storey = 30;                    // units between one floor and the next

    public static Steps[] Outward(Bot bot) =>
    [
        Walk(bot, 46), Bot.Until(() => IsUp), Walk(bot, 86), Ring(bot, 96), OverTheMoss(bot), Leap(bot, 184), Ring(bot, 184), Walk(bot, 198), Leap(bot, 222), Walk(bot, 246),
        Battle(bot, 292, 322, 0), Walk(bot, 364), Ring(bot, 370), Ring(bot, 400), Ring(bot, 430), Ring(bot, 460), .. Upstairs(bot),
    ];

    public static Steps[] Upstairs(Bot bot) => [Ring(bot, 520), Walk(bot, 531), Walk(bot, 506), Ring(bot, 480)];

    public static Steps[] Homeward(Bot bot) =>
    [
        Garden(bot), .. Skittles(bot), Walk(bot, 120), Battle(bot, 72, 42, 48), Bot.Until(() => Scenes.FindFirst<TransitionPoint>() != null), Walk(bot, 0), Bot.Until(() => bot.Hero == null, Buttons.Left),
    ];

    /// Stays close to the leader, and strikes what is in the way.
    /// Only the leader rings the bells. Each ring swaps up and down, so if all bots rang, nobody would get anywhere.
    public static Steps Follow(Bot bot, Bot leader)
    {
        while (leader.Hero != null || Scenes.FindFirst<TransitionPoint>() == null)
        {
            float x = leader.Hero == null ? bot.Place.X : leader.Place.X;
            bool isBarred = bot.Hero.Is(out var hero) && hero.WallFront;
            if (Foes(bot).FirstOrDefault() is { } foe && Vector2.Distance(Bot.PlaceOf(foe), bot.Place) < 7)
                foreach (var held in Bot.Strike(Bot.PlaceOf(foe).X > bot.Place.X ? Buttons.Right : Buttons.Left)) yield return held;
            else if (isBarred)
                for (int frame = 0; frame < 24; frame++) yield return bot.Toward(x) | (frame < 22 ? Buttons.Jump : Buttons.None);
            else yield return MathF.Abs(x - bot.Place.X) > 5 ? bot.Toward(x) : Buttons.None;
        }
        while (bot.Hero != null) yield return Buttons.Left;
    }

    /// Carries the berries on the floor and on the ceiling to the funnel. The bell takes the bot from one to the other.
    static Steps Garden(Bot bot)
    {
        const float funnel = 310, bell = 370;
        var garden = Scenes.FindFirst<BerryGarden>();
        while (garden.Count < garden.wanted)
        {
            var ripe = garden.ripe.Where(bush => bush.Active && MathF.Abs(Bot.PlaceOf(bush.Transform).Y - bot.Place.Y) < Storey / 2).Select(bush => Bot.PlaceOf(bush.Transform).X).ToArray();
            bool carries = garden.baskets[bot.Player].Active;
            foreach (var held in ripe.Length > 0 ? Walk(bot, ripe.MinBy(x => MathF.Abs(x - bot.Place.X))) : carries ? Walk(bot, funnel) : Ring(bot, bell)) yield return held;
            yield return Buttons.None;
        }
    }

    /// Comes down from the ceiling, and leaps over all three skittles.
    static Steps[] Skittles(Bot bot) => [Down(bot, 294), Walk(bot, 238), Leap(bot, 206)];

    public static bool IsUp => SpecialRules.IsRuleActive(SpecialRules.RuleType.ReverseGravitySpecialRule);

    public static bool Stands(Bot bot) => bot.Hero.Is(out var hero) && hero.IsGrounded;

    static float UpDirection => IsUp ? -1 : 1;

    /// Walks to that x and jumps over obstacles, on the floor or on the ceiling.
    public static Steps Walk(Bot bot, float x)
    {
        for (int blocked = 0; MathF.Abs(x - bot.Place.X) > 1.5f || !Stands(bot);)
        {
            yield return bot.Toward(x);
            blocked = bot.Hero.Is(out var hero) && hero.WallFront ? blocked + 1 : 0;
            if (blocked < 8) continue;
            for (int frame = 0; frame < 24; frame++) yield return bot.Toward(x) | (frame < 22 ? Buttons.Jump : Buttons.None);
            blocked = 0;
        }
    }

    public static Steps Leap(Bot bot, float x)
    {
        for (int jump = 0; jump < 2; jump++)
            for (int frame = 0; frame < 22; frame++) yield return bot.Toward(x) | (frame < 20 ? Buttons.Jump : Buttons.None);
        while (!Stands(bot) || MathF.Abs(x - bot.Place.X) > 1.5f) yield return bot.Toward(x);
    }

    /// Rings the bell at that place on this storey, from either side, until up and down change places.
    public static Steps Ring(Bot bot, float x)
    {
        bool wasUp = IsUp;
        while (IsUp == wasUp)
        {
            foreach (var held in Strike(bot, x)) yield return held;
            for (int frame = 0; frame < 47 && IsUp == wasUp; frame++) yield return Buttons.None;
        }
        while (!Stands(bot)) yield return Buttons.None;
    }

    /// Jumps from the edge of the first hole, rings the bell above it, and walks on along the ceiling to the chimney.
    public static Steps OverTheMoss(Bot bot)
    {
        while (!IsUp)
        {
            foreach (var held in Walk(bot, 121)) yield return held;
            for (int frame = 0; frame < 90 && !IsUp; frame++) yield return (frame < 20 ? Buttons.Right | Buttons.Jump : frame % 8 < 4 ? Buttons.Strike : Buttons.None);
        }
        foreach (var held in Walk(bot, 160)) yield return held;
    }

    static Steps Down(Bot bot, float bell)
    {
        if (!IsUp) yield break;
        foreach (var held in Ring(bot, bell)) yield return held;
    }

    static Steps Strike(Bot bot, float x)
    {
        foreach (var held in Walk(bot, x - 3 * Sign(x - bot.Place.X))) yield return held;
        for (int frame = 0; frame < 17; frame++) yield return bot.Toward(x) | Buttons.Jump;
        for (int frame = 0; frame < 3; frame++) yield return Buttons.Strike | bot.Toward(x);
    }

    /// Guards' caps stop all blows. So the bot rings the bell, which makes everything fall up. Guards then lie on their backs, and the bot can hit them.
    public static Steps Battle(Bot bot, float bell, float gate, float floor)
    {
        bool IsOver() => Scenes.FindAll<ClipActivable>().All(each => each.Name != "BudGate" || MathF.Abs(Bot.PlaceOf(each).X - gate) > 2 || MathF.Abs(Bot.PlaceOf(each).Y - floor) > 2 || each.IsActivated);
        foreach (var held in Walk(bot, bell)) yield return held;
        for (int frame = 0; frame < 60; frame++) yield return Buttons.None;
        while (!IsOver())
        {
            if (Foes(bot).FirstOrDefault() is not { } foe) yield return Buttons.None;
            else if (!IsUp && foe.FeelsGravity)
                foreach (var held in Ring(bot, bell)) yield return held;
            else
            {
                var way = Bot.PlaceOf(foe) - bot.Place;
                var toward = way.X > 0 ? Buttons.Right : Buttons.Left;
                if (MathF.Abs(way.X) > 6) yield return toward;
                else if (way.Y * UpDirection > 5)
                    foreach (var held in Bot.Hold(Buttons.Jump, 10).Concat(Bot.Strike(toward))) yield return held;
                else
                    foreach (var held in Bot.Strike(toward)) yield return held;
            }
        }
        for (int frame = 0; frame < 60; frame++) yield return Buttons.None;
        if (IsUp && floor == 0)
            foreach (var held in Ring(bot, bell)) yield return held;
    }

    static IEnumerable<AI2DController> Foes(Bot bot) => EnemiesManager.MyInstance.GetAllEnemies(false).Select(foe => foe.Get<AI2DController>())
        .Where(foe => !foe.IsDead && MathF.Abs(Bot.PlaceOf(foe).Y - bot.Place.Y) < Storey + 8 && !foe.IsIn(StateNames.WaitForTrigger)).OrderBy(foe => Vector2.Distance(Bot.PlaceOf(foe), bot.Place));

    static Steps Jump(Bot bot, float x) => Walk(bot, x).Concat(Bot.Hold(Buttons.Jump, 18)).Concat(Bot.Hold(Buttons.None, 60));

    /// Where to begin, and the way from there to the key.
    public static (Vector2 place, Steps[] way) ToKey(Bot bot, int key) => key switch
    {
        1 => (new(508, 0), [Ring(bot, 520), Bot.Hold(Buttons.Right, 60), Bot.Hold(Buttons.None, 40)]),
        2 => (new(30, 0), [Walk(bot, 46), Bot.Until(() => IsUp), Walk(bot, 60), Ring(bot, 50), Jump(bot, 50)]),
        3 => (new(474, 48), [Ring(bot, 480), Walk(bot, 459), .. Enumerable.Repeat(Bot.Strike(Buttons.Left), 4), Jump(bot, 452)]),
        4 => (new(334, 0), [Walk(bot, 364), Ring(bot, 370), Walk(bot, 342), Walk(bot, 486), Jump(bot, 486)]),
        _ => (new(291, 48), [Ring(bot, 294), .. Skittles(bot), Strike(bot, 204), Bot.Hold(Buttons.None, 60), Jump(bot, 210)]),
    };
}
