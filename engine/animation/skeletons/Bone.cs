namespace Brondelix.Engine;

/// A joint of a skeleton in its setup pose.
public class Bone
{
    public string name = "";
    public int parent = -1;                        // its place in the skeleton's list
    public Vector2 place;                          // in the parent's space
    public float angle;                            // degrees
    public Vector2 scale = Vector2.One;
    public float length;
    public bool turnsWithParent = true;
    public bool scalesWithParent = true;
}
