/// Pushes its own body in a direction while it is activated. The force makes up for the drag, so the body settles at the given speed.
public class PlatformMover : Behaviour, IChecked
{
    const float PartingPush = -6;                   // push that brakes the characters on the platform when it stops, as a multiple of its speed

    // Overridden in content/things/Boughs.cs and content/things/Planks.cs.
    public float platformMover_speed = 5;           // units a second
    public Vector2 platformMover_direction;         // a longer vector makes it faster
    public bool activated;

    protected RigidBody selfRigidbody;
    protected IRegisterControllers applySimilarForces;

    public virtual IEnumerable<Mistake> SetupMistakes() => this.Needs<RigidBody>();

    public override void OnStart()
    {
        selfRigidbody = Get<RigidBody>();
        applySimilarForces = Get<IRegisterControllers>();
    }

    public override void OnPhysicsStep()
    {
        if (activated) AddForceToPlatform(platformMover_direction * platformMover_speed);
    }

    public virtual void AddForceToPlatform(Vector2 force)
    {
        if (selfRigidbody != null) selfRigidbody.AddForce(force * selfRigidbody.Mass * selfRigidbody.Drag);
    }

    public void ActivatePlatformMover() => activated = true;

    /// Brakes the characters on it too, or they would slide on. This isn't needed if the platform grips them.
    public void DeactivatePlatformMover()
    {
        activated = false;
        if (this is not UnstablePlatform && !IsMissing(applySimilarForces) && !(applySimilarForces is ApplySimilarForces carrier && carrier.preventsSlipping))
            applySimilarForces.AddForceToAll(PartingPush * platformMover_direction * platformMover_speed);
    }
}
