using RaskoToTavikLib;

/// The boss goes straight to the nearest hero, stops short of him, and attacks as soon as one of its attacks reaches.
/// Other enemies first choose a free place beside a hero; the boss doesn't.
public class SimpleGoToPlayerState : EnemyState
{
    const float ArrivalDistance = 1, DepartureDistance = 2.5f;  // units between the boss and its goal beside the hero: it stops below the first value, and sets off again above the second

    public bool checkForAttacks = true;
    public float xOffset = 10;                                          // units from the hero at which it stops
    public float leftmost = float.MinValue, rightmost = float.MaxValue; // x beyond which it doesn't go

    bool isThere;

    public override void Enter()
    {
        isThere = false;
        Fight.AttackColliderOff();
        base.Enter();
    }

    public override void FixedUpdateState()
    {
        if (controller.IsDead || Fight.canAttackWhileInHitAnim && !IsPlayingTag("Uturn") && TryAttack()) return;
        if (IsPlayingTag("Hit") || TryAttack() || Fight.specialBehaviors.CheckGoToSpecialBehavior(controller, ref Fight.enemySizeCategory, Clock.Step)) return;
        ChooseTarget();
        MoveToTarget();
        base.FixedUpdateState();
    }

    bool TryAttack() => checkForAttacks && VisibilityUtility.AttackPlayerCheck(controller, ref Fight.enemySizeCategory, ref Fight.attackWaitTime, StateNames.Attack, true, null, -1, true);

    void ChooseTarget()
    {
        if (!controller.ClosestHero.Is(out var hero))
        {
            controller.ResetTarget();
            return;
        }
        var place = hero.GetRigidPosition();
        controller.SetTarget(place with { X = Math.Clamp(place.X - SideOf(place.X) * xOffset, leftmost, rightmost) });
        controller.SetFaceTarget(place);
        controller.CanChooseToMove = controller.AlwaysFaceTarget = true;
    }

    // If "NormalMoveState" is a parent of this state, it already moves the boss.
    void MoveToTarget()
    {
        if (!controller.GetHasTarget() || !controller.CanChooseToMove) return;
        isThere = controller.GetXDistanceToTarget() < (isThere ? DepartureDistance : ArrivalDistance);
        if (!IsIn(StateNames.NormalMoveState)) FlyTowardTarget();
        controller.ChooseSpriteDirection(controller.Direction, true);
    }

    void FlyTowardTarget()
    {
        if (isThere && controller.IsGrounded) controller.DesiredSpeedX = 0;
        else controller.FlyTowardTarget(climbs: !controller.handleSlopes);
    }

    public override void Exit()
    {
        controller.SetAlwaysFace(false);
        base.Exit();
    }
}
