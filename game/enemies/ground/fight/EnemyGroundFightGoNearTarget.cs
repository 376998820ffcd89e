/// It takes a place beside a hero and attacks from there. Every attack, defence and stun comes back to this.
public class EnemyGroundFightGoNearTarget : EnemyLineState
{
    const float JumpAhead = 10;                                 // units
    const float Going = 0.5f;                                   // units a second

    public bool keepFarFromPlayer;                              // it backs off from a hero who is near already
    public float maxWaitingTime = 0.1f;                         // seconds between two choices of a place
    public bool goToPlayerInsteadOfFightZone;

    public override void Init()
    {
        base.Init();
        Listen(CustomMessage.PlayerAttack, OnPlayerAttack);     // whatever its chance is now: a preset may come yet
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
        if (AttacksOrReels(mayAttack: true)) return;
        if (controller.randomlyJumpRatioWhenRunning >= 1) controller.Hop();
        if (KeepsAway) JoinLine();
        else if (IsTimeToDecide(maxWaitingTime)) ChoosePlace();
    }

    public bool KeepsAway => keepFarFromPlayer && controller.Heroes is [var hero, ..] && hero != null
        && controller.GetXDistanceToTarget(PlaceOf(hero)) < sizeCategory.rangeX - sizeCategory.offsetRecalibration - sizeCategory.randomXMaxChange;

    void JoinLine()
    {
        controller.ResetTarget();
        Fight.SetFightZoneTarget(null);
        GoTo(StateNames.FightKeepDistanceFromOthers);
    }

    void ChoosePlace()
    {
        if (FindZone() is { } zone) HeadFor(zone);
        else if (!controller.IsJumping) JoinLine();
        else
        {
            controller.SetTarget(Position + new Vector2(JumpAhead * controller.GetSpriteDirection(), 0));
            controller.SetFaceTarget(controller.CurrentTarget);
        }
        base.FixedUpdateState();
    }

    void HeadFor(FightZone zone)
    {
        var outward = new Vector2(zone.targetDirection, 0);
        var own = zone.position + outward * randomXValue;
        var slot = own + outward * zone.associedPlayerController.xOffsetOtherEnemiesAttackDistance;
        bool isInside = SideOf(own.X) == zone.targetDirection;
        var goal = !isInside ? slot - outward * sizeCategory.offsetRecalibration : controller.characterCollider ? Position : slot;

        if (controller.GetXDistanceToTarget(goal) > 2 * sizeCategory.rangeX && Dice.Shared.Chance(controller.randomlyJumpRatioWhenRunning)) controller.Hop();
        if (IAGraph.Ways is { } ways) goal = FollowWaypoints(ways, goal, slot);
        if (goToPlayerInsteadOfFightZone) goal = PlaceOf(zone.associedPlayerController);
        WalkTo(goal);
        Fight.SetFightZoneTarget(zone);
        bool isUnderWay = IsFar(goal) && SideOf(goal.X) * Body.Velocity.X > Going;
        controller.SetFaceTarget(isUnderWay ? goal : PlaceOf(zone.associedPlayerController));
    }

    bool IsFar(Vector2 point) => controller.GetDistanceToTarget(point) > sizeCategory.distanceWhenStartSlowing;

    Vector2 FollowWaypoints(Graph2D ways, Vector2 goal, Vector2 slot)
    {
        if (Same(goal, Position) && IsFar(slot)) goal = slot;
        if (IsFar(goal))
        {
            Graph2DPoint here = ways.ClosestTo(Position + controller.visualCenterOffset), there = ways.ClosestTo(goal);
            if (here != there) goal = ways.PlaceOf(ways.GetNextPoint(here, there, Position));
        }
        if (Position.Y - goal.Y > sizeCategory.distanceWhenStartSlowing && Fight.GetAttackSetFromType(EnemyAttackSetType.Distance) is null) controller.FallFromOnWayPlatform();
        return goal;
    }

    // It hears this in other states too.
    void OnPlayerAttack(object sender)
    {
        if (Fight.hasHelmet && sender is Vector3 blow && Faces(blow.X) && MathF.Abs(blow.X - Position.X) <= 2 * Fight.enemySizeCategory.rangeX) Fight.StayCovered();
        if (sender is not Vector3 attacker || Fight.randomlyDefend <= 0 || !Fight.CanDefend || !controller.IsOnAndActive || controller.IsDead) return;
        if (Fight.Controller2D == null || !Fight.IsEngaged || Is(StateNames.Defend) || !controller.IsGrounded && !Fight.canDefendInTheAir) return;
        bool isBeforeIt = Faces(attacker.X) && MathF.Abs(attacker.X - Position.X) <= 2 * Fight.enemySizeCategory.rangeX;
        if (isBeforeIt && Dice.Shared.Chance(Fight.randomlyDefend)) GoTo(StateNames.Defend);
    }

    public override void Exit()
    {
        controller.SetRun(false);
        base.Exit();
    }
}
