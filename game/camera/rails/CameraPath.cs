/// The way that a level's camera takes: who is farthest along it leads.
public class CameraPath : PlayerPath
{
    public enum CameraPathMode { Farthest = 0, ClosestToFarthestPoint = 1 }

    static CameraPath current;

    public static bool UseCameraPath { get; set; } = true;
    public static CameraPathMode CurrentCameraPathMode { get; set; }

    /// The first one in the scene, unless another was set.
    public static CameraPath CurrentCameraPath
    {
        get
        {
            if (current == null) current = Scenes.FindFirst<CameraPath>();
            return current;
        }
        set => current = value;
    }

    public static void SetNewCameraPath(CameraPath path) => (UseCameraPath, current) = (true, path);
    public static void SetNewCameraPathMode(CameraPathMode mode) => CurrentCameraPathMode = mode;

    public override void OnWake()
    {
        base.OnWake();
        if (startActive) current = this;
    }
}
