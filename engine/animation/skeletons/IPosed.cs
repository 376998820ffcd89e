namespace Brondelix.Engine;

/// A component that shows a live skeleton, in the world or on a canvas. Animators and clip players on the same object move its bones.
public interface IPosed
{
    /// Null while there is no skeleton.
    SkeletonPose? Pose { get; }

    internal void RaiseEvent(ClipEvent happening);
}
