// later: the way that a level's camera takes.
public class CameraPath : Behaviour
{
    public enum CameraPathMode { Farthest = 0, ClosestToFarthestPoint = 1 }

    public static CameraPath CurrentCameraPath { get; set; }
    public static CameraPathMode CurrentCameraPathMode { get; set; }
}
