/// Turns on for good once all its spawners have finished and the last of their enemies is beaten.
public class FightEndSwitchCondition : SwitchCondition
{
    public bool waitForEnemiesSpawnedOnDestruction = true;      // enemies that tumble out of a broken spawner count too
    [Needed] public EnemySpawnerActivable[] spawners = [];

    readonly HashSet<EnemySpawnerActivable> wasActivated = new();
    readonly List<SpawnEnemiesOnDestruction> destructionSpawners = new();
    readonly List<SceneObject> enemies = new();
    bool hasBegun;

    /// Enemies that have appeared and aren't gone yet.
    public IReadOnlyList<SceneObject> Foes => enemies;

    public override void OnWake() => EventManager.AddListener(CustomMessage.EnemyUnspawned, OnEnemyDeath);          // enemies can also be beaten while this component is off

    public override void OnEnabled()
    {
        spawners = Array.FindAll(spawners, static each => each != null);
        foreach (var spawner in spawners)
        {
            spawner.SpawnEvent += OnEnemySpawn;
            if (!waitForEnemiesSpawnedOnDestruction || !spawner.Get<SpawnEnemiesOnDestruction>().Is(out var nest)) continue;
            destructionSpawners.AddUniqueList(nest);
            nest.SpawnEvent += OnEnemySpawn;
        }
    }

    public override void OnDisabled()
    {
        foreach (var spawner in spawners)
            if (spawner != null) spawner.SpawnEvent -= OnEnemySpawn;
        foreach (var nest in destructionSpawners) nest.SpawnEvent -= OnEnemySpawn;
    }

    public override void OnDestroyed() => EventManager.RemoveListener(CustomMessage.EnemyUnspawned, OnEnemyDeath);

    public void OnEnemySpawn(SceneObject enemy)
    {
        enemies.Add(enemy);
        hasBegun = true;
        NoteActiveSpawners();
    }

    public void OnEnemyDeath(object obj)
    {
        if (obj is SceneObject enemy) enemies.Remove(enemy);
    }

    public override void OnFrame()
    {
        if (!hasBegun || LastStatus) return;
        NoteActiveSpawners();
        enemies.RemoveAll(static enemy => enemy == null);
        if (IsOver()) OnConditionChanged(true, false);
    }

    void NoteActiveSpawners()
    {
        foreach (var spawner in spawners)
            if (spawner.activated) wasActivated.Add(spawner);
    }

    bool IsOver()
    {
        foreach (var spawner in spawners)
            if (spawner.activated || !wasActivated.Contains(spawner)) return false;
        return enemies.Count == 0 && destructionSpawners.TrueForAll(static nest => nest.WasActivated);
    }
}
