namespace Tavik.Visual;

/// A surface that mirrors what lies above it. It tells its material where on the screen the mirror image begins.
public class MirrorMaterial : Behaviour
{
    static readonly int horizonLevelId = Shader.PropertyId("_horizonLevel"), strength = Shader.PropertyId("_MirrorStrength");

    public float horizonOffset;             // units above this object
    public float fineTweak, offsetTwo = 2;
    public float bias, weigh = 1;           // the horizon's height on the screen is multiplied by `weigh`, then `bias` is added

    [NotStored] Material mat;
    [NotStored] float _horizon;

    public override void OnLateFrame()
    {
        if (mat == null)
        {
            if (!Get<Renderer>().Is(out var shown))
            {
                TavikDebug.DebugLogError("No renderer attached to mirror! ", this);
                return;
            }
            mat = shown.Material;
        }
        if (ArtSettingManager.PlayGroundCamera is not { } camera) return;
        var edge = new Vector3(0, Transform.Position.Y + horizonOffset, Transform.Position.Z);
        _horizon = camera.WorldToView(edge).Y * weigh + bias;
        mat.Set(horizonLevelId, _horizon);
        mat.Set(strength, GraphicsQuality.HasMirrors ? 1f : 0);
    }
}
