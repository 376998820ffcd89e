namespace Brondelix.Engine;

/// Marks an object whose children follow the bones of a skeleton, so that other things can cling to them.
public class SkeletonUtility : Behaviour
{
    public const string RootName = "SkeletonUtility-Root";
}
