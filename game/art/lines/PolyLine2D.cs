namespace Tavik.Visual;

/// A line through points, open or closed, with straight pieces or as a smooth curve.
/// Grounds, bands and soft shapes are built along it, and some things move along it.
public partial class PolyLine2D : Behaviour, IStoreHooks
{
    public List<Polyline2DPoint> points;
    public bool closed = true;
    public bool editMode, autoLock = true;      // for editing tools
    public int smoothingLevel = 1;              // points of the curve for each piece; 1 leaves the pieces straight

    /// `HugeChange`: everything along the line must be built again. `MinorChange`: the line has only moved.
    public event Action HugeChange, MinorChange;

    [NotStored] public float resolution = 0.5f; // distance between two points of the smooth curve: 0.5 is half the way from one of `points` to the next
    [NotStored] public int loops;

    public override void OnStart() => EnsurePoints();
    public void BeforeStoring() => EnsurePoints();
    public void AfterLoading() { }

    void EnsurePoints() => points ??= [new(new(-5, -5)), new(new(-5, 5)), new(new(5, 5)), new(new(5, -5))];

    /// Returns the points of the drawn line. A custom smoothing level only counts if the line is smoothed at all.
    public Vector2[] GetPointsLocalSpace2D(int customSmoothingLevel = 0)
    {
        EnsurePoints();
        smoothingLevel = Math.Max(1, smoothingLevel);
        if (smoothingLevel == 1 || points.Count < (closed ? 2 : 3)) return [.. points.Select(static point => point.localPosition)];
        loops = customSmoothingLevel > 0 ? customSmoothingLevel : smoothingLevel;
        resolution = 1f / loops;
        return closed ? SmoothClosedLine() : SmoothOpenLine();
    }

    // The curve begins just after the first point, and ends on it.
    Vector2[] SmoothClosedLine()
    {
        int count = points.Count;
        var curve = new List<Vector2>(count * loops);
        for (int i = 0; i < count; i++) curve.AddRange(SubdividedEdge(At(i + count - 1), At(i), At(i + 1), At(i + 2), loops));
        return curve.ToArray();

        Vector2 At(int i) => points[i % count].localPosition;
    }

    Vector2[] SmoothOpenLine()
    {
        int last = points.Count - 1;
        var curve = new List<Vector2>(last * loops + 1) { points[0].localPosition };
        for (int i = 0; i < last; i++) curve.AddRange(SubdividedEdge(At(i - 1), At(i), At(i + 1), At(i + 2), loops));
        return curve.ToArray();

        Vector2 At(int i) => points[Math.Clamp(i, 0, last)].localPosition;
    }

    /// Returns the curve from the second to the third point, without the second one itself.
    public static Vector2[] SubdividedEdge(Vector2 p0, Vector2 p1, Vector2 p2, Vector2 p3, int currentSmoothingLevel)
    {
        var piece = new Vector2[currentSmoothingLevel];
        for (int k = 1; k <= piece.Length; k++) piece[k - 1] = k == piece.Length ? p2 : GetCatmullRomPosition(k * (1f / currentSmoothingLevel), p0, p1, p2, p3);
        return piece;
    }

    public static Vector2 GetCatmullRomPosition(float t, Vector2 p0, Vector2 p1, Vector2 p2, Vector2 p3) =>
        0.5f * (2 * p1 + (p2 - p0) * t + (2 * p0 - 5 * p1 + 4 * p2 - p3) * t * t + (-p0 + 3 * p1 - 3 * p2 + p3) * t * t * t);

    public Vector3[] GetPointsLocalSpace3D() => GetPointsLocalSpace2D(smoothingLevel).toVector3Array();

    public Vector3[] GetPointsWorldSpace()
    {
        EnsurePoints();
        return [.. points.Select(point => Transform.PointToWorld(point.localPosition.WithZ(0)))];
    }

    public Vector2[] GetPointsWorldSpace2D() => GetPointsWorldSpace().toVector2Array();

    public Vector3 GetPointWorldSpace(int id)
    {
        EnsurePoints();
        return Transform.PointToWorld(points[id].localPosition.WithZ(0));
    }

    public Vector3[] GetSmoothPointsWorldSpace() => Array.ConvertAll(GetPointsLocalSpace2D(), point => Transform.PointToWorld(point.WithZ(0)));
}
