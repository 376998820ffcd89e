static class Riders
{
    /// Pushes every rider with the force that keeps up this speed against the rider's own drag.
    public static void AddSpeed(this List<Custom2DController> riders, Vector2 speed)
    {
        foreach (var rider in riders)
            if (rider != null) rider.AddForceToRigidBody(speed * rider.RigidB2D.Mass * rider.RigidB2D.Drag, false);
    }
}
