// later: lines that the view does not cross.
public class CameraSegmentBlocker : Behaviour
{
    public static Vector3 CheckViewportInSegment(Vector3 nextMove) => nextMove;
}
