namespace Tavik.Visual;

/// A round zone with a look of its own, which blends into its surroundings towards the rim.
public class ArtSettingSphere : Behaviour
{
    public ArtSetting artsetting;
    public float main = 100, blend = 100;           // units: radius in which the look shows fully; width of the ring around it, where the look fades
    public float intensity = 1;
    public bool disableAutoNaming;

    [NotStored] public CircleCollider circle2D;
    [NotStored] public Vector2 position2D;

    float blendInv, scale = 1, scaleInv = 1;

    public override void OnStart()
    {
        circle2D = Object.GetOrAdd<CircleCollider>();
        circle2D.IsTrigger = true;
        Object.Layer = Layers.ArtSetting;
        SynchornizeCollider();
    }

    public override void OnEnabled() => SwitchCircle(true);
    public override void OnDisabled() => SwitchCircle(false);

    void SwitchCircle(bool on)
    {
        if (circle2D != null) circle2D.Enabled = on;
    }

    /// Call it after a change of size.
    public void SynchornizeCollider()
    {
        if (circle2D == null) return;
        scale = MathF.Max(Transform.LocalScale.X, Transform.LocalScale.Y);
        scaleInv = 1 / scale;
        (main, blend) = (MathF.Max(main, 1), MathF.Max(blend, 1));
        circle2D.Enabled = intensity != 0 && Enabled;
        circle2D.radius = main + blend;
        blendInv = 1 / blend;
    }

    public float GetIntensity(float hit_x, float hit_y)
    {
        position2D = Transform.Position.Flat();
        float beyond = Vector2.Distance(position2D, new(hit_x, hit_y)) * scaleInv - main;
        return TavikGeometry.SmoothStep(intensity, 0, MathF.Max(0, beyond) * blendInv);
    }
}
