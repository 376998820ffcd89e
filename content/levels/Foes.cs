namespace Brondelix.Content;

/// The creatures of each level, and how many of each are made in advance for its fights.
public static class Foes
{
    static readonly Dictionary<string, (string creature, int ready)[]> ofLevel = new()
    {
        ["Orchard"] = [("Beetle", 5), ("Fry", 4), ("FryStriped", 2), ("FryDotted", 2), ("Snail", 1), ("Wasp", 5)],
    };

    public static PooledObjectInfo[] Pools(string level) =>
        [.. ofLevel.GetValueOrDefault(level, []).Select(each => new PooledObjectInfo(Creatures.Reference(each.creature).bundleName, each.ready))];

    /// One that isn't listed would be loaded in the middle of a fight.
    public static void Check(string level)
    {
        var placed = Scenes.FindAll<AI2DController>(true).Select(foe => foe.Name.ToLowerInvariant());
        var spawned = Scenes.FindAll<EnemySpawnerActivable>(true).SelectMany(wave => wave.toSpawn.Concat(wave.toSpawnFourPlayers)).Select(each => each.assetBundleName);
        if (placed.Concat(spawned).Except(Pools(level).Select(pool => pool.bundleName)).FirstOrDefault() is { } stranger)
            throw new ContentException($"The level \"{level}\" has a {stranger}, but doesn't load it: add it to content/catalogues/Foes.cs");
    }
}
