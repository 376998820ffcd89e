/*
 * Links two bodies in the solver by a rod or a rope, chosen from `isRope` when the base class
 * calls `Make`. A later change of length or anchors goes through `UpdateSolverJoint`, which
 * adjusts that same joint.
 */
using nkast.Aether.Physics2D.Dynamics;
using nkast.Aether.Physics2D.Dynamics.Joints;
using SolverJoint = nkast.Aether.Physics2D.Dynamics.Joints.Joint;
using SolverVector = nkast.Aether.Physics2D.Common.Vector2;

namespace Brondelix.Engine;

/// Keeps two anchors at a fixed distance, like a rod, or only stops them from moving further apart, like a rope.
public sealed class DistanceJoint : Joint
{
    [Stored] float length = 1;
    [Stored] bool isRope;

    public float distance { get => length; set { length = value; UpdateSolverJoint(); } }

    /// Set it before the joint begins.
    public bool IsRope { get => isRope; set => isRope = value; }

    private protected override SolverJoint Make(Body other, Body own, SolverVector otherAnchor, SolverVector ownAnchor) =>
        isRope ? new RopeJoint(other, own, otherAnchor, ownAnchor) : new nkast.Aether.Physics2D.Dynamics.Joints.DistanceJoint(other, own, otherAnchor, ownAnchor);

    private protected override void ApplySettings()
    {
        // Asks the existing joint for its type, not `isRope`, which may have changed since `Make`;
        // the cast below would then throw.
        if (JointInSolver is RopeJoint rope) rope.MaxLength = length / SolverUnits.Scale;
        else ((nkast.Aether.Physics2D.Dynamics.Joints.DistanceJoint)JointInSolver!).Length = length / SolverUnits.Scale;
    }

    private protected override void MoveAnchors(SolverVector other, SolverVector own)
    {
        // The connected body is A and the joint's own body is B, in the order `Make` passed them.
        if (JointInSolver is RopeJoint rope) (rope.LocalAnchorA, rope.LocalAnchorB) = (other, own);
        else if (JointInSolver is nkast.Aether.Physics2D.Dynamics.Joints.DistanceJoint rod) (rod.LocalAnchorA, rod.LocalAnchorB) = (other, own);
    }
}
