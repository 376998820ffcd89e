/// Lets physics take over bodies that an animator has moved until then. Level logic and animation clips call it.
public class ToggleIsKinematic : Behaviour
{
    public List<RigidBody> rigidBodies = new();
    public Vector2 addForce;
    public float delayToAutoBackKinematic;          // seconds until the bodies stop moving; never if 0 or less

    public void EnablePhysic()
    {
        if (Get<Animator>().Is(out var animator)) animator.Enabled = false;
        foreach (var body in rigidBodies.RemoveNull())
        {
            body.Kind = BodyKind.Dynamic;
            body.AddForce(addForce);
        }
        if (delayToAutoBackKinematic > 0) CallLater(nameof(DisablePhysic), delayToAutoBackKinematic);
    }

    public void DisablePhysic()
    {
        foreach (var body in rigidBodies.RemoveNull()) body.Simulated = false;
    }
}
