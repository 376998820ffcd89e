/// Tilts an object while another one rises or falls.
public class LookAtVelocity : Behaviour
{
    const float NominalFrameTime = 1 / 60f;     // seconds that count as a frame, whatever the screen's refresh rate

    public Transform velocityReference, rotator;
    public float rotatePower = 1;               // degrees for each unit that `velocityReference` rises or falls in a frame

    float lastPosition;

    public override void OnStart()
    {
        if (velocityReference != null) lastPosition = velocityReference.Position.Y;
    }

    public override void OnFrame()
    {
        if (velocityReference == null || rotator == null || Clock.Delta == 0) return;
        float height = velocityReference.Position.Y;
        rotator.Angle = (height - lastPosition) * NominalFrameTime / Clock.Delta * rotatePower;
        lastPosition = height;
    }
}
