using static Bot;
using static OrchardWay;
using static Thumbs;

/// How a bot gets through the fifth level: along the top of the bench, back below, and out over the floor.
public static class BenchWay
{
    const Buttons Right = Buttons.Right, Left = Buttons.Left, Jump = Buttons.Jump, Grab = Buttons.Grab;

    public static Steps[] Along(Bot bot) => [Hold(Buttons.None, 30), bot.Run(110), bot.Run(206), UnderStampers(bot, 322), FillTheCrate(bot), Drop(bot)];

    public static Steps[] Back(Bot bot) => [TurnTheBelts(bot), bot.Run(318), OverTheBin(bot), bot.Run(190), bot.Run(166), bot.Run(128), BeatThePorter(bot), Hold(Buttons.None, 60), BreakTheCupboard(bot), bot.Run(48), Hold(Buttons.None, 30)];

    public static Steps[] Out(Bot bot) => [bot.Run(90), UpTheDrawers(bot), Onward(bot, 160), Onward(bot, 184), Pull(bot, 184), Onward(bot, 292), bot.Run(342), BetweenTheBelts(bot), bot.Run(452), bot.Run(468)];

    /// Returns where to begin (at `x`, on the highest ground below `under`), and the way from there to the key.
    public static (float x, float under, Steps[] way) ToKey(Bot bot, int key) => key switch
    {
        0 => (294, 0, [bot.Run(342), BetweenTheBelts(bot), Hold(Buttons.None, 60)]),
        1 => (326, 120, [bot.Run(383)]),
        2 => (80, 0, [IntoTheRoom(bot)]),
        3 => (160, 0, [bot.Run(162), ThrowTheSwallow(), bot.Run(178)]),
        4 => (206, 120, [RideAPot(bot), bot.Run(322)]),
        _ => (420, 60, [Pull(bot, 404), bot.Run(318), OverTheBin(bot), Pull(bot, 284), bot.Run(280), Hold(Buttons.None, 60)]),
    };

    static Steps IntoTheRoom(Bot bot) => Sequence(Repeat(() => bot.Place.Y > 16, () => [OneDrawerUp(bot)]), bot.Run(112));

    static Steps ThrowTheSwallow() => Sequence(Tap(Grab, 90), Tap(Grab, 150));

    // Gets onto a pot as it lands on the belt, and off at the end.
    static Steps RideAPot(Bot bot)
    {
        RidesBelts Falling() => Scenes.FindAll<RidesBelts>().FirstOrDefault(each => each.Object.ActiveInHierarchy && PlaceOf(each) is { X: > 212 and < 220, Y: < 125 });
        while (Falling() == null) yield return bot.Toward(210.5f);
        var pot = Falling();
        for (int frame = 0; pot != null && PlaceOf(pot).X < 316; frame++) yield return (frame < 20 ? Jump : Buttons.None) | (MathF.Abs(PlaceOf(pot).X - bot.Place.X) < 0.8f ? Buttons.None : bot.Toward(PlaceOf(pot).X));
    }

    /// Runs under a stamper after it has struck, and backs off while it trembles.
    public static Steps UnderStampers(Bot bot, float until)
    {
        var stampers = Scenes.FindAll<CrushTrap>();
        while (bot.Place.X < until)
        {
            var next = stampers.Where(each => PlaceOf(each).X - bot.Place.X is > 2 and < 13 && MathF.Abs(PlaceOf(each).Y - bot.Place.Y) < 30).MinBy(each => PlaceOf(each).X);
            var shown = next == null ? default : next.Get<Animator>().State();
            bool isSafe = next == null || (shown.IsName(CrushTrap.Up) ? shown.NormalizedTime > 0.3f : shown.NormalizedTime < 0.3f);
            yield return isSafe ? Right : Left;
        }
    }

    /// Stands where pots fall out of the chute, and throws one after the other into the crate. A bot that carries a pot stands still and aims.
    public static Steps FillTheCrate(Bot bot)
    {
        const float from = 331;
        bool Carries() => bot.Hero.Is(out var hero) && hero.stateMachine.IsStateActive(StateNames.Grab);
        while (Carries() || !Scenes.FindAll<ToggleActivable>().Any(each => each.Name == "The crate is full" && each.activated))
        {
            if (Carries() || bot.Hero == null) foreach (var held in Tap(Grab, 30)) yield return held;
            else if (MathF.Abs(bot.Place.X - from) > 1) yield return bot.Toward(from);
            else foreach (var held in Hold(Right, 3).Concat(Hold(Buttons.None, 14)).Concat(Tap(Grab, 50))) yield return held;
        }
    }

    static Steps Drop(Bot bot) => Repeat(() => bot.Place.Y < 62, () => [bot.Run(394), Hold(Buttons.None, 40), bot.Run(408), Hold(Buttons.None, 30)]);

    public static Steps Pull(Bot bot, float lever) => Sequence(bot.Run(lever), Hold(Buttons.None, 8), Tap(Grab, 20));

