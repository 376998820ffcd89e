using nkast.Aether.Physics2D.Dynamics;
using nkast.Aether.Physics2D.Dynamics.Joints;
using SolverJoint = nkast.Aether.Physics2D.Dynamics.Joints.Joint;
using SolverVector = nkast.Aether.Physics2D.Common.Vector2;

namespace Brondelix.Engine;

/// Lets a body turn around a pin. Limits and a motor can be added.
public sealed class HingeJoint : Joint
{
    [Stored] bool isLimited, hasMotor;
    [Stored] float storedLowerAngle, storedUpperAngle, wantedSpeed, strength;

    public bool HasLimits { get => isLimited; set { isLimited = value; UpdateSolverJoint(); } }

    /// Limits for the body's angle, in degrees. 0 is the angle that the body had when the joint was made.
    public float lowerAngle { get => storedLowerAngle; set { storedLowerAngle = value; UpdateSolverJoint(); } }
    public float upperAngle { get => storedUpperAngle; set { storedUpperAngle = value; UpdateSolverJoint(); } }

    public bool HasMotor { get => hasMotor; set { hasMotor = value; UpdateSolverJoint(); } }

    /// Degrees a second.
    public float motorSpeed { get => wantedSpeed; set { wantedSpeed = value; UpdateSolverJoint(); } }
    public float maxTorque { get => strength; set { strength = value; UpdateSolverJoint(); } }

    /// Degrees from where the joint began.
    public float Angle => JointInSolver is RevoluteJoint hinge ? hinge.JointAngle * Angles.ToDegrees : 0;

    private protected override SolverJoint Make(Body other, Body own, SolverVector otherAnchor, SolverVector ownAnchor) =>
        new RevoluteJoint(other, own, otherAnchor, ownAnchor);

    private protected override void ApplySettings()
    {
        var hinge = (RevoluteJoint)JointInSolver!;
        hinge.LimitEnabled = isLimited;
        hinge.LowerLimit = Math.Min(storedLowerAngle, storedUpperAngle) * Angles.ToRadians;
        hinge.UpperLimit = Math.Max(storedLowerAngle, storedUpperAngle) * Angles.ToRadians;
        hinge.MotorEnabled = hasMotor;
        hinge.MotorSpeed = wantedSpeed * Angles.ToRadians;
        hinge.MaxMotorTorque = strength / (SolverUnits.Scale * SolverUnits.Scale);
    }

    private protected override void MoveAnchors(SolverVector other, SolverVector own)
    {
        var hinge = (RevoluteJoint)JointInSolver!;
        (hinge.LocalAnchorA, hinge.LocalAnchorB) = (other, own);
    }
}
