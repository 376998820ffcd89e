/// Sounds when its body gets going, and when it comes to rest.
public class SoundWhileMoving : Behaviour
{
    [AudioEvent] public string start, stop;
    public float leastSpeed = 1;                    // units a second

    RigidBody body;
    bool isMoving;

    public override void OnWake() => body = Get<RigidBody>();

    public override void OnPhysicsStep() => Note(body.Velocity.LengthSquared() >= leastSpeed * leastSpeed);

    public override void OnDisabled() => Note(false);

    void Note(bool moves)
    {
        if (moves != isMoving) Audio.Fire(moves ? start : stop, Object);
        isMoving = moves;
    }
}
