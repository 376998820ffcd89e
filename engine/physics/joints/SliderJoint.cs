using nkast.Aether.Physics2D.Dynamics;
using nkast.Aether.Physics2D.Dynamics.Joints;
using SolverJoint = nkast.Aether.Physics2D.Dynamics.Joints.Joint;
using SolverVector = nkast.Aether.Physics2D.Common.Vector2;

namespace Brondelix.Engine;

/// Lets a body slide along a line without turning. Limits and a motor can be added.
public sealed class SliderJoint : Joint
{
    [Stored] bool isLimited, hasMotor;
    [Stored] float direction, storedLowerDistance, storedUpperDistance, wantedSpeed, strength;

    /// Direction of the line, in degrees in the world when the joint begins.
    public float angle { get => direction; set => direction = value; }

    public bool HasLimits { get => isLimited; set { isLimited = value; UpdateSolverJoint(); } }

    /// How far the body can slide, in units from its place when the joint began.
    public float lowerDistance { get => storedLowerDistance; set { storedLowerDistance = value; UpdateSolverJoint(); } }
    public float upperDistance { get => storedUpperDistance; set { storedUpperDistance = value; UpdateSolverJoint(); } }

    public bool HasMotor { get => hasMotor; set { hasMotor = value; UpdateSolverJoint(); } }

    /// Units a second.
    public float motorSpeed { get => wantedSpeed; set { wantedSpeed = value; UpdateSolverJoint(); } }
    public float maxForce { get => strength; set { strength = value; UpdateSolverJoint(); } }

    /// Units from where the joint began.
    public float Distance => JointInSolver is PrismaticJoint slider ? slider.JointTranslation * SolverUnits.Scale : 0;

    private protected override SolverJoint Make(Body other, Body own, SolverVector otherAnchor, SolverVector ownAnchor)
    {
        var line = Angles.ToDirection(direction);
        return new PrismaticJoint(other, own, otherAnchor, ownAnchor, new SolverVector(line.X, line.Y));
    }

    private protected override void ApplySettings()
    {
        var slider = (PrismaticJoint)JointInSolver!;
        slider.LimitEnabled = isLimited;
        slider.LowerLimit = Math.Min(storedLowerDistance, storedUpperDistance) / SolverUnits.Scale;
        slider.UpperLimit = Math.Max(storedLowerDistance, storedUpperDistance) / SolverUnits.Scale;
        slider.MotorEnabled = hasMotor;
        slider.MotorSpeed = wantedSpeed / SolverUnits.Scale;
        slider.MaxMotorForce = strength / SolverUnits.Scale;
    }

    private protected override void MoveAnchors(SolverVector other, SolverVector own)
    {
        var slider = (PrismaticJoint)JointInSolver!;
        (slider.LocalAnchorA, slider.LocalAnchorB) = (other, own);
    }
}
