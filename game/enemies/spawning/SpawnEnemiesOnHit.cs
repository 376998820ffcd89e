/// Smaller enemies jump out of the character that this object belongs to when it is hit, or when its life runs low.
public class SpawnEnemiesOnHit : Behaviour, IReceiveMessageFromStateMachine, IFxReferences, PrefabPool.IPooled
{
    public enum SpawnOnHitType { Cooldown = 0, AfterHitCount = 1, LifePoint = 2 }

    /// A number of hits, or of life points left, at which enemies spawn. It works only once until the character is spawned again.
    public class SpawnEnemiesAfter
    {
        public int count;                                       // hits taken, or life points left
        public string whereSpawn = "";                          // name of the bone where they appear
        [NotStored] public bool done;
    }

    public SpawnOnHitType type;
    public BundleReference[] toSpawn = [];                      // each enemy is picked from these at random
    public Vector3 whereToSpawnOffset;
    public float minSpawnSpeed, maxSpawnSpeed;                  // a force; below about 1000, enemies sink into the ground
    public int minCountToSpawn, maxCountToSpawn;                // the maximum itself is never reached, unless both are the same
    public string fxToSpawn = "";
    public float minDistance, xRandom = 1, yRandom = 1;         // units: throws have a random length between this and a random target's distance; width and height of the targets' area

    public Transform[] whereSpawnTab = [];                      // if `type` is `Cooldown`, each enemy starts from one of these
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
            if (health.CurrentLife <= mark.count) SpawnOnce(mark);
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
            if (hitCount >= mark.count) SpawnOnce(mark);
    }

    void SpawnOnce(SpawnEnemiesAfter mark)
    {
        if (mark.done) return;
        mark.done = true;
        Spawn(mark);
    }

    void Spawn(SpawnEnemiesAfter mark)
    {
        if (toSpawn.Length == 0) return;
        for (int left = Dice.Shared.Int(minCountToSpawn, maxCountToSpawn); left > 0; left--)
        {
            lastTimeSinceLastSpawnOnHit = 0;
            var template = RandomOf(toSpawn).Prefab;
            var start = whereToSpawnOffset + (mark is null ? RandomOf(whereSpawnTab).Position : controller.GetBonePosition(mark.whereSpawn, 1));
            EnemiesManager.SpawnThrownEnemy(template, start, Dice.Shared.Float(minSpawnSpeed, maxSpawnSpeed), new(xRandom, yRandom), minDistance);
            if (left == 1) FxSpawner.SpawnFx(fxToSpawn, start, null);
        }
    }

    static T RandomOf<T>(T[] all) => all[Dice.Shared.Int(0, all.Length)];
}
