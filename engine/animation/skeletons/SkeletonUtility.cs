namespace Brondelix.Engine;

/// Says that the objects below its own go with the bones of a skeleton: other things can cling to them.
public class SkeletonUtility : Behaviour
{
    public const string RootName = "SkeletonUtility-Root";
}
