// later: frames that the view stays in.
public class CameraFrame : Behaviour
{
    public static int activeFrameCount;

    /// The movement that the frames let the camera make.
    public static Vector3 CheckViewportInFrame(Vector3 nextMove) => nextMove;
}
