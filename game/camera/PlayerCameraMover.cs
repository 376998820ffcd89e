/// Lets the camera take its movement in physics steps too.
public class PlayerCameraMover : Behaviour
{
    public override void OnPhysicsStep()
    {
        if (PlayerCamera.singleton is var camera && camera != null) camera.ApplyCurrentFrameForces();
    }
}
