namespace Brondelix.Engine;

/// A place on a bone that carries a drawing, and how it looks in the setup pose.
public class Slot
{
    public string name = "";
    public int bone;                               // index in the skeleton's list
    public float order;                            // higher ones lie in front
    public Color color = Color.White;
    public string attachmentName = "";             // name of the attachment; empty for none
}