    // Pulls the lever, unless a friend already has or the bot is past it.
    static Steps TurnTheBelts(Bot bot)
    {
        var isLeftward = Scenes.FindAll<ToggleActivable>().First(each => each.Name == "To the left");
        while (!isLeftward.activated && bot.Place.X > 300)
            foreach (var held in bot.Run(404).TakeWhile(_ => !isLeftward.activated && bot.Place.X > 300).Concat(isLeftward.activated ? [] : Tap(Grab, 20))) yield return held;
    }

    public static Steps OverTheBin(Bot bot) => Repeat(() => bot.Place.X < 290, () => [bot.Run(318), bot.Leap(286, 60)]);

    public static Steps BeatThePorter(Bot bot) => Win(145, isOver => FromBehind(bot, isOver));

    /// Null before the porter comes and once he is beaten.
    public static AI2DController Porter => EnemiesManager.MyInstance.GetAllEnemies(false).Select(each => each.Get<AI2DController>()).FirstOrDefault(each => !each.IsDead && each.Name.StartsWith("Porter"));

    // Leaps over the porter while he faces the bot, and strikes his back until he turns.
    static Steps FromBehind(Bot bot, Func<bool> isOver)
    {
        while (!isOver())
        {
            var foe = Porter;
            if (foe == null || bot.Hero == null)
            {
                foreach (var held in bot.Hero == null ? [Buttons.None] : bot.Fight(() => isOver() || Porter != null).Append(Buttons.None)) yield return held;        // fights the porter's companions
                continue;
            }
            float aside = PlaceOf(foe).X - bot.Place.X;
            if (MathF.Abs(aside) > 11) yield return aside > 0 ? Right : Left;
            else foreach (var held in Sign(aside) == foe.GetSpriteDirection() ? Strike(aside > 0 ? Right : Left) : bot.Leap(PlaceOf(foe).X + 8 * Sign(aside), PlaceOf(foe).Y)) yield return held;
        }
    }

    /// Rides the porter, whose blows break the cupboard.
    public static Steps BreakTheCupboard(Bot bot)
    {
        var cupboard = Scenes.FindAll<Destructible>().First(each => each.Name == "Cupboard");
        foreach (var held in bot.Mount().TakeWhile(_ => !cupboard.wasDestroyed)) yield return held;      // stops once the cupboard is broken: another player may be riding the porter
        while (!cupboard.wasDestroyed)
            foreach (var held in bot.Place.X > 79 ? [Left] : Strike(Left).Concat(Hold(Buttons.None, 20))) yield return held;
        while (bot.Place.Y > 4) yield return bot.Toward(bot.Place.Y > 50 ? 50 : 48);
        foreach (var held in bot.Dismount()) yield return held;
    }

    public static Steps UpTheDrawers(Bot bot) => Repeat(() => bot.Place is { X: > 99, Y: > 26 }, () => [OneDrawerUp(bot)]);

    // Runs on to `x`. Friends may pull the bot further, or down among the seeds: then it climbs the drawers again.
    static Steps Onward(Bot bot, float x)
    {
        while (x - bot.Place.X > 2)
            foreach (var held in bot.Place is { X: > 98 and < 120, Y: > 16 and < 26 } ? UpTheDrawers(bot) : bot.Run(x).TakeWhile(_ => x - bot.Place.X > 2 && bot.Place is not { X: > 98 and < 120, Y: > 16 and < 26 })) yield return held;
    }

    static Steps OneDrawerUp(Bot bot) => bot.Place.Y switch
    {
        < 8 => Sequence(bot.Run(92), Strike(Right), Hold(Buttons.None, 20), bot.Leap(93, 9)),
        < 17 => Sequence(bot.Run(93), Hold(Jump, 6), Strike(Right), Hold(Buttons.None, 24), bot.Leap(93, 18)),
        < 26 when bot.Place.X > 98 => Hold(Left, 10),                       // out of the room behind the labels, once it opens
        _ => bot.Leap(104, 27),
    };

    /// Pulls the lever while foes are on the belts, which carry them out, and strikes those that reach the middle.
    public static Steps BetweenTheBelts(Bot bot)
    {
        const float middle = 342;
        var end = Scenes.FindAll<FightEndSwitchCondition>().Where(each => each.Name == "End of the fight").MaxBy(each => PlaceOf(each.spawners[0]).X);
        while (!end.LastStatus)
        {
            var foes = EnemiesManager.MyInstance.GetAllEnemies(false).Select(foe => foe.Get<AI2DController>()).Where(foe => !foe.IsDead && PlaceOf(foe) is { X: > 300 and < 384, Y: < 40 }).ToArray();
            var near = foes.MinBy(foe => MathF.Abs(PlaceOf(foe).X - bot.Place.X));
            if (MathF.Abs(bot.Place.X - middle) < 4 && foes.Any(foe => MathF.Abs(PlaceOf(foe).X - middle) is > 8 and < 32)) foreach (var held in Tap(Grab, 6)) yield return held;
            if (near != null && MathF.Abs(PlaceOf(near).X - bot.Place.X) < 7) foreach (var held in Strike(PlaceOf(near).X > bot.Place.X ? Right : Left)) yield return held;
            else yield return bot.Toward(middle);
        }
    }
}
