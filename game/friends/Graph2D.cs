/// The points of a level and the ways between them. `WayBuilder` makes both when the level is built.
public partial class Graph2D : Behaviour
{
    const float DefaultSpeed = 25;                  // units a second, used for ways without a time of their own

    public List<Graph2DPoint> points = new();
    public List<Way> ways = new();                  // connections that take more than walking
    public bool debugIA;                            // shows each way that is searched for

    readonly List<Vector2> woldPos = new();
    WayMap map;

    /// Made from the points and ways when it is first needed.
    public WayMap Map => map ??= new(this);

    /// Call it after changing the points.
    public void Init() => map = null;

    /// The ways added to the level, and plain walks for all other connections.
    public IEnumerable<Way> AllWays()
    {
        foreach (var way in ways) yield return way;
        var laid = ways.Select(way => (way.from, way.to)).ToHashSet();
        for (int from = 0; from < points.Count; from++)
            foreach (int to in points[from].connections)
                if ((uint)to < points.Count && !laid.Contains((from, to)))
                    yield return new() { from = from, to = to, isWalk = points[to].data is not IAGraph.IAGraphPointData { needGround: true }, seconds = Vector2.Distance(points[from].localPosition, points[to].localPosition) / DefaultSpeed };
    }

    /// Returns the points after the start, up to the end. The list is empty if no way leads there, or if start and end are the same point.
    public Graph2DPoint[] GetBestPath(Graph2DPoint start, Graph2DPoint finish)
    {
        var path = new List<Graph2DPoint>();
        int to = points.IndexOf(finish);
        for (int at = points.IndexOf(start); at >= 0 && to >= 0 && Map.NextWay(at, to) is { } way; at = way.to) path.Add(points[way.to]);
        return [.. path];
    }

    /// If there is no way to the target, it returns the target itself.
    public Graph2DPoint GetNextPoint(Graph2DPoint currentPoint, Graph2DPoint targetPoint, Vector2 currentPosition)
    {
        if (debugIA) ShowPath(currentPoint, targetPoint);
        int from = points.IndexOf(currentPoint), to = points.IndexOf(targetPoint);
        return from >= 0 && to >= 0 && Map.NextWay(from, to) is { } way ? points[way.to] : targetPoint;
    }

    void ShowPath(Graph2DPoint from, Graph2DPoint to)
    {
        foreach (var point in GetBestPath(from, to)) DebugLines.Add(PlaceOf(point).WithZ(0), (PlaceOf(point) + 15 * Vector2.UnitY).WithZ(0), Color.Blue, 1);
    }

    public bool IsPointsOnSamePath(Graph2DPoint start, Graph2DPoint finish) =>
        points.IndexOf(start) is >= 0 and var from && points.IndexOf(finish) is >= 0 and var to && Map.NextWay(from, to) is not null;

    public Graph2DPoint ClosestTo(Vector2 place) => points.Count > 0 ? points[Map.ClosestTo(place)] : null;

    public Vector2 PlaceOf(Graph2DPoint point) => Map.PlaceOf(points.IndexOf(point));

    /// Returns the same list each time, filled again by every call.
    public List<Vector2> GetPointsWorldSpace2D()
    {
        woldPos.Clear();
        for (int i = 0; i < points.Count; i++) woldPos.Add(Map.PlaceOf(i));
        return woldPos;
    }
}
