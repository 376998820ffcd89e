/// A board on somebody who is steered, for his friends to stand on. It goes at his own speed, so that they are taken along.
public class Shoulders : Behaviour
{
    const float Catches = 0.3f;                                 // share of what it lacks, in a step

    public AI2DController bearer;
    public Vector2 place;                                       // from his feet; units

    RigidBody body;

    public override void OnWake() => body = Get<RigidBody>();

    public override void OnPhysicsStep() => body.Velocity = bearer.RigidB2D.Velocity + (bearer.RigidB2D.Position + place - body.Position) * (Catches / Clock.Step);
}
