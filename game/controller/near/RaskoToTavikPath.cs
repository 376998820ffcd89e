namespace RaskoToTavikLib;

/// Finds the character who is farthest along a path.
public static class RaskoToTavikPath
{
    public static Custom2DController WhoIsFarthest(IReadOnlyList<Vector2> pathPoints, IReadOnlyList<Custom2DController> playerList)
    {
        Custom2DController leader = null;
        for (int i = 0; i < playerList.Count; i++)          // by index, because the interface's enumerator would leave garbage
            if (leader == null || TavikPath.IsFartherOnPath(pathPoints, VisiblePosition(playerList[i]), VisiblePosition(leader))) leader = playerList[i];
        return leader;
    }

    static Vector2 VisiblePosition(Custom2DController player) => (player.graphics != null ? player.graphics.Transform : player.Transform).Position.Flat();

    /// Finds the farthest place on the path that anybody has reached. Returns the character nearest to that place, but only one that can be fought.
    public static Custom2DController WhoIsFarthestAndClosest(IReadOnlyList<Vector2> pathPoints, IReadOnlyList<Custom2DController> playerList)
    {
        if (playerList.Count == 0) return null;
        if (pathPoints.Count == 0) return playerList[0];
        var farthest = ClosestPointOnPath(pathPoints, playerList[0]);
        for (int i = 1; i < playerList.Count; i++)
            if (ClosestPointOnPath(pathPoints, playerList[i]) is var place && TavikPath.IsFartherOnPath(pathPoints, place, farthest)) farthest = place;
        return RaskoToTavikGeometry.GetClosestController(playerList, farthest.WithZ(0));
    }

    static Vector2 ClosestPointOnPath(IReadOnlyList<Vector2> pathPoints, Custom2DController player)
    {
        var at = player.GetPosition().Flat();
        var nearest = pathPoints[0];
        for (int i = 1; i < pathPoints.Count; i++)
            if (TavikGeometry.GetClosestPointOnLineSegment(pathPoints[i - 1], pathPoints[i], at) is var place
                && (i == 1 || Vector2.DistanceSquared(place, at) < Vector2.DistanceSquared(nearest, at))) nearest = place;
        return nearest;
    }
}
