/// Follows the position of a rigid body.
public class FollowRigidbody : Behaviour
{
    public RigidBody toFollow;
    public bool followTransform;            // where the body is drawn, not where it is in the physics
    public Vector3 offset;

    public override void OnFrame()
    {
        if (toFollow != null) Transform.Position = (followTransform ? toFollow.Transform.Position : toFollow.Position.WithZ(0)) + offset;
    }
}
