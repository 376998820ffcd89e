/// What enemies see.
// later: choosing targets, attacks and fight zones.
public static class VisibilityUtility
{
    /// The hit is what is in the way, if anything.
    public static bool IsTargetVisible(Vector2 target, Vector2 origin, float maxDistanceVisibility, LayerMask layerGround, out Hit hit)
    {
        hit = default;
        return Vector2.Distance(target, origin) <= maxDistanceVisibility && !Physics.LineCast(origin, target, layerGround, out hit, triggers: false);
    }

    public static FightZone GetBestFightZone(Custom2DController controller, EnemyFight fight, ref EnemySizeCategory category, float randomX) => null;
}
