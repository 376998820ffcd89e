using static Bot;
using static Thumbs;

/// People fight in two ways. Some run at the nearest foe and hammer (`Bot.Fight`); this bot keeps off, waits for a foe's warning sign, and answers it.
public sealed class Fighter(Bot bot, float reaction = 0.28f)
{
    const float Near = 7, Off = 11;             // units: within reach of the bot's blows, and out of reach of the foe's
    const float Under = 5;                      // units to either side that a blow upward reaches
    const float Sprint = 22;                    // units a second

    static readonly string[] unarmed = ["Fry", "Hound", "Thistle", "Caller"];      // foes that can't block a blow

    readonly Dictionary<AI2DController, float> signSince = new();       // clock time in seconds at which each foe began to wind up for a blow

    public Steps Answer(Func<bool> isOver)
    {
        while (!isOver())
        {
            Look();
            foreach (var held in Choose()) yield return held;
        }
    }

    static IEnumerable<AI2DController> Foes => EnemiesManager.MyInstance.GetAllEnemies(false).Select(foe => foe.Get<AI2DController>())
        .Where(foe => !foe.IsDead && !foe.IsIn(StateNames.WaitForTrigger) && !foe.IsIn(StateNames.Spawning));

    void Look()
    {
        foreach (var foe in Foes)
            if (!foe.enemyFight.IsWindingUp) signSince.Remove(foe);
            else signSince.TryAdd(foe, Clock.Now);
    }

    float SignSeen(AI2DController foe) => signSince.TryGetValue(foe, out float since) && Clock.Now - since > reaction ? Clock.Now - since : 0;

    Vector2 To(Component foe) => PlaceOf(foe) - bot.Place;

    Steps Choose()
    {
        if (bot.Hero == null || Foes.MinBy(foe => To(foe).Length()) is not { } nearest) return [Buttons.None];
        if (Foes.Any(foe => foe.IsIn(StateNames.OnHat) && MathF.Abs(To(foe).X) < 3)) return Hold(Buttons.Jump, 6).Append(Buttons.None);
        if (Foes.Where(foe => SignSeen(foe) > 0 && MathF.Abs(To(foe).X) < 22).MinBy(foe => To(foe).Length()) is { } threat) return AnswerSign(threat);
        if (Foes.Where(IsOpen).MinBy(foe => To(foe).Length()) is { } open && To(open).Length() < 25) return GoAndStrike(open);
        return KeepOff(nearest);
    }

    static bool Flies(AI2DController foe) => foe.enemyFight.enemySizeType == EnemySizeType.flying;

    static bool IsOpen(AI2DController foe) => Array.Exists(unarmed, foe.Name.StartsWith) && !foe.enemyFight.IsWindingUp || Flies(foe)
        || foe.Get<Helmet>().Is(out var helmet) && !helmet.IsCovered && !foe.enemyFight.IsWindingUp
        || foe.Name.StartsWith("Snail") && !foe.enemyFight.blockEveryThing;

    // Reacts to the sign that a foe is about to attack. A beetle scrapes the ground with its foot: the player strikes it in time,
    // or jumps over it if it's too late for that. He strikes a wasp from below.
    Steps AnswerSign(AI2DController foe)
    {
        var way = To(foe);
        var toward = Toward(way);
        if (way.Y > 4) return MathF.Abs(way.X) < Under ? StrikeUp(toward) : [toward];
        bool isInTime = SignSeen(foe) + (MathF.Abs(way.X) - Near) / Sprint < 0.7f;
        return isInTime || !foe.Name.StartsWith("Beetle") ? GoAndStrike(foe) : Hold(Buttons.Jump | toward, 20).Append(Buttons.None);
    }

    Steps GoAndStrike(AI2DController foe)
    {
        var way = To(foe);
        if (MathF.Abs(way.X) > (way.Y > 4 ? Under : Near)) return bot.Hero.WallFront ? Hold(Buttons.Jump | Toward(way), 16).Append(Buttons.None) : [Toward(way)];
        return way.Y > 4 ? StrikeUp(Toward(way)) : Strike(Toward(way));
    }

    static Steps StrikeUp(Buttons toward) => [toward, .. Hold(Buttons.Up, 2), .. Hold(Buttons.Up | Buttons.Strike, 3), .. Hold(Buttons.None, 12)];

    Steps KeepOff(AI2DController foe)
    {
        var way = To(foe);
        if (MathF.Abs(way.X) > Off) return [MathF.Abs(way.X) > 2 * Off ? Toward(way) : Buttons.None];
        var away = way.X > 0 ? Buttons.Left : Buttons.Right;
        return bot.Hero.WallFront || bot.Hero.WallBack ? Hold(Buttons.Jump | Toward(way), 22).Concat(Hold(Toward(way), 16)) : [away];
    }

    static Buttons Toward(Vector2 way) => way.X > 0 ? Buttons.Right : Buttons.Left;
}
