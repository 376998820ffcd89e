// Chooses the place beside a hero that an enemy heads for. The place must have room left.
// Near places count more, and so does the place where the enemy already is.
public static partial class VisibilityUtility
{
    static readonly List<float> fightZonePriority = new();      // score of each zone, while one enemy chooses

    /// Returns null when all zones are taken or out of reach. The last argument is ignored.
    public static FightZone GetBestFightZone(AI2DController controller, EnemyFight fight, ref EnemySizeCategory category, float randomX)
    {
        if (controller == null || fight == null || fight.GetAllFightZones() is not { Length: > 0 } zones) return null;
        var current = RateAndFindCurrentZone(controller, zones, category);
        fight.imAmInFightZone = current is not null;
        if (category.computeOtherEnemies) LeaveRoomToOthers(fight, zones);

        FightZone best = null;
        float most = 0;
        for (int i = 0; i < zones.Length; i++)
        {
            if (fightZonePriority[i] <= 0) continue;
            float nearness = (controller.maxDistanceVisibility - controller.GetXDistanceToTarget(zones[i].position)) / category.priorityChangeEveryDistance;
            float score = fightZonePriority[i] + nearness + (zones[i] == current ? category.currentFightZoneBonus : 0);
            if (score > most) (best, most) = (zones[i], score);
        }
        return best;
    }

    // Fills `fightZonePriority`, and returns the zone that the enemy stands in, if any.
    static FightZone RateAndFindCurrentZone(AI2DController controller, FightZone[] zones, in EnemySizeCategory category)
    {
        FightZone current = null;
        fightZonePriority.Clear();
        foreach (var zone in zones)
        {
            bool isOpen = zone.enabled && zone.associedPlayer != null && !controller.IsTargetSameSideOfWall(zone.position) && !StopsBeasts.StandsBetween(controller.Transform.Position.X, zone.associedPlayer.Position.X)
                && !ColliderGoThrowPlayer(controller, zone) && FightZoneOnSamePath(controller, zone);
            fightZonePriority.Add(isOpen ? category.maxNumberNearTarget : 0);
            if (isOpen && controller.GetDistanceToTarget(zone.position) < category.distanceWhenStartSlowing) current = zone;
        }
        return current;
    }

    static void LeaveRoomToOthers(EnemyFight fight, FightZone[] zones)
    {
        if (fight.GetAllEnemiesFightComp() is not { } others) return;
        float x = fight.Transform.Position.X;
        foreach (var other in others)
        {
            if (other == fight || other == null || other.GetFightZoneTarget() is not { enabled: true } zone) continue;
            if (MathF.Abs(other.Transform.Position.X - x) <= fight.visibilityOtherEnemiesDistanceX && Array.IndexOf(zones, zone) is >= 0 and var at) fightZonePriority[at]--;
        }
    }

    /// Whether the hero himself is in the way of an enemy that bumps into heroes.
    public static bool ColliderGoThrowPlayer(AI2DController controller, FightZone zone)
    {
        if (!controller.characterCollider) return false;
        var fromHero = controller.Transform.Position - zone.associedPlayer.Position;
        return Sign(fromHero.X) != zone.targetDirection && MathF.Abs(fromHero.Y) < 2 * controller.visualCenterOffset.Y;
    }

    /// Always true in a level without waypoints.
    public static bool FightZoneOnSamePath(AI2DController controller, FightZone zone) =>
        !IAGraph.Ways.Is(out var ways) || ways.Map.HasWay(controller.GetRigidPosition(), zone.position);
}
