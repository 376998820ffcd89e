namespace Tavik.Visual;

/// A cloth that a hero wears: seen as he is, and faded with him. He hangs it up by its `BoneFollower`.
public class Cape : Behaviour, INeedController
{
    ClothVerlet cloth;
    Renderer drawing;
    MeshRenderer figure;

    public override void OnWake() => (cloth, drawing) = (GetBelow<ClothVerlet>(true), GetBelow<MeshRenderer>(true));

    public void SetNeededControlled(CustomBehavior c) => figure = c.graphics != null ? c.graphics.Get<MeshRenderer>() : null;

    public override void OnLateFrame()
    {
        if (figure == null) return;
        drawing.Enabled = figure.IsOnAndActive;
        var seen = figure.color.WithAlpha(figure.Opacity);
        if (cloth.myColor != seen) cloth.myColor = seen;
    }
}
