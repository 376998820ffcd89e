namespace Brondelix.Engine;

/// Marks an object whose children follow the bones of a skeleton. Other things can be attached to these children.
public class BoneFollowersRoot : Behaviour
{
    public const string RootName = "SkeletonUtility-Root";
}
