namespace Brondelix.Engine;

/// Pulls and pushes two anchors toward a distance.
public sealed class SpringJoint : Joint
{
    [Stored] float length = 1, beat = 1, damping;

    public float distance { get => length; set => length = value; }

    /// Swings a second.
    public float frequency { get => beat; set => beat = value; }

    /// 0 swings on, 1 comes to rest without swinging.
    public float dampingRatio { get => damping; set => damping = value; }
}
