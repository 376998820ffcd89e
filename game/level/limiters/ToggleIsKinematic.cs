/// Lets go of bodies that its animator has moved until then. Level logic and clips call it.
public class ToggleIsKinematic : Behaviour
{
    public List<RigidBody> rigidBodies = new();
    public Vector2 addForce;
    public float delayToAutoBackKinematic;          // seconds; above 0 they come to a stop then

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
