/// Applies the camera's pending movement in physics steps too.
public class PlayerCameraMover : Behaviour
{
    public override void OnPhysicsStep()
    {
        if (PlayerCamera.singleton.Is(out var camera)) camera.ApplyCurrentFrameForces();
    }
}
