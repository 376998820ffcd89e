/// The parent state of all that a walking enemy does in a fight. The enemy gives up when the hero is gone, and calls for help if it can.
public class EnemyGroundFightGeneralState : EnemyInFightState
{
    public override void FixedUpdateState()
    {
        if (HasLostHero()) GoTo(StateNames.TargetLost);
        else if (IsHelperSpawnDue())
        {
            (controller.AlreadySpawnedEnemies, controller.TimeSinceLastSpawning) = (true, 0);
            GoTo(StateNames.Spawn);
        }
        else base.FixedUpdateState();
    }

    // The enemy never gives up a hero in the middle of an attack or a defence.
    bool HasLostHero()
    {
        if (!IsIn(StateNames.FightKeepDistanceFromOthers) && !IsIn(StateNames.FightGoNearPlayer) || !controller.ClosestHero.Is(out var hero)) return false;
        var place = PlaceOf(hero);
        return controller.IsTargetSameSideOfWall(place) && IAGraph.Ways == null || IsOutOfSight(place);
    }

    bool IsHelperSpawnDue()
    {
        if (!controller.canSpawnEnemies) return false;
        if (!controller.AlreadySpawnedEnemies) return true;
        if (controller.spawnOnlyOnce) return false;
        if (controller.TimeSinceLastSpawning >= controller.SpawningCooldown) return true;
        controller.TimeSinceLastSpawning += Clock.Step;
        return false;
    }
}
