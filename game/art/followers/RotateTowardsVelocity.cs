/// Turns an object until it points in the direction in which a body moves.
public class RotateTowardsVelocity : Behaviour
{
    public RigidBody toCheck;                   // this object's own when left empty
    public Transform toRotate;
    public float rotateSpeed;                   // how quickly it turns

    public override void OnStart()
    {
        if (toCheck == null) toCheck = Get<RigidBody>();
    }

    public override void OnFrame()
    {
        if (toCheck == null || toRotate == null || Same(toCheck.Velocity, Vector2.Zero)) return;
        toRotate.Rotation = Quaternion.Lerp(toRotate.Rotation, Angles.PlaneRotation(Angles.OfDirection(toCheck.Velocity)), float.Min(1, Clock.Delta * rotateSpeed));
    }
}
