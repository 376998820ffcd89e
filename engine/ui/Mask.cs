namespace Brondelix.Engine;

/// Cuts off its children at the edge of its rectangle, for the eye and for the pointer. Canvases among them aren't cut off.
public sealed class Mask : Behaviour
{
    /// Its rectangle in pixels of the picture that the canvas is drawn into.
    internal Rect PixelsOn(Canvas canvas)
    {
        var area = Object.GetOrAdd<CanvasRect>().WorldBounds;
        if (!canvas.ViewingCamera.Is(out var camera)) return Rect.Around(area.Center.Flat(), area.Size.Flat());
        Vector2 from = camera.WorldToScreen(area.Center - area.Size / 2).Flat(), to = camera.WorldToScreen(area.Center + area.Size / 2).Flat();
        return Rect.Between(from, to) * (camera.target != null ? 1 : Screen.RenderScale);
    }
}
