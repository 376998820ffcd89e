/// Limits a body's speed in all directions.
public class MaxVelocity : Behaviour
{
    public float maxVelocity = 50;                  // units a second
    public RigidBody myRigid;                       // if not set, the nearest one above this object

    public override void OnStart()
    {
        if (myRigid == null) myRigid = GetAbove<RigidBody>();
    }

    public override void OnPhysicsStep()
    {
        if (myRigid.Velocity.LengthSquared() > maxVelocity * maxVelocity) myRigid.Velocity = Unit(myRigid.Velocity) * maxVelocity;
    }
}
