/// A curve from a to d that leaves toward b and arrives from c.
public static class Bezier2D
{
    /// At 0 it is a, at 1 it is d.
    public static Vector2 Point(Vector2 a, Vector2 b, Vector2 c, Vector2 d, float t) =>
        (((d - 3 * c + 3 * b - a) * t + 3 * c - 6 * b + 3 * a) * t + 3 * b - 3 * a) * t + a;
}
