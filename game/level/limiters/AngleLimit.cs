/// Keeps a body from tilting too far.
public class AngleLimit : Behaviour
{
    public RigidBody myR;                           // if not set, the one on this object
    public float limitAngle = 45;                   // degrees to either side

    public override void OnStart()
    {
        if (myR == null) myR = Get<RigidBody>();
    }

    public override void OnPhysicsStep()
    {
        if (MathF.Abs(myR.Angle) > limitAngle) myR.Angle = Sign(myR.Angle) * limitAngle;
    }
}
