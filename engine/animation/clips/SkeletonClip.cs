namespace Brondelix.Engine;

/// Moves the bones of a skeleton away from its setup pose. In a looping clip the last key flows into the first,
/// which needn't be repeated at the end.
public class SkeletonClip : Clip
{
    public SkeletonClip() { }

    public SkeletonClip(string name, float length, bool loops = false) : base(name, length, loops) { }

    /// Degrees on top of the setup pose, from +x toward +y.
    public SkeletonClip Turn(string bone, params ReadOnlySpan<Key> keys) => throw new NotImplementedException();

    /// Drawing units on top of the setup pose, along the parent's axes.
    public SkeletonClip Move(string bone, params ReadOnlySpan<PointKey> keys) => throw new NotImplementedException();

    /// Times the setup scale: squash and stretch.
    public SkeletonClip Scale(string bone, params ReadOnlySpan<PointKey> keys) => throw new NotImplementedException();

    /// The slot's colour.
    public SkeletonClip Tint(string slot, params ReadOnlySpan<ColorKey> keys) => throw new NotImplementedException();

    /// Which attachment the slot shows; "" for none.
    public SkeletonClip Show(string slot, params ReadOnlySpan<NameKey> keys) => throw new NotImplementedException();

    /// The slot's place from back to front, held until the next key.
    public SkeletonClip Order(string slot, params ReadOnlySpan<Key> keys) => throw new NotImplementedException();

    /// How much a reach counts, 0 to 1.
    public SkeletonClip Reach(string reach, params ReadOnlySpan<Key> keys) => throw new NotImplementedException();

    /// Lets a chain of cloth or leaves trail behind what the rest of the clip does, and writes that down as keys.
    /// Call it last. The wind pushes the chain, in drawing units per second: a runner's blows from the front.
    public SkeletonClip Sway(Skeleton skeleton, Sway sway, params ReadOnlySpan<string> chain) => throw new NotImplementedException();
}

/// How a chain of cloth or leaves follows.
public record struct Sway(Vector2 Wind = default, float Stiffness = 60, float Damping = 8, float Weight = 0.5f);
