/// Smaller enemies spring from the character above it when that is hit, or has little life left.
public class SpawnEnemiesOnHit : Behaviour, IReceiveMessageFromStateMachine, IFxReferences, PrefabPool.IPooled
{
    public enum SpawnOnHitType { Cooldown = 0, AfterHitCount = 1, LifePoint = 2 }

    /// A mark that is passed once in a life.
    public class SpawnEnemiesAfter
    {
        public int count;                                       // hits taken, or life left
        public string whereSpawn = "";                          // a bone
        [Runtime] public bool done;
    }

    public SpawnOnHitType type;
    public BundleReference[] toSpawn = [];                      // each is drawn from these
    public Vector3 whereToSpawnOffset;
    public float minSpawnSpeed, maxSpawnSpeed;                  // a force: below some 1000 they sink into the ground
    public int minCountToSpawn, maxCountToSpawn;                // fewer than the second, unless both are the same
    public string fxToSpawn = "";
    public float minDistance, xRandom = 1, yRandom = 1;         // units: where they are thrown

    public Transform[] whereSpawnTab = [];                      // with a cooldown each starts from one of these
    public float SpawnOnHitCooldown = 1;                        // seconds
    public SpawnEnemiesAfter[] spawnEnemiesAfter = [];

    Custom2DController controller;
    float lastTimeSinceLastSpawnOnHit;                          // seconds
    int hitCount;

    public List<string> FxReferences => [fxToSpawn];

    public SpawnEnemiesAfter[] GetSpawnEnemiesAfter() => spawnEnemiesAfter;

    public override void OnEnabled()
    {
        if (Transform.GetComponentInParents<Custom2DController>().Is(out controller)) controller.OnReceiveHit += OnHit;
    }

    public override void OnDisabled()
    {
        if (controller != null) controller.OnReceiveHit -= OnHit;
    }

    public void OnInstantiate()
    {
        (lastTimeSinceLastSpawnOnHit, hitCount) = (0, 0);
        foreach (var mark in spawnEnemiesAfter) mark.done = false;
    }

    public void OnRelease() { }

    public override void OnFrame()
    {
        lastTimeSinceLastSpawnOnHit += Clock.Delta;
        if (type != SpawnOnHitType.LifePoint || controller == null || !controller.HealthManager.Is(out var health)) return;
        foreach (var mark in spawnEnemiesAfter)
            if (health.CurrentLife <= mark.count) Pass(mark);
    }

    public void ReceiveMessage(Enum enumValue, bool value) => ReceiveMessage(enumValue, null);

    public void ReceiveMessage(Enum enumValue, object value)
    {
        if (enumValue is EnemyStateMachineMessage.HitReceived) OnHit();
    }

    void OnHit()
    {
        hitCount++;
        if (type == SpawnOnHitType.Cooldown && whereSpawnTab.Length > 0 && lastTimeSinceLastSpawnOnHit > SpawnOnHitCooldown) Spawn(null);
        if (type != SpawnOnHitType.AfterHitCount) return;
        foreach (var mark in spawnEnemiesAfter)
            if (hitCount >= mark.count) Pass(mark);
    }

    void Pass(SpawnEnemiesAfter mark)
    {
        if (mark.done) return;
        mark.done = true;
        Spawn(mark);
    }

    void Spawn(SpawnEnemiesAfter mark)
    {
        if (toSpawn.Length == 0) return;
        for (int left = Dice.Shared.Whole(minCountToSpawn, maxCountToSpawn); left > 0; left--)
        {
            lastTimeSinceLastSpawnOnHit = 0;
            var template = AnyOf(toSpawn).Prefab;
            var start = whereToSpawnOffset + (mark is null ? AnyOf(whereSpawnTab).Position : controller.GetBonePosition(mark.whereSpawn, 1));
            EnemiesManager.ThrowOut(template, start, Dice.Shared.Float(minSpawnSpeed, maxSpawnSpeed), new(xRandom, yRandom), minDistance);
            if (left == 1) FxSpawner.SpawnFx(fxToSpawn, start, null);
        }
    }

    static T AnyOf<T>(T[] all) => all[Dice.Shared.Whole(0, all.Length)];
}
