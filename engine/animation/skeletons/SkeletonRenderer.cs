namespace Brondelix.Engine;

/// Draws a live skeleton on its object. An animator or a clip player beside it moves the bones.
public class SkeletonRenderer : Behaviour
{
    public Skeleton? skeleton;
    public string skin = "";

    /// Null as long as there is no skeleton.
    public SkeletonPose? Pose => throw new NotImplementedException();
}
