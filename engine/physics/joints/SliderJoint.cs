namespace Brondelix.Engine;

/// Lets a body slide along a line without turning, within limits and by a motor when asked.
public sealed class SliderJoint : Joint
{
    [Stored] bool limited, driven;
    [Stored] float direction, lowest, highest, wantedSpeed, strength;

    /// Of the line, in degrees.
    public float angle { get => direction; set => direction = value; }

    public bool HasLimits { get => limited; set => limited = value; }
    public float lowerDistance { get => lowest; set => lowest = value; }
    public float upperDistance { get => highest; set => highest = value; }

    public bool HasMotor { get => driven; set => driven = value; }
    public float motorSpeed { get => wantedSpeed; set => wantedSpeed = value; }      // units a second
    public float maxForce { get => strength; set => strength = value; }

    /// Units from where the joint began.
    public float Distance => throw new NotImplementedException();
}
