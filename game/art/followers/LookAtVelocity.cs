/// Tilts a thing as another rises or falls.
public class LookAtVelocity : Behaviour
{
    const float FrameTime = 1 / 60f;            // counts as one frame, however quick the screen is

    public Transform velocityReference, rotator;
    public float rotatePower = 1;               // degrees for each unit in a frame

    float lastPosition;

    public override void OnStart()
    {
        if (velocityReference != null) lastPosition = velocityReference.Position.Y;
    }

    public override void OnFrame()
    {
        if (velocityReference == null || rotator == null || Clock.Delta == 0) return;
        float height = velocityReference.Position.Y;
        rotator.Angle = (height - lastPosition) * FrameTime / Clock.Delta * rotatePower;
        lastPosition = height;
    }
}
