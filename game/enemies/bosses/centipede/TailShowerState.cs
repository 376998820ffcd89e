/// The tail comes down over the arena and lets something rain out of it: all at once, when its clip says so, or little by little.
public abstract class TailShowerState : TailState
{
    const float DIST_FROM_TARGET = 200;                         // units: the tail starts this far above its target, and as far to the side
    const float HangingRatio = 0.75f;                           // tail lengths from its root to the place that it hangs over

    public SceneObject prefabEnemy;
    public Transform[] positionsToSpawnEnemies = [];            // the tail comes down over one of these places
    public float timeBetweenEachSpawn = 1, sameTimesEnemies = 10;
    public Transform leftSpawningTarget, rightSpawningTarget, center;

    Transform positionToSpawn;
    Vector2 upPosition;
    bool outOfScreenAnimStarted, outOfScreenStarted, reachedTarget;
    int spawnedEnemies;
    float timeSinceLastEnemySpawned;                            // seconds

    protected abstract int SpawnCount { get; }
    protected abstract bool IsLooping { get; }
    protected abstract string ArrivalClip { get; }
    protected abstract string ShowerClip { get; }

    protected abstract void Spawn(Vector3 from, Vector3 landing);

    public override void Enter()
    {
        (outOfScreenAnimStarted, outOfScreenStarted, reachedTarget, spawnedEnemies, timeSinceLastEnemySpawned) = (false, false, false, 0, 0);
        controller.AnimatorCrossFade(ArrivalClip, 0);
        Fight.shrugsOffBlows = true;
        positionToSpawn = positionsToSpawnEnemies[Dice.Shared.Int(0, positionsToSpawnEnemies.Length)];
        float outward = Sign(positionToSpawn.Position.X - center.Position.X);
        upPosition = positionToSpawn.Position.Flat() + DIST_FROM_TARGET * new Vector2(outward, 1);
        PlaceAt(upPosition, 0);
        PointAtTarget();
        base.Enter();
    }

    void PointAtTarget() => Tail.Angle = Angles.OfDirection(positionToSpawn.Position.Flat() - Position);

    public override void UpdateState()
    {
        if (outOfScreenStarted)
        {
            bool returns = IsPlayingTag("ReturnOutOfScreen");
            if (outOfScreenAnimStarted && !returns)
            {
                GoTo(StateNames.AfterAttack);
                return;
            }
            outOfScreenAnimStarted |= returns;
        }
        base.UpdateState();
    }

    public override void FixedUpdateState()
    {
        if (!reachedTarget) ComeDown();
        else if (!outOfScreenStarted && !outOfScreenAnimStarted)
        {
            if (spawnedEnemies >= SpawnCount) LeaveScreen();
            else if (IsLooping) RunTimer();
        }
        base.FixedUpdateState();
    }

    void ComeDown()
    {
        PointAtTarget();
        var goal = positionToSpawn.Position.Flat() + HangingRatio * tailSize * Unit(upPosition - positionToSpawn.Position.Flat());
        MoveToward(goal, 2);
        if (Vector2.Distance(Position, goal) >= 1) return;
        reachedTarget = true;
        controller.AnimatorCrossFade(ShowerClip, 0.1f);
        ShowFace("Spawn Enemies");
    }

    void LeaveScreen()
    {
        outOfScreenStarted = true;
        controller.AnimatorCrossFade("ReturnOutOfScreen", 0.1f);
    }

    void RunTimer()
    {
        timeSinceLastEnemySpawned += Clock.Step;
        if (timeSinceLastEnemySpawned < timeBetweenEachSpawn) return;
        timeSinceLastEnemySpawned = 0;
        for (int i = 0; i < sameTimesEnemies; i++) SpawnOne();
    }

    public override void ReceiveMessage(Enum enumValue, object value)
    {
        if (enumValue is not EnemyStateMachineMessage.SpawnProjectile || IsLooping || outOfScreenStarted) return;
        for (int i = 0; i < SpawnCount; i++) SpawnOne();
        outOfScreenStarted = true;                              // this clip also shows the tail leaving
    }

    public override void Exit()
    {
        Fight.shrugsOffBlows = false;
        base.Exit();
    }

    void SpawnOne()
    {
        spawnedEnemies++;
        float x = Dice.Shared.Float(leftSpawningTarget.Position.X, rightSpawningTarget.Position.X);
        Spawn(controller.GetBonePosition("SpawnFX", 1) + new Vector3(0, 0, 0.1f), new(x, leftSpawningTarget.Position.Y, 0));
    }
}

/// Little foes, thrown all over the arena.
public class SpawnEnemiesTail : TailShowerState
{
    public int numberOfEnemiesToSpawn = 30;
    public bool loopSpawn;

    protected override int SpawnCount => numberOfEnemiesToSpawn;
    protected override bool IsLooping => loopSpawn;
    protected override string ArrivalClip => "BossArrive_Spawn";
    protected override string ShowerClip => "SpawnEnemies";

    public override void Enter()
    {
        Show("SpawnLoop", loopSpawn);
        base.Enter();
    }

    protected override void Spawn(Vector3 from, Vector3 landing) => EnemiesManager.SpawnEnemy(prefabEnemy, from, Dice.Shared.Float(40, 60), landing);
}

/// Poison, spat all over the arena.
public class SpitPoison : TailShowerState
{
    public int numberOfPoisonToSpawn = 30;
    public bool loopSpit;

    protected override int SpawnCount => numberOfPoisonToSpawn;
    protected override bool IsLooping => loopSpit;
    protected override string ArrivalClip => "BossArrive_Spit";
    protected override string ShowerClip => "SpitPoison";

    protected override void Spawn(Vector3 from, Vector3 landing) => Spit(prefabEnemy, from, landing);

    public static void Spit(SceneObject template, Vector3 from, Vector3 landing)
    {
        if (EnemiesManager.SpawnEnemy(template, from, spawnWithoutColliders: true).Is(out var shot) && shot.Get<RigidBody>().Is(out var body))
            body.AddImpulse((landing - from).Flat() * Dice.Shared.Float(0.5f, 2));
    }
}
