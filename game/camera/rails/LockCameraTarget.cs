/// A stop on a locked camera's way.
public class LockCameraTarget
{
    [Needed] public Transform target;
    public float speed = 50;                        // of a move by steps; for a timed move, this is its length in seconds
    public float timeToStayIn;                      // seconds; ignored at the last stop
}
