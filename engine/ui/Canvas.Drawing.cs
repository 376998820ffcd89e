namespace Brondelix.Engine;

public sealed partial class Canvas
{
    /// What the parents of an object pass down while it is drawn.
    /// Far from the world's centre, rounding moves every position by up to a good part of a pixel, and the image would tremble.
    /// So `ExactOffset` measures each position from `Origin`, a point near the canvas. Such small numbers are exact,
    /// and the painter uses them to undo the rounding.
    record struct InheritedState(float Alpha, float PixelsPerUnit, Rect? Clip, Vector3 Origin, Vector3 ExactOffset);

    internal override void Draw(Painter painter)
    {
        var root = Root;
        float alpha = Transform.Parent is { } parent ? CanvasGroup.AlphaOf(parent.Object) : 1;
        float pixelsPerUnit = root.kind == CanvasKind.InWorld ? PixelsPerUnitAt(Transform) : root.Scale;
        if (ViewingCamera is { } eye && eye.target == null) pixelsPerUnit *= Screen.RenderScale;        // the camera's picture may have fewer pixels than the window
        var (origin, way) = root.HasCamera ? (root.camera!.Transform.Position, root.camera.Transform.Forward * root.distance) : (root.Transform.Position, default);
        for (var at = Transform; at != root.Transform; at = at.Parent!) way += at.Parent!.VectorToWorld(at.LocalPosition);
        DrawBelow(Transform, new(alpha, pixelsPerUnit, null, origin, way), painter);
        (painter.Opacity, painter.RoundingCorrection) = (1, default);
    }

    void DrawBelow(Transform at, InheritedState above, Painter painter)
    {
        var components = at.Object.components;
        Mask? mask = null;
        foreach (var component in components)
        {
            if (!component.IsOn) continue;
            if (component is CanvasGroup group) above.Alpha = (group.ignoresParentGroups ? 1 : above.Alpha) * Math.Clamp(group.alpha, 0, 1);
            else if (component is Mask found) mask = found;
            else if (component is Canvas && !ReferenceEquals(component, this)) return;      // another canvas draws itself
        }
        if (above.Alpha <= 0) return;
        if (!ReferenceEquals(at, Transform)) above.PixelsPerUnit *= MathF.Abs(at.LocalScale.Y);
        (painter.Opacity, painter.RoundingCorrection) = (above.Alpha, above.ExactOffset - (at.Position - above.Origin));
        foreach (var component in components)
        {
            if (component is Graphic { IsOn: true } graphic) graphic.Paint(painter, above.PixelsPerUnit);
            else if (component is Renderer { IsOn: true } renderer and not Canvas) renderer.Draw(painter);
        }

        var outer = above.Clip;
        if (mask != null) painter.Clip(above.Clip = outer is { } limit ? mask.PixelsOn(this).Intersect(limit) : mask.PixelsOn(this));
        foreach (var child in at)
            if (child.Object.Active) DrawBelow(child, above with { ExactOffset = above.ExactOffset + at.VectorToWorld(child.LocalPosition) }, painter);
        if (mask != null) painter.Clip(outer);
    }

    /// Returns how many screen pixels the main camera gives a unit at this place in the world.
    internal static float PixelsPerUnitAt(Transform shown)
    {
        if (Camera.Main is not { } camera) return Screen.Height / 10f;
        float distance = MathF.Max(camera.WorldToView(shown.Position).Z, camera.near);
        return camera.SizeInPixels.Y / (2 * camera.HalfSizeAt(distance).Y) * shown.WorldScale.Y;
    }
}
