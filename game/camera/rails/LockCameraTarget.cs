/// A stop on a locked camera's way.
public class LockCameraTarget
{
    [Needed] public Transform target;
    public float speed = 50;                        // speed of the move to this stop; if the move is timed, its length in seconds instead
    public float timeToStayIn;                      // seconds; ignored at the last stop
}
