// How a projectile is launched, and the four ways in which it can fly.
public partial class Projectile
{
    /// Stored data uses these numbers.
    public enum ProjectileMovementType { NeedTarget = 0, Absolute = 1, InitialForce = 2, NoMove = 3 }

    public class DisplacementCurveDuringTime
    {
        public Curve[] yDisplacementDuringTime = [];    // each launch picks one at random
    }

    const float PlatformSpeedFactor = 1.1f;             // a shot from a moving platform gains this many times the platform's speed

    public ProjectileMovementType projectileType;
    public bool onlyTargetX;                            // only its sideways direction follows the target; it is always driven upward
    public bool rotationFollowVelocity;
    public float rotationFollowSpeed = 2;

    // With `NeedTarget`, a force drives the projectile toward its target. The curves run from 0 at the start to 1 at the target.
    public Vector2 projectileSpeed;                     // a force
    public DisplacementCurveDuringTime yDisplacementCurveDuringTime = new();
    public Curve rotationDuringTime, speedDuringDistance;
    public float gravityAfterEnd = 7;

    // For the type `Absolute`: two curves give the speed along the projectile's own axes, from the launch until `movementDuration` is over.
    public Curve speedXDuringTime, speedYDuringTime;
    public float movementDuration = 5;                  // seconds
    public float gravityToApply = 5, totalMovementMultiplier = 1;

    // In the mode InitialForce, the projectile is only pushed at the start.
    public float initialForce = 75;                     // an impulse
    public bool compensateGravity, displayDistanceCompensationLog;
    public float maxUpCompensation = 40, maxProjectileDistance = 100;       // most units that it aims above its target; distance in units at which it aims that high

    // A projectile shot from the background can hit only while it is near the depth of the heroes.
    public bool zCondition;
    public float minZ = -5, maxZ = 5;
    public float ztime = 1;                             // seconds until it has reached the heroes' depth

    TrajectoryParam trajectoryParam;                    // null until its first launch
    Curve wobble;
    Vector3 initialPos;
    float? originalInitialForce;                        // the usual `initialForce` while a launch has changed it; otherwise null
    float maxDistanceXToTarget, timeSinceStarted;
    bool setZToZero, firstFrameDone, initialMvmtDone;

    bool IsFlying => trajectoryParam is not null && !Destroyed;
    bool IsMirrored => Transform.LocalScale.X < 0;

    /// Launches the projectile. Without a rotation, it points where it flies.
    public void InitTrajectoryParam(TrajectoryParam t, bool changeInitialForce = false, Quaternion overrideRotation = default)
    {
        if (projectileType == ProjectileMovementType.InitialForce && compensateGravity && body.GravityScale != 0 && !t.overrideTarget) AimHigher(t);
        (trajectoryParam ??= new()).CopyFrom(t);        // copied, because the shooter reuses its own for the next shot
        (setZToZero, initialPos, timeSinceStarted) = (t.setZToZero, Transform.Position, 0);
        maxDistanceXToTarget = float.Abs(t.target.X - initialPos.X);
        var wobbles = yDisplacementCurveDuringTime.yDisplacementDuringTime;
        wobble = wobbles.Length > 0 ? wobbles[Dice.Shared.Int(0, wobbles.Length)] : null;
        SetForceOfThisFlight(changeInitialForce ? t.baseTrajectory.LengthSquared() : (originalInitialForce ?? initialForce) * t.initialForceFactor);
        bool isTurned = overrideRotation != default && !Same(Angles.Of(overrideRotation), Vector3.Zero);
        Transform.Rotation = isTurned ? overrideRotation : Angles.PlaneRotation(Heading(t.baseTrajectory));
    }

    /// Changes the force for this flight only: when the projectile comes out of the pool, it has its usual force again.
    public void SetForceOfThisFlight(float force)
    {
        originalInitialForce ??= initialForce;
        initialForce = force;
    }

    void RestoreInitialForce() => (initialForce, originalInitialForce) = (originalInitialForce ?? initialForce, null);

