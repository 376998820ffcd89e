/// While it is activated it brings things from a list, one after the other, until its quota is full.
public partial class ObjectSpawnerActivable : Activable, IChecked, IPreloads
{
    public class ToSpawn : SpawnShare
    {
        public SceneObject prefab;
        [CreatureName] public string assetBundleName = "";         // an enemy's bundle, in place of the template
    }

    public MinMaxRange timeBetweenSpawn = new();    // seconds
    public bool repeat;                             // replaces beaten enemies; other things aren't replaced once `toSpawn` is used up
    public List<ToSpawn> toSpawn = new();
    public int quantityToSpawn;

    protected readonly List<SceneObject> spawned = new();
    protected readonly Dictionary<SceneObject, ToSpawn> linkToPrefab = new();
    float lastSpawnTime, nextSpawnTime;

    public event Action<SceneObject> SpawnEvent;

    public bool activated { get; set; }

    protected virtual (List<ToSpawn> list, int quota) CurrentList => (toSpawn, quantityToSpawn);

    public override void OnStart() => GetEnemiesToSpawn();

    /// Starts a whole new lot, even if things from the last one are still there.
    public override void Activate()
    {
        if (!Enabled) return;
        activated = true;
        spawned.Clear();
        linkToPrefab.Clear();
        foreach (var entry in CurrentList.list) entry?.Refill();
    }

    public override void Deactivate() => activated = false;
    public override void OnDisabled() => Deactivate();

    public override void OnFrame()
    {
        if (!activated) return;
        if (repeat) spawned.RemoveAll(static each => each == null);
        if (spawned.Count >= CurrentList.quota)
        {
            if (!repeat) Deactivate();
            return;
        }
        if (Clock.Now - lastSpawnTime < nextSpawnTime) return;
        Spawn();
        ScheduleNext();
    }

    protected void ScheduleNext() => (lastSpawnTime, nextSpawnTime) = (Clock.Now, timeBetweenSpawn.GetRandomValue());

    protected virtual void Spawn()
    {
        if (SpawnOne(Transform.Position).Is(out var thing)) RaiseSpawnEvent(thing);
    }

    /// Returns null, and stops the spawner, when there is nothing to bring.
    protected SceneObject SpawnOne(Vector3 target)
    {
        var thing = GetRandomInstance(target, CurrentList.quota, CurrentList.list);
        if (thing == null) activated = false;
        else spawned.Add(thing);
        return thing;
    }

    protected void RaiseSpawnEvent(SceneObject thing) => SpawnEvent?.Invoke(thing);

    /// Picks an entry at random: the more things it still has to bring, the likelier it is.
    public SceneObject GetRandomInstance(Vector3 target, int quantity, List<ToSpawn> list)
    {
        if (list is not { Count: > 0 }) return null;
        int free = quantity - spawned.Count;
        TavikDebug.DebugLog("try to get random instance from a list of " + list.Count + " ; max proba : " + free);
        if (SpawnShare.PickRandom(list, free) is not { } entry) return null;
        var thing = GetInstance(entry.prefab, target);
        if (!repeat) return thing;
        if (thing != null) linkToPrefab[thing] = entry;
        else TavikDebug.DebugLogError("Random instance returned null instance for object : " + Name);
        return thing;
    }

    public virtual SceneObject GetInstance(SceneObject template, Vector3 target)
    {
        TavikDebug.DebugLog("try to spawn, prefab null? " + (template == null));
        return template != null ? Copy(template, target, Quaternion.Identity) : null;
    }

    public virtual IEnumerable<Mistake> SetupMistakes() => MistakesOf(toSpawn, nameof(toSpawn), quantityToSpawn, nameof(quantityToSpawn));

    protected static IEnumerable<Mistake> MistakesOf(List<ToSpawn> list, string listName, int quota, string quotaName)
    {
        int listed = list.Sum(entry => entry.quantity);
        if (quota <= 0) yield return new(quotaName, $"is {quota}, so nothing comes");
        if (listed < quota) yield return new(quotaName, $"is {quota}, but {listName} holds only {listed}, so the spawner could stop early: list more, or spawn fewer");
        if (list.FindIndex(entry => entry.prefab == null && entry.assetBundleName == "") is var empty and >= 0)
            yield return new($"{listName}[{empty}].{nameof(ToSpawn.prefab)}", "is empty, and no bundle is named");
    }
}
