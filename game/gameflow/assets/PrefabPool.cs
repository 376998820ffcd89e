/// Hands out copies of templates and takes them back, so that nothing is made or destroyed during play.
/// Pools are known by the template's name; a persistent one outlives scene changes.
public static partial class PrefabPool
{
    static readonly Dictionary<string, Pool> instances = new();

    public static Dictionary<string, Pool> GetInstance() => instances;

    /// Places the instance at its parent, or at the origin.
    public static SceneObject Instantiate(SceneObject model, Transform parent = null, bool disableAfterSpawn = false,
        bool isPersistent = false, bool instantDisable = false, bool fixedSizePool = false, SceneObject preferedGameObject = null,
        object[] additionalParams = null) =>
        Instantiate(model, Vector3.Zero, parent, disableAfterSpawn, isPersistent, instantDisable, fixedSizePool, preferedGameObject);

    public static SceneObject Instantiate(SceneObject model, Vector3 offset, Transform parent, bool disableAfterSpawn = false,
        bool isPersistent = false, bool instantDisable = false, bool fixedSizePool = false, SceneObject preferedGameObject = null,
        object[] additionalParams = null) =>
        InstantiateAtPos(model, parent != null ? parent.Position + offset : offset, Quaternion.Identity, parent,
            disableAfterSpawn, isPersistent, instantDisable, fixedSizePool, preferedGameObject);

    public static SceneObject Instantiate(SceneObject model, Vector3 position, Quaternion rotation, bool disableAfterSpawn = false,
        bool isPersistent = false, bool instantDisable = false, bool fixedSizePool = false, SceneObject preferedGameObject = null,
        Transform parent = null, string nameForLog = "", object[] additionalParams = null) =>
        InstantiateAtPos(model, position, rotation, parent, disableAfterSpawn, isPersistent, instantDisable, fixedSizePool, preferedGameObject, nameForLog);

    /// With `disableAfterSpawn` the instance is taken back after a moment: that fills a pool in advance.
    /// A pool of fixed size still grows when it is empty, but logs it. Returns null if `model` is null.
    public static SceneObject InstantiateAtPos(SceneObject model, Vector3 position, Quaternion rotation, Transform parent = null,
        bool disableAfterSpawn = false, bool isPersistent = false, bool instantDisable = false, bool fixedSizePool = false,
        SceneObject preferedGameObject = null, string nameForLog = "", object[] additionalParams = null)
    {
        if (model == null) return null;
        var pool = PoolOf(model, isPersistent);
        if (ScenesLoader.GetIsLoaded())
            buildTools.ChangePoolMaxSize(string.IsNullOrEmpty(nameForLog) ? model.Name : nameForLog, pool.inUse.Count + 1);
        if (GlobalEditorParam.instance.Is(out var switches) && switches.desactivateAllPooling)
            return EngineObject.Copy(model, position, rotation, parent);

        var instance = Take(pool, model, preferedGameObject, parent);
        PooledObject pooledObj = null;
        if (instance != null) pooledObj = instance.Get<PooledObject>();
        else
        {
            if (fixedSizePool) TavikDebug.LogPoolingError("Shouldn't spawn additionnal in the pool for " + model.Name + " as its size is fixed");
            instance = ForceInstantiate(model, pool, out pooledObj, position, rotation, parent);
        }
        pool.inUse.Add(instance);
        if (pooledObj != null) pooledObj.IsFillingPool = disableAfterSpawn;
        ActivateInstance(instance, position, rotation, pooledObj);
        if (disableAfterSpawn) WaitAndDisableAfterSpawn(model, instance, instantDisable, pooledObj);
        return instance;
    }

    /// Whether this part belongs to an instance that only exists to fill a pool, and so mustn't be seen or heard.
    public static bool IsPrewarming(Component part) => part.GetAbove<PooledObject>().Is(out var pooled) && pooled.IsFillingPool;

