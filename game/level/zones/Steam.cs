namespace Tavik.Visual;

/// A cloud of steam that thins out where bellows blow.
public class Steam : UpdateOnVisible
{
    const float ClearingRadius = 34;                // units around the bellows

    public SceneObject vanishingFigure;             // somebody behind the steam; players see him only once: the next time that the steam thins out, he is gone

    SpriteRenderer cloud;
    bool wasSeen;
    Color fullColor;

    public override void StartVisible()
    {
        cloud = Get<SpriteRenderer>();
        fullColor = cloud.color;
    }

    public override void UpdateVisible()
    {
        var clearing = ShaderGlobals.GetVector(FogHoover.fogMaskGlobalName);
        float away = Vector2.Distance(Transform.Position.Flat(), new(clearing.X, clearing.Y));
        float share = clearing.Z <= 0 ? 1 : Math.Clamp((away - ClearingRadius * clearing.Z) / 10, 0, 1);
        cloud.color = fullColor.WithAlpha(fullColor.A * share);
        if (vanishingFigure == null) return;
        if (wasSeen && share == 1) vanishingFigure.Active = false;
        wasSeen |= share < 0.2f;
    }
}
