/// A shot that doesn't fly: it runs along the ground, in the direction in which it was sent.
public class RunsAlongGround : Behaviour
{
    public float speed = 26;                                    // units a second

    float direction;                                            // 1 to the right, -1 to the left; 0 until it is on its way
    RigidBody body;

    public override void OnWake() => body = Get<RigidBody>();
    public override void OnEnabled() => direction = 0;

    public override void OnPhysicsStep()
    {
        if (direction == 0)
        {
            direction = Sign(Transform.Right.X);
            (Transform.Rotation, Transform.LocalScale) = (Quaternion.Identity, Transform.LocalScale with { X = direction * float.Abs(Transform.LocalScale.X) });
        }
        body.Velocity = new(direction * speed, 0);
    }
}
