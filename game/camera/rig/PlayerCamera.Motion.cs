// How the camera moves to its aim, after everybody else has moved.
public partial class PlayerCamera
{
    const float TunedFrameRate = 60;        // frames a second for which the values are tuned; other rates get the same movement
    const float BrakingShare = 0.7f;        // share of its greatest acceleration that it plans to brake with

    Vector2 allMovementMultiplier = Vector2.One, movementToAddNextFrame, camVelocity, smoothedSpeed;
    Vector3 lastCameraTarget;
    bool enabledMovementBehavior = true;

    /// Whether the camera stands still while the heroes stay near its middle.
    public bool UseSafeZone { get; set; } = true;
    public float SafeZoneSizeRatio { get; set; } = 1;
    public bool railActive { get; set; }

    /// The direction of the camera's last movement.
    public Vector2 lastNormalizedMovement { get; private set; }

    /// Whether the camera follows the heroes by itself.
    public bool EnabledMovementBehavior
    {
        get => enabledMovementBehavior;
        set
        {
            if (value && !enabledMovementBehavior) cameraPosTarget = Transform.Position;
            enabledMovementBehavior = value;
        }
    }

    public bool RealCanTakeCameraFrameDuringCine => canTakeCameraFrameDuringCine;
    public bool RealCanTakeInterpolateTriggerDuringCine => canTakeInterpolateTriggerDuringCine;
    public bool CanTakeCameraFrameDuringCine => canTakeCameraFrameDuringCine || !CinematicManager.isInCinematic;
    public bool CanTakeInterpolateTriggerDuringCine => canTakeInterpolateTriggerDuringCine || !CinematicManager.isInCinematic;

    public override void OnLateFrame()
    {
        if (!updateWhenGameInPause && PauseManager.IsPaused) return;
        if (cameraSwitching != null && !cameraSwitching.Enabled) cameraSwitching.CinematicCameraChanges(false);     // `LockCameraActivable` switches it off, but a cutscene's blend must go on
        if (enabledMovementBehavior && targetControllers.Count > 0 && !Same(lastCameraTarget, Vector3.Zero)) Follow();
        else if (enabledMovementBehavior && !PlayerNetSpawner.canSpawnPlayer && PlayerNetSpawner.SpawnedPlayers.Count == 0) CoastToStop();
        else StandStill();
        if (movementToAddNextFrame.Length() > cameraMaxSpeed) movementToAddNextFrame = Unit(movementToAddNextFrame) * cameraMaxSpeed;
        ApplyCurrentFrameForces();
        RefreshViewport();
        lastCameraTarget = cameraPosTarget;
    }

    // The last hero has left through the exit, perhaps at a run, so the camera slows down gradually.
    void CoastToStop()
    {
        smoothedSpeed = Approach(smoothedSpeed, Vector2.Zero, maxAcceleration * Clock.Delta);
        movementToAddNextFrame += smoothedSpeed * Clock.Delta;
    }

    void StandStill()
    {
        smoothedSpeed = Vector2.Zero;
        if (CanTakeCameraFrameDuringCine) CameraFrame.CheckViewportInFrame(Vector3.Zero);
        else CanDezoom = true;
    }

    void Follow()
    {
        var at = (CinematicManager.isInCinematic && toolAndCineOffsetHandler != null ? toolAndCineOffsetHandler : Transform).Position.Flat();
        var aim = cameraPosTarget.Flat();
        Vector2 move;
        if (GetCamTargetInUpdate && UseSafeZone && !railActive) move = MoveIntoSafeZone(at, ref aim);
        else
        {
            var ratio = railActive ? Vector2.Abs(aim - at) / (ViewportSize / 2) : Vector2.One;
            move = new(Step(0, at.X, aim.X, ratio.X), Step(1, at.Y, aim.Y, ratio.Y));
        }
        if (KeepsAllInView && GetCamTargetInUpdate) KeepAllInView(at.Y, ref aim.Y, ref move.Y);
        if (float.IsNaN(followY)) FollowY = 1;
        move *= allMovementMultiplier * new Vector2(followX, followY);
        if (!Same(move, Vector2.Zero)) move = new(ClampToWay(move.X, aim.X - at.X), ClampToWay(move.Y, aim.Y - at.Y));
        move = new(BrakeWithin(move.X, aim.X - at.X), BrakeWithin(move.Y, aim.Y - at.Y));
        var allowed = CanTakeCameraFrameDuringCine ? CameraSegmentBlocker.CheckViewportInSegment(CameraFrame.CheckViewportInFrame(move.WithZ(0))).Flat() : move;
        AddCameraMovement(LimitAcceleration(allowed, aim - at));
    }

    /// Keeps the camera's speed smooth, even if its aim jumps because a hero comes or goes, or because a `CameraFrame` starts or stops holding the camera.
    Vector2 LimitAcceleration(Vector2 move, Vector2 way)
    {
        float time = TimeManager.SpecialDeltaTime;
        if (maxAcceleration <= 0 || time <= 0) return move;
        smoothedSpeed = Approach(smoothedSpeed, move / time, maxAcceleration * time);
        for (int axis = 0; axis < 2; axis++)
            if (move[axis] == way[axis] && MathF.Abs(smoothedSpeed[axis] * time) > MathF.Abs(way[axis])) smoothedSpeed[axis] = way[axis] / time; // the camera arrives
        return smoothedSpeed * time;
    }

