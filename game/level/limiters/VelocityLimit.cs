/// Keeps a body's speed within limits, for each direction by itself. Units a second.
public class VelocityLimit : Behaviour
{
    public RigidBody myR;                           // if not set, the one on this object
    public bool yMax, yMin, xMax, xMin;
    public float yVelMax = 5, yVelMin = -5, xVelMax = 5, xVelMin = -5;

    public override void OnStart()
    {
        if (myR == null) myR = Get<RigidBody>();
    }

    public override void OnPhysicsStep()
    {
        var speed = myR.Velocity;
        if (yMax) speed.Y = MathF.Min(speed.Y, yVelMax);
        if (yMin) speed.Y = MathF.Max(speed.Y, yVelMin);
        if (xMax) speed.X = MathF.Min(speed.X, xVelMax);
        if (xMin) speed.X = MathF.Max(speed.X, xVelMin);
        if (!Same(speed, myR.Velocity)) myR.Velocity = speed;
    }
}
