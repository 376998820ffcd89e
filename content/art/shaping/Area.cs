namespace Brondelix.Content;

/// A filled outline as triangles, which can also cut other triangles to its shape.
public sealed class Area
{
    readonly Vector2[] corners;
    readonly int[] triangles;
    readonly List<Trapezoid> trapezoids; // the area in upright slices. `Cut` uses these, because cutting with `triangles` would leave too many small pieces

    public ReadOnlySpan<Vector2> Corners => corners;
    public ReadOnlySpan<int> Triangles => triangles;

    /// The outline may run either way but not cross itself.
    public Area(Vector2[] outline)
    {
        corners = outline;
        trapezoids = Trapezoid.Slice(outline);
        triangles = new Tavik.Visual.TavikTriangulator([.. outline]).Triangulate().ToArray();
    }

    static float Cross(Vector2 a, Vector2 b) => a.X * b.Y - a.Y * b.X;

    /// Cuts a triangle to the area's shape, and calls `add` with the corners of each piece that is left.
    /// Each corner keeps the part of the texture that it had in the triangle.
    public void Cut(ReadOnlySpan<(Vector2 at, Vector2 uv)> triangle, Action<List<(Vector2 at, Vector2 uv)>> add)
    {
        float left = Math.Min(triangle[0].at.X, Math.Min(triangle[1].at.X, triangle[2].at.X));
        float right = Math.Max(triangle[0].at.X, Math.Max(triangle[1].at.X, triangle[2].at.X));
        foreach (var slab in trapezoids)
        {
            if (slab.LowLeft.X >= right) break;
            if (slab.LowRight.X <= left) continue;
            var piece = Cut([.. triangle], slab.LowLeft, slab.LowRight);
            piece = Cut(piece, slab.LowRight, slab.LowRight + Vector2.UnitY);
            piece = Cut(piece, slab.HighRight, slab.HighLeft);
            piece = Cut(piece, slab.LowLeft + Vector2.UnitY, slab.LowLeft);
            if (piece.Count > 2) add(piece);
        }
    }

    // Keeps what lies to the left of the line.
    static List<(Vector2 at, Vector2 uv)> Cut(List<(Vector2 at, Vector2 uv)> piece, Vector2 from, Vector2 to)
    {
        var kept = new List<(Vector2 at, Vector2 uv)>();
        for (int i = 0; i < piece.Count; i++)
        {
            var (a, b) = (piece[i], piece[(i + 1) % piece.Count]);
            float atA = Cross(to - from, a.at - from), atB = Cross(to - from, b.at - from);
            if (atA >= 0) kept.Add(a);
            if (atA >= 0 == atB >= 0) continue;
            float share = atA / (atA - atB);
            kept.Add((a.at + (b.at - a.at) * share, a.uv + (b.uv - a.uv) * share));
        }
        return kept;
    }
}
