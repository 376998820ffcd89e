namespace Tavik.Visual;

/// Cuts an outline into triangles by taking off one corner after the other (ear clipping). The outline must not cross itself.
public class TavikTriangulator
{
    readonly List<Vector2> m_points;

    public TavikTriangulator(List<Vector2> points) => m_points = new(points);

    /// Returns three indices for each triangle, always clockwise. If the outline crosses itself, some triangles are missing.
    public List<int> Triangulate()
    {
        var triangles = new List<int>();
        if (m_points.Count < 3) return triangles;
        var left = Enumerable.Range(0, m_points.Count).ToList();
        if (Area() <= 0) left.Reverse();

        for (int v = left.Count - 1, attempts = 2 * left.Count; left.Count > 2; attempts--)
        {
            if (attempts == 0) return triangles;
            int u = v < left.Count ? v : 0;
            v = u + 1 < left.Count ? u + 1 : 0;
            int w = v + 1 < left.Count ? v + 1 : 0;
            if (!Snip(u, v, w, left)) continue;
            triangles.AddRange([left[u], left[v], left[w]]);
            left.RemoveAt(v);
            attempts = 2 * left.Count + 1;
        }
        triangles.Reverse();
        return triangles;
    }

    // Positive for an outline that runs counter-clockwise.
    float Area()
    {
        float area = 0;
        var before = m_points[^1];
        foreach (var point in m_points)
        {
            area += Cross(before, point);
            before = point;
        }
        return area / 2;
    }

    // Whether three neighbouring points form a corner that sticks out, with no other point inside.
    bool Snip(int u, int v, int w, List<int> V)
    {
        Vector2 a = m_points[V[u]], b = m_points[V[v]], c = m_points[V[w]];
        if (Cross(b - a, c - a) < float.Epsilon) return false;
        for (int p = 0; p < V.Count; p++)
            if (p != u && p != v && p != w && InsideTriangle(a, b, c, m_points[V[p]])) return false;
        return true;
    }

    // A point on an edge counts as inside.
    static bool InsideTriangle(Vector2 A, Vector2 B, Vector2 C, Vector2 P) => Cross(C - B, P - B) >= 0 && Cross(B - A, P - A) >= 0 && Cross(A - C, P - C) >= 0;

    static float Cross(Vector2 a, Vector2 b) => a.X * b.Y - a.Y * b.X;
}
