using RaskoToTavikLib;

// Moves a hero played by the computer from place to place. The types `Runner` and `Follow` do little else.
public partial class PlayerIA
{
    public float minDistanceToDashRunner = 25, minDistanceToGroundToDash = 5;       // units beyond which a runner dashes to the next point; beyond which a falling fighter dashes to safe ground

    const float GroundSearchDepth = 10;                         // units: if there is no ground this far below, the hero dashes in the air
    const float SafetyDashDelay = 0.5f;                         // seconds in the air before the hero may dash to save itself
    const float GlideHeight = 5;                                // least height above the ground, in units, at which a hero starts to glide
    const float ArrivalDistance = 0.5f;                         // units to the side within which a hero counts as being at the target
    const float CeilingCheckDistance = 3;                       // units: a hero who walks on a ceiling stops if the ceiling ends this far ahead
    const float NudgingStickTilt = 0.01f;                       // share of the full stick: turns the hero without walking

    /// The next step on the way to a goal.
    public class NextBehavior
    {
        public Vector2 newTarget;
        public bool shouldJump, shouldGoThrougGround, shouldDash, canAttack;
        public HeldInputs held;                                 // the inputs that lead there

        public void Init() => (newTarget, shouldJump, shouldGoThrougGround, shouldDash, canAttack, held) = (default, false, false, false, false, default);
    }

    readonly NextBehavior next = new();

    /// Whether the hero is in the middle of a leap or another way that takes more than walking. Meanwhile, he may stay off screen longer.
    public bool IsLeaping => guide is { IsLeaping: true };

    bool IsFighter => type is IAType.Fight or IAType.AttackEnemies or IAType.GatherBonuses or IAType.Friend;

    bool MayGlide => !controller.IsGrounded && !controller.IsJumping && controller.LastAvrgDistanceToGround > GlideHeight
        && controller.IsAbilityAvailable(AbilityType.DoubleJump) && Array.Exists(controller.jumpValues, static jump => jump.canGlide);

    /// Returns the hero's next step on the way to `target`. Each call fills the same object again.
    public NextBehavior GetNextTarget(Vector2 target)
    {
        next.Init();
        next.newTarget = Place;
        if (CurrentGraph != null && currentGraph.points.Count > 0) UpdateNextTarget(target);
        lastTarget = next.newTarget;
        return next;
    }

    void UpdateNextTarget(Vector2 target)
    {
        if (guide is null || guide.Map != currentGraph.Map) guide = new(currentGraph.Map);
        var me = ReadSteeringState();
        next.held = guide.Toward(target, me, controller.RigidB2D.Velocity.X);
        next.newTarget = guide.Next;
        (next.shouldJump, next.shouldGoThrougGround) = (next.held.Jump, next.held.Down);
        next.canAttack = guide.GoesStraightToGoal || Vector2.Distance(target, me.place) < distanceHit;
        next.shouldDash = guide.ShouldDash || (IsFighter ? ShouldDashToSafety(next.newTarget - me.place)
            : !guide.IsLeaping && MathF.Abs(next.newTarget.X - me.place.X) > minDistanceToDashRunner && !controller.NearCliff);
    }

    SteeringState ReadSteeringState() => new()
    {
        place = Place,
        centreHeight = controller.visualCenterOffset.Y,
        riseSpeed = controller.RigidB2D.Velocity.Y,
        jumpsLeft = controller.AvailableJumps,
        jumpsInAll = controller.maxPossibleJumps,
        isOnGround = controller.IsGrounded && !controller.IsJumping,            // a hero who rises through a bough touches ground too
        standsOnOneWay = controller.GroundCheckComp.isOnOneWay && !(Hero.Is(out var hero) && hero.NoStickOnWall > 0),
        isJumping = controller.IsJumping,
        nearLedge = controller.NearCliff,
        isOnWall = controller.stateMachine.IsStateActive(StateNames.StickOnWall),
    };

    // Dashes in the air if no jump is left and there is no ground below.
    bool ShouldDashToSafety(Vector2 way) => way.Y > 0 && way.Length() > minDistanceToGroundToDash && !controller.IsGrounded && !controller.IsJumping && !controller.NearCliff
        && controller.AvailableJumps <= 0 && controller.RigidB2D.Velocity.Y <= 0 && controller.TimeSinceGrounded() < -SafetyDashDelay && Hero is not { AvailableAirDash: < 1 }
        && !Physics.RayCast(Place, -Vector2.UnitY, GroundSearchDepth, LayerMask.Of(controller.groundLayer, Layers.OnlyPlayerGround), out _, triggers: false);

