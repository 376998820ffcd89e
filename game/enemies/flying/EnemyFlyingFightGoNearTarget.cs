/// A flyer hovers beside the hero of the first player, now on one side and now on the other, until an attack is due.
/// It comes back to this state after every attack.
public class EnemyFlyingFightGoNearTarget : EnemyState
{
    const float MIN_DIST_TO_TARGET = 2;                         // units
    const float StuckSpeed = 1;                                 // units a second; slower than that, it is stuck

    static readonly AttackStateParam AnySpecialAttack = new() { attackIndex = -1, attackSetIndex = (int)EnemyAttackSetType.Special, randomChoose = true };

    // Where it hovers: units above the hero, and to either side of him. While gravity is reversed, it hovers below him.
    public float yPlayerMinOffset = 5, yPlayerMaxOffset = 10, xPlayerMinOffset = 5, xPlayerMaxOffset = 10;
    public float maxTimeGoToTarget = 5;                         // seconds until it chooses another point

    public bool haveSpecialAttack;                              // it also uses a special attack, for which it needs a state "SpecialAttack" of its own
    public float minSpecialAttackCD, maxSpecialAttackCD;        // seconds

    EnemySizeCategory sizeCategory;
    float attackWaitTime, specialAttackWaitTime, timeElapsedSinceLastTarget;
    float lastXSign;
    Vector2 lastTarget;                                         // for a `FlyingBehaviorType.bug`, a point in the level; for other flyers, an offset from the hero; zero for none

    public override void Init()
    {
        base.Init();
        (lastXSign, specialAttackWaitTime) = (1, PickSpecialWait());
    }

    public override void Enter()
    {
        (sizeCategory, attackWaitTime) = (Fight.enemySizeCategory, Fight.PickAttackWait());
        (timeElapsedSinceLastTarget, lastTarget) = (0, Vector2.Zero);
        controller.SetRun(true);
        controller.SetAlwaysFace(true);                         // most attacks switch it off
        Fight.SetFightZoneTarget(null);
        base.Enter();
    }

    public override void FixedUpdateState()
    {
        if (controller.Heroes is not [var hero, ..] || hero == null || IsPassive)
        {
            controller.ResetTarget();
            GoTo(StateNames.NormalMovement);
            return;
        }
        if (TryAttack()) return;
        controller.CanChooseToMove = true;                      // a light hit may have stopped it
        if (((EnemyFlyingStateMachine)StateMachine).behaviorType == FlyingBehaviorType.bug) HopAround(hero.Transform.Position.Flat());
        else KeepBeside(hero.Transform.Position.Flat());
    }

    bool TryAttack()
    {
        if (controller.IsJumping) return false;
        if (Fight.canAttackWhileInHitAnim
            && (!IsPlayingTag("Uturn") && TryUsualAttack() || Fight.specialBehaviors.CheckGoToSpecialBehavior(controller, ref sizeCategory, Clock.Step))) return true;
        return !IsPlayingTag("Hit") && (TryUsualAttack() || haveSpecialAttack && TrySpecialAttack());
    }

    bool TryUsualAttack() => VisibilityUtility.AttackPlayerCheck(controller, ref sizeCategory, ref attackWaitTime, StateNames.Attack, true, null, -1, true);

    bool TrySpecialAttack()
    {
        if (!VisibilityUtility.CustomAttackPlayerCheck(controller, ref sizeCategory, ref specialAttackWaitTime, AnySpecialAttack, StateNames.SpecialAttack)) return false;
        specialAttackWaitTime = PickSpecialWait();
        return true;
    }

    void HopAround(Vector2 hero)
    {
        if (!Same(lastTarget, Vector2.Zero) && controller.GetDistanceToTarget(lastTarget) >= MIN_DIST_TO_TARGET)
        {
            ForgetOldTarget();
            if (Same(lastTarget, Vector2.Zero) && MathF.Abs(Body.Velocity.X) < StuckSpeed) lastXSign = -lastXSign;   // a wall is in the way
            return;
        }
        (lastTarget, timeElapsedSinceLastTarget) = (hero + PickOffset(), 0);
        if (SideOf(lastTarget.X) != Sign(lastTarget.X - hero.X)) lastXSign = -lastXSign;
        controller.SetTarget(lastTarget);
        controller.SetFaceTarget(hero);
    }

    void KeepBeside(Vector2 hero)
    {
        if (Same(lastTarget, Vector2.Zero))
        {
            (lastTarget, timeElapsedSinceLastTarget) = (PickOffset(), 0);
            lastXSign = -lastXSign;
            return;
        }
        ForgetOldTarget();
        if (!IsPlayingTag("Attack")) controller.CanPerformUturn = true;
        controller.SetTarget(hero + lastTarget);
        controller.SetFaceTarget(hero);
    }

    void ForgetOldTarget()
    {
        if (timeElapsedSinceLastTarget > maxTimeGoToTarget) lastTarget = Vector2.Zero;
        timeElapsedSinceLastTarget += Clock.Step;
    }

    Vector2 PickOffset() => new(Dice.Shared.Float(xPlayerMinOffset, xPlayerMaxOffset) * lastXSign, Footing.Up.Y * Dice.Shared.Float(yPlayerMinOffset, yPlayerMaxOffset));
    float PickSpecialWait() => Dice.Shared.Float(minSpecialAttackCD, maxSpecialAttackCD);

    public override void Exit()
    {
        controller.SetRun(false);
        base.Exit();
    }
}
