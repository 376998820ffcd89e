/// Points an object's top the way it flies, and keeps it like that when it stops. The object is hidden for its first frame.
public class RotateForwardVelocityStay : Behaviour
{
    const int waitToShow = 1;                   // frames
    const float NominalFrameTime = 1 / 60f;     // seconds that count as a frame, whatever the screen's refresh rate

    public float rotationDrag;                  // how quickly it turns for each unit moved
    public Renderer rd;

    Vector2 lastPosition;
    int frameCount;

    public override void OnEnabled()
    {
        (frameCount, lastPosition) = (0, Transform.Position.Flat());
        if (rd != null) rd.Enabled = false;
    }

    public override void OnFrame()
    {
        if (frameCount < waitToShow) frameCount++;
        else if (rd != null) rd.Enabled = true;
        var way = Transform.Position.Flat() - lastPosition;
        lastPosition = Transform.Position.Flat();
        if (Same(way, Vector2.Zero)) return;
        Transform.Rotation = Quaternion.Slerp(Transform.Rotation, Angles.PlaneRotation(Angles.OfDirection(way) - 90), float.Min(1, NominalFrameTime * way.Length() * rotationDrag));
    }
}
