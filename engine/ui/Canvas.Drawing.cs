namespace Brondelix.Engine;

public sealed partial class Canvas
{
    internal override void Draw(Painter painter)
    {
        float alpha = Transform.Parent is { } above ? CanvasGroup.AlphaOf(above.Object) : 1;
        float pixelsPerUnit = Root is { kind: CanvasKind.InWorld } ? PixelsPerUnitAt(Transform) : Root.Scale;
        DrawBelow(Transform, alpha, pixelsPerUnit, painter);
        painter.Strength = 1;
    }

    void DrawBelow(Transform at, float alpha, float pixelsPerUnit, Painter painter)
    {
        var components = at.Object.components;
        foreach (var component in components)
        {
            if (!component.IsOn) continue;
            if (component is CanvasGroup group) alpha = (group.ignoresAbove ? 1 : alpha) * Math.Clamp(group.alpha, 0, 1);
            else if (component is Canvas && component != this) return;      // it draws itself
        }
        if (alpha <= 0) return;
        if (at != Transform) pixelsPerUnit *= MathF.Abs(at.LocalScale.Y);
        foreach (var component in components)
        {
            if (component is not Renderer { IsOn: true } renderer || component == this) continue;
            painter.Strength = alpha;
            if (renderer is Graphic graphic) graphic.Paint(painter, pixelsPerUnit);
            else renderer.Draw(painter);
        }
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
