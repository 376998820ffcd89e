/// When the breakable thing on this object is destroyed, enemies tumble out of it, most of them to the right.
public class SpawnEnemiesOnDestruction : Behaviour
{
    public SceneObject enemyTemplate;
    public int enemiesSpawnedOnDestruction;
    public float minDistance;                                   // units: each throw's length is random, between this and the distance to a random target, about 3 at most
    public float spawningSpeed;                                 // units a second

    /// Sent for each enemy, with null for one that couldn't be spawned.
    public event Action<SceneObject> SpawnEvent;

    public bool WasActivated { get; set; }

    public override void OnEnabled()
    {
        if (Get<Destructible>().Is(out var thing)) thing.DestroyedEvent += Spawn;
    }

    public override void OnDisabled()
    {
        if (Get<Destructible>().Is(out var thing)) thing.DestroyedEvent -= Spawn;
    }

    void Spawn()
    {
        WasActivated = true;
        for (int i = 0; i < enemiesSpawnedOnDestruction; i++)
        {
            var way = new Vector2(4 * Dice.Shared.Float() - 1, Dice.Shared.Float());
            var target = Transform.Position + (Unit(way) * Dice.Shared.Float(minDistance, way.Length())).WithZ(0);
            var enemy = EnemiesManager.SpawnEnemy(enemyTemplate, Transform.Position, spawningSpeed, target, spawnWithoutColliders: true);
            SpawnEvent?.Invoke(enemy);
        }
    }
}
