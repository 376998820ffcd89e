using RaskoToTavikLib;

// How it gets somewhere, and the two kinds that do nothing else.
public partial class PlayerIA
{
    public float minDistanceToDashRunner = 25, minDistanceToGroundToDash = 5;       // units to the next point

    const float Deep = 10;                                      // units without ground below that are worth a dash in the air
    const float InAir = 0.5f;                                   // seconds
    const float GlideHeight = 5;                                // units over the ground
    const float Arrived = 0.5f;                                 // units beside a place that he was sent to
    const float Stride = 3;                                     // units ahead of him that have to be even on a ceiling
    const float Nudge = 0.01f;                                  // of the stick: he turns, and doesn't walk

    /// The next step on the way to a goal.
    public class NextBehavior
    {
        public Vector2 newTarget;
        public bool shouldJump, shouldGoThrougGround, shouldDash, canAttack;
        public Held held;                                       // what leads there

        public void Init() => (newTarget, shouldJump, shouldGoThrougGround, shouldDash, canAttack, held) = (default, false, false, false, false, default);
    }

    readonly NextBehavior next = new();

    /// In the middle of a way that isn't walked: nobody is fetched out of it before time.
    public bool IsLeaping => guide is { IsLeaping: true };

    bool IsFighter => type is IAType.Fight or IAType.AttackEnemies or IAType.GatherBonuses or IAType.Friend;

    bool MayGlide => !controller.IsGrounded && !controller.IsJumping && controller.LastAvrgDistanceToGround > GlideHeight
        && controller.IsAbilityAvailable(AbilityType.DoubleJump) && Array.Exists(controller.jumpValues, static jump => jump.canGlide);

    /// Always the same record. It looks at the way as the level is now.
    public NextBehavior GetNextTarget(Vector2 target)
    {
        next.Init();
        next.newTarget = Place;
        if (CurrentGraph != null && currentGraph.points.Count > 0) Look(target);
        lastTarget = next.newTarget;
        return next;
    }

    void Look(Vector2 target)
    {
        if (guide is null || guide.Map != currentGraph.Map) guide = new(currentGraph.Map);
        var me = Feel();
        next.held = guide.Toward(target, me, controller.RigidB2D.Velocity.X);
        next.newTarget = guide.Next;
        (next.shouldJump, next.shouldGoThrougGround) = (next.held.Jump, next.held.Down);
        next.canAttack = guide.IsThere || Vector2.Distance(target, me.place) < distanceHit;
        next.shouldDash = guide.Dashes || (IsFighter ? MustSaveItself(next.newTarget - me.place)
            : !guide.IsLeaping && MathF.Abs(next.newTarget.X - me.place.X) > minDistanceToDashRunner && !controller.NearCliff);
    }

    Bearing Feel() => new()
    {
        place = Place,
        centre = controller.visualCenterOffset.Y,
        rise = controller.RigidB2D.Velocity.Y,
        jumpsLeft = controller.AvailableJumps,
        jumpsInAll = controller.maxPossibleJumps,
        stands = controller.IsGrounded && !controller.IsJumping,                // rising through a bough he touches ground too
        standsOnOneWay = controller.GroundCheckComp.isOnOneWay && !(Hero.Is(out var hero) && hero.NoStickOnWall > 0),
        isJumping = controller.IsJumping,
        nearLedge = controller.NearCliff,
        clings = controller.stateMachine.IsStateActive(StateNames.StickOnWall),
    };

    // With no jump left, and nothing below.
    bool MustSaveItself(Vector2 way) => way.Y > 0 && way.Length() > minDistanceToGroundToDash && !controller.IsGrounded && !controller.IsJumping && !controller.NearCliff
        && controller.AvailableJumps <= 0 && controller.RigidB2D.Velocity.Y <= 0 && controller.TimeSinceGrounded() < -InAir && Hero is not { AvailableAirDash: < 1 }
        && !Physics.RayCast(Place, -Vector2.UnitY, Deep, LayerMask.Of(controller.groundLayer, Layers.OnlyPlayerGround), out _, triggers: false);

