namespace Tavik.Helpers;

/// Angles, directions and turns. Degrees; a positive angle turns +x toward +y.
public static partial class TavikGeometry
{
    public static Vector2 Vector2FromAngle(float a) => Angles.ToDirection(a);

    /// Returns an angle above -180 and up to 180, or from 0 to below 360 if `normalize360` is set.
    public static float AngleFromVector2(this Vector2 v, bool normalize360 = false)
    {
        float angle = Angles.OfDirection(v);
        return normalize360 && angle < 0 ? angle + 360 : angle;
    }

    /// Returns the angle from the first vector to the second, negative if it turns clockwise.
    public static float AngleBetweenVector2(Vector2 vector1, Vector2 vector2) =>
        MathF.Atan2(vector1.X * vector2.Y - vector1.Y * vector2.X, Vector2.Dot(vector1, vector2)) * Angles.ToDegrees;

    static float AngleBetween(Vector3 a, Vector3 b)
    {
        float length = MathF.Sqrt(a.LengthSquared() * b.LengthSquared());
        return length < 1e-15f ? 0 : MathF.Acos(Math.Clamp(Vector3.Dot(a, b) / length, -1, 1)) * Angles.ToDegrees;
    }

    /// Positive if the turn from a to b is counterclockwise around the normal.
    public static float SignedAngleBetween(Vector3 a, Vector3 b, Vector3 n) => AngleBetween(a, b) * Sign(Vector3.Dot(n, Vector3.Cross(a, b)));

    /// The clockwise turn from b to a: from 0 for the same direction to just under 360.
    public static float GetClockWiseAngleBetween(Vector3 a, Vector3 b)
    {
        float angle = AngleBetween(a, b);
        return Vector3.Cross(a, b).Z >= 0 ? angle : 360 - angle;
    }

    /// The counterclockwise turn from b to a: 360 for the same direction, otherwise above 0.
    public static float GetCounterClockWiseAngleBetween(Vector3 a, Vector3 b)
    {
        float angle = AngleBetween(a, b);
        return Vector3.Cross(a, b).Z < 0 ? angle : 360 - angle;
    }

    /// Limits the angle to `maxAngle`, whichever way it turns.
    public static float ClampAngle180(float angle, float maxAngle)
    {
        float most = MathF.Abs(maxAngle);
        return angle >= 0 ? float.Min(angle, most) : -float.Min(MathF.Abs(angle), most);
    }

    /// Limits an angle that is given as 0 to 360, where 350 stands for -10. It stays within `maxAngle` of 0 on either side.
    public static float ClampAngle360(float angle, float maxAngle) =>
        angle > 180 ? 360 - float.Min(360 - angle, maxAngle) : float.Min(angle, maxAngle);

    /// Returns a unit vector in the direction of `v`, turned by `degree`: counterclockwise, or clockwise if `direction` is negative.
    public static Vector2 RotateInDirection(Vector2 v, float degree, int direction) =>
        Vector2FromAngle(Angles.OfDirection(v) + Sign(direction) * degree);

    public static Vector3 Rotate(this Vector3 point, Vector3 rotation) => Vector3.Transform(point, Angles.ToRotation(rotation));
    public static Vector3 Rotate(this Vector3 point, Vector3 angle, Vector3 pivot) => (point - pivot).Rotate(angle) + pivot;
    public static Vector3 Rotate(this Vector3 point, float angle, Vector3 pivot) => Vector3.Transform(point - pivot, Angles.PlaneRotation(angle)) + pivot;

    public static Vector2 Rotate(this Vector2 point, float rotation)
    {
        var right = Angles.ToDirection(rotation);
        return new(point.X * right.X - point.Y * right.Y, point.X * right.Y + point.Y * right.X);
    }

    public static Vector2 RotateWithQuat(this Vector2 v, float degrees) => v.Rotate(degrees);
    public static Vector2 Rotate(this Vector2 point, float angle, Vector2 pivot) => (point - pivot).Rotate(angle) + pivot;

    public static Quaternion LerpRotation(Quaternion from, float angle, float blend) => from * Angles.PlaneRotation(angle * blend);

    public static Vector3 Scale(this Vector3 point, Vector3 scale, Vector3 pivot) => pivot + (point - pivot) * scale;
    public static Vector2 Scale(this Vector2 point, Vector2 scale, Vector2 pivot) => pivot + (point - pivot) * scale;
    public static Vector3 HomoteticScale(this Vector3 point, float scale, Vector3 pivot) => pivot + (point - pivot) * scale;
    public static Vector2 HomoteticScale(this Vector2 point, float scale, Vector2 pivot) => pivot + (point - pivot) * scale;
    public static Vector3 MultiplyCoordinates(this Vector3 me, Vector3 factor) => me * factor;

    /// Blends with a slow start and a slow end.
    public static Vector3 SmoothStep(this Vector3 me, Vector3 to, float speed) => Blend(me, to, Ease(speed));
    public static Vector2 SmoothStep(this Vector2 me, Vector2 to, float speed) => Blend(me, to, Ease(speed));
    public static float SmoothStep(float from, float to, float share) => Blend(from, to, Ease(share));

    /// Blends with an even slower start and end.
    public static Vector3 SmoothStep2(this Vector3 me, Vector3 to, float speed) => SmoothStep(me, to, Ease(speed));
    public static Vector2 SmoothStep2(this Vector2 me, Vector2 to, float speed) => SmoothStep(me, to, Ease(speed));

    internal static float Ease(float t)
    {
        t = Math.Clamp(t, 0, 1);
        return t * t * (3 - 2 * t);
    }

    /// For `Vector2`, infinite components count as valid.
    public static bool IsValid(this Vector2 v) => !float.IsNaN(v.X) && !float.IsNaN(v.Y);
    public static bool IsValid(this Vector3 v) => float.IsFinite(v.X) && float.IsFinite(v.Y) && float.IsFinite(v.Z);

    public static Vector2 NoInfinity(this Vector2 v) => new(NoInfinity(v.X), NoInfinity(v.Y));
    public static Vector3 NoInfinity(this Vector3 v) => new(NoInfinity(v.X), NoInfinity(v.Y), NoInfinity(v.Z));
    static float NoInfinity(float value) => float.IsInfinity(value) ? 0 : value;
}
