namespace Tavik.Visual;

/// A cloth that a hero wears. It shows and fades with the hero, and a `BoneFollower` holds it in place.
public class Cape : Behaviour, INeedController
{
    public float backwardPull = 16;             // units a second squared; blows the cloth back behind the hero

    ClothVerlet cloth;
    Breeze wind;
    Renderer clothRenderer;
    MeshRenderer heroRenderer;

    public override void OnWake() => (cloth, wind, clothRenderer) = (GetBelow<ClothVerlet>(true), GetBelow<Breeze>(true), GetBelow<MeshRenderer>(true));

    public void SetNeededControlled(CustomBehavior c) => heroRenderer = c.graphics != null ? c.graphics.Get<MeshRenderer>() : null;

    public override void OnLateFrame()
    {
        if (heroRenderer == null) return;
        clothRenderer.Enabled = heroRenderer.IsOnAndActive;
        if (wind != null) wind.steadyPull.X = -Sign(Transform.WorldScale.X) * backwardPull;
        var seen = heroRenderer.color.WithAlpha(heroRenderer.Opacity);
        if (cloth.myColor != seen) cloth.myColor = seen;
    }
}
