namespace Brondelix.Engine;

/// Makes room for other things inside a live skeleton, such as a hero between the claws that hold him.
/// Each gap lies just behind one of the `slotsInFront`. A thing's sorting order decides in which gap it is drawn:
/// the skeleton's own order plus 1 for the rearmost gap, plus 3 for the next one, plus 5 for the one after that.
public class SkeletonGap : Behaviour
{
    public List<string> slotsInFront = new();          // the first slot in front of each gap
}
