namespace Brondelix.Engine;

/// Lets a body turn around a pin, within limits and by a motor when asked.
public sealed class HingeJoint : Joint
{
    [Stored] bool limited, driven;
    [Stored] float lowest, highest, wantedSpin, strength;

    public bool HasLimits { get => limited; set => limited = value; }
    public float lowerAngle { get => lowest; set => lowest = value; }
    public float upperAngle { get => highest; set => highest = value; }

    public bool HasMotor { get => driven; set => driven = value; }
    public float motorSpeed { get => wantedSpin; set => wantedSpin = value; }        // degrees a second
    public float maxTorque { get => strength; set => strength = value; }

    /// Degrees since the joint began.
    public float Angle => throw new NotImplementedException();
}
