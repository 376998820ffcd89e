namespace Brondelix.Engine;

/// Two bones that bend so that the bone at their end stays on a goal and turns with it, like a foot on the ground or a hand on a rope.
public class ReachingLimb
{
    public string name = "";
    public int upper, lower, end, goal;            // bones, by index in the skeleton's list
    public bool bendsBack;                         // whether the joint between the two bones bends clockwise
    public float strength = 1;                     // 0 leaves the bones as the clip has them
}
