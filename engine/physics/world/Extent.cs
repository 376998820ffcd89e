/*
 * Describes an upright box and the arithmetic that searches and sweeps do with it. Methods that
 * join, grow or shift a box return a new one, and the comparisons rely on `Min` not exceeding
 * `Max` on either axis.
 */
namespace Brondelix.Engine;

/// An upright rectangle, stored as two corners so that tests are quick.
internal struct Extent
{
    public Vector2 Min, Max;

    public static Extent Around(ReadOnlySpan<Vector2> points, float radius)
    {
        // The first point seeds both corners, so an empty span throws here. A single point with
        // radius 2 gives a box 4 wide and 4 high.
        Vector2 min = points[0], max = points[0];
        for (int i = 1; i < points.Length; i++)
        {
            min = Vector2.Min(min, points[i]);
            max = Vector2.Max(max, points[i]);
        }
        var edge = new Vector2(radius);
        return new() { Min = min - edge, Max = max + edge };
    }

    public static Extent Around(Vector2 point, float radius) => new() { Min = point - new Vector2(radius), Max = point + new Vector2(radius) };

    public static Extent Join(in Extent a, in Extent b) => new() { Min = Vector2.Min(a.Min, b.Min), Max = Vector2.Max(a.Max, b.Max) };

    /// <summary>
    /// One axis with a gap is enough to part the boxes. Shared edges count as touching: 0 to 1
    /// touches 1 to 2.
    /// </summary>
    public readonly bool Touches(in Extent other) =>
        Min.X <= other.Max.X && other.Min.X <= Max.X && Min.Y <= other.Max.Y && other.Min.Y <= Max.Y;

    public readonly bool Contains(in Extent other) =>
        Min.X <= other.Min.X && Min.Y <= other.Min.Y && other.Max.X <= Max.X && other.Max.Y <= Max.Y;

    public readonly Extent Grown(float by) => new() { Min = Min - new Vector2(by), Max = Max + new Vector2(by) };

    public readonly Extent Shifted(Vector2 by) => new() { Min = Min + by, Max = Max + by };

    public readonly float HalfPerimeter => Max.X - Min.X + (Max.Y - Min.Y);

    /// Zero if the two touch or overlap.
    public readonly float DistanceTo(in Extent other) => Vector2.Max(Vector2.Max(Min - other.Max, other.Min - Max), Vector2.Zero).Length();
}
