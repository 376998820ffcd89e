/// The drawing of a loose thing turns over, the faster it flies. Its body knows nothing of it.
public class Tumbles : Behaviour
{
    const float Flying = 12;                        // units a second

    public float degreesPerUnit = 20;

    RigidBody body;

    public override void OnWake() => body = GetAbove<RigidBody>();

    public override void OnFrame()
    {
        var velocity = body.Velocity;
        if (velocity.Length() > Flying) Transform.LocalAngle -= Sign(velocity.X) * velocity.Length() * degreesPerUnit * Clock.Delta;
    }
}
