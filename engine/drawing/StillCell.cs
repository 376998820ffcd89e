namespace Brondelix.Engine;

/// Renderers side by side that stand still where no camera looks: one glance at the space around them does for all.
internal sealed class StillCell
{
    const float Width = 32;                 // units along x and into the picture

    static readonly Dictionary<(int, int), StillCell> all = new(512);
    static readonly Stack<StillCell> spare = new();

    readonly LinkedList<Renderer> renderers = new();
    Bounds around;                          // all that came to rest here

    public static StillCell At(Vector3 place)
    {
        var key = ((int)MathF.Floor(place.X / Width), (int)MathF.Floor(place.Z / Width));
        if (!all.TryGetValue(key, out var cell)) all[key] = cell = spare.TryPop(out var used) ? used : new();
        return cell;
    }

    /// Whoever may be in sight there is looked at one by one again.
    public static void Rouse(ReadOnlySpan<ViewSpace> spaces)
    {
        foreach (var (key, cell) in all)
        {
            if (cell.renderers.Count > 0 && !IsIn(spaces, cell.around)) continue;
            while (cell.renderers.First is { } next) Visibility.Rouse(next.Value);
            all.Remove(key);
            spare.Push(cell);
        }
    }

    /// False where a camera sees the cell, which would be roused at once.
    public bool TryAdd(Renderer renderer, in Bounds bounds, ReadOnlySpan<ViewSpace> spaces)
    {
        var grown = renderers.Count == 0 ? bounds : around.With(bounds);
        if (IsIn(spaces, grown)) return false;
        around = grown;
        renderers.AddLast(renderer.Rest);
        renderer.Transform.HoldsResting = true;
        return true;
    }

    static bool IsIn(ReadOnlySpan<ViewSpace> spaces, in Bounds bounds)
    {
        foreach (ref readonly var space in spaces)
            if (space.Overlaps(bounds)) return true;
        return false;
    }
}
