namespace Brondelix.Engine;

/// Leaves room within a live skeleton: while it is on, things one sorting order above it lie behind these slots
/// and in front of the rest, like a hero between the claws that hold him.
public class SkeletonGap : Behaviour
{
    public List<string> slots = new();                 // the first slot in front of each gap
}
