/// An enemy hovers over a hero, now on one side and now on the other, until it is above the right spot for a dive.
public class Enemy_GroundAndAir_AirGoToTarget : EnemyState
{
    // Overridden for each creature.
    public float distanceFromPlayer = 15;                       // units from the hero to the spots where it hovers
    public float maxAngleFromUp = 30;                           // degrees from straight above the hero within which these spots lie
    public float forceAttackAfter = 6;                          // seconds after which it may dive from anywhere, not only from its spot
    public float maxTimeGoToTarget = 3;                         // seconds until it tries another spot
    public float distToTargetAttack = 2;                        // units from its spot within which it may dive
    public float minTimeBeforeAttack = 1.5f;                    // seconds of hovering before it may dive
    public float yMinOffsetPlayerIfInTheAir = 3;                // when the hero jumps, it rises only until it is this many units above him

    int lastXSign;
    Vector2 lastTarget;                                         // the spot where it hovers, in units from the hero; zero until it has chosen one
    float timeElapsedSinceLastTarget;                           // seconds
    Custom2DController lastTargetController;

    EnemyGroundNormalMovement WalkingState => (EnemyGroundNormalMovement)StateMachine.GetState(StateNames.NormalMoveState);

    public override void Init()
    {
        base.Init();
        (lastXSign, WalkingState.IsFlying) = (1, false);
    }

    public override void Enter()
    {
        (timeElapsedSinceLastTarget, lastTarget, WalkingState.IsFlying) = (0, Vector2.Zero, true);
        controller.SetAlwaysFace(true);
        controller.SetRun(true);
        Fight.SetFightZoneTarget(null);
        Show("Fly", 1f);
        Show("IsGrounded", false);
        base.Enter();
    }

    public override void UpdateState()
    {
        controller.NoGravityNextFrame = true;
        base.UpdateState();
    }

    public override void LateUpdateState()
    {
        controller.NoGravityNextFrame = true;
        base.LateUpdateState();
    }

    public override void FixedUpdateState()
    {
        controller.NoGravityNextFrame = true;
        if (!EnemyPositioningState.HasHeroToFight || IsPassive || !controller.ClosestHero.Is(out var hero))
        {
            controller.ResetTarget();
            GoTo(StateNames.NormalMovement);
        }
        else if (TryHover(hero))
        {
            if (controller.GetHasTarget()) controller.FlyTowardTarget(climbs: !IsAboveJumpingHero);
            controller.AvoidFlyers();
            controller.ChooseSpriteDirection(controller.Direction, true);
            controller.CanChooseToMove = true;
            base.FixedUpdateState();
        }
    }

    bool IsAboveJumpingHero => !lastTargetController.IsGrounded && (Position.Y - PlaceOf(lastTargetController).Y) * Footing.Up.Y > yMinOffsetPlayerIfInTheAir;

    // Returns whether the enemy keeps hovering. If not, it has begun to dive.
    bool TryHover(Custom2DController hero)
    {
        if (timeSinceInState > forceAttackAfter && TryDive()) return false;
        var his = PlaceOf(hero);
        controller.SetFaceTarget(his);
        lastTargetController = hero;
        if (Same(lastTarget, Vector2.Zero) || timeElapsedSinceLastTarget > maxTimeGoToTarget) ChooseSpot();
        else if (timeSinceInState > minTimeBeforeAttack && controller.GetDistanceToTarget(his + lastTarget) <= distToTargetAttack && TryDive()) return false;
        controller.SetTarget(his + lastTarget);
        timeElapsedSinceLastTarget += Clock.Step;
        return true;
    }

    void ChooseSpot()
    {
        lastTarget = Angles.ToDirection(90 - Dice.Shared.Float(0, maxAngleFromUp)) * distanceFromPlayer * new Vector2(lastXSign, Footing.Up.Y);
        (lastXSign, timeElapsedSinceLastTarget) = (-lastXSign, 0);
    }

    bool TryDive()
    {
        bool isSeen = controller.customAnimator == null || controller.customAnimator.visible;
        if (!isSeen || controller.IsGrounded || !Fight.MayChooseAttack || IsPlayingTag("Hit") || !controller.CanAttack() || !EnemiesManager.CanStrikeNow(controller)) return false;
        GoTo(StateNames.GroundAir_FlyAttack);
        return true;
    }

    public override void Exit()
    {
        WalkingState.IsFlying = false;
        controller.SetRun(false);
        Show("Fly", 0f);
        base.Exit();
    }
}
