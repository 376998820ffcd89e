/// Shows effects by their name. They wait in a queue, and each frame shows only as many as it has time for.
/// For a character, the name may also be that of an event: "Land", "Run".
public class FxSpawner : SingletonTavik<FxSpawner>
{
    public class FxToSpawn
    {
        public string FXName;
        public Vector3 Position;
        public Quaternion Rotation = Quaternion.Identity;
        public bool Pooled = true;
        public Action<SceneObject> OnFXSpawned;
        public CustomBehavior Controller;
        public SceneObject Instance;
    }

    const float c_MaxFrameTime = 0.066f;                          // most seconds of work in a frame
    const string Nothing = "None";

    static readonly Queue<FxToSpawn> s_PendingFX = new();
    static readonly Dictionary<CustomBehavior, List<SceneObject>> s_ControllerFxTable = new();
    static readonly Dictionary<SceneObject, CustomBehavior> owners = new();      // the character for which each effect was last shown
    static readonly HashSet<FxGameObject> unreadable = new();                    // effects that couldn't be loaded, as the log says; the next level tries again
    static readonly ClassPool<FxToSpawn> fxToSpawnPool = new(5);

    public static void SpawnFx(string fxName, CustomBehavior character, Action<SceneObject> callback) => SpawnFx(fxName, character, true, callback);

    /// The callback gets the effect once it is there.
    public static void SpawnFx(string fxName, CustomBehavior character, bool pooled, Action<SceneObject> callback)
    {
        if (character == null) return;
        EnqueueRequest(fxName, character.GetPosition(), character.GetRotation(), pooled, callback, character);
    }

    public static void SpawnFx(string fxName, Vector3 position, Action<SceneObject> callback) => SpawnFx(fxName, position, Quaternion.Identity, true, callback);
    public static void SpawnFx(string fxName, Vector3 position, bool pooled, Action<SceneObject> callback) => SpawnFx(fxName, position, Quaternion.Identity, pooled, callback);
    public static void SpawnFx(string fxName, Vector3 position, Quaternion rotation, Action<SceneObject> callback) => SpawnFx(fxName, position, rotation, true, callback);

    public static void SpawnFx(string fxName, Vector3 position, Quaternion rotation, bool pooled, Action<SceneObject> callback)
    {
        if (DebugParameters.LogFX) TavikDebug.LogFX("Request spawn of FX : " + fxName);
        EnqueueRequest(fxName, position, rotation, pooled, callback, null);
    }

    static void EnqueueRequest(string name, Vector3 position, Quaternion rotation, bool pooled, Action<SceneObject> callback, CustomBehavior character)
    {
        if (name is null or "" or Nothing) return;
        var request = fxToSpawnPool.GetNextAvailable();
        (request.FXName, request.Position, request.Rotation, request.Pooled, request.OnFXSpawned, request.Controller, request.Instance) =
            (name, position, rotation, pooled, callback, character, null);
        s_PendingFX.Enqueue(request);
    }

    public static void ClearFX()
    {
        while (s_PendingFX.TryDequeue(out var request)) fxToSpawnPool.PutBackAvailable(request);
        s_ControllerFxTable.Clear();
        owners.Clear();
        unreadable.Clear();
    }

    /// Puts the character's effects back into their pools.
    public static void ClearFxfromController(CustomBehavior controller)
    {
        if (ReferenceEquals(controller, null) || !s_ControllerFxTable.Remove(controller, out var effects)) return;
        foreach (var effect in effects)
            if (effect != null && owners.GetValueOrDefault(effect) == controller) PrefabPool.Release(effect);
    }

    public static void UnLoadAllFXs()
    {
        Destroy(GlobalParam.FxList);
        GlobalParam.FxList = null;
    }

    public override void OnStart() => TavikMonoBehaviour.StartCoroutineFast(this, ShowAll(), c_MaxFrameTime);

    IEnumerator<Wait> ShowAll()
    {
        while (true)
        {
            if (s_PendingFX.Count == 0 || ScenesLoader.LoadingInProgress || AssetBundleCustomManager.PoolingInProgress)
            {
                yield return NonRedeemableWait.Instance;
                continue;
            }
            var request = s_PendingFX.Dequeue();
            if (Find(request) is { } fx)
            {
                if (fx.template == null && !unreadable.Contains(fx)) yield return Wait.For(Load(fx));
                try { Show(request, fx); }
                catch (Exception error) { TavikDebug.DebugLogException(error); }        // only this request fails
            }
            fxToSpawnPool.PutBackAvailable(request);
            yield return RedeemableWait.Instance;
        }
    }

