/// Spins the drawing of a loose thing in flight. The faster the thing flies, the faster the drawing spins. The body itself doesn't turn.
public class Tumbles : Behaviour
{
    const float MinFlightSpeed = 12;                // units a second from which it spins

    public float degreesPerUnit = 20;

    RigidBody body;

    public override void OnWake() => body = GetAbove<RigidBody>();

    public override void OnFrame()
    {
        var velocity = body.Velocity;
        if (velocity.Length() > MinFlightSpeed) Transform.LocalAngle -= Sign(velocity.X) * velocity.Length() * degreesPerUnit * Clock.Delta;
    }
}
