/// Turns a thing's upper end the way it flies, and keeps it so when it stops. It is hidden until it knows the way.
public class RotateForwardVelocityStay : Behaviour
{
    const int waitToShow = 1;                   // frames
    const float FrameTime = 1 / 60f;            // counts as one frame, however quick the screen is

    public float rotationDrag;                  // how readily: for each unit in a frame, a second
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
        Transform.Rotation = Quaternion.Slerp(Transform.Rotation, Angles.Flat(Angles.OfDirection(way) - 90), float.Min(1, FrameTime * way.Length() * rotationDrag));
    }
}
