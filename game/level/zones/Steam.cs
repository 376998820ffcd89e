namespace Tavik.Visual;

/// A cloud of steam that thins out where bellows blow.
public class Steam : UpdateOnVisible
{
    const float Clears = 34;                        // units around the bellows

    public SceneObject guest;                       // somebody behind the steam, who has gone once he has been seen

    SpriteRenderer cloud;
    bool wasSeen;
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
        if (guest == null) return;
        if (wasSeen && share == 1) guest.Active = false;
        wasSeen |= share < 0.2f;
    }
}
