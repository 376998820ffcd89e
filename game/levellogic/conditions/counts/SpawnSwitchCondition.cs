/// Is on for a moment whenever one of its spawners creates something.
public class SpawnSwitchCondition : SwitchCondition
{
    [Needed] public List<SpawnerReference> spawners = new();

    public override void OnEnabled()
    {
        spawners.RemoveNull();
        foreach (var spawner in spawners) spawner.AddEvent += OnSpawn;
    }

    public override void OnDisabled()
    {
        spawners.RemoveNull();
        foreach (var spawner in spawners) spawner.AddEvent -= OnSpawn;
    }

    public void OnSpawn(EngineObject spawned) => OnConditionChanged(true, true);
}
