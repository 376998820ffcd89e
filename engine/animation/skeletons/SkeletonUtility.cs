namespace Brondelix.Engine;

/// Has an object below its own for each bone of a skeleton, to which other things can cling.
// later: making them, and moving them with their bones.
public class SkeletonUtility : Behaviour
{
    public const string RootName = "SkeletonUtility-Root";
}
