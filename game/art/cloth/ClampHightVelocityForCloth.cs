namespace Tavik.Visual;

/// Keeps fast moves from tearing a cloth about: the farther it moves in a frame, the less it feels of the move.
public class ClampHightVelocityForCloth : Behaviour
{
    const float NominalFrameTime = 1 / 60f;     // seconds that count as a frame, whatever the screen's refresh rate

    public Curve slowDownPhysic;                // its input is the units moved in a frame; its value 0 gives `worldAccelerationScaleMin`, 1 gives `worldAccelerationScaleMax`
    public float worldAccelerationScaleMax, worldAccelerationScaleMin;

    Cloth cloth;
    Vector3 lastPosition;

    public override void OnStart() => (cloth, lastPosition) = (Get<Cloth>(), Transform.Position);

    public override void OnFrame()
    {
        if (cloth == null || slowDownPhysic is null || Clock.Delta == 0) return;
        float way = Vector3.Distance(lastPosition, Transform.Position) * NominalFrameTime / Clock.Delta;
        lastPosition = Transform.Position;
        cloth.worldVelocityScale = Blend(worldAccelerationScaleMin, worldAccelerationScaleMax, slowDownPhysic.At(way));
    }
}
