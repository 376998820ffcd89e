namespace Brondelix.Engine;

/// Makes room for other things inside a live skeleton, such as a hero between the claws that hold him.
/// Each gap lies just behind one of the `slots`. Things whose sorting order is one above the skeleton's are drawn in the rearmost gap;
/// each gap further forward needs two more.
public class SkeletonGap : Behaviour
{
    public List<string> slots = new();                 // the first slot in front of each gap
}