    static FxGameObject Find(FxToSpawn request)
    {
        try { return TryFindEffectName(request) ? Find(request.FXName) : null; }
        catch (Exception error)
        {
            TavikDebug.DebugLogException(error);
            return null;
        }
    }

    // Finds the effect for an event of a character: it differs for each kind of character and on each ground.
    static bool TryFindEffectName(FxToSpawn request)
    {
        if (DebugParameters.DeActivateAllDynamicFX) return false;
        var character = request.Controller;
        if (ReferenceEquals(character, null)) return true;
        if (character == null || character.FXEmitter is var emitter && emitter == null || GlobalParam.CharacterFXManager is var events && events == null) return false;
        string name = request.FXName;
        if (events.IsGroundFX(name, emitter.characterType))
        {
            if (!character.TrySpawnGroundFX(name, out request.FXName)) return false;
        }
        else if (events.IsCharacterFX(name, emitter.characterType) && !character.TrySpawnCharacterFX(name, out request.FXName)) return false;
        (request.Position, request.Rotation) = (character.Transform.Position, Quaternion.Identity);
        return true;
    }

    static FxGameObject Find(string name)
    {
        if (GlobalParam.FxList == null || name is null || !GlobalParam.FxList.fxDictionary.TryGetValue(name, out var fx))
            TavikDebug.LogFXWarning("FxSpawner.EffectivelySpawnFX : " + name + " is missing from fxDictionary");
        else if (fx.bundle is { IsValid: true }) return fx;
        else TavikDebug.LogFXWarning("FxSpawner.EffectivelySpawnFX : " + name + " is invalid !");
        return null;
    }

    static IEnumerator<Wait> Load(FxGameObject fx)
    {
        AssetBundleCustomManager.CheckForPrefab(fx.bundle.bundleType, fx.bundle.bundleName, out _, out bool isLoaded);
        if (!isLoaded) yield return Wait.For(AssetBundleCustomManager.LoadPrefab(fx.bundle));
        fx.template = AssetBundleCustomManager.GetPrefab(fx.bundle);
        if (fx.template == null) unreadable.Add(fx);
    }

    static void Show(FxToSpawn request, FxGameObject fx)
    {
        var template = fx.template;
        if (template == null) return;
        var instance = request.Instance = request.Pooled ? TakeFromPool(template, request) : CopyOf(template, request, fx);
        if (instance == null)
        {
            TavikDebug.LogFXError("FXSpawner.EffectivelySpawnFX : Could not spawn FX " + fx.bundle.bundleName + ", could not instantiate prefab.");
            return;
        }
        owners.Remove(instance);
        if (request.Controller != null) AttachTo(request.Controller, instance);
        request.OnFXSpawned?.Invoke(instance);
    }

    // Asking for more effects than were made in advance is no fault: the pool grows.
    static SceneObject TakeFromPool(SceneObject template, FxToSpawn request)
    {
        var loader = ScenesLoader.singleton;
        var root = loader == null ? null : PrefabPool.IsForPersistentPool(template) ? loader.AlwaysLoadedFxRoot : loader.FXRoot;
        return PrefabPool.Instantiate(template, request.Position, request.Rotation, parent: root, nameForLog: request.FXName);
    }

    static SceneObject CopyOf(SceneObject template, FxToSpawn request, FxGameObject fx)
    {
        TavikDebug.LogFX("FXSpawner.EffectivelySpawnFX : Spawn FX not pooled ( " + fx.bundle.bundleName + ")");
        return Copy(template, request.Position, request.Rotation);
    }

    static void AttachTo(CustomBehavior character, SceneObject instance)
    {
        if (instance.Get<CharacterFX>().Is(out var shown)) shown.Activate(character);
        if (instance.GetBelow<FightCollider>().Is(out var blow)) blow.attachedGameObject = character.Object;
        if (instance.Get<BoneFollower>().Is(out var follower)) follower.CustomAnimator = character.customAnimator;
        if (!s_ControllerFxTable.TryGetValue(character, out var effects)) s_ControllerFxTable[character] = effects = new();
        effects.AddUniqueList(instance);
        owners[instance] = character;
    }
}
