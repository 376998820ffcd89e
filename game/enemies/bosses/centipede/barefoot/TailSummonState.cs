/// The Centipede brings something into the arena while his clip plays: all at once when the clip says so, or little by little from then on.
public abstract class TailSummonState : EnemyState
{
    public SceneObject prefabEnemy;
    public float timeBetweenEachSpawn = 1, sameTimesEnemies = 10;

    bool animStarted, started;
    int spawnedEnemies;
    float timeSinceLastEnemySpawned;                            // seconds

    protected abstract string Clip { get; }
    protected abstract int SpawnCount { get; }
    protected abstract bool SpawnsOneByOne { get; }
    protected virtual Enum Trigger => EnemyStateMachineMessage.SpawnProjectile;

    /// Creates one enemy or shot. `delayed` tells whether several come one after the other.
    protected virtual void Spawn(bool delayed) { }

    public override void Enter()
    {
        (animStarted, started, spawnedEnemies, timeSinceLastEnemySpawned) = (false, false, 0, 0);
        controller.AnimatorCrossFade(Clip, 0.2f);
        base.Enter();
    }

    public override void UpdateState()
    {
        bool plays = IsPlaying(Clip);
        if (animStarted && !plays)
        {
            GoTo(StateNames.AfterAttack);
            return;
        }
        animStarted |= plays;
        base.UpdateState();
    }

    public override void FixedUpdateState()
    {
        if (animStarted && SpawnsOneByOne && started && spawnedEnemies < SpawnCount && (timeSinceLastEnemySpawned += Clock.Step) >= timeBetweenEachSpawn)
        {
            timeSinceLastEnemySpawned = 0;
            for (int i = 0; i < sameTimesEnemies; i++) SpawnOne(true);
        }
        base.FixedUpdateState();
    }

    public override void ReceiveMessage(Enum enumValue, object value)
    {
        if (!Equals(enumValue, Trigger)) return;
        if (SpawnsOneByOne) started = true;
        else
            for (int i = 0; i < SpawnCount; i++) SpawnOne(false);
    }

    void SpawnOne(bool delayed)
    {
        spawnedEnemies++;
        Spawn(delayed);
    }
}

/// Hot peas, spat in one direction after the other while his head sweeps.
public class SpitPoisonV2 : TailSummonState
{
    public int numberOfPoisonToSpawn = 30;
    public bool delayedSpit;
    public string spitAnimName = "SpitPoison";
    public float distanceSpawn = 50;                            // units from the Centipede's mouth to the point that he spits at
    public Transform tailFirstBone;                             // he spits away from this bone

    protected override string Clip => spitAnimName;
    protected override int SpawnCount => numberOfPoisonToSpawn;
    protected override bool SpawnsOneByOne => delayedSpit;

    protected override void Spawn(bool delayed)
    {
        var mouth = controller.GetBonePosition("SpawnFX", 1) + new Vector3(0, 0, 0.1f);
        SpitPoison.Spit(prefabEnemy, mouth, mouth + distanceSpawn * Unit(mouth - tailFirstBone.Position));
    }
}

/// The Centipede plays the clip of calling helpers, but nobody comes, whatever `numberToSpawn` says.
public class SpawnEnemiesTailV2 : TailSummonState
{
    public int numberToSpawn = 30;
    public bool delayed;
    public string animName = "SpawnEnemies";
    public float speed = 10, distanceSpawn = 50;
    public Transform tailFirstBone;

    protected override string Clip => animName;
    protected override int SpawnCount => delayed ? numberToSpawn : 0;
    protected override bool SpawnsOneByOne => delayed;
}

/// The Centipede calls little embers into the arena.
public class SpawnLavaMonstersTailV2 : TailSummonState
{
    public int numberToSpawn = 30;
    public bool delayed;
    public string animName = "SpawnLavaMonsters";
    public float speed = 10;
    public Transform leftSpawningTarget, rightSpawningTarget;
    public int maxLavaMonsterCountInMap = 15;                   // while more embers than this are alive, the Centipede calls no new ones

    readonly List<SceneObject> lavaMonsters = new();

    protected override string Clip => animName;
    protected override int SpawnCount => numberToSpawn;
    protected override bool SpawnsOneByOne => delayed;
    protected override Enum Trigger => EnemyStateMachineMessage.SpawnEnemy;

    public override void Init()
    {
        base.Init();
        lavaMonsters.Clear();
    }

    /// Beaten embers don't count: they are back in the pool, switched off.
    public int CountLiving()
    {
        lavaMonsters.RemoveAll(static each => each == null || !each.ActiveInHierarchy);
        return lavaMonsters.Count;
    }

    protected override void Spawn(bool delayed)
    {
        var from = controller.GetBonePosition("SpawnEnemy", 1) + new Vector3(0, 0, delayed ? 0 : 0.1f);
        var landing = new Vector3(Dice.Shared.Float(leftSpawningTarget.Position.X, rightSpawningTarget.Position.X), leftSpawningTarget.Position.Y, 0);
        if (EnemiesManager.SpawnEnemy(prefabEnemy, from, speed, landing, spawnWithoutColliders: !delayed).Is(out var young)) lavaMonsters.AddUniqueList(young);
    }
}
