namespace Brondelix.Engine;

/// Makes room for other things inside a live skeleton, such as a hero between the claws that hold him.
/// Each gap lies just behind one of the `slotsInFront`. Things whose sorting order is one above the skeleton's are drawn in the rearmost gap;
/// for each gap further forward, the sorting order must be two higher.
public class SkeletonGap : Behaviour
{
    public List<string> slotsInFront = new();          // the first slot in front of each gap
}
