/// A stop on a locked camera's way.
public class LockCameraTarget
{
    [Needed] public Transform target;
    public float speed = 50;                        // of a physical move; a timed one takes that many seconds
    public float timeToStayIn;                      // seconds, unless it is the last
}
