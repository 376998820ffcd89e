namespace Tavik.Visual;

/// Keeps a cloth from being torn about by whoever moves fast: the farther it goes in a frame, the less the cloth feels of it.
public class ClampHightVelocityForCloth : Behaviour
{
    const float FrameTime = 1 / 60f;            // counts as one frame, however quick the screen is

    public Curve slowDownPhysic;                // 0 to 1, by units in a frame
    public float worldAccelerationScaleMax, worldAccelerationScaleMin;

    Cloth cloth;
    Vector3 lastPosition;

    public override void OnStart() => (cloth, lastPosition) = (Get<Cloth>(), Transform.Position);

    public override void OnFrame()
    {
        if (cloth == null || slowDownPhysic is null || Clock.Delta == 0) return;
        float way = Vector3.Distance(lastPosition, Transform.Position) * FrameTime / Clock.Delta;
        lastPosition = Transform.Position;
        cloth.worldVelocityScale = Blend(worldAccelerationScaleMin, worldAccelerationScaleMax, slowDownPhysic.At(way));
    }
}
