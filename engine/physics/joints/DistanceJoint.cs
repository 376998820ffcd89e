namespace Brondelix.Engine;

/// Keeps two anchors at a fixed distance, like a rod, or at most there, like a rope.
public sealed class DistanceJoint : Joint
{
    [Stored] float length = 1;
    [Stored] bool isRope;

    public float distance { get => length; set => length = value; }
    public bool IsRope { get => isRope; set => isRope = value; }
}
