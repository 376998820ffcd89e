/// Puts the camera back to normal: ends cutscenes, shakes, zooms and everything else that the level has done to its view.
public class ResetCameraActivable : Activable
{
    public override void Activate()
    {
        if (PlayerCamera.singleton.Is(out var camera)) camera.InitializeCamera();
    }
}
