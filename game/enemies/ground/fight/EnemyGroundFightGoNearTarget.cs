/// An enemy takes a place beside a hero and attacks from there. It comes back to this state after every attack, defence and stun.
public class EnemyGroundFightGoNearTarget : EnemyPositioningState
{
    const float JumpAimDistance = 10;                           // units: if an enemy in mid-air finds no place beside a hero, it heads for a point this far in front of itself

    public bool keepFarFromPlayer;                              // it backs off when a hero is near already
    public float maxWaitingTime = 0.1f;                         // most seconds between two choices of a place
    public bool goToPlayerInsteadOfFightZone;

    public override void Init()
    {
        base.Init();
        Listen(CustomMessage.PlayerAttack, OnPlayerAttack);     // even if it never defends itself now, because a preset may change that later
    }

    public override void Enter()
    {
        base.Enter();
        if (controller.characterCollider) sizeCategory.directionBonus = 0;
        controller.SetRun(true);
    }

    public override void FixedUpdateState()
    {
        if (!HasHeroToFight || IsPassive)
        {
            GoTo(StateNames.NormalMovement);
            return;
        }
        if (TryAttackOrKeepReeling(mayAttack: true) || TryLeaveGround()) return;
        if (controller.randomlyJumpRatioWhenRunning >= 1) controller.Hop();
        if (TryClimbAfterHero()) base.FixedUpdateState();
        else if (KeepsAway) WaitInLine();
        else if (IsTimeToDecide(maxWaitingTime)) ChoosePlace();
    }

    /// Returns whether it takes off; only some enemies can.
    protected virtual bool TryLeaveGround() => false;

    /// How far off it raises its guard against a blow, as a multiple of its range.
    protected virtual float GuardRangeFactor => 2;

    public bool KeepsAway => keepFarFromPlayer && controller.Heroes is [var hero, ..] && hero != null
        && controller.GetXDistanceToTarget(PlaceOf(hero)) < sizeCategory.rangeX - sizeCategory.offsetRecalibration - sizeCategory.randomXMaxChange;

    void WaitInLine()
    {
        controller.ResetTarget();
        Fight.SetFightZoneTarget(null);
        GoTo(StateNames.FightKeepDistanceFromOthers);
    }

    void ChoosePlace()
    {
        if (FindZone() is { } zone) HeadFor(zone, goToPlayerInsteadOfFightZone);
        else if (!controller.IsJumping) WaitInLine();
        else
        {
            controller.SetTarget(Position + new Vector2(JumpAimDistance * controller.GetSpriteDirection(), 0));
            controller.SetFaceTarget(controller.CurrentTarget);
        }
        base.FixedUpdateState();
    }

    // Also called while the enemy is in another state.
    void OnPlayerAttack(object sender)
    {
        if (sender is not Vector3 attacker || Fight.randomlyDefend <= 0 || !Fight.CanDefend || !controller.IsOnAndActive || controller.IsDead) return;
        if (!Fight.IsEngaged || IsIn(StateNames.Defend) || !controller.IsGrounded && !Fight.canDefendInTheAir) return;
        if (Fight.IsWindingUp && !Fight.breaksOffToGuard) return;
        bool isBeforeIt = Faces(attacker.X) && MathF.Abs(attacker.X - Position.X) <= GuardRangeFactor * Fight.enemySizeCategory.rangeX;
        if (isBeforeIt && Dice.Shared.Chance(Fight.randomlyDefend)) GoTo(StateNames.Defend);
    }

    public override void Exit()
    {
        controller.SetRun(false);
        base.Exit();
    }
}
