namespace Tavik.Visual;

/// A cloth that a hero wears. It shows and fades with the hero, and a `BoneFollower` holds it in place.
public class Cape : Behaviour, INeedController
{
    public float keepsBack = 16;                // units a second squared; blows the cloth back behind the hero

    ClothVerlet cloth;
    Breeze wind;
    Renderer drawing;
    MeshRenderer figure;

    public override void OnWake() => (cloth, wind, drawing) = (GetBelow<ClothVerlet>(true), GetBelow<Breeze>(true), GetBelow<MeshRenderer>(true));

    public void SetNeededControlled(CustomBehavior c) => figure = c.graphics != null ? c.graphics.Get<MeshRenderer>() : null;

    public override void OnLateFrame()
    {
        if (figure == null) return;
        drawing.Enabled = figure.IsOnAndActive;
        if (wind != null) wind.still.X = -Sign(Transform.WorldScale.X) * keepsBack;
        var seen = figure.color.WithAlpha(figure.Opacity);
        if (cloth.myColor != seen) cloth.myColor = seen;
    }
}
