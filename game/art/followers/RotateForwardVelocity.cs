namespace Tavik.Visual;

/// Tilts a thing the way it flies, never upside down. The slower it is, the more level it lies.
public class RotateForwardVelocity : Behaviour
{
    const float NominalFrameTime = 1 / 60f;     // seconds that count as a frame, whatever the screen's refresh rate

    public float velocityMul;                   // at a speed of 1 / `velocityMul` units a frame or more, the thing points exactly the way it flies

    Vector2 lastPosition;
    float lastZrot;

    public override void OnStart() => lastPosition = Transform.Position.Flat();

    public override void OnFrame()
    {
        if (Clock.Delta == 0) return;
        var way = Transform.Position.Flat() - lastPosition;
        float velocity = float.Min(1, way.Length() * NominalFrameTime / Clock.Delta * velocityMul);
        float angle = Blend(lastZrot, Angles.OfDirection(way), velocity) * velocity;
        if (angle > 90) angle = 180 - angle;
        else if (angle < -90) angle = -180 - angle;
        Transform.Angle = lastZrot = angle;
        lastPosition = Transform.Position.Flat();
    }
}
