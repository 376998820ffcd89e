/// A curve from a to d that leaves toward b and arrives from c.
public static class Bezier2D
{
    /// Returns a when t is 0, and d when it is 1.
    public static Vector2 Point(Vector2 a, Vector2 b, Vector2 c, Vector2 d, float t) =>
        (((d - 3 * c + 3 * b - a) * t + 3 * c - 6 * b + 3 * a) * t + 3 * b - 3 * a) * t + a;
}
