/// Keeps a hanging body swinging: after each turning point, it is pushed until it passes the middle.
public class PendulumForce2D : Behaviour, PrefabPool.IPooled
{
    public float power;
    public Transform addForceAtPosition;            // if not set, the force acts on the body's middle

    RigidBody r2D;
    float centerX;
    bool isPositiveVelocityLast, addForce;

    public override void OnStart() => (r2D, centerX) = (Get<RigidBody>(), Transform.Position.X);

    public void OnInstantiate() => centerX = Transform.Position.X;
    public void OnRelease() { }

    public override void OnPhysicsStep()
    {
        bool goesRight = r2D.Velocity.X >= 0;
        float side = goesRight ? 1 : -1;
        addForce = (addForce || goesRight != isPositiveVelocityLast) && side * (centerX - r2D.Position.X) > 0;
        isPositiveVelocityLast = goesRight;
        if (!addForce) return;
        if (addForceAtPosition != null) r2D.AddForceAt(new(side * power, 0), addForceAtPosition.Position.Flat());
        else r2D.AddForce(new(side * power, 0));
    }
}
