/// An enemy calls others, who appear one after another for as long as its clip lasts.
public class EnemyGroundSpawnEnemies : EnemyState
{
    public EnemyToSpawnPublic[] enemiesToSpawn = [];            // one entry for each kind of enemy; each kind comes at its own pace
    public Transform spawningTarget;                            // where they appear; if empty, where the caller stands

    EnemyToSpawn[] enemiesToSpawnPrivate = [];
    bool startedSpawningAnim;

    public override List<BundleReference> BundleReferences => [.. enemiesToSpawn.Select(kind => kind.gameObject)];

    public override void Enter()
    {
        startedSpawningAnim = false;
        Show("SpawnEnemies", true);
        controller.ResetTarget();
        if (enemiesToSpawnPrivate.Length != enemiesToSpawn.Length) enemiesToSpawnPrivate = Array.ConvertAll(enemiesToSpawn, static _ => new EnemyToSpawn());
        for (int i = 0; i < enemiesToSpawn.Length; i++) enemiesToSpawnPrivate[i].Begin(enemiesToSpawn[i]);
        base.Enter();
    }

    public override void FixedUpdateState()
    {
        bool allHaveCome = true, calls = IsPlayingTag("Spawn");
        foreach (var kind in enemiesToSpawnPrivate)
        {
            if (kind.TakeOneIfDue()) EnemiesManager.SpawnEnemy(kind.gameObject, (spawningTarget != null ? spawningTarget : controller.Transform).Position, spawnWithoutColliders: true);
            allHaveCome &= kind.IsDone;
        }
        startedSpawningAnim |= calls;
        if (allHaveCome || startedSpawningAnim && !calls) GoTo(StateNames.AfterAttack);
        else base.FixedUpdateState();
    }

    public override void Exit()
    {
        Show("SpawnEnemies", false);
        base.Exit();
    }
}

/// One kind of enemy that another enemy calls.
public class EnemyToSpawnPublic
{
    public int minimumEnemiesSpawned, maximumEnemiesSpawned;    // fewest and most enemies that come
    public float timeBetweenEachEnemiesSpawn;                   // seconds, also before the first
    public BundleReference gameObject = new();
}

/// Counts how many enemies of one kind have answered another enemy's call so far.
public class EnemyToSpawn
{
    public int currentSpawnedEnemies, enemiesToSpawnTotal;
    public float timeSinceLastSpawn, timeBetweenEachEnemiesSpawn;
    public SceneObject gameObject;

    public bool IsDone => currentSpawnedEnemies >= enemiesToSpawnTotal;

    public void Begin(EnemyToSpawnPublic kind)
    {
        (currentSpawnedEnemies, enemiesToSpawnTotal) = (0, Dice.Shared.Int(kind.minimumEnemiesSpawned, kind.maximumEnemiesSpawned + 1));
        (timeSinceLastSpawn, timeBetweenEachEnemiesSpawn, gameObject) = (0, kind.timeBetweenEachEnemiesSpawn, kind.gameObject?.Prefab);
    }

    /// Call it once in each physics step. Returns whether it is time for the next enemy.
    public bool TakeOneIfDue()
    {
        bool isDue = !IsDone && timeSinceLastSpawn >= timeBetweenEachEnemiesSpawn;
        timeSinceLastSpawn = isDue ? 0 : timeSinceLastSpawn + Clock.Step;
        if (isDue) currentSpawnedEnemies++;
        return isDue;
    }
}
