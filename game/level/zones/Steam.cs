namespace Tavik.Visual;

/// A cloud of steam, which makes room where bellows have blown.
public class Steam : UpdateOnVisible
{
    const float Clears = 34;                        // units around the bellows

    SpriteRenderer cloud;
    Color thick;

    public override void StartVisible()
    {
        cloud = Get<SpriteRenderer>();
        thick = cloud.color;
    }

    public override void UpdateVisible()
    {
        var clearing = GlobalValues.GetVector(FogHoover.fogMaskGlobalName);
        float away = Vector2.Distance(Transform.Position.Flat(), new(clearing.X, clearing.Y));
        float share = clearing.Z <= 0 ? 1 : Math.Clamp((away - Clears * clearing.Z) / 10, 0, 1);
        cloud.color = thick.WithAlpha(thick.A * share);
    }
}
