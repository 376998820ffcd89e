namespace Tavik.Helpers;

/// Measures progress along a path of points: which of two places is farther along, and which points lie behind and ahead.
public static class TavikPath
{
    /// -1 for an empty path.
    public static int GetIndexOfClosest(IReadOnlyList<Vector2> pathPoints, Vector2 point)
    {
        int best = -1;
        float least = float.PositiveInfinity;
        for (int i = 0; i < pathPoints.Count; i++)
        {
            float distance = Vector2.DistanceSquared(pathPoints[i], point);
            if (distance < least) (least, best) = (distance, i);
        }
        return best;
    }

    public static int GetIndexOfFarthest(IReadOnlyList<Vector2> pathPoints, Vector2 point)
    {
        int best = -1;
        float most = float.NegativeInfinity;
        for (int i = 0; i < pathPoints.Count; i++)
        {
            float distance = Vector2.DistanceSquared(pathPoints[i], point);
            if (distance > most) (most, best) = (distance, i);
        }
        return best;
    }

    public static Vector2 ClosestPositionOnPath(IReadOnlyList<Vector2> pathPoints, Vector2 point) => pathPoints[GetIndexOfClosest(pathPoints, point)];
    public static Vector2 ClosestPoint(IReadOnlyList<Vector2> pathPoints, Vector2 point) => ClosestPositionOnPath(pathPoints, point);

    public static bool IsFartherOnPath(IReadOnlyList<Vector2> pathPoints, Vector2 first, Vector2 second)
    {
        int near = GetIndexOfClosest(pathPoints, first), nearSecond = GetIndexOfClosest(pathPoints, second);
        if (near != nearSecond) return near > nearSecond;
        if (pathPoints.Count < 2) return false;

        bool isAfter = IsPointAfter(pathPoints, near, first);
        if (isAfter != IsPointAfter(pathPoints, near, second)) return isAfter;
        var way = Unit(pathPoints[isAfter ? near + 1 : near - 1] - pathPoints[near]);
        float lead = Vector2.Dot(first - second, way);
        return isAfter ? lead > 0 : lead < 0;
    }

    /// Returns the length of the path between its points nearest to `from` and `to`. Negative if `to` lies closer to the start of the path.
    public static float SignedDistance(IReadOnlyList<Vector2> pathPoints, Vector2 from, Vector2 to)
    {
        int start = GetIndexOfClosest(pathPoints, from), end = GetIndexOfClosest(pathPoints, to);
        float way = 0;
        for (int i = int.Min(start, end); i < int.Max(start, end); i++) way += Vector2.Distance(pathPoints[i], pathPoints[i + 1]);
        return start < end ? way : -way;
    }

    /// Whether `point` lies beyond point number `index` of the path, which means beyond the line that halves the path's corner there.
    public static bool IsPointAfter(IReadOnlyList<Vector2> pathPoints, int index, Vector2 point)
    {
        if (index <= 0) return true;
        if (index >= pathPoints.Count - 1) return false;
        var at = pathPoints[index];
        Vector2 next = Unit(pathPoints[index + 1] - at), previous = Unit(pathPoints[index - 1] - at);
        return Vector2.Dot(GetNormalGoingThroughPoint(at, at + (next + previous) / 2, point), next) >= 0;
    }

    /// Returns the shortest vector from the line AB to P.
    public static Vector2 GetNormalGoingThroughPoint(Vector2 A, Vector2 B, Vector2 P)
    {
        var along = Unit(B - A);
        return P - A - Vector2.Dot(P - A, along) * along;
    }

    public static Vector2 ClosestPointBehind(IReadOnlyList<Vector2> pathPoints, Vector2 pointParam) => pathPoints[ClosestIndexBehind(pathPoints, pointParam)];

    public static int ClosestIndexBehind(IReadOnlyList<Vector2> pathPoints, Vector2 pointParam)
    {
        int near = GetIndexOfClosest(pathPoints, pointParam);
        return IsFartherOnPath(pathPoints, pathPoints[near], pointParam) ? int.Max(near - 1, 0) : near;
    }

    public static Vector2 ClosestPointAfter(IReadOnlyList<Vector2> pathPoints, Vector2 pointParam)
    {
        int near = GetIndexOfClosest(pathPoints, pointParam);
        return pathPoints[IsFartherOnPath(pathPoints, pathPoints[near], pointParam) ? near : int.Min(near + 1, pathPoints.Count - 1)];
    }
}
