/// Makes the camera forget all that the level has done to it.
public class ResetCameraActivable : Activable
{
    public override void Activate()
    {
        if (PlayerCamera.singleton.Is(out var camera)) camera.InitializeCamera();
    }
}