    Vector2 PathAhead() => CameraPath.CurrentCameraPath.Is(out var path) && path.pathPoints.Length > 0 ? TavikPath.ClosestPointAfter(path.pathPoints, Place) : Vector2.Zero;

    // It comes with this very step: pressed again, it would be the second one too.
    bool IsJumpDue => controller.stateMachine.GetState(StateNames.NormalMovement) is PlayerState_WalkRun { jumpNextFixedUpdate: true };

    void Press(Held held, float horizontal)
    {
        if (MathF.Abs(horizontal) <= Turning) guide?.Rest();
        Inputs.SetInputValue(InputType.jump, held.Jump && !IsJumpDue);
        Inputs.SetInputValue(InputType.jumpHold, held.Hold);
        Inputs.SetInputValue(InputType.vertical, held.Down ? -1f : 0);
        Inputs.SetInputValue(InputType.horizontal, IsAtEdgeOfCeiling(horizontal) ? 0 : horizontal);
    }

    // Up there no ways are laid, and what gapes in a ceiling may be dark. From where he stops he is fetched.
    bool IsAtEdgeOfCeiling(float horizontal) => Footing.Up.Y < 0 && controller.IsGrounded && MathF.Abs(horizontal) > Turning
        && !Physics.RayCast(Place + Footing.Up + new Vector2(Stride * Sign(horizontal), 0), -Footing.Up, Stride, LayerMask.Of(controller.groundLayer, Layers.OnlyPlayerGround), out _, triggers: false);

    void DashToward(Vector2 way)
    {
        if (Footing.Up.Y < 0) return;
        way = Unit(way);
        Inputs.SetInputValue(InputType.dash, way.X);
        Inputs.SetInputValue(InputType.verticalDash, way.Y);
    }

    /// An enemy that has to jump to get on is given back.
    public void ControlledSpecificBehavior(NextBehavior nextStep)
    {
        if (controller.GetIsControlled() && nextStep.shouldJump) Inputs.SetInputValue(InputType.changePlayer, true);
    }

    // ---- those who only run

    /// It was sent there, and does nothing else on the way. Sent to (0, 0) it follows the level's path.
    public void GoToTarget(Vector2 target)
    {
        if (controller == null || Inputs == null || CurrentGraph == null) return;
        RunnerBehavior(target);
        if (type == IAType.Friend) Mind(true);
    }

    /// What hangs over the floor, or where no way leads, is reached below it.
    public bool HasReached(Vector2 target) => controller.IsGrounded && MathF.Abs(target.X - Place.X) < Arrived
        && (MathF.Abs(target.Y - Place.Y) < SameFloor || guide is { IsThere: true } or { IsLost: true });

    // Along the level's path, unless it was sent somewhere, and it never stands still.
    void RunnerBehavior(Vector2 target = default)
    {
        if (inJumpZoneBehavior) JumpInZone();
        else if (inAttackAIZone) Inputs.SetInputValue(InputType.attack, true);
        else if ((Same(target, Vector2.Zero) ? PathAhead() : target) is var goal && !Same(goal, Vector2.Zero)) Walk(goal, static (_, way) => Sign(way.X));
    }

    // After the nearest hero, which is itself when it is one.
    void FollowBehavior()
    {
        if (inJumpZoneBehavior) JumpInZone();
        else if (RaskoToTavikGeometry.GetClosestController(PlayerNetSpawner.SpawnedPlayers, controller.GetPosition()).Is(out var hero) && !Same(hero.GetRigidPosition(), Vector2.Zero))
            Walk(hero.GetRigidPosition(), static (me, way) => MathF.Abs(way.X) > me.minDistToMoveX ? Sign(way.X) : Sign(way.X) == me.controller.GetSpriteDirection() ? 0 : Nudge * Sign(way.X));
    }

    void Walk(Vector2 goal, Func<PlayerIA, Vector2, float> straight)
    {
        var step = GetNextTarget(goal);
        var way = step.newTarget - Place;
        Press(step.held, guide.IsThere ? straight(this, way) : guide.IsLost ? Sign(goal.X - Place.X) : step.held.Stick);
        if (step.shouldDash) DashToward(way);
    }
}
