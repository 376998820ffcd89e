using RaskoToTavikLib;

/// A way through a level, from its start to its end, that tells which hero is farthest on.
// later: drawn as a line in the level.
public class PlayerPath : Behaviour
{
    public Vector2[] pathPoints = [];           // in the world
    public bool startActive = true;
    public int targetPlayerPathIndex;

    /// An edge collider on it is a drawing of the path, and nothing to bump into.
    public override void OnWake()
    {
        if (Get<EdgeCollider>().Is(out var line))
        {
            pathPoints = [.. line.points.Select(point => point + Transform.Position.Flat())];
            Destroy(line);
        }
        Object.Active = startActive;
    }

    public Custom2DController WhoIsFarthest(IReadOnlyList<Custom2DController> players) => RaskoToTavikPath.WhoIsFarthest(pathPoints, players);
    public Custom2DController WhoIsFarthestAndClosest(IReadOnlyList<Custom2DController> players) => RaskoToTavikPath.WhoIsFarthestAndClosest(pathPoints, players);
    public bool IsFartherOnPath(Vector2 first, Vector2 second) => TavikPath.IsFartherOnPath(pathPoints, first, second);
    public Vector2 ClosestPointBehind(Vector2 point) => TavikPath.ClosestPointBehind(pathPoints, point);
    public int ClosestIndexBehind(Vector2 point) => TavikPath.ClosestIndexBehind(pathPoints, point);

    /// The last one is farthest on.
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
