using static AssetBundleCustomManager;

namespace ScriptActions;

/// Brings a mix of things, one after the other in any order, and has finished when all are there.
public class SpawnObjects : ScriptAction, IChecked
{
    /// So many of one kind: a template, or its name in a bundle.
    public class ToSpawn
    {
        public ScriptVariable<SceneObject> prefab = new();
        public int quantity = 1;
        public ScriptVariable<string> assetBundle = new();
        public AssetBundleType bundleType;
        [Runtime] public int needToBeSpawned;                   // still to come in this run

        public ToSpawn Clone() => (ToSpawn)MemberwiseClone();

        public bool IsNamed => !string.IsNullOrEmpty(assetBundle.value);
        public override string ToString() => $"{quantity} of {(IsNamed ? assetBundle.value : prefab.value)}";
    }

    public ScriptVariable<SceneObject> spawnPosition = new();
    public ScriptEvent onSpawn;
    public ScriptVariable<SceneObject> storeSpawned = new();
    public MinMaxRange timeBetweenSpawn = new();                // seconds
    [Needed] public ToSpawn[] toSpawn = [];
    public bool spawnEvenIfNotVisible;                          // else it waits until the camera is near

    protected readonly List<SceneObject> spawned = new();
    float lastSpawnTime, nextSpawnTime;                         // seconds

    public event Action<SceneObject> SpawnEvent;

    public int quantityToSpawn
    {
        get
        {
            int sum = 0;
            foreach (var entry in InUse) sum += entry.quantity;
            return sum;
        }
    }

    protected virtual ToSpawn[] InUse => toSpawn;
    protected virtual IEnumerable<ToSpawn> AllEntries => toSpawn;

    public virtual bool SpawnLavaMonster() => false;
    public List<string> GetAssetBundleNamesToLoad() => [.. AllEntries.Where(static entry => entry.IsNamed).Select(static entry => entry.assetBundle.value).Distinct()];

    public virtual IEnumerable<Mistake> Mistakes() => AllEntries.Where(static entry => !entry.IsNamed && entry.prefab.IsNone)
        .Select(static entry => new Mistake(nameof(toSpawn), "has an entry with neither a template nor the name of one"));

    public override void OnWake() => CountAnew();

    void CountAnew()
    {
        spawned.Clear();
        foreach (var entry in AllEntries) entry.needToBeSpawned = entry.quantity;
    }

    public override void OnEnter() => GetObjectToSpawn();

    public void GetObjectToSpawn()
    {
        foreach (var entry in AllEntries)
        {
            if (entry.prefab.value != null) continue;
            if (entry.IsNamed) entry.prefab = GetPrefab(TypeOf(entry), entry.assetBundle.value);
            else TavikDebug.DebugLogError("Item null gameobject and empty assetbundle name : " + entry, Object);
        }
    }

    protected virtual AssetBundleType TypeOf(ToSpawn entry)
    {
        if (entry.bundleType != AssetBundleType.BadType) return entry.bundleType;
        TavikDebug.DebugLogError("Wrong bundle type in your SpawnObjects FSM, please run Tavik->BuildDebug->ScanSpawners on your scene and rebuild it");
        return AssetBundleType.Gpe;
    }

    public override void OnFrame()
    {
        if (spawned.Count >= quantityToSpawn)
        {
            CountAnew();
            Finish();
            return;
        }
        if (Clock.Now - lastSpawnTime < nextSpawnTime) return;
        (lastSpawnTime, nextSpawnTime) = (Clock.Now, timeBetweenSpawn.GetRandomValue());
        if (!MaySpawn() || !Spawn().Is(out var thing)) return;
        storeSpawned.Store(thing);
        Send(onSpawn);
    }

    // What a run has still to bring waits while the state is left, but not for the next life of the script.
    public override void OnStop()
    {
        if (Machine.restartsOnEnable) CountAnew();
    }

    bool MaySpawn()
    {
        if (SpawnLavaMonster() && EnemiesManager.singleton.GetAllLavaEnemiesCount() >= GlobalGameParam.singleton.maxLavaMonsterCount) return false;
        if (spawnEvenIfNotVisible) return true;
        float near = GlobalGameParam.singleton.distanceFromCamSpawnerActive;
        return PlayerCamera.singleton.Is(out var camera) && Vector2.DistanceSquared(camera.GetPosition().Flat(), Object.Transform.Position.Flat()) < near * near;
    }

    public SceneObject Spawn()
    {
        var thing = GetRandomInstance(InUse);
        if (thing == null) return null;
        spawned.Add(thing);
        SpawnEvent?.Invoke(thing);
        return thing;
    }

    public SceneObject GetRandomInstance(ToSpawn[] list)
    {
        if (list.Length == 0) return null;
        if (!ObjectOf(spawnPosition).Is(out var place))
        {
            TavikDebug.DebugLogError("spawnPosition is null");
            return null;
        }
        return Draw(list) is { } entry ? GetInstance(entry.prefab.value, place.Transform.Position) : null;
    }

    // Each that is still to come is equally likely.
    ToSpawn Draw(ToSpawn[] list)
    {
        if (list.Length == 1) return list[0];
        int lot = Dice.Shared.Whole(0, quantityToSpawn - spawned.Count);
        foreach (var entry in list)
        {
            if ((lot -= entry.needToBeSpawned) >= 0) continue;
            entry.needToBeSpawned--;
            return entry;
        }
        return null;
    }

    public virtual SceneObject GetInstance(SceneObject template, Vector3 position)
    {
        if (template != null) return PrefabPool.Instantiate(template, position, Quaternion.Identity);
        TavikDebug.DebugLogError($"SpawnObjects: prefab is null ({Object.Name}/{Machine.StateName}).");
        return null;
    }
}
