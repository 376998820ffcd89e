namespace Brondelix.Engine;

/// Renderers close together that stand still and out of view. One check of the space around them replaces a check of each.
internal sealed class RestingRenderers
{
    const float Width = 32;                 // units along x and z

    static readonly Dictionary<(int, int), RestingRenderers> all = new(512);
    static readonly Stack<RestingRenderers> spare = new();

    readonly LinkedList<Renderer> renderers = new();
    Bounds cellBounds;                      // the box around all renderers that rest here

    public static RestingRenderers At(Vector3 place)
    {
        var key = ((int)MathF.Floor(place.X / Width), (int)MathF.Floor(place.Z / Width));
        if (!all.TryGetValue(key, out var cell)) all[key] = cell = spare.TryPop(out var used) ? used : new();
        return cell;
    }

    /// Wakes all renderers in cells that a camera may see: from now on, each is checked in every frame again.
    public static void Wake(ReadOnlySpan<ViewVolume> spaces)
    {
        foreach (var (key, cell) in all)
        {
            if (cell.renderers.Count > 0 && !IsIn(spaces, cell.cellBounds)) continue;
            while (cell.renderers.First is { } next) Visibility.Wake(next.Value);
            all.Remove(key);
            spare.Push(cell);
        }
    }

    /// Lets a renderer rest here. Returns false if a camera sees the cell, because the renderer would be woken at once.
    public bool TryAdd(Renderer renderer, in Bounds bounds, ReadOnlySpan<ViewVolume> spaces)
    {
        var grown = renderers.Count == 0 ? bounds : cellBounds.With(bounds);
        if (IsIn(spaces, grown)) return false;
        cellBounds = grown;
        renderers.AddLast(renderer.RestingNode);
        renderer.Transform.HasRestingRenderer = true;
        return true;
    }

    static bool IsIn(ReadOnlySpan<ViewVolume> spaces, in Bounds bounds)
    {
        foreach (ref readonly var space in spaces)
            if (space.Overlaps(bounds)) return true;
        return false;
    }
}
