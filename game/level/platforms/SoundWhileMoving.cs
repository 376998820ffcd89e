/// Plays a sound when its body starts to move, and another when it stops.
public class SoundWhileMoving : Behaviour
{
    [AudioEvent] public string start, stop;
    public float leastSpeed = 1;                    // units a second from which it counts as moving

    RigidBody body;
    bool isMoving;

    public override void OnWake() => body = Get<RigidBody>();

    public override void OnPhysicsStep() => SetMoving(body.Velocity.LengthSquared() >= leastSpeed * leastSpeed);

    public override void OnDisabled() => SetMoving(false);

    void SetMoving(bool moves)
    {
        if (moves != isMoving) Audio.Fire(moves ? start : stop, Object);
        isMoving = moves;
    }
}
