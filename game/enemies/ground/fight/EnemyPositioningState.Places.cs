// How an enemy gets to a hero: it walks to a free place beside him, or follows him up to a bough and down again.
public abstract partial class EnemyPositioningState
{
    const float MinWalkingSpeed = 0.5f;                         // units a second; if it is slower, it faces the hero, not its goal
    const float StoreyHeight = 5;                               // units up or down that it can't cover by walking
    const float JumpDistance = 3;                               // greatest distance to the side, in units, at which the enemy jumps up to a hero

    /// Returns null when all places are taken or out of reach.
    protected FightZone FindZone() => VisibilityUtility.GetBestFightZone(controller, Fight, ref sizeCategory, randomXValue);

    /// Reserves a place beside a hero for this enemy, and walks there. With `toHeroHimself`, it walks right up to the hero.
    protected void HeadFor(FightZone zone, bool toHeroHimself = false)
    {
        var outward = new Vector2(zone.targetDirection, 0);
        var own = zone.position + outward * randomXValue;
        var slot = own + outward * zone.associedPlayerController.xOffsetOtherEnemiesAttackDistance;
        bool isInside = SideOf(own.X) == zone.targetDirection;
        var goal = !isInside ? slot - outward * sizeCategory.offsetRecalibration : controller.characterCollider ? Position : slot;

        if (controller.GetXDistanceToTarget(goal) > 2 * sizeCategory.rangeX && Dice.Shared.Chance(controller.randomlyJumpRatioWhenRunning)) controller.Hop();
        if (IAGraph.Ways.Is(out var ways)) goal = FollowWaypoints(ways, goal, slot);
        if (toHeroHimself) goal = PlaceOf(zone.associedPlayerController);
        WalkTo(goal);
        Fight.SetFightZoneTarget(zone);
        bool isUnderWay = IsFar(goal) && SideOf(goal.X) * Body.Velocity.X > MinWalkingSpeed;
        controller.SetFaceTarget(isUnderWay ? goal : PlaceOf(zone.associedPlayerController));
    }

    bool IsFar(Vector2 point) => controller.GetDistanceToTarget(point) > sizeCategory.distanceWhenStartSlowing;

    Vector2 FollowWaypoints(Graph2D ways, Vector2 goal, Vector2 slot)
    {
        if (Same(goal, Position) && IsFar(slot)) goal = slot;
        if (IsFar(goal) && ways.Map.NextWay(Position, goal) is { } way) goal = ways.Map.PlaceOf(way.to);
        if (Position.Y - goal.Y > sizeCategory.distanceWhenStartSlowing && !ShootsFromAfar) controller.FallFromOnWayPlatform();
        return goal;
    }

    bool ShootsFromAfar => Fight.GetAttackSetFromType(EnemyAttackSetType.Distance) is not null;

    /// Jumps up to a hero on a bough, so that nobody is safe there, or drops from its own bough when he is below. Returns whether it is busy jumping up.
    protected bool TryClimbAfterHero()
    {
        if (ShootsFromAfar || !controller.ClosestHero.Is(out var hero) || !hero.IsGrounded) return false;
        var (his, up) = (PlaceOf(hero), PlaceOf(hero).Y - Position.Y);
        if (up < -StoreyHeight) controller.FallFromOnWayPlatform();
        if (up < StoreyHeight || up > controller.leapHeight || !hero.GroundCheckComp.Is(out var ground) || !ground.isOnOneWay) return false;
        WalkTo(his);
        controller.SetFaceTarget(his);
        if (controller.GetXDistanceToTarget(his) < JumpDistance) controller.Hop();
        return true;
    }
}
