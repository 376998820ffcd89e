using static Bot;
using static Thumbs;

/// A player against the Centipede. He goes by what he sees: how the boss holds head and tail, which way they face,
/// and the waves of turf that run along the ground towards the player.
public sealed class Gardener(Bot bot, float middle = 150)
{
    const float BiteReach = 18, Reach = 5.5f, Ahead = 0.3f; // units that the boss's bite reaches; units that the player's blow reaches; how many seconds ahead he jumps over the running turf
    const float Room = 34;                                  // units to either side of the middle of the boss's garden

    static AI2DController Seen(string name) => Scenes.FindAll<AI2DController>().FirstOrDefault(each => each.Name.StartsWith(name) && each.Object.ActiveInHierarchy);

    Buttons Toward(float x) => x > bot.Place.X ? Buttons.Right : Buttons.Left;

    public Steps Answer(Func<bool> isOver)
    {
        while (!isOver())
            foreach (var held in bot.Hero == null ? [Buttons.None] : Choose()) yield return held;
    }

    Steps Choose()
    {
        if (bot.Hero.stateMachine.IsStateActive(StateNames.GrabbedInputNeeded)) return [.. Hold(Buttons.Left, 4), .. Hold(Buttons.Right, 4)];
        if (Wave()) return Hold(Buttons.Jump, 14);
        if (Seen("CentipedeTail").Is(out var tail)) return AnswerTail(tail);
        if (Fry(6).Is(out var fry)) return Strike(Toward(PlaceOf(fry).X));
        return Seen("HedgeCentipede") is { IsDead: false } head ? AnswerHead(head) : [Buttons.None];
    }

    // ---- the boss's face

    Steps AnswerHead(AI2DController head)
    {
        float way = PlaceOf(head).X - bot.Place.X;
        bool isInFront = Sign(-way) == head.GetSpriteDirection(), rears = head.IsIn(StateNames.Attack) && !head.enemyFight.IsWindUpOver;
        if (isInFront && (rears && MathF.Abs(way) < BiteReach || head.IsIn(StateNames.Defend))) return GetBehind(head);
        return MathF.Abs(way) > Reach ? Go(PlaceOf(head).X) : Strike(Toward(PlaceOf(head).X));
    }

    Steps GetBehind(AI2DController head)
    {
        float side = Sign(PlaceOf(head).X - bot.Place.X);
        var toward = Toward(PlaceOf(head).X);
        foreach (var held in Hold(toward | Buttons.Jump, 16)) yield return held;
        for (int i = 0; i < 50 && bot.Hero != null && head != null && (PlaceOf(head).X - bot.Place.X) * side > -4; i++) yield return toward;
    }

    // ---- the boss's tail

    static readonly string[] signs = ["BeforeAttack", "GrabPlayer_BeforeAtttack", "StepChange", "MegaAttack"], stuck = ["AfterAttack_Idle", "MegaStuck", "GrabPlayer_Idle"];

    float runsTo;

    Steps AnswerTail(AI2DController tail)
    {
        var shown = tail.Animator.State();
        var tip = PlaceOf(tail.stateMachine.Get<EnemyGroundStateMachine_Boss_Centipede_Tail>().lastBone);
        if (shown.IsName("NearlyDead_Idle")) return [.. Hold(Buttons.Grab, 3), .. Hold(Buttons.None, 3)];
        if (signs.Any(shown.IsName))
        {
            if (runsTo == 0 || MathF.Abs(runsTo - bot.Place.X) < 3) runsTo = middle + (bot.Place.X > middle ? -Room : Room);
            return Go(runsTo);
        }
        runsTo = 0;
        if (stuck.Any(shown.IsName)) return MathF.Abs(tip.X - bot.Place.X) > Reach ? Go(tip.X) : tip.Y > bot.Place.Y + 6 ? [.. Hold(Buttons.Jump, 10), .. Strike(Toward(tip.X))] : Strike(Toward(tip.X));
        return Fry(9).Is(out var fry) ? Strike(Toward(PlaceOf(fry).X)) : [Buttons.None];
    }

    Steps Go(float x) => bot.Hero.WallFront ? Hold(Buttons.Jump | Toward(x), 20) : [Toward(x)];

    AI2DController Fry(float within) => Scenes.FindAll<AI2DController>().FirstOrDefault(each => each.Name.StartsWith("Fry") && !each.IsDead && Vector2.Distance(PlaceOf(each), bot.Place) < within);

    bool Wave() => Scenes.FindAll<RunsAlongGround>().Any(wave => wave.Get<SpriteRenderer>().Enabled && PlaceOf(wave).X - bot.Place.X is var way && way * wave.Get<RigidBody>().Velocity.X < 0 && MathF.Abs(way) < 4 + Ahead * wave.speed);

    /// The player ignores what the boss does: he runs to its head or tail, and strikes again and again.
    public Steps Hammer(Func<bool> isOver)
    {
        while (!isOver())
            foreach (var held in bot.Hero == null ? [Buttons.None] : Seen("CentipedeTail").Is(out var tail) ? RushAndStrike(PlaceOf(tail.Get<EnemyGroundStateMachine_Boss_Centipede_Tail>().lastBone)) : Seen("HedgeCentipede").Is(out var head) ? RushAndStrike(PlaceOf(head)) : [Buttons.None]) yield return held;
    }

    Steps RushAndStrike(Vector2 there) => MathF.Abs(there.X - bot.Place.X) > Reach && MathF.Abs(there.X - middle) < 50 ? Go(there.X) : Strike(Toward(there.X));
}
