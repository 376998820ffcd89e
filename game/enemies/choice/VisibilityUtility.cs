using RaskoToTavikLib;

/// How enemies decide: whom they see and reach, where they stand, and when they attack with what.
public static partial class VisibilityUtility
{
    /// Sets `hit` to what blocks the view, if anything does.
    public static bool IsTargetVisible(Vector2 target, Vector2 origin, float maxDistanceVisibility, LayerMask layerGround, out Hit hit)
    {
        hit = default;
        return Vector2.Distance(target, origin) <= maxDistanceVisibility && !Physics.LineCast(origin, target, layerGround, out hit, triggers: false);
    }

    public static bool IsTargetVisible(Vector2 target, Vector2 origin, float maxDistanceVisibility, LayerMask layerGround) =>
        IsTargetVisible(target, origin, maxDistanceVisibility, layerGround, out _);

    public static bool IsTargetVisible(SceneObject target, SceneObject origin, float maxDistanceVisibility, LayerMask layerGround, out Hit hit) =>
        IsTargetVisible(target.Transform.Position.Flat(), origin.Transform.Position.Flat(), maxDistanceVisibility, layerGround, out hit);

    public static bool IsTargetVisible(SceneObject target, SceneObject origin, float maxDistanceVisibility, LayerMask layerGround) =>
        IsTargetVisible(target, origin, maxDistanceVisibility, layerGround, out _);

    /// Checks the nearest hero in front of the enemy; if there is none, the first hero.
    public static bool IsClosestPlayerCloseEnoughToAttack(Custom2DController controller, float reach, float reachY, bool needDirection, IReadOnlyList<Custom2DController> heroes)
    {
        if (heroes is not { Count: > 0 }) return false;
        var (place, facing) = (controller.Transform.Position, controller.GetSpriteDirection());
        if (!heroes[RaskoToTavikGeometry.GetControllerIndexClosestAndInGoodDirection(heroes, place, facing)].Is(out var hero)) return false;
        var way = (hero.Transform.Position - place).Flat();
        return way.Length() <= reach + hero.xOffsetOtherEnemiesAttackDistance && (!needDirection || Sign(way.X) == facing) && MathF.Abs(way.Y) <= reachY;
    }

    /// Whether the nearest hero is close enough to attack, even if he is behind the enemy. `direction` tells on which side he is.
    public static bool IsClosestPlayerCloseEnoughToAttackNeedDirection(AI2DController controller, float reach, out int direction, float reachY)
    {
        direction = 0;
        if (!controller.ClosestHero.Is(out var hero)) return false;
        var way = hero.Transform.Position - controller.Transform.Position;
        direction = (int)Sign(way.X);
        return MathF.Abs(way.X) <= reach + hero.xOffsetOtherEnemiesAttackDistance && MathF.Abs(way.Y) <= reachY;
    }

    public static Transform GetClosestEnemy(List<SceneObject> enemies, Transform me, bool skipItself) =>
        Closest(enemies, static enemy => enemy != null ? enemy.Transform : null, me, skipItself);

    public static Transform GetClosestEnemy(List<EnemyFight> enemies, Transform me, bool skipItself) =>
        Closest(enemies, static enemy => enemy != null ? enemy.Transform : null, me, skipItself);

    static Transform Closest<T>(List<T> all, Func<T, Transform> placeOf, Transform me, bool skipItself)
    {
        Transform closest = null;
        var (from, least) = (me.Position.Flat(), float.PositiveInfinity);
        for (int i = 0; i < all?.Count; i++)
        {
            if (!placeOf(all[i]).Is(out var other) || skipItself && other == me) continue;
            if (Vector2.DistanceSquared(other.Position.Flat(), from) is var distance && distance < least) (closest, least) = (other, distance);
        }
        return closest;
    }
}
