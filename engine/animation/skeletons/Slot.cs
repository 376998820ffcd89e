namespace Brondelix.Engine;

/// Where a bone carries a drawing, and how it looks in the setup pose.
public class Slot
{
    public string name = "";
    public int bone;                               // its place in the skeleton's list
    public float order;                            // from back to front
    public Color color = Color.White;
    public string shown = "";                      // the attachment's name; empty for none
}
