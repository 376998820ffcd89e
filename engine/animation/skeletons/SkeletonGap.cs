namespace Brondelix.Engine;

/// Makes room for other things inside a live skeleton, such as a hero between the claws that hold him.
/// Things whose sorting order is one above the skeleton's are drawn in the first gap: behind the slot that `slots` names, in front of earlier ones.
public class SkeletonGap : Behaviour
{
    public List<string> slots = new();                 // the first slot in front of each gap
}
