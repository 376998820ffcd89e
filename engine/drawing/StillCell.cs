namespace Brondelix.Engine;

/// Renderers side by side that stand still where no camera looks: one glance at the space around them does for all.
internal sealed class StillCell
{
    const float Width = 32;                 // units along x and into the picture

    static readonly Dictionary<(int, int), StillCell> all = new(512);

    readonly LinkedList<Renderer> renderers = new();

    public static Dictionary<(int, int), StillCell>.ValueCollection All => all.Values;

    public static StillCell At(Vector3 place)
    {
        var key = ((int)MathF.Floor(place.X / Width), (int)MathF.Floor(place.Z / Width));
        if (!all.TryGetValue(key, out var cell)) all[key] = cell = new();
        return cell;
    }

    public bool IsEmpty => renderers.Count == 0;

    /// Around all that came to rest here since it was empty.
    public Bounds Around { get; private set; }

    public Bounds AroundWith(in Bounds bounds) => IsEmpty ? bounds : Around.With(bounds);

    public void Add(Renderer renderer, in Bounds bounds)
    {
        Around = AroundWith(bounds);
        renderers.AddLast(renderer.Rest);
        renderer.Transform.HoldsResting = true;
    }

    public void Rouse()
    {
        while (renderers.First is { } next) Visibility.Rouse(next.Value);
    }
}
