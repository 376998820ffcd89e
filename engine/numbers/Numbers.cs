namespace Brondelix.Engine;

/// Small calculations that all game code uses. The .NET library's versions treat the edge cases differently.
public static class Numbers
{
    /// Equal as far as the game is concerned: the squared distance is below 1e-10.
    public static bool Same(Vector2 a, Vector2 b) => (a - b).LengthSquared() < 1e-10f;
    public static bool Same(Vector3 a, Vector3 b) => (a - b).LengthSquared() < 1e-10f;
    public static bool Same(Vector4 a, Vector4 b) => (a - b).LengthSquared() < 1e-10f;

    /// Blends from a to b. The share is limited to 0 to 1.
    public static float Blend(float a, float b, float share) => a + (b - a) * Math.Clamp(share, 0, 1);
    public static Vector2 Blend(Vector2 a, Vector2 b, float share) => a + (b - a) * Math.Clamp(share, 0, 1);
    public static Vector3 Blend(Vector3 a, Vector3 b, float share) => a + (b - a) * Math.Clamp(share, 0, 1);
    public static Vector4 Blend(Vector4 a, Vector4 b, float share) => a + (b - a) * Math.Clamp(share, 0, 1);
    public static Color Blend(Color a, Color b, float share) => Blend((Vector4)a, (Vector4)b, share);

    /// Blends angles in degrees, the short way round.
    public static float BlendAngle(float a, float b, float share) => a + Angles.ShortestTurn(a, b) * Math.Clamp(share, 0, 1);

    /// Returns the direction with length 1, or zero if there is none.
    public static Vector2 Unit(Vector2 v)
    {
        float length = v.Length();
        return length > 1e-5f ? v / length : Vector2.Zero;
    }

    public static Vector3 Unit(Vector3 v)
    {
        float length = v.Length();
        return length > 1e-5f ? v / length : Vector3.Zero;
    }

    /// -1 below zero, else 1.
    public static float Sign(float value) => value < 0 ? -1 : 1;

    /// Moves toward the goal by at most this step, never past it.
    public static float Approach(float from, float to, float step) =>
        MathF.Abs(to - from) <= step ? to : from + MathF.CopySign(step, to - from);

    public static Vector2 Approach(Vector2 from, Vector2 to, float step)
    {
        var way = to - from;
        float length = way.Length();
        return length <= step || length == 0 ? to : from + way / length * step;
    }

    public static Vector3 Approach(Vector3 from, Vector3 to, float step)
    {
        var way = to - from;
        float length = way.Length();
        return length <= step || length == 0 ? to : from + way / length * step;
    }

    public static Vector2 Flat(this Vector3 v) => new(v.X, v.Y);
    public static Vector3 WithZ(this Vector2 v, float z) => new(v, z);
}
