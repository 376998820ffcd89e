using static Bot;
using static Thumbs;

// From the end of the dark grove to the door, station by station. After a fall, or when it was too slow, the bot tries again.
public static partial class OrchardWay
{
    const Buttons None = Buttons.None, Right = Buttons.Right, Jump = Buttons.Jump;

    public static TransitionPoint Door => Scenes.FindAll<TransitionPoint>(true).Single();

    public static Steps[] Upward(Bot bot) => [InOneBreath(bot), Brambles(bot), LampSwings(bot), HighPorch(bot), WakeTheTree(bot), ToTheDoor(bot)];

    /// With three or four players, the lanterns go out too soon for a single runner, so each player keeps one burning.
    /// A bot that nobody helps lights all of them.
    public static Steps InOneBreath(Bot bot)
    {
        const int waits = 15;                           // tries before the bot lights all lanterns alone
        int tries = 0;
        Steps First() => Sequence(bot.Run(509), Land(bot, 509), bot.Light(513));
        Steps Last() => Sequence(bot.Place.Y > 11 && bot.Place.X > 585 ? [] : Sequence(bot.Run(579), bot.Skip(591)), bot.Light(594));
        Steps Share() => PlayerNetSpawner.SpawnedPlayers.Count < 3 || tries++ > waits ? Sequence(First(), bot.Light(560), Last())
            : PlayerNetSpawner.SpawnedPlayers.IndexOf(bot.Hero) switch { 0 => First(), 1 => Last(), _ => bot.Light(560) };
        return Sequence(Repeat(() => IsOn("BudGate", 610, 13), () => [Share(), Hold(None, 10)]), bot.Run(617));
    }

    /// Strikes the lanterns in passing.
    public static Steps InFiveSeconds(Bot bot) => Sequence(
        Passing(bot, 513), Passing(bot, 560), Until(() => bot.Place.X > 577, Right), Until(() => bot.Place.X > 588, Right | Jump), Hold(Right | Buttons.Strike, 3), Land(bot, 598), bot.Leap(606, 13));

    static Steps Passing(Bot bot, float lantern) => Sequence(Until(() => bot.Place.X > lantern - 6, Right), Hold(Right, 2), Hold(Right | Buttons.Strike, 3));

    public static Steps RingBothBells(Bot bot) => Sequence(
        Climb(bot, 46), bot.Run(871), Strike(Buttons.Left), Until(() => bot.Place.X > 911, Right), Until(() => bot.Place.X > 917, Right | Jump), Hold(Right | Buttons.Strike | Jump, 3), Land(bot, 922));

    public static Steps Brambles(Bot bot) => Repeat(() => bot.Place is { X: > 711, Y: > 12 } && bot.Hero.IsGrounded, () => bot.Place.X switch
    {
        < 630 => [bot.Run(620), bot.Skip(639)],
        < 652 => [bot.Run(646), bot.Skip(665)],
        < 680 => [bot.Run(672), bot.Skip(691)],
        _ => [bot.Run(698), bot.Skip(714)],
    });

    public static Steps LampSwings(Bot bot) => Repeat(() => bot.Place is { X: > 776, Y: > 33 }, () => bot.Place.Y switch
    {
        < 14 => [bot.Run(723), Land(bot, 723), bot.Light(725), Hold(None, 40), bot.Run(728), UnlessHeFalls(bot, bot.Skip(741))],
        < 22 => [UnlessHeFalls(bot, bot.Run(744), Hold(Right | Jump, 14), Hold(Right | Buttons.Strike, 3), Hold(Right, 18), Hold(Right | Jump, 20), Land(bot, 763))],
        _ => [UnlessHeFalls(bot, bot.Run(766), bot.Leap(781, 34))],
    });

    // Ends the steps if the hero falls into the thorns. He never lands there, so a step that waits for a landing would never end.
    static Steps UnlessHeFalls(Bot bot, params Steps[] steps) => Sequence(steps).TakeWhile(_ => bot.Place.Y > 5);

    public static Steps HighPorch(Bot bot) => Sequence(bot.Run(820), Win(bot, 850), Hold(None, 60), bot.Run(852));

    public static Steps WakeTheTree(Bot bot) => Sequence(LightFrom(bot, 46, 872), LightFrom(bot, 56, 918), LightFrom(bot, 66, 872));

    public static Steps ToTheDoor(Bot bot) => Sequence(ToTheTop(bot), bot.Run(898));

    public static Steps ToTheTop(Bot bot) => Repeat(() => bot.Place.Y > 95, () => [Climb(bot, 86), Until(() => Door.IsOnAndActive), bot.Run(884), bot.Leap(884, 96)]);

    /// Climbs the Great Tree from bough to bough, left and right in turn.
    public static Steps Climb(Bot bot, float to) => Repeat(() => bot.Place.Y > to - 1 && bot.Hero.IsGrounded, () =>
    {
        int next = (int)MathF.Round((bot.Place.Y - 36) / 10) + 1;
        float side = next % 2 == 1 ? -1 : 1;
        return [bot.Run(895 - 5.5f * side), bot.Leap(895 + 8 * side, 36 + 10 * next)];
    });

    /// Lights the lantern that hangs over this bough.
    public static Steps LightFrom(Bot bot, float bough, float x) =>
        Repeat(() => IsOn("DarkLantern", x, bough + 16), () => [Climb(bot, bough), JumpAndStrike(bot, x), Land(bot, x)]);

    public static Steps JumpAndStrike(Bot bot, float x)
    {
        float side = Sign(x - bot.Place.X);
        return Sequence(bot.Run(x - 4 * side), Hold(None, 10), Hold(Jump, 16), Strike(side > 0 ? Right : Buttons.Left));
    }

    /// Jumps once, and lands there.
    public static Steps Skip(this Bot bot, float x) => Sequence(Enumerable.Range(0, 24).Select(_ => bot.Toward(x) | Jump), Land(bot, x));

    public static Steps Land(Bot bot, float x)
    {
        do yield return bot.Toward(x); while (!bot.Hero.IsGrounded);
    }

    public static bool IsOn(string name, float x, float y) =>
        Scenes.FindAll<ClipActivable>().Where(each => each.Name == name).MinBy(each => Vector2.Distance(PlaceOf(each), new(x, y))).IsActivated;

    public static Steps Sequence(params Steps[] steps) => steps.SelectMany(step => step);

    public static Steps Repeat(Func<bool> isDone, Func<Steps[]> attempt)
    {
        while (!isDone())
            foreach (var held in Sequence(attempt()).Append(None)) yield return held;
    }
}
