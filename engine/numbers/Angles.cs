namespace Brondelix.Engine;

/// Degrees and rotations. Three angles turn first about z, then x, then y.
public static class Angles
{
    public const float ToRadians = MathF.PI / 180, ToDegrees = 180 / MathF.PI;

    /// A turn within the plane of play, about z.
    public static Quaternion PlaneRotation(float degrees)
    {
        var (sin, cos) = MathF.SinCos(degrees * (ToRadians / 2));
        return new(0, 0, sin, cos);
    }

    public static Quaternion ToRotation(Vector3 degrees) =>
        degrees.X == 0 && degrees.Y == 0 ? PlaneRotation(degrees.Z)
        : Quaternion.CreateFromYawPitchRoll(degrees.Y * ToRadians, degrees.X * ToRadians, degrees.Z * ToRadians);

    /// The three angles of a rotation, each from 0 up to 360.
    public static Vector3 Of(Quaternion q)
    {
        if (q.X == 0 && q.Y == 0) return new(0, 0, Wrap(2 * MathF.Atan2(q.Z, q.W) * ToDegrees));
        float sinX = 2 * (q.W * q.X - q.Y * q.Z);
        if (MathF.Abs(sinX) > 0.99999f)   // looking straight up or down, y and z turn the same way
            return new(Wrap(MathF.CopySign(90, sinX)), Wrap(2 * MathF.Atan2(q.Y, q.W) * ToDegrees), 0);
        return new(
            Wrap(MathF.Asin(sinX) * ToDegrees),
            Wrap(MathF.Atan2(2 * (q.W * q.Y + q.X * q.Z), 1 - 2 * (q.X * q.X + q.Y * q.Y)) * ToDegrees),
            Wrap(MathF.Atan2(2 * (q.W * q.Z + q.X * q.Y), 1 - 2 * (q.X * q.X + q.Z * q.Z)) * ToDegrees));
    }

    /// Brings an angle into the range from 0 up to 360.
    public static float Wrap(float degrees)
    {
        degrees %= 360;
        if (degrees < 0) degrees += 360;
        return degrees >= 360 ? 0 : degrees;
    }

    /// The shortest turn from one angle to another: above -180, up to 180.
    public static float ShortestTurn(float from, float to)
    {
        float way = Wrap(to - from);
        return way > 180 ? way - 360 : way;
    }

    public static float OfDirection(Vector2 direction) => MathF.Atan2(direction.Y, direction.X) * ToDegrees;

    public static Vector2 ToDirection(float degrees)
    {
        var (sin, cos) = MathF.SinCos(degrees * ToRadians);
        return new(cos, sin);
    }
}
