/// A platform on top of an enemy that a hero steers, for friends to stand on. It moves at the enemy's own speed, so that they are carried along.
public class ShoulderPlatform : Behaviour
{
    const float CatchUpRate = 0.3f;                             // share of the gap that it closes in a physics step

    public AI2DController bearer;
    public Vector2 place;                                       // units from the bearer's feet

    RigidBody body;

    public override void OnWake() => body = Get<RigidBody>();

    public override void OnPhysicsStep() => body.Velocity = bearer.RigidB2D.Velocity + (bearer.RigidB2D.Position + place - body.Position) * (CatchUpRate / Clock.Step);
}
