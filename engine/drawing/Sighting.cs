namespace Brondelix.Engine;

/// What the visibility test remembers about a renderer, so that one that stands still costs little.
internal struct Sighting(Renderer renderer)
{
    public readonly Renderer Renderer = renderer;
    readonly Transform transform = renderer.Transform;
    int version = -1;
    bool isShowing;
    Bounds bounds;

    public int BusyAt;              // the frame in which it was last seen or changed

    public int Layer;               // the bit of the object's layer
    public ulong Place;             // draw order: sorting layer, order, depth
    public ulong Group;             // decides if the places are equal: by material, so that few batches result, then by age
    public ulong SeenBy;            // one bit for each camera

    public void Refresh()
    {
        int now = transform.FreshVersion;
        if (now != version || !Renderer.Object.Rests && Renderer.HasNewLook())
        {
            (version, BusyAt) = (now, Clock.Frame);
            bounds = Renderer.Bounds;
            isShowing = Renderer.IsShowing && !Renderer.LiesOverScreen;
            Layer = 1 << Renderer.Object.Layer;
            Group = (ulong)Renderer.MaterialGroup << 40 | (ulong)Renderer.Born;
        }
        Place = PlaceOf(Renderer.sortingLayer, Renderer.order, bounds.Center.Z - Renderer.nearer);
    }

    public readonly Bounds Bounds => bounds;

    static ulong PlaceOf(int sortingLayer, int order, float z)
    {
        uint layer = (uint)(Math.Clamp(sortingLayer, short.MinValue, short.MaxValue) - short.MinValue);
        uint within = (uint)(Math.Clamp(order, short.MinValue, short.MaxValue) - short.MinValue);
        int bits = BitConverter.SingleToInt32Bits(-z);              // far ones first
        uint depth = (uint)(bits < 0 ? ~bits : bits | int.MinValue);
        return (ulong)layer << 48 | (ulong)within << 32 | depth;
    }

    public readonly bool IsIn(in ViewSpace space, int mask) => isShowing && (mask & Layer) != 0 && space.Overlaps(bounds);

    public readonly bool IsBefore(in Sighting other) => Place < other.Place || Place == other.Place && Group <= other.Group;
}
