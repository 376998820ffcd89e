/// Lets a level stop the camera from following a cinematic's target.
public class CinematicAction : Activable
{
    public enum CinematicActionType { StopFollowCameraTarget = 0 }

    public CinematicActionType type;

    public override void Activate()
    {
        if (type == CinematicActionType.StopFollowCameraTarget && PlayerCamera.singleton.Is(out var camera)) camera.StopCineCoroutines(false);
    }
}