    void AimHigher(TrajectoryParam t)
    {
        float distance = float.Abs(t.baseTrajectory.X), offset = maxUpCompensation * float.Pow(float.Min(distance / maxProjectileDistance, 1), 4);
        t.target.Y += offset;
        t.baseTrajectory = (t.target - Transform.Position).Flat();
        if (displayDistanceCompensationLog && App.IsDevelopment)
            TavikDebug.DebugLogFormat("Target distance : {0} | MaxDistance : {1} | Offset : {2}", distance, maxProjectileDistance, offset);
    }

    float Heading(Vector2 direction) => Angles.OfDirection(direction) + (IsMirrored ? 180 : 0);

    public override void OnPhysicsStep()
    {
        if (!IsFlying || body.IsKinematic) return;
        switch (projectileType)
        {
            case ProjectileMovementType.NeedTarget: DriveToTarget(); break;
            case ProjectileMovementType.Absolute: MoveByCurves(); break;
            case ProjectileMovementType.InitialForce: FlyAsThrown(); break;
        }
    }

    Vector2 AimDirection => Unit(trajectoryParam.baseTrajectory) is var aim && onlyTargetX ? aim with { Y = 1 } : aim;

    void DriveToTarget()
    {
        float ahead = trajectoryParam.target.X - Transform.Position.X;
        bool hasPassed = Sign(ahead) != Sign(trajectoryParam.baseTrajectory.X);
        float progress = hasPassed || maxDistanceXToTarget == 0 ? 1 : 1 - float.Min(float.Abs(ahead) / maxDistanceXToTarget, 1);
        var drive = AimDirection + new Vector2(0, (wobble?.At(progress) ?? 0) - (hasPassed ? gravityAfterEnd : 0));
        if (setZToZero) Transform.Position = Transform.Position with { Z = Blend(Transform.Position.Z, 0, Clock.Step * projectileSpeed.X) };
        if (rotationFollowVelocity) TurnToward(Heading(body.Velocity));
        else if (rotationDuringTime is { Count: > 0 }) TurnToward(rotationDuringTime.At(progress) * (IsMirrored ? -360 : 360));
        body.AddForce(drive * projectileSpeed * (speedDuringDistance?.At(progress) ?? 1));
    }

    void MoveByCurves()
    {
        float time = timeSinceStarted / movementDuration;
        var speed = trajectoryParam.baseTrajectory * new Vector2(speedXDuringTime?.At(time) ?? 1, speedYDuringTime?.At(time) ?? 1) - new Vector2(0, gravityToApply);
        Transform.Position += Vector3.Transform(speed.WithZ(0) * (totalMovementMultiplier * Clock.Step), Transform.Rotation);
    }

    // Waits a step first, so that the launcher can finish setting it up.
    void FlyAsThrown()
    {
        if (!firstFrameDone)
        {
            firstFrameDone = true;
            return;
        }
        if (!initialMvmtDone) body.AddImpulse(AimDirection * initialForce + new Vector2(SpeedOfPlatform() * body.Mass * PlatformSpeedFactor, 0));
        initialMvmtDone = true;
        if (rotationFollowVelocity) TurnToward(Heading(body.Velocity));
    }

    // Only counts a platform that moves in the same direction as the shot.
    float SpeedOfPlatform() => owner != null && owner.IsGrounded && owner.GroundCheckComp.isOnPlatformMover
        && owner.GroundVelocity.X is var speed && Sign(speed) == Sign(AimDirection.X) ? speed : 0;

    void TurnToward(float angle) => body.TurnTo(BlendAngle(body.Angle, angle, rotationFollowSpeed * Clock.Step));

    public override void OnLateFrame()
    {
        if (!IsFlying) return;
        timeSinceStarted += Clock.Delta;
        bool eases = setZToZero && animator != null;
        var seen = eases ? animator.Transform : Transform;
        if (eases) seen.Position = seen.Position with { Z = Blend(initialPos.Z, 0, timeSinceStarted / ztime) };
        SwitchColliderByDepth(seen.Position.Z);
    }

    void SwitchColliderByDepth(float z)
    {
        if (zCondition && myCol != null) myCol.Enabled = minZ < z && z < maxZ;
    }
}
