namespace Brondelix.Content.Puppets;

/// A part of a puppet. It lies on a bone, and shows one of its drawings at a time.
public class Part
{
    public string Name;
    public string[] Drawings;      // the first is shown when a pose names none
    public Joint Bone;
    public Vector2 Place;           // of the drawing's pivot, from the bone, y up
    public float Angle;             // degrees, anticlockwise
    public float Order;             // from back to front
    public Joint[] BendJoints = []; // the bones along which it bends
    public bool IsDetachable;       // a sprite of its own instead of a part of the baked frames, for example because it can be lost in play
    public int Columns = 1, Rows = 1;
}
