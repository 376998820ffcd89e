namespace Brondelix.Engine;

/// Moves the bones of a skeleton away from its setup pose. In a looping clip the last key flows into the first,
/// which needn't be repeated at the end.
public class SkeletonClip : Clip
{
    public SkeletonClip() { }

    public SkeletonClip(string name, float length, bool loops = false) : base(name, length, loops) { }

    /// Degrees added to the setup pose, from +x toward +y.
    public SkeletonClip Turn(string bone, params ReadOnlySpan<Key> keys) => Add(TrackKind.BoneTurn, bone, keys);

    /// Drawing units added to the setup pose, along the parent's axes.
    public SkeletonClip Move(string bone, params ReadOnlySpan<PointKey> keys) => Add(TrackKind.BoneMove, bone, keys);

    /// Multiplies the setup scale: squash and stretch.
    public SkeletonClip Scale(string bone, params ReadOnlySpan<PointKey> keys) => Add(TrackKind.BoneScale, bone, keys);

    public SkeletonClip Tint(string slot, params ReadOnlySpan<ColorKey> keys) => Add(TrackKind.SlotTint, slot, keys);

    /// Which attachment the slot shows; "" for none.
    public SkeletonClip Show(string slot, params ReadOnlySpan<NameKey> keys)
    {
        var track = new Track { kind = TrackKind.SlotShow, target = slot, times = new float[keys.Length], names = new string[keys.Length] };
        for (int i = 0; i < keys.Length; i++) (track.times[i], track.names[i]) = keys[i];
        tracks.Add(track);
        return this;
    }

    /// The slot's place in the drawing order, from back to front. It stays until the next key.
    public SkeletonClip Order(string slot, params ReadOnlySpan<Key> keys) => Add(TrackKind.SlotOrder, slot, keys);

    SkeletonClip Add<TKey>(TrackKind kind, string target, ReadOnlySpan<TKey> keys) where TKey : struct, IKey
    {
        AddTrack(kind, target, keys);
        return this;
    }
}
