/// A board on somebody who is steered, for his friends to stand on. It goes where his bone goes, at its true speed, so that they are taken along.
public class Shoulders : Behaviour
{
    public Transform on;                                        // tied to the bone

    RigidBody body;

    public override void OnWake() => body = Get<RigidBody>();

    public override void OnPhysicsStep() => body.Velocity = (on.Position.Flat() - body.Position) / Clock.Step;
}
