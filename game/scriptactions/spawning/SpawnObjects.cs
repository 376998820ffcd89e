using static AssetBundleCustomManager;

namespace ScriptActions;

/// Brings in a mix of things, one after the other in random order, and finishes when all are there.
public class SpawnObjects : ScriptAction, IChecked, IBundleReferences, IPreloads
{
    /// A number of things of one kind: from a template, or by their name in a bundle.
    public class ToSpawn : SpawnShare
    {
        public ScriptVariable<SceneObject> prefab = new();
        public ScriptVariable<string> assetBundle = new();
        public AssetBundleType bundleType;

        public ToSpawn() => quantity = 1;

        public ToSpawn Clone() => (ToSpawn)MemberwiseClone();

        public bool IsNamed => !string.IsNullOrEmpty(assetBundle.value);
        public override string ToString() => $"{quantity} of {(IsNamed ? assetBundle.value : prefab.value)}";
    }

    public ScriptVariable<SceneObject> spawnPosition = new();
    public ScriptEvent onSpawn;
    public ScriptVariable<SceneObject> storeSpawned = new();
    public MinMaxRange timeBetweenSpawn = new();                // seconds
    [Needed] public ToSpawn[] toSpawn = [];
    public ScriptVariable<int> valueChanger = new();            // stored, but never read
    public bool spawnEvenIfNotVisible;                          // off: waits until the camera is near

    protected readonly List<SceneObject> spawned = new();
    float lastSpawnTime, nextSpawnTime;                         // seconds

    public event Action<SceneObject> SpawnEvent;

    public int quantityToSpawn
    {
        get
        {
            int sum = 0;
            foreach (var entry in EntriesToSpawn) sum += entry.quantity;
            return sum;
        }
    }

    protected virtual ToSpawn[] EntriesToSpawn => toSpawn;
    public virtual IEnumerable<ToSpawn> AllEntries => toSpawn;

    public virtual bool SpawnLavaMonster() => false;

    public List<string> GetAssetBundleNamesToLoad() => [.. AllEntries.Where(static entry => entry.IsNamed).Select(static entry => entry.assetBundle.value).Distinct()];
    public List<BundleReference> BundleReferences => [.. AllEntries.Where(static entry => entry.IsNamed)
        .Select(entry => new BundleReference { bundleName = entry.assetBundle.value, bundleType = TypeOf(entry) })];
    public IEnumerator<Wait> Preload() => ScriptBundles.Preload(BundleReferences);

    public virtual IEnumerable<Mistake> SetupMistakes()
    {
        foreach (var entry in AllEntries)
            if (!entry.IsNamed && entry.prefab.IsNone) yield return new(nameof(toSpawn), "has an entry with neither a template nor the name of one");
            else if (entry.IsNamed && TypeOf(entry) == AssetBundleType.BadType) yield return new(nameof(toSpawn), $"names \"{entry.assetBundle.value}\", but doesn't say what kind of bundle that is");
    }

    public override void OnWake() => ResetCount();

    void ResetCount()
    {
        spawned.Clear();
        foreach (var entry in AllEntries) entry.Refill();
    }

    public override void OnEnter() => GetObjectToSpawn();

    // An entry that names no bundle keeps its own template.
    public void GetObjectToSpawn()
    {
        foreach (var entry in AllEntries)
            if (entry.IsNamed) entry.prefab = GetPrefab(KnownTypeOf(entry), entry.assetBundle.value);
            else if (entry.prefab.value == null) TavikDebug.DebugLogError("Item null gameobject and empty assetbundle name : " + entry, Object);
    }

    protected virtual AssetBundleType TypeOf(ToSpawn entry) => entry.bundleType;

    AssetBundleType KnownTypeOf(ToSpawn entry)
    {
        if (TypeOf(entry) is var type and not AssetBundleType.BadType) return type;
        TavikDebug.DebugLogError("Wrong bundle type in your SpawnObjects FSM, please run Tavik->BuildDebug->ScanSpawners on your scene and rebuild it");
        return AssetBundleType.Gpe;
    }

    public override void OnFrame()
    {
        if (spawned.Count >= quantityToSpawn)
        {
            ResetCount();
            Finish();
            return;
        }
        if (Clock.Now - lastSpawnTime < nextSpawnTime) return;
        (lastSpawnTime, nextSpawnTime) = (Clock.Now, timeBetweenSpawn.GetRandomValue());
        if (!MaySpawn() || !Spawn().Is(out var thing)) return;
        storeSpawned.Store(thing);
        Send(onSpawn);
    }

    // If the script leaves this state early and comes back later, only the missing things are spawned.
    // If the script restarts from its first state, all things are spawned again.
    public override void OnStop()
    {
        if (Machine.restartsOnEnable) ResetCount();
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
        var thing = GetRandomInstance(EntriesToSpawn);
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
        var next = list.Length == 1 ? list[0] : SpawnShare.PickRandom(list, quantityToSpawn - spawned.Count);
        return next is null ? null : GetInstance(next.prefab.value, place.Transform.Position);
    }

    public virtual SceneObject GetInstance(SceneObject template, Vector3 position)
    {
        if (template != null) return PrefabPool.Instantiate(template, position, Quaternion.Identity);
        TavikDebug.DebugLogError($"SpawnObjects: prefab is null ({Object.Name}/{Machine.StateName}).");
        return null;
    }
}
