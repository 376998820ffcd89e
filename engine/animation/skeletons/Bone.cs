namespace Brondelix.Engine;

/// A bone of a skeleton, as it lies in the setup pose.
public class Bone
{
    public string name = "";
    public int parent = -1;                        // index in the skeleton's list; -1 for none
    public Vector2 place;                          // in the parent's space
    public float angle;                            // degrees
    public Vector2 scale = Vector2.One;
    public float length;
    public bool turnsWithParent = true;
    public bool scalesWithParent = true;
}
