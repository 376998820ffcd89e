/// Keeps a body from going too fast, whichever way it goes.
public class MaxVelocity : Behaviour
{
    public float maxVelocity = 50;                  // units a second
    public RigidBody myRigid;                       // the nearest above unless set

    public override void OnStart()
    {
        if (myRigid == null) myRigid = GetAbove<RigidBody>();
    }

    public override void OnPhysicsStep()
    {
        if (myRigid.Velocity.LengthSquared() > maxVelocity * maxVelocity) myRigid.Velocity = Unit(myRigid.Velocity) * maxVelocity;
    }
}
