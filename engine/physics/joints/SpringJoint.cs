using nkast.Aether.Physics2D.Dynamics;
using SolverJoint = nkast.Aether.Physics2D.Dynamics.Joints.Joint;
using SolverSpring = nkast.Aether.Physics2D.Dynamics.Joints.DistanceJoint;
using SolverVector = nkast.Aether.Physics2D.Common.Vector2;

namespace Brondelix.Engine;

/// Pulls or pushes two anchors until they are `distance` units apart.
public sealed class SpringJoint : Joint
{
    const float LeastFrequency = 0.01f;        // the solver would take 0 for a stiff rod

    [Stored] float length = 1, storedFrequency = 1, damping;

    public float distance { get => length; set { length = value; UpdateSolverJoint(); } }

    /// Swings a second.
    public float frequency { get => storedFrequency; set { storedFrequency = value; UpdateSolverJoint(); } }

    /// 0 keeps swinging, 1 comes to rest without a swing.
    public float dampingRatio { get => damping; set { damping = value; UpdateSolverJoint(); } }

    private protected override SolverJoint Make(Body other, Body own, SolverVector otherAnchor, SolverVector ownAnchor) =>
        new SolverSpring(other, own, otherAnchor, ownAnchor);

    private protected override void ApplySettings()
    {
        var spring = (SolverSpring)JointInSolver!;
        spring.Length = length / SolverUnits.Scale;
        spring.Frequency = Math.Max(storedFrequency, LeastFrequency);
        spring.DampingRatio = damping;
    }

    private protected override void MoveAnchors(SolverVector other, SolverVector own)
    {
        var spring = (SolverSpring)JointInSolver!;
        (spring.LocalAnchorA, spring.LocalAnchorB) = (other, own);
    }
}
