namespace Brondelix.Engine;

public sealed partial class Canvas
{
    internal override void Draw(Painter painter)
    {
        float alpha = Transform.Parent is { } above ? CanvasGroup.AlphaOf(above.Object) : 1;
        float pixelsPerUnit = Root is { kind: CanvasKind.InWorld } ? PixelsPerUnitAt(Transform) : Root.Scale;
        DrawBelow(Transform, alpha, pixelsPerUnit, painter);
    }

    void DrawBelow(Transform at, float alpha, float pixelsPerUnit, Painter painter)
    {
        Graphic? graphic = null;
        foreach (var component in at.Object.components)
        {
            if (!component.IsOn) continue;
            if (component is CanvasGroup group) alpha = (group.ignoresAbove ? 1 : alpha) * Math.Clamp(group.alpha, 0, 1);
            else if (component is Graphic found) graphic = found;
            else if (component is Canvas && component != this) return;      // it draws itself
        }
        if (alpha <= 0) return;
        var size = at.LocalScale;
        if (at != Transform) pixelsPerUnit *= MathF.Abs(size.Y);
        if (graphic != null) graphic.PaintOnCanvas(painter, alpha, pixelsPerUnit);
        foreach (var child in at)
            if (child.Object.Active) DrawBelow(child, alpha, pixelsPerUnit, painter);
    }

    /// How large the main camera shows a unit of something in the world.
    internal static float PixelsPerUnitAt(Transform shown)
    {
        if (Camera.Main is not { } camera) return Screen.Height / 10f;
        float distance = MathF.Max(camera.WorldToView(shown.Position).Z, camera.near);
        return camera.PixelSize.Y / (2 * camera.HalfSizeAt(distance).Y) * shown.WorldScale.Y;
    }
}
