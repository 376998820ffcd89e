using static Thumbs;

/// How a bot gets along the kilns: to the left on the Potman's back, and to the right over the roofs.
public static class KilnWay
{
    public static Steps[] Outward(Bot bot) => [bot.Run(664), WakePotman(bot), bot.Mount(), Door(bot, 634), Trudge(bot, 530), Rest(bot), Trudge(bot, 420), Rest(bot), Door(bot, 390), Trudge(bot, 344)];

    public static Steps[] Homeward(Bot bot) =>
    [
        bot.Dismount(), bot.Run(328), OrchardWay.Win(350, isOver => Brawl(bot, 327, isOver)), Bot.Hold(Buttons.None, 150), BoughWay.RollOnto(bot, 312, "LoosePot"), BoughWay.RollOnto(bot, 334, "LoosePot"), bot.Run(340), bot.Mount(), Trudge(bot, 246), Rest(bot), Trudge(bot, 170), Rest(bot),
        Trudge(bot, 156), Draught(bot), Door(bot, 66), Trudge(bot, 48), bot.Dismount(),
    ];

    /// Stays beside the rider, up to the end of the road.
    public static Steps Follow(Bot bot, Bot rider)
    {
        while (rider.Hero == null || rider.Place.X > 52)
        {
            if (rider.Hero == null || MathF.Abs(rider.Place.X - bot.Place.X) < 8) yield return Buttons.None;
            foreach (var held in bot.Run(rider.Hero == null ? bot.Place.X : rider.Place.X + 5).Take(20)) yield return held;
        }
    }

    // Between a gate and a guard's shield, the bot can't hit the guard, and the guard can't hit the bot.
    // So the bot jumps back to the middle now and then.
    static Steps Brawl(Bot bot, float middle, Func<bool> isOver)
    {
        while (!isOver())
        {
            int frames = 0;
            foreach (var held in bot.Fight(() => frames > 480 || isOver()))
            {
                frames++;
                yield return held;
            }
            for (int frame = 0; frame < 40 && !isOver(); frame++) yield return bot.Toward(middle) | (frame < 22 ? Buttons.Jump : Buttons.None);
        }
    }

    /// The way to a key. The bot starts at the lantern before the key, or at the post where riders get off the Potman.
    public static Steps[] ToKey(Bot bot, int key) => key switch
    {
        1 => [bot.Mount(), Trudge(bot, 501), bot.Dismount(), Bot.Hold(Buttons.None, 30), High(), Bot.Hold(Buttons.None, 60), High(), Bot.Hold(Buttons.None, 30)],
        2 => [bot.Run(20), Bot.Hold(Buttons.Left | Buttons.Jump, 22), Bot.Hold(Buttons.Left, 4), Bot.Hold(Buttons.Left | Buttons.Jump, 30), bot.Run(-24)],
        3 => [bot.Run(237), Bot.Tap(Buttons.Grab, 90), Bot.Tap(Buttons.Grab, 150), bot.Run(207)],
        _ => [bot.Fight(() => true), bot.Run(135), Bot.Strike(Buttons.Left), bot.Run(95), Bot.Strike(Buttons.Left), bot.Run(120), Bot.Hold(Buttons.Jump, 12), Bot.Hold(Buttons.None, 60)],
    };

    // Jumps twice, as high as possible.
    static Steps High() => Bot.Hold(Buttons.Jump, 22).Concat(Bot.Hold(Buttons.None, 2)).Concat(Bot.Hold(Buttons.Jump, 22));

    /// Runs over the roofs, ahead of the shears.
    public static Steps[] Back(Bot bot) => [bot.Run(8), Bot.Until(() => bot.Place.Y > 52), Flee(bot, 824)];

    /// Wins the fight on the last roof, and goes through the door.
    public static Steps[] WinLastFight(Bot bot) => [Win(bot), bot.Run(950), bot.Run(978), bot.Run(990)];

    static Steps Win(Bot bot)
    {
        while (Scenes.FindFirst<BossFight>() is { IsWon: false } fight)
        {
            foreach (var held in Bot.Until(() => fight.CurrentStep >= 0 || fight != Scenes.FindFirst<BossFight>(), Buttons.Right)) yield return held;
            foreach (var held in Tickler.Answer(bot, 878, 50, () => fight == null || fight.IsWon || fight.CurrentStep < 0)) yield return held;
        }
    }

    public static Steps Flee(Bot bot, float until)
    {
        while (bot.Place.X < until)
        {
            bool stands = bot.Hero != null && bot.Hero.IsGrounded;
            var ahead = bot.Hero == null ? default : bot.Hero.GetPosition().Flat() + new Vector2(2.5f, 1);
            bool isOver = stands && !Physics.RayCast(ahead, -Vector2.UnitY, 4, LayerMask.Of(Layers.Ground), out _), isBarred = stands && Physics.RayCast(ahead, Vector2.UnitX, 5, LayerMask.Of(Layers.Ground), out _);
            if (!isOver && !isBarred) yield return Buttons.Right;
            else
                foreach (var held in Bot.Hold(Buttons.Right | Buttons.Jump, 22).Concat(Bot.Hold(Buttons.Right, 8))) yield return held;
        }
    }

