/// Who is how far along a path of points.
public static class RaskoToTavikPath
{
    public static Custom2DController WhoIsFarthest(IReadOnlyList<Vector2> pathPoints, List<Custom2DController> playerList)
    {
        // A lone player leads without any look at the path, and an empty list gives null.
        if (playerList.Count < 2) return playerList.Count == 0 ? null : playerList[0];
        var leader = playerList[0];
        foreach (var player in playerList)
            if (TavikPath.IsFartherOnPath(pathPoints, Seen(player), Seen(leader))) leader = player;
        return leader;
    }

    /// <summary>
    /// Prefers the position of the graphics, which can differ from that of the player's own object.
    /// </summary>
    static Vector2 Seen(Custom2DController player) => (player.graphics != null ? player.graphics.Transform : player.Transform).Position.Flat();

    /// The one nearest to the farthest point of the path that anybody has come to.
    public static Custom2DController WhoIsFarthestAndClosest(IReadOnlyList<Vector2> pathPoints, List<Custom2DController> playerList)
    {
        if (playerList.Count == 0) return null;
        // Project needs at least one point, so an empty path ends here with the first player,
        // without the checks that Closest makes.
        if (pathPoints.Count == 0) return playerList[0];
        var farthest = Project(pathPoints, playerList[0].GetTransformPosition().Flat());
        foreach (var player in playerList)
        {
            var place = Project(pathPoints, player.GetTransformPosition().Flat());
            // Keeps the place and not the player. Players whom Closest skips still push this place
            // forward, so the result can be somebody farther back.
            if (TavikPath.IsFartherOnPath(pathPoints, place, farthest)) farthest = place;
        }
        return Closest(playerList, farthest);
    }

    /// <summary>
    /// Tries each segment and keeps the nearest point; on a tie the earlier segment wins. For the
    /// path (0,0), (10,0), (10,10) and the place (12,4), the squared distance falls from 160 to 20
    /// at (10,0), then to 4 at (10,4), which is returned.
    /// </summary>
    static Vector2 Project(IReadOnlyList<Vector2> pathPoints, Vector2 place)
    {
        var closest = pathPoints[0];
        for (int i = 1; i < pathPoints.Count; i++)
        {
            var point = TavikGeometry.ClosestPointOnSegment(pathPoints[i - 1], pathPoints[i], place).Flat();
            if (Vector2.DistanceSquared(point, place) < Vector2.DistanceSquared(closest, place)) closest = point;
        }
        return closest;
    }

    static Custom2DController Closest(List<Custom2DController> playerList, Vector2 place)
    {
        Custom2DController closest = null;
        float least = float.PositiveInfinity;
        foreach (var player in playerList)
        {
            // Invisible players and those who generate no fight zones can't be chosen; if that
            // rules out everybody, the result is null.
            if (player.Invisible || !player.GenerateFightZones) continue;
            float distance = Vector2.DistanceSquared(player.GetTransformPosition().Flat(), place);
            if (distance < least) (closest, least) = (player, distance);
        }
        return closest;
    }
}
