/// Stands for everything that the spawner on the same object has brought. A beaten enemy stays in the list until its pool hands it out again.
public class SpawnerReference : Reference, IChecked
{
    readonly List<EngineObject> spawned = new();
    readonly List<(PrefabPool.PooledObject pooled, int life)> poolUses = new();     // for each of `spawned`: its pool entry, and how often the pool had handed it out when it was added here
    ObjectSpawnerActivable spawner;

    public override IReadOnlyList<EngineObject> References
    {
        get
        {
            DropThoseGone();
            return spawned;
        }
    }

    public IEnumerable<Mistake> SetupMistakes() => this.Needs<ObjectSpawnerActivable>();

    public override void OnEnabled()
    {
        if (!Get<ObjectSpawnerActivable>().Is(out spawner)) return;
        spawner.SpawnEvent += OnSpawn;
        if (spawner is EnemySpawnerActivable) EventManager.AddListener(CustomMessage.StartOfControlNPC, OnControlNPCStart);
    }

    public override void OnDisabled()
    {
        EventManager.RemoveListener(CustomMessage.StartOfControlNPC, OnControlNPCStart);
        if (spawner != null) spawner.SpawnEvent -= OnSpawn;
    }

    public void OnSpawn(SceneObject instance)
    {
        DropThoseGone();
        spawned.Add(instance);
        poolUses.Add(PoolUseOf(instance));
        OnAdd(instance);
    }

    /// When a hero takes over an enemy, the body that the hero steers replaces that enemy in the list.
    public void OnControlNPCStart(object obj)
    {
        DropThoseGone();
        if (obj is not SceneObject enemy || spawned.IndexOf(enemy) is not (var place and >= 0)) return;
        if (enemy.Get<ControllableEnemy>().Is(out var controllable) && controllable.controlledGameObject.Is(out var body)) (spawned[place], poolUses[place]) = (body, PoolUseOf(body));
    }

    static (PrefabPool.PooledObject, int) PoolUseOf(SceneObject member) => member.Get<PrefabPool.PooledObject>().Is(out var pooled) ? (pooled, pooled.TimesHandedOut) : default;

    void DropThoseGone()
    {
        for (int i = spawned.Count - 1; i >= 0; i--)
        {
            var (pooled, life) = poolUses[i];
            if (spawned[i] != null && (pooled == null || pooled.TimesHandedOut == life)) continue;
            spawned.RemoveAt(i);
            poolUses.RemoveAt(i);
        }
    }
}