    // Turns both wheels, which shut two draughty windows, and rides the Potman past them before they open again.
    // If that was too slow, tries again.
    static Steps Draught(Bot bot)
    {
        while (bot.Place.X > 98 || !bot.Hero.isControlled)
        {
            foreach (var held in Clear(bot).Concat(bot.Dismount()).Concat(Turn(bot, 132)).Concat(Turn(bot, 92)).Concat(bot.Run(Bot.PlaceOf(Companion.Body).X)).Concat(bot.Mount())) yield return held;
            for (int frame = 0; frame < 420 && bot.Place.X > 96; frame++) yield return Buttons.Left;
        }
    }

    static Steps Turn(Bot bot, float wheel) => bot.Run(wheel + 3).Concat(Bot.Strike(Buttons.Left));

    static Companion Companion => Scenes.FindFirst<Companion>(true);

    /// Strikes the slugs off the sleeping Potman until he gets up.
    static Steps WakePotman(Bot bot)
    {
        while (!(Companion.Body is { } he && he.Object.ActiveInHierarchy))
            foreach (var held in MathF.Abs(bot.Place.X - 650) > 7 ? [bot.Toward(650)] : Bot.Hold(Buttons.Jump, 8).Concat(Bot.Strike(bot.Place.X > 650 ? Buttons.Left : Buttons.Right)).Concat(Bot.Strike(Buttons.Left))) yield return held;
    }

    /// Rides the Potman to `x`, and strikes foes on the way.
    static Steps Trudge(Bot bot, float x)
    {
        float nearest = float.MaxValue;
        for (int frame = 0; MathF.Abs(x - bot.Place.X) > 3; frame++)
        {
            if (MathF.Abs(x - bot.Place.X) < nearest - 3) (nearest, frame) = (MathF.Abs(x - bot.Place.X), 0);
            if (frame > 600)                                // the Potman is too tired to go on
            {
                foreach (var held in Rest(bot)) yield return held;
                nearest = float.MaxValue;
            }
            var way = bot.Toward(x);
            bool isBarred = EnemiesManager.MyInstance.GetAllEnemies(false).Any(foe => !IsPeaceful(foe) && Bot.PlaceOf(foe.Transform) - bot.Place is var apart
                && MathF.Abs(apart.X) < 22 && apart.Y > -5 && (apart.X > 0 ? Buttons.Right : Buttons.Left) == way);        // foes who fell off the bridge don't bar the road
            yield return way;
            if (!isBarred) continue;
            foreach (var held in Bot.Tap(Buttons.Heavy, 30)) yield return held;
        }
    }

    static bool IsPeaceful(SceneObject foe) => foe.Get<AI2DController>().Is(out var beast) && beast.IsIn(StateNames.WaitForTrigger) || foe.Get<LavaMonsterBehavior>() is { allyOfPlayer: true };

    public static Steps Door(Bot bot, float x)
    {
        do
        {
            if (bot.Hero is { isControlled: false })
                foreach (var held in bot.Mount()) yield return held;
            foreach (var held in Trudge(bot, x + 18)) yield return held;
            foreach (var held in Bot.Hold(Buttons.Left, 20).Concat(Bot.Tap(Buttons.Heavy, 90))) yield return held;
        }
        while (Scenes.FindAll<MightyBlowSwitchCondition>().Any(door => door.Name == "KilnDoor" && MathF.Abs(Bot.PlaceOf(door).X - x) < 1 && !door.Get<ClipActivable>().IsActivated));
    }

    // Turns to the foes that follow and strikes them, up to eight times.
    static Steps Clear(Bot bot)
    {
        for (int blow = 0; blow < 8 && bot.Hero != null && bot.Hero.isControlled; blow++)
        {
            var foe = EnemiesManager.MyInstance.GetAllEnemies(false).Where(each => each.ActiveInHierarchy && !IsPeaceful(each) && MathF.Abs(Bot.PlaceOf(each.Transform).X - bot.Place.X) < 34).MinBy(each => MathF.Abs(Bot.PlaceOf(each.Transform).X - bot.Place.X));
            if (foe == null) yield break;
            var way = bot.Toward(Bot.PlaceOf(foe.Transform).X);
            foreach (var held in Bot.Hold(way, MathF.Abs(Bot.PlaceOf(foe.Transform).X - bot.Place.X) > 14 ? 24 : 4).Concat(Bot.Tap(Buttons.Heavy, 40))) yield return held;
        }
    }

    /// Gets off, and on again once the Potman is fresh.
    static Steps Rest(Bot bot) => Clear(bot).Concat(bot.Dismount()).Concat(Bot.Hold(Buttons.None, 130)).Concat(bot.Mount());
}