    /// Limits a movement, so that the camera can still stop at the end of its way.
    public float BrakeWithin(float move, float way)
    {
        float most = MathF.Sqrt(2 * BrakingShare * maxAcceleration * MathF.Abs(way)) * TimeManager.SpecialDeltaTime;
        return maxAcceleration > 0 ? Math.Clamp(move, -most, most) : move;
    }

    static float ClampToWay(float move, float way) => Sign(way) != Sign(move) ? 0 : MathF.Abs(move) > MathF.Abs(way) ? way : move;

    /// Aims so that the target comes just inside the safe zone. For a single hero, the zone needs no height:
    /// the target stays at the height of the ground while he hops.
    Vector2 MoveIntoSafeZone(Vector2 at, ref Vector2 aim)
    {
        var zone = ViewportSize * (FollowsOneHero ? new(singlePlayerSafeZoneWidth, 0) : new Vector2(minimumXFromCenter, HeightZone == null ? minimumYFromCenter : 0)) * SafeZoneSizeRatio;
        float farUp = MathF.Abs(aim.Y - at.Y);
        var move = new Vector2(MoveIntoSafeZone(0, at.X, ref aim.X, zone.X, ViewportSize.X), MoveIntoSafeZone(1, at.Y, ref aim.Y, zone.Y, ViewportSize.Y));
        if (allInfluences.Count == 0 && farUp > ViewportSize.Y * minimumYFromCenterDezoom && CameraFrame.activeFrameCount < 1) ZoomOutWhenFar();
        return move;
    }

    float MoveIntoSafeZone(int axis, float at, ref float aim, float half, float view)
    {
        float way = aim - at;
        if (MathF.Abs(way) < half) return 0;
        aim = at + way - half * Sign(way);
        float ratio = FollowsOneHero ? 1 : MathF.Abs(aim - at) / (view / 2);
        return Step(axis, at, aim, Blend(MathF.Min(ratio, 1), 1, 1 - SafeZoneSizeRatio));
    }

    /// Returns how far the camera moves on an axis in this frame.
    float Step(int axis, float from, float to, float ratio)
    {
        float strength = springStrength[axis], speed = ValueAt(axis == 0 ? speedDependingOnDistX : speedDependingOnDistY, ratio), way = to - from;
        switch (movementType)
        {
            case MovementType.Simple: return way * Ease(TimeManager.SpecialDeltaTime * 50 * strength * speed);
            case MovementType.Lerp: return way * Math.Clamp(speed * strength, 0, 1);
            case MovementType.Damp: return Damp(axis, way, 10 / strength);
            case MovementType.CustomSpring: return Spring(axis, way, strength);
            default: return Approach(0, way, speed * strength);
        }
    }

    /// A missing curve changes nothing.
    static float ValueAt(Curve curve, float ratio) => curve is null ? 1 : curve.At(float.IsNaN(ratio) ? 0 : ratio);

    /// Adjusts the share of the way that the camera covers in this frame: small shares become smaller, large ones larger.
    public static float Ease(float share)
    {
        float frames = TimeManager.SpecialDeltaTime * TunedFrameRate;
        if (frames <= 0) return 0;
        share = Math.Clamp(share / frames, 0, 1);
        return 1 - MathF.Pow(1 - share * share * (3 - 2 * share), frames);
    }

    float Damp(int axis, float way, float smoothTime)
    {
        float pull = 2 / MathF.Max(smoothTime, 0.0001f), x = pull * Clock.Delta, fade = 1 / (1 + x + 0.48f * x * x + 0.235f * x * x * x);
        float drift = (camVelocity[axis] - pull * way) * Clock.Delta;
        camVelocity[axis] = (camVelocity[axis] - pull * drift) * fade;
        float step = way + (drift - way) * fade;
        if (way > 0 != step > way) return step;
        camVelocity[axis] = 0;
        return way;
    }

    float Spring(int axis, float way, float strength)
    {
        if (!float.IsFinite(camVelocity[axis])) camVelocity[axis] = 0;
        float speed = camVelocity[axis] + (way * strength - 2 * camVelocity[axis] * MathF.Sqrt(strength)) * TimeManager.SpecialDeltaTime;
        camVelocity[axis] = speed;
        return speed * TimeManager.SpecialDeltaTime;
    }

    /// Adds to the camera's next movement. The sum is limited to the camera's greatest speed.
    public void AddCameraMovement(Vector2 mov) => movementToAddNextFrame += mov;
    public void ResetMovementToAddNextFrame() => movementToAddNextFrame = Vector2.Zero;

    public void ApplyCurrentFrameForces()
    {
        SetPosition(Transform.Position + movementToAddNextFrame.WithZ(0));
        lastNormalizedMovement = Unit(movementToAddNextFrame);
        movementToAddNextFrame = Vector2.Zero;
    }
}
