namespace Brondelix.Content;

/// Finds what may disappear: gates, walls that a switch takes away, things that break or fall.
sealed class TemporaryObstacles
{
    readonly HashSet<EngineObject> switchedObjects = new();

    public TemporaryObstacles()
    {
        foreach (var enabler in Scenes.FindAll<EnableActivable>(true))
            foreach (var target in enabler.references) switchedObjects.Add(target is Component component ? component.Object : target);
        foreach (var arena in Scenes.FindAll<EnemySpawnerTrigger>(true))
            foreach (var gate in arena.collidersToEnable) switchedObjects.Add(gate.Object);
    }

    public bool MayVanish(Collider collider)
    {
        for (var at = collider.Transform; at != null; at = at.Parent)
            if (switchedObjects.Contains(at.Object) || at.Get<ClipActivable>() != null || at.Get<FallingPlatform>() != null || at.Get<Destructible>() != null
                || at.Get<DestructibleGPE>() != null)
                return true;
        return false;
    }
}
