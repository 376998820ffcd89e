/// A loose thing that heroes lift and throw.
public class Grabbable : Behaviour
{
    const float ThrowerSafeTime = 0.25f;                        // seconds after a throw until it can hit the thrower

    public bool canBeGrabbed = true;
    // Overridden in content/things/grabs/Props.cs.
    public float impulseForceRatio = 1;
    public Collider[] toDisableOnGrab = [];                     // colliders that don't touch the hero who carries it
    public RigidBody myRigid;

    public Custom2DController lastGrabController { get; set; }  // in spite of the name, the hero who carries the thing now; null if nobody does

    float? lastGravity;                                         // gravity before it was lifted; null if nobody carries it

    public override void OnEnabled() => GrabbableManager.AddGrabbable(this);

    public override void OnDisabled()
    {
        GrabbableManager.RemoveGrabbable(this);
        Release();
    }

    public void Grab(Custom2DController grabber)
    {
        lastGravity ??= myRigid.GravityScale;
        myRigid.GravityScale = 0;
        (lastGrabController, canBeGrabbed) = (grabber, false);
        EnableCols(false);
    }

    /// A carried thing must not gather speed. If its carrier vanishes, it is released.
    public override void OnPhysicsStep()
    {
        if (lastGravity is null) return;
        if (lastGrabController == null || lastGrabController.IsNull()) Release();
        else (myRigid.Velocity, myRigid.AngularVelocity) = (Vector2.Zero, 0);
    }

    public void Throw(Vector2 direction)
    {
        Release();
        TavikUtility.RunAfterOneFixedFrame(() =>
        {
            if (this == null) return;
            var tuning = GlobalGameParam.singleton;
            Run(TavikAnimation.ApplyForce(myRigid, Unit(direction) * (impulseForceRatio * tuning.thrownBaseForce * myRigid.Mass), tuning.thrownBaseDuration));
        });
    }

    public void Release()
    {
        if (lastGravity is not { } gravity) return;
        var grabber = lastGrabController;
        TavikUtility.RunAfter(() => { if (this != null && lastGrabController != grabber) SetCollision(grabber, true); }, ThrowerSafeTime);
        (myRigid.GravityScale, lastGravity) = (gravity, null);
        (lastGrabController, canBeGrabbed) = (null, true);
    }

    public void LeaveStateOnCol() => Release();

    public void EnableCols(bool enable) => SetCollision(lastGrabController, enable);

    void SetCollision(Custom2DController character, bool meets)
    {
        if (character == null) return;
        foreach (var body in character.PhysicColComp) TavikGameObject.IgnoreCollisionBetweenColliders(toDisableOnGrab, body, !meets);
    }
}
