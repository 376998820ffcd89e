/// Tilts under the weight of characters. At its limit it either stops or falls; once nobody is on it, it can level itself again.
public partial class UnstablePlatform : FallingPlatform
{
    public const string CenterTag = "CenterOfMass";

    const float FallTime = 10;                      // seconds of falling until it disappears
    const float CalmSpeed = 1;                      // degrees a second below which it can level itself
    const float HomeToleranceSquared = 0.1f;        // square of a distance in units: a platform this close to its first place isn't moved back

    // Overridden in content/things/Boughs.cs.
    public float rotationLimit = 60;                // degrees to either side
    public bool blockAtRotationLimit;               // on: the platform stops tilting at the limit; off: it comes loose there and falls down
    public bool autoRecenter, autoRecenterIsOnlyRotation;
    public float autoCenterDelay = 2;               // seconds without anybody on it until it levels itself
    public float maxDurationAutoCenter = 3.5f;      // seconds that levelling takes
    public float rotationSpeed = 100;               // how strongly a character's weight tilts it
    public float maxAngularVelocity = 20;           // degrees a second

    readonly List<Collider> colliderOnMe = new();
    Transform centerOfMass;
    Vector3 initialPos, lastTimeSomeoneWasOnMePos;
    float initialRot, lastTimeSomeoneWasOnMeRot;    // degrees
    float timeSinceNobodyOnMe;
    bool fistTimeSinceNobodyOnMeAndDelay;

    public override void OnStart()
    {
        base.OnStart();
        if (rigid == null) rigid = GetAbove<RigidBody>();
        bool isMarked = Object.FindComponentInChildWithTag<Transform>(CenterTag).Is(out centerOfMass);
        if (!isMarked) centerOfMass = Transform;
        if (rigid != null) rigid.CenterOfMass = new(0, isMarked ? -MathF.Abs(centerOfMass.LocalPosition.Y) : -1);
        if (soundReceiver == null) soundReceiver = Object;
        RememberPose();
    }

    public override void OnInstantiate()
    {
        base.OnInstantiate();
        CancelCalls(nameof(Vanish));
        RememberPose();
    }

    void RememberPose()
    {
        initialRot = lastTimeSomeoneWasOnMeRot = Transform.Angle;
        initialPos = lastTimeSomeoneWasOnMePos = Transform.Position;
        timeSinceNobodyOnMe = 0;
    }

    public void AddItemOnPlatform(Collider col) => colliderOnMe.AddUniqueList(col);

    public void AddForceAtPosition(Vector2 force, Vector2 position)
    {
        if (rigid != null && ShouldAddForce(position)) rigid.AddForceAt(force, position);
    }

    /// While it is stopped at its limit, only the raised side can be pushed.
    public bool ShouldAddForce(Vector2 position) => !IsBlocked() || Sign(position.X - centerOfMass.Position.X) == Sign(rigid.Angle);

    bool IsBlocked() => blockAtRotationLimit && HasReachedRotationLimit();

    public bool HasReachedRotationLimit()
    {
        if (rigid == null) return false;
        if (MathF.Abs(rigid.Angle) > 180) rigid.Angle = Angles.ShortestTurn(0, rigid.Angle);
        return rigid.Angle <= -rotationLimit || rigid.Angle >= rotationLimit && rigid.Angle < 180;
    }

    public override void OnFrame()
    {
        for (int i = colliderOnMe.Count - 1; i >= 0; i--)
            if (colliderOnMe[i] == null || !colliderOnMe[i].IsOnAndActive || !colliderOnMe[i].CollideWith(myCol)) colliderOnMe.RemoveAt(i);
        if (rigid != null) Tilt();
        base.OnFrame();
    }

    void Tilt()
    {
        if (!alreadyFalling && !fallen)
        {
            if (!blockAtRotationLimit && HasReachedRotationLimit()) StartFalling();
            else if (autoRecenter) WaitToRecenter();
        }
        PlayRollingSound();
        LimitRotation();
    }

    /// Checks the limits here too, because several physics steps can come between two frames.
    public override void OnPhysicsStep()
    {
        base.OnPhysicsStep();
        if (rigid != null) LimitRotation();
    }

    void LimitRotation()
    {
        if (IsBlocked()) HandleRotationLimit();
        if (MathF.Abs(rigid.AngularVelocity) > maxAngularVelocity) rigid.AngularVelocity = Sign(rigid.AngularVelocity) * maxAngularVelocity;
    }

    /// Stops the rotation at the limit, unless the platform is already turning back.
    public void HandleRotationLimit()
    {
        if (rigid.AngularVelocity == 0 || Sign(rigid.AngularVelocity) != Sign(rigid.Angle)) return;
        PlayStopSound();
        rigid.AngularVelocity = 0;
    }

    void WaitToRecenter()
    {
        if (colliderOnMe.Count > 0) (timeSinceNobodyOnMe, fistTimeSinceNobodyOnMeAndDelay) = (0, true);
        else if ((timeSinceNobodyOnMe += Clock.Delta) > autoCenterDelay && MathF.Abs(rigid.AngularVelocity) < CalmSpeed) Recenter();
    }

    void Recenter()
    {
        if (fistTimeSinceNobodyOnMeAndDelay)
        {
            (fistTimeSinceNobodyOnMeAndDelay, timeSinceNobodyOnMe) = (false, autoCenterDelay);     // the way back begins only now, even if the platform swung on after the delay
            (lastTimeSomeoneWasOnMeRot, lastTimeSomeoneWasOnMePos) = (Transform.Angle, Transform.Position);
        }
        float share = (timeSinceNobodyOnMe - autoCenterDelay) / maxDurationAutoCenter;
        bool isOnItsWay = timeSinceNobodyOnMe - Clock.Delta - autoCenterDelay < maxDurationAutoCenter;
        if (isOnItsWay && lastTimeSomeoneWasOnMeRot != initialRot) Transform.Angle = BlendAngle(lastTimeSomeoneWasOnMeRot, initialRot, share);
        if (autoRecenterIsOnlyRotation || Same(lastTimeSomeoneWasOnMePos, Vector3.Zero)) return;
        if (Vector3.DistanceSquared(initialPos, lastTimeSomeoneWasOnMePos) > HomeToleranceSquared) Transform.Position = Blend(lastTimeSomeoneWasOnMePos, initialPos, share);
    }

    public override void EffectiveFalling()
    {
        Release(Freeze.None);
        CallLater(nameof(Vanish), FallTime);
    }

    public void Vanish() => Destroy(Object);
}
