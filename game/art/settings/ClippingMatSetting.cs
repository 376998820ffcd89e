namespace Tavik.Visual;

/// Cuts a sprite off above a line.
public class ClippingMatSetting : Behaviour
{
    static readonly int clipHeightId = Shader.PropertyId("_yClip");

    public Transform clipping;                      // the sprite is cut off above the height of this object

    public override void OnStart()
    {
        try
        {
            var material = GlobalEditorParam.instance.clippingMaterial;
            if (!Get<SpriteRenderer>().Is(out var sprite) || material == null || clipping == null) return;
            sprite.SharedMaterial = material;
            if (sprite.Material.Has(clipHeightId)) sprite.Material.Set(clipHeightId, clipping.Position.Y);
        }
        catch (Exception error)
        {
            TavikDebug.LogArtSettings($"Error in ClippingMatSetting in {Name} clipping : {clipping}   {error.Message}{error.StackTrace}", this);
        }
    }
}
