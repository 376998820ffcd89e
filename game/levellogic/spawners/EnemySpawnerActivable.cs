/// A wave: enemies come out here and run towards a target. It can have separate lists for two, three and four players.
public class EnemySpawnerActivable : ObjectSpawnerActivable
{
    public class EnemiesModifiers;

    public MinMaxRange spawningSpeed = new();       // units a second
    public float minDistance;                       // the least distance that each enemy runs, in units
    [Needed] public Transform target;
    public EnemiesModifiers enemiesModifier = new();
    public bool differentWithMultiplayer;
    public List<ToSpawn> toSpawnTwoPlayers = new(), toSpawnThreePlayers = new(), toSpawnFourPlayers = new();
    public int quantityToSpawnTwoPlayers, quantityToSpawnThreePlayers, quantityToSpawnFourPlayers;
    public bool restartsTimerOnLoss;                // `timeBetweenSpawn` starts again whenever an enemy is beaten
    public bool networkEnabled = true;              // while off, no enemies come

    int playersCount = 1;                           // number of players when the spawner was activated

    protected override (List<ToSpawn> list, int quota) CurrentList => playersCount switch
    {
        2 => (toSpawnTwoPlayers, quantityToSpawnTwoPlayers),
        3 => (toSpawnThreePlayers, quantityToSpawnThreePlayers),
        4 => (toSpawnFourPlayers, quantityToSpawnFourPlayers),
        _ => base.CurrentList,
    };

    List<ToSpawn> EntriesForTeams => [.. toSpawnTwoPlayers, .. toSpawnThreePlayers, .. toSpawnFourPlayers];

    public override void OnEnabled()
    {
        if (repeat) EventManager.AddListener(CustomMessage.EnemyUnspawned, RemoveDeadEnemy);
    }

    public override void OnDisabled()
    {
        base.OnDisabled();
        EventManager.RemoveListener(CustomMessage.EnemyUnspawned, RemoveDeadEnemy);
    }

    public override void OnStart()
    {
        base.OnStart();
        GetEnemiesToSpawnMultiPlayer();
    }

    public virtual void GetEnemiesToSpawnMultiPlayer() => LoadTemplates(EntriesForTeams);

    public override IEnumerator<Wait> Preload() => PreloadTemplates([.. toSpawn, .. EntriesForTeams]);

    public override void Activate()
    {
        playersCount = differentWithMultiplayer ? PlayerNetSpawner.GetHardWarePlayerCount() : 1;
        base.Activate();
    }

    public override void OnFrame()
    {
        if (networkEnabled) base.OnFrame();
    }

    protected override void Spawn()
    {
        if (target == null) return;
        if (!SpawnOne(EnemiesManager.PlaceToRunTo(Transform.Position, target.Position, minDistance)).Is(out var enemy)) return;
        if (target.Position.X < Transform.Position.X && enemy.GetBelow<CustomBehavior>().Is(out var character)) character.FlipCharacter(false);
        RaiseSpawnEvent(enemy);
    }

    public override SceneObject GetInstance(SceneObject template, Vector3 place) =>
        EnemiesManager.SpawnEnemy(template, Transform.Position, spawningSpeed.GetRandomValue(), place, spawnWithoutColliders: true, enemiesModifier);

    /// Called when an enemy is beaten and again when it disappears; only the first call counts.
    public void RemoveDeadEnemy(object enemy)
    {
        if (enemy is not SceneObject gone) return;
        if (linkToPrefab.Remove(gone, out var entry)) entry.needToBeSpawned++;
        if (spawned.Remove(gone) && restartsTimerOnLoss) ScheduleNext();
    }

    public override List<PooledObjectInfo> SetEnemiesToLoad()
    {
        TavikDebug.DebugLog("##SetEnnemitoLoad :" + Name);
        var toLoad = ReplaceTemplatesWithNames(EntriesForTeams);
        TavikDebug.DebugLog("after multiplayer : toLoad set : " + toLoad.Count);
        toLoad.AddRange(base.SetEnemiesToLoad());
        TavikDebug.DebugLog("toLoad set : " + toLoad.Count);
        return toLoad;
    }

    public override IEnumerable<Mistake> SetupMistakes() => !differentWithMultiplayer ? base.SetupMistakes() :
    [
        .. base.SetupMistakes(),
        .. MistakesOf(toSpawnTwoPlayers, nameof(toSpawnTwoPlayers), quantityToSpawnTwoPlayers, nameof(quantityToSpawnTwoPlayers)),
        .. MistakesOf(toSpawnThreePlayers, nameof(toSpawnThreePlayers), quantityToSpawnThreePlayers, nameof(quantityToSpawnThreePlayers)),
        .. MistakesOf(toSpawnFourPlayers, nameof(toSpawnFourPlayers), quantityToSpawnFourPlayers, nameof(quantityToSpawnFourPlayers)),
    ];
}
