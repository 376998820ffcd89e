using RaskoToTavikLib;

/// An enemy comes into the level. If its spawner gives it a target, it is carried there. Once it has landed, it shows that it is ready.
public class EnemySpawning : EnemyState
{
    const float MAX_TIME_WITHOUT_MOVING = 0.5f, MinFlightTime = 0.25f, ProbeDelay = 0.1f;   // seconds
    const float OvershootSquared = 0.1f;                        // squared units; if the distance to the target grows by more than this in a step, the enemy has flown past the target

    public bool skipSpawning;                                   // the enemy is ready as soon as it appears; if off, it must land first
    public Vector3 offsetAtEnd = new(0, 0, 0.1f);
    public bool faceNearestPlayer = true;
    public float maxTimeSpawning = 5;                           // seconds

    bool? templateSkipsSpawning;
    bool firstFrameDone, targetReached, isReady;
    float timeSinceSpawning, timeSinceNoMovement;
    Vector3 lastPos;
    CollisionAction leaveOnCol;
    Action playReadyClip;

    // Used while the enemy is carried to its target.
    (float Drag, float Gravity)? own;                           // its usual drag and gravity, to be restored after it was carried
    Vector2 velocity;
    float lastSqrMag, zOrigin, startDistance;

    Vector3 Target => controller.SpawningTarget;
    bool HasTarget => !Same(Target, Vector3.Zero);
    bool IsAtTarget => Same(controller.Transform.Position, Target);

    public override void Init()
    {
        base.Init();
        skipSpawning = templateSkipsSpawning ??= skipSpawning;
        RestorePhysics();
    }

    public override void Enter()
    {
        StopWaiting();
        firstFrameDone = targetReached = isReady = false;
        timeSinceSpawning = timeSinceNoMovement = 0;
        controller.AnimatorPlay("Spawning");
        Fight.AttackColliderOff();
        base.Enter();
    }

    public override void UpdateState()
    {
        base.UpdateState();
        if (isReady) TransitionWhenReady();
    }

    public override void FixedUpdateState()
    {
        base.FixedUpdateState();
        if (!firstFrameDone) Begin();
        if (!isActive) return;
        controller.OnlyComputeGround(LayerGround);
        if (own is not null && !targetReached && !IsAtTarget) Travel();
        if (controller.IsGrounded && (targetReached || own is null || !controller.spawnWithoutColliders)) Land();
        if (isReady || !IsOverdue()) return;
        if (HasTarget) controller.SetPosition(Target);
        FinishSpawning();
    }

    // Runs in the first physics step after `Enter`, because the spawner gives its orders only after `Enter`.
    void Begin()
    {
        (firstFrameDone, lastSqrMag) = (true, float.PositiveInfinity);
        Switch(controller.colliders, !HasTarget || !controller.spawnWithoutColliders);       // an enemy without a target needs its colliders at once, or it would sink through the ground
        if (HasTarget) BeginTravel();
        if (skipSpawning) FinishSpawning();
        else if (Fight.GetEnemySizeCategory().goOutOfSpawningOnGroundCheckTrigger && controller.groundCheck != null)
        {
            leaveOnCol = controller.groundCheck.Object.GetOrAdd<CollisionAction>();
            leaveOnCol.Init(static state => ((EnemySpawning)state).FinishSpawning(), this, ProbeDelay, true, LayerMask.None);
        }
    }

    void BeginTravel()
    {
        own = (Body.Drag, controller.customGravity);
        Body.Drag = 0;
        if (controller.SpawnWithExactPosition) controller.customGravity = 0;
        var way = Target.Flat() - Position;
        (zOrigin, startDistance, velocity) = (controller.Transform.Position.Z, way.Length(), Unit(way) * controller.SpawningSpeed);
    }

    void Travel()
    {
        float left = Vector2.DistanceSquared(Position, Target.Flat());
        if (timeSinceInState > MinFlightTime && left > lastSqrMag + OvershootSquared)
        {
            targetReached = true;
            Switch(controller.colliders, true);
            controller.customGravity = own.Value.Gravity;
        }
        else if (controller.SpawnWithExactPosition) (Body.Velocity, controller.NoGravityNextFrame) = (velocity, true);      // skips the code for gravity, which would also limit the enemy's speed
        else controller.AddForceToRigidBody(velocity, false);
        SetDepth(startDistance > 0 ? Blend(zOrigin, Target.Z, 1 - MathF.Sqrt(left) / startDistance) : Target.Z);
        lastSqrMag = left;
    }

    void Land()
    {
        if (controller.handleSlopes) controller.HandleGravity(controller.groundLayer, true);
        if (controller.alignToGround) controller.AlignToGround(1);
        controller.StickOnMovingPlatform();
        FinishSpawning();
    }

    // Whether the enemy is stuck, never lands, or has nowhere to go.
    bool IsOverdue()
    {
        var place = controller.Transform.Position;
        timeSinceSpawning += Clock.Step;
        timeSinceNoMovement = Same(place, lastPos) ? timeSinceNoMovement + Clock.Step : 0;
        lastPos = place;
        return timeSinceSpawning > maxTimeSpawning || timeSinceNoMovement > MAX_TIME_WITHOUT_MOVING || HasTarget && IsAtTarget && Same(velocity, Vector2.Zero);
    }

    void FinishSpawning()
    {
        if (isReady) return;
        isReady = true;
        ResetToNormal();
        controller.SetAnimatorSpeed(1);
        TavikUtility.RunAfterOneFrame(playReadyClip ??= PlayReadyClip);
        if (faceNearestPlayer) FaceNearestHero();
        TransitionWhenReady();
    }

    void PlayReadyClip()
    {
        if (controller != null && isReady && !controller.IsDead) controller.AnimatorPlay("Ready");
    }

    void FaceNearestHero()
    {
        if (PlayerNetSpawner.SpawnedPlayers.Where(static hero => hero != null).MinBy(hero => MathF.Abs(hero.Transform.Position.X - Position.X)).Is(out var nearest)) TurnTo(nearest.Transform.Position.X);
    }

    // An enemy off screen doesn't wait for the end of its clip.
    void TransitionWhenReady()
    {
        bool isSeenComing = controller.customAnimator != null && controller.customAnimator.visible && (IsPlayingTag("Spawning") || IsPlayingTag("Ready"));
        if (isActive && !isSeenComing) GoTo(StateNames.NormalMovement);
    }

    public override void Exit()
    {
        base.Exit();
        ResetToNormal();
        StopWaiting();
        controller.ActivateDamageReceiver();
        controller.ResetSkeletonPose();
        controller.Transform.Position += offsetAtEnd;
    }

    void ResetToNormal()
    {
        Switch(controller.colliders, true);
        if (own is null) return;
        SetDepth(Target.Z);
        (Body.Velocity, velocity, controller.SpawningTarget) = (Vector2.Zero, Vector2.Zero, Vector3.Zero);
        RestorePhysics();
    }

    void RestorePhysics()
    {
        if (own is { } before) (Body.Drag, controller.customGravity) = before;
        own = null;
    }

    void StopWaiting()
    {
        if (leaveOnCol != null) leaveOnCol.done = true;
    }

    void SetDepth(float z) => controller.Transform.Position = controller.Transform.Position with { Z = z };
}
