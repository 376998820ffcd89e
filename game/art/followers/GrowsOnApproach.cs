/// A thing in the distance that grows as the camera comes closer along the level. Its foot stays on the ground.
public class GrowsOnApproach : Behaviour
{
    // Overridden in the levels where heroes walk towards something.
    public float from, to;                              // x of the camera at which the thing begins to grow, and at which it stops
    public float startScale = 0.7f, endScale = 1.2f;    // the thing's size at these two places, as a share of its normal size
    public float heightAboveFoot;                       // units from the thing's middle down to its foot

    Vector3 home, size;
    float shownScale;

    public override void OnStart() => (home, size) = (Transform.LocalPosition, Transform.LocalScale);

    public override void OnLateFrame()
    {
        if (Camera.Main is not { } camera) return;
        float now = Blend(startScale, endScale, Math.Clamp((camera.Transform.Position.X - from) / (to - from), 0, 1));
        if (now == shownScale) return;
        shownScale = now;
        Transform.LocalScale = size * now;
        Transform.LocalPosition = home + Vector3.UnitY * (heightAboveFoot * (now - 1));
    }
}
