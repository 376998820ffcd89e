using static Bot;
using static Thumbs;

/// A player who already knows the foes: he strikes each foe only at the moment when it can be hurt, and keeps out of its way until then.
public sealed partial class Duelist(Bot bot)
{
    const float Near = 5.5f, Off = 15;          // units: within reach of the bot's blows, and out of reach of the foe's
    const float Beside = 1;                     // unit from a lurker's stem: this near, the lurker's bite goes over the hero's head and misses
    const float JumpAhead = 0.45f;              // seconds before a charging foe arrives

    public Steps Answer(Func<bool> isOver)
    {
        while (!isOver())
            foreach (var held in bot.Hero == null || Foe is not { } foe ? [Buttons.None] : Choose(foe)) yield return held;
    }

    CustomBehavior Foe => Foes.MinBy(foe => (Dives(foe) || IsPlaying(foe, "Stuck")) && MathF.Abs(To(foe)) < Sight ? -1 : MathF.Abs(To(foe)));
    CustomBehavior Nearest => Foes.MinBy(foe => MathF.Abs(To(foe)));

    static IEnumerable<CustomBehavior> Foes => EnemiesManager.MyInstance.GetAllEnemies(false).Concat(EnemiesManager.MyInstance.GetAllLavaEnemies(false)).Select(foe => foe.Get<CustomBehavior>())
        .Where(foe => !foe.IsDead);

    float To(Component foe) => PlaceOf(foe).X - bot.Place.X;

    static Buttons Toward(float way) => way > 0 ? Buttons.Right : Buttons.Left;

    static bool Is(CustomBehavior foe, string state) => foe.stateMachine != null && foe.stateMachine.IsStateActive(state);

    Steps Choose(CustomBehavior foe) => foe.Name.TrimEnd("0123456789".ToCharArray()).Replace("(Clone)", "") switch
    {
        "Charger" => Is(foe, StateNames.chargeStun) ? GoAndStrike(foe) : Dodge(foe),
        "Roller" => Is(foe, StateNames.RollingStun) ? GoAndStrike(foe) : Dodge(foe),
        "Lurker" => Is(foe, StateNames.FightGeneral) && foe.Fight.CanReceiveDamages && foe.GetBelow<Animator>().State() is var shown && !(shown.IsName("Rising") && shown.NormalizedTime < 0.45f) ? GoAndStrike(foe) : MathF.Abs(To(foe)) > Beside ? [Toward(To(foe))] : [Buttons.None],
        "BurningGlass" => Is(foe, StateNames.LoopAttack) ? RunUnderBeam(foe) : WaitAt(foe, Off),
        "Poppy" => Flee(foe),
        "Bomber" => StrikeBack(foe),
        "WingedBeetle" or "Diver" => StepAside(foe),
        "Wasp" => Swat(foe),
        nameof(EnemyFlyingBaseState) when foe is AI2DController { enemyFight.enemySizeType: EnemySizeType.flying } => Swat(foe),
        "WaspSergeant" or nameof(EnemyFlyingBaseState) => GetBehind(foe),
        _ => MathF.Abs(To(foe)) > Near ? [Buttons.None] : Strike(Toward(To(foe))),
    };

    // Keeps its distance until the foe charges. Then the bot jumps over the foe.
    Steps Dodge(CustomBehavior foe)
    {
        float way = To(foe), speed = foe.RigidB2D.Velocity.X;
        bool comes = speed * way < 0 && MathF.Abs(speed) > 15, isOff = Is(foe, StateNames.charge) && foe.Animator.State() is var shown && shown.IsName("EnterChargeAttack") && shown.NormalizedTime > 0.3f;
        if (comes && MathF.Abs(way) < 4 + JumpAhead * MathF.Abs(speed) || isOff && MathF.Abs(way) < 13) return Hold(Buttons.Jump | Toward(way), 20).Concat(Hold(Toward(way), 3)).Concat(Hold(Buttons.Jump | Toward(way), 10)).Concat(Landing(way));
        return Is(foe, StateNames.charge) && MathF.Abs(speed) > 3 ? [Buttons.None] : WaitAt(foe, 20);         // no use running from a charging foe: it is faster
    }

    Steps Landing(float way) => Until(() => bot.Hero == null || bot.Hero.IsGrounded, Toward(way));

    Steps WaitAt(CustomBehavior foe, float distance)
    {
        float way = To(foe);
        if (MathF.Abs(way) > distance + 4) return [Toward(way)];
        return MathF.Abs(way) > distance || bot.Hero.WallFront || bot.Hero.WallBack ? [Buttons.None] : [Toward(-way)];
    }

    Steps GoAndStrike(CustomBehavior foe) => MathF.Abs(To(foe)) switch
    {
        > Near => [Toward(To(foe))],
        < 1.5f => [Toward(-To(foe))],
        _ => Strike(Toward(To(foe))),
    };

    // The beam comes down on one side of the foe, and then on the other. The bot runs under it to the side that is safe.
    Steps RunUnderBeam(CustomBehavior foe)
    {
        var beam = foe.GetBelow<AdaptLaser>(inactiveToo: true);
        float way = To(foe), aims = beam.Object.ActiveInHierarchy ? beam.target.Position.X - beam.Transform.Position.X : -1;
        bool isComing = MathF.Abs(aims) > 1.5f || !beam.Object.ActiveInHierarchy;
        if (!isComing || aims * way > 0) return GoAndStrike(foe);
        return MathF.Abs(way) < 30 ? Until(() => bot.Hero == null || To(foe) * way < -8, Toward(way)) : [Buttons.None];
    }

    /// Fights without waiting for the right moment: runs at the nearest foe and strikes again and again.
    public Steps Hammer(Func<bool> isOver)
    {
        while (!isOver())
            foreach (var held in bot.Hero == null || Nearest is not { } foe ? [Buttons.None] : GoAndStrike(foe)) yield return held;
    }
}
