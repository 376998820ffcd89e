namespace Brondelix.Engine;

/// What the visibility test remembers about a renderer, so that renderers that stand still cost little.
internal struct VisibilityEntry(Renderer renderer)
{
    public readonly Renderer Renderer = renderer;
    readonly Transform transform = renderer.Transform;
    int version = -1;
    bool hasContent;
    Bounds bounds;

    public int LastActiveFrame;     // the frame in which it was last seen or changed

    public int LayerBit;            // the bit of the object's layer
    public ulong SortKey;           // draw order: sorting layer, order, depth
    public ulong GroupKey;          // draw order among renderers with the same `SortKey`: first by material, so that more of them can be drawn at once, then by age
    public ulong SeenBy;            // one bit for each camera

    public void Refresh()
    {
        int now = transform.CurrentVersion;
        if (now != version || !Renderer.Object.IsResting && Renderer.HasChangedSinceLastCall())
        {
            (version, LastActiveFrame) = (now, Clock.Frame);
            bounds = Renderer.Bounds;
            hasContent = Renderer.HasContent && !Renderer.LiesOverScreen;
            LayerBit = 1 << Renderer.Object.Layer;
            GroupKey = (ulong)Renderer.MaterialGroup << 40 | (ulong)Renderer.CreationOrder;
        }
        SortKey = SortKeyOf(Renderer.sortingLayer, Renderer.order, bounds.Center.Z - Renderer.sortingOffset);
    }

    public readonly Bounds Bounds => bounds;

    static ulong SortKeyOf(int sortingLayer, int order, float z)
    {
        uint layer = (uint)(Math.Clamp(sortingLayer, short.MinValue, short.MaxValue) - short.MinValue);
        uint within = (uint)(Math.Clamp(order, short.MinValue, short.MaxValue) - short.MinValue);
        int bits = BitConverter.SingleToInt32Bits(-z);              // sorts things that are farther away before nearer ones
        uint depth = (uint)(bits < 0 ? ~bits : bits | int.MinValue);
        return (ulong)layer << 48 | (ulong)within << 32 | depth;
    }

    public readonly bool IsIn(in ViewVolume space, int mask) => hasContent && (mask & LayerBit) != 0 && space.Overlaps(bounds);

    public readonly bool IsBefore(in VisibilityEntry other) => SortKey < other.SortKey || SortKey == other.SortKey && GroupKey <= other.GroupKey;
}
