using RaskoToTavikLib;

/// A way through a level, from its start to its end, that tells which hero is farthest on.
// later: drawn as a line in the level.
public class PlayerPath : Behaviour
{
    public Vector2[] pathPoints = [];           // in the world
    public bool startActive = true;
    public int targetPlayerPathIndex;

    public override void OnWake() => Object.Active = startActive;

    public Custom2DController WhoIsFarthest(List<Custom2DController> players) => RaskoToTavikPath.WhoIsFarthest(pathPoints, players);
    public Custom2DController WhoIsFarthestAndClosest(List<Custom2DController> players) => RaskoToTavikPath.WhoIsFarthestAndClosest(pathPoints, players);
    public bool IsFartherOnPath(Vector2 first, Vector2 second) => TavikPath.IsFartherOnPath(pathPoints, first, second);
    public Vector2 ClosestPointBehind(Vector2 point) => TavikPath.ClosestPointBehind(pathPoints, point);
    public int ClosestIndexBehind(Vector2 point) => TavikPath.ClosestIndexBehind(pathPoints, point);

    public bool HasTarget => (uint)targetPlayerPathIndex < pathPoints.Length;
    public Vector2 GetTargetPosition() => pathPoints[targetPlayerPathIndex];
}
