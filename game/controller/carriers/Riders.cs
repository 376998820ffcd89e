static class Riders
{
    /// Pushes every rider by what holds that speed against its own drag.
    public static void AddSpeed(this List<Custom2DController> riders, Vector2 speed)
    {
        foreach (var rider in riders)
            if (rider != null) rider.AddForceToRigidBody(speed * rider.RigidB2D.Mass * rider.RigidB2D.Drag, false);
    }
}