    static Pool PoolOf(SceneObject model, bool isPersistent)
    {
        if (!instances.TryGetValue(model.Name, out var pool)) instances.Add(model.Name, pool = new(isPersistent));
        return pool;
    }

    /// The preferred instance if it is free, else the one that came back last.
    static SceneObject Take(Pool pool, SceneObject model, SceneObject prefered, Transform parent)
    {
        if (pool.available.Count == 0) return null;
        var instance = prefered != null && pool.available.Remove(prefered) ? prefered : pool.available.Pop();
        if (instance == null)
        {
            TavikDebug.LogPoolingWarning("instance null in pool for model :" + model);
            return null;
        }
        instance.Transform.SetParent(parent);
        instance.Transform.LocalScale = model.Transform.LocalScale;         // removes the size and mirroring of its last parent
        if (instance.Get<PooledObject>().Is(out var pooled)) pooled.ResetLooseParts();
        return instance;
    }

    static SceneObject ForceInstantiate(SceneObject model, Pool pool, out PooledObject poolObj, Vector3 position, Quaternion rotation, Transform parent)
    {
        TavikDebug.LogPooling("Force instantiate not in pool : " + model.Name);
        var instance = EngineObject.Copy(model, position, rotation, parent);
        poolObj = instance.GetOrAdd<PooledObject>();
        poolObj.model = model;
        poolObj.GatherComponents(instance.Transform);
        instance.Name = model.Name + (pool.inUse.Count + 1);
        return instance;
    }

    /// Places and activates an instance that was taken from a pool or just made, and notifies its components.
    public static void ActivateInstance(SceneObject instance, Vector3 position, Quaternion rotation, PooledObject pooledObj)
    {
        instance.Transform.SetWorld(position, rotation);
        instance.Active = true;
        if (pooledObj == null) return;
        pooledObj.TimesHandedOut++;
        pooledObj.Notify(static each => each.OnInstantiate());
        OnInstantiateSpecialCases(pooledObj);
    }

    /// Clears the trails, so that they start where the instance appears.
    static void OnInstantiateSpecialCases(PooledObject instance)
    {
        if (instance.allTrail.Count == 0) return;
        foreach (var trail in instance.allTrail)
        {
            if (trail == null || !trail.Enabled) continue;
            trail.Clear();
            trail.emitting = false;
        }
        instance.ResumeTrailsSoon();
    }

    static void WaitAndDisableAfterSpawn(SceneObject model, SceneObject instance, bool instant, PooledObject pooledObject)
    {
        PoolOf(model, false);
        if (instant || pooledObject == null) Release(instance);
        else pooledObject.Run(pooledObject.DisableOnStart());
    }

    /// Takes an instance back. It is destroyed if it has no pool, or if you force it. A destroyed instance is ignored.
    public static void Release(SceneObject instance, bool forceDestroy = false)
    {
        if (instance == null) return;
        var pooledObject = instance.Get<PooledObject>();
        if (pooledObject == null || forceDestroy) TavikGameObject.Destroy(instance);
        else if (pooledObject.model != null && instances.TryGetValue(pooledObject.model.Name, out var pool)) pool.Release(pooledObject, instance);
    }

    public static bool IsForPersistentPool(SceneObject model) => model != null && instances.TryGetValue(model.Name, out var pool) && pool.isPersistent;

    /// Whether the pool has a free instance of this template.
    public static bool IsGameObjectPooled(SceneObject model) => model != null && instances.TryGetValue(model.Name, out var pool) && pool.available.Count > 0;

    /// Drops the level's pools without notifying their instances.
    public static void Clear()
    {
        foreach (var (name, pool) in instances)
            if (!pool.isPersistent) instances.Remove(name);
    }

    /// Persistent pools take all their instances back. The instances of the level's pools are destroyed.
    public static void OnNewSceneStartToLoad()
    {
        foreach (var pool in instances.Values.ToArray())
        {
            if (pool.isPersistent) pool.ReleaseAll();
            else pool.DeleteAll();
        }
        Clear();
    }
}
