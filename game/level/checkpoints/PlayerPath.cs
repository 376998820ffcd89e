using RaskoToTavikLib;
using Tavik.Visual;

/// A path through a level, from start to end, that tells which hero is farthest along.
/// It is drawn as a line on the same object, or written down point by point.
public class PlayerPath : Behaviour
{
    public Vector2[] pathPoints = [];           // in world coordinates
    public bool startActive = true;
    public int targetPlayerPathIndex;

    public override void OnWake()
    {
        ConvertDrawnPoints();
        Object.Active = startActive;
    }

    /// An edge collider on the object is only a drawing of the path: its points are taken over, and it is removed.
    protected void ConvertDrawnPoints()
    {
        if (Get<EdgeCollider>().Is(out var edge))
        {
            pathPoints = [.. edge.points.Select(point => point + Transform.Position.Flat())];
            var line = Object.GetOrAdd<PolyLine2D>();
            line.SetPointsLocalSpace2D(edge.points);
            line.closed = false;
            Destroy(edge);
        }
        else if (Get<PolyLine2D>().Is(out var drawn))
        {
            drawn.closed = false;
            pathPoints = drawn.GetPointsWorldSpace2D();
        }
    }

    public Custom2DController WhoIsFarthest(IReadOnlyList<Custom2DController> players) => RaskoToTavikPath.WhoIsFarthest(pathPoints, players);
    public Custom2DController WhoIsFarthestAndClosest(IReadOnlyList<Custom2DController> players) => RaskoToTavikPath.WhoIsFarthestAndClosest(pathPoints, players);
    public bool IsFartherOnPath(Vector2 first, Vector2 second) => TavikPath.IsFartherOnPath(pathPoints, first, second);
    public Vector2 ClosestPointBehind(Vector2 point) => TavikPath.ClosestPointBehind(pathPoints, point);
    public int ClosestIndexBehind(Vector2 point) => TavikPath.ClosestIndexBehind(pathPoints, point);

    /// Sorts the players so that the one farthest along comes last.
    public void SortFarthest(List<Custom2DController> players) => players.Sort((first, second) => SortOnPath(first, second, pathPoints));

    public static int SortOnPath(Custom2DController first, Custom2DController second, Vector2[] pathPoints)
    {
        Vector2 one = first.GetPosition().Flat(), other = second.GetPosition().Flat();
        return TavikPath.IsFartherOnPath(pathPoints, one, other).CompareTo(TavikPath.IsFartherOnPath(pathPoints, other, one));
    }

    public bool Has(int index) => (uint)index < pathPoints.Length;
    public bool HasTarget => Has(targetPlayerPathIndex);
    public Vector2 GetTargetPosition() => pathPoints[targetPlayerPathIndex];
}
