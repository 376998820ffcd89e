namespace Brondelix.Content;

/// The creatures of a level are made in advance: nothing is loaded in the middle of a fight.
public static class Foes
{
    /// Returns as many creatures of each kind as any one fight brings for four players, and one of each kind that only stands along the way.
    public static PooledObjectInfo[] OfThisScene()
    {
        var fights = Scenes.FindAll<FightEndSwitchCondition>(true).Select(end => end.spawners)
            .Concat(Scenes.FindAll<EnemySpawnerActivable>(true).Select(alone => new[] { alone }));
        var brought = fights.SelectMany(spawners => spawners.SelectMany(each => each.toSpawnFourPlayers)
            .GroupBy(each => each.assetBundleName, (kind, all) => (kind, count: all.Sum(each => each.quantity))));
        var told = Scenes.FindAll<ScriptMachine>(true).SelectMany(script => script.states).SelectMany(state => state.actions).OfType<SpawnEnemies>()
            .SelectMany(wave => wave.fourPlayers is [] ? wave.toSpawn : wave.fourPlayers).Where(each => each.IsNamed)
            .Select(each => (kind: each.assetBundle.value, count: each.quantity));
        // bosses don't count here: each exists only once, so the game needs no further copies of them
        var bosses = Scenes.FindAll<BossFight>(true).SelectMany(fight => fight.steps).Select(step => step.boss);
        var placed = Scenes.FindAll<AI2DController>(true).Except(bosses.OfType<AI2DController>()).Select(foe => (kind: foe.Name.ToLowerInvariant(), count: 1));
        return [.. placed.Concat(brought).Concat(told)
            .GroupBy(each => each.kind, (kind, all) => new PooledObjectInfo(kind, all.Max(each => each.count))).OrderBy(pool => pool.bundleName)];
    }
}
