namespace Brondelix.Engine;

/// Makes room for other things inside a live skeleton, such as a hero between the claws that hold him.
/// Things one sorting order above the skeleton are drawn behind these slots and in front of the rest.
public class SkeletonGap : Behaviour
{
    public List<string> slots = new();                 // the first slot in front of each gap
}
