namespace Brondelix.Engine;

/// Two bones that bend so that the tip of the lower one reaches a goal.
public class Reach
{
    public string name = "";
    public int upper, lower, goal;                 // bones, by their place in the skeleton's list
    public bool bendsBack;                         // which way the joint between them gives
    public float share = 1;                        // 0 leaves the bones as the clip has them
    public int end = -1;                           // a bone at the tip that turns with the goal, like a foot on the ground
}