    Vector2 PathAhead() => CameraPath.CurrentCameraPath.Is(out var path) && path.pathPoints.Length > 0 ? TavikPath.ClosestPointAfter(path.pathPoints, Place) : Vector2.Zero;

    // A jump already begins in this physics step: another press would use up the second jump too.
    bool HasJustPressedJump => controller.stateMachine.GetState(StateNames.NormalMovement) is PlayerState_WalkRun { jumpNextFixedUpdate: true };

    void Press(HeldInputs held, float horizontal)
    {
        if (MathF.Abs(horizontal) <= TurningStickTilt) guide?.ResetPushTime();
        Inputs.SetInputValue(InputType.jump, held.Jump && !HasJustPressedJump);
        Inputs.SetInputValue(InputType.jumpHold, held.Hold);
        Inputs.SetInputValue(InputType.vertical, held.Down ? -1f : 0);
        Inputs.SetInputValue(InputType.horizontal, IsAtEdgeOfCeiling(horizontal) ? 0 : horizontal);
    }

    // Whether a hero on a ceiling is about to step into a gap. He stops there, because ceilings have no map of ways that would lead him across.
    // If he gets stuck like this, he is soon brought to the player.
    bool IsAtEdgeOfCeiling(float horizontal) => Footing.Up.Y < 0 && controller.IsGrounded && MathF.Abs(horizontal) > TurningStickTilt
        && !Physics.RayCast(Place + Footing.Up + new Vector2(CeilingCheckDistance * Sign(horizontal), 0), -Footing.Up, CeilingCheckDistance, LayerMask.Of(controller.groundLayer, Layers.OnlyPlayerGround), out _, triggers: false);

    void DashToward(Vector2 way)
    {
        if (Footing.Up.Y < 0) return;
        way = Unit(way);
        Inputs.SetInputValue(InputType.dash, way.X);
        Inputs.SetInputValue(InputType.verticalDash, way.Y);
    }

    /// If an enemy that the hero steers would have to jump, the hero gets off instead.
    public void ControlledSpecificBehavior(NextBehavior nextStep)
    {
        if (controller.GetIsControlled() && nextStep.shouldJump) Inputs.SetInputValue(InputType.changePlayer, true);
    }

    // ---- heroes that only run

    /// Makes the hero run to the target and do nothing else on the way. If the target is (0, 0), he runs along the level's path.
    public void GoToTarget(Vector2 target)
    {
        if (controller == null || Inputs == null || CurrentGraph == null) return;
        RunnerBehavior(target);
        if (type == IAType.Friend) TeleportIfStuck(true);
    }

    /// If the target hangs above the floor, or no way leads there, standing below it is enough.
    public bool HasReached(Vector2 target) => controller.IsGrounded && MathF.Abs(target.X - Place.X) < ArrivalDistance
        && (MathF.Abs(target.Y - Place.Y) < SameFloorHeight || guide is { GoesStraightToGoal: true } or { IsLost: true });

    // Runs to the target and never stands still. If there is no target, runs along the level's path.
    void RunnerBehavior(Vector2 target = default)
    {
        if (inJumpZoneBehavior) JumpInZone();
        else if (inAttackAIZone) Inputs.SetInputValue(InputType.attack, true);
        else if ((Same(target, Vector2.Zero) ? PathAhead() : target) is var goal && !Same(goal, Vector2.Zero)) Walk(goal, static (_, way) => Sign(way.X));
    }

    // Meant to follow the nearest hero. But the search also finds this hero, who is always the nearest, so this hero stays in place.
    void FollowBehavior()
    {
        if (inJumpZoneBehavior) JumpInZone();
        else if (RaskoToTavikGeometry.GetClosestController(PlayerNetSpawner.SpawnedPlayers, controller.GetPosition()).Is(out var hero) && !Same(hero.GetRigidPosition(), Vector2.Zero))
            Walk(hero.GetRigidPosition(), static (me, way) => MathF.Abs(way.X) > me.minDistToMoveX ? Sign(way.X) : Sign(way.X) == me.controller.GetSpriteDirection() ? 0 : NudgingStickTilt * Sign(way.X));
    }

    void Walk(Vector2 goal, Func<PlayerIA, Vector2, float> straight)
    {
        var step = GetNextTarget(goal);
        var way = step.newTarget - Place;
        Press(step.held, guide.GoesStraightToGoal ? straight(this, way) : guide.IsLost ? Sign(goal.X - Place.X) : step.held.Stick);
        if (step.shouldDash) DashToward(way);
    }
}
