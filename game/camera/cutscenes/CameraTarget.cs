/// A cutscene's camera, and its field of view when a blend began.
public class CameraTarget
{
    public Transform transform;
    public float fieldOfView;
}
