/// Records every run through a level. The next time, the best run appears as a ghost beside the players.
public class TimeGhostManager : SingletonTavik<TimeGhostManager>
{
    const int ChildModelKeyOffset = 4;          // in levels with adults and children, the children's models come after those of the four adults
    const int LongestRunTime = 3599;            // seconds

    public List<BundleReference> allPlayerGhosts = new(), allCartoonPlayerGhosts = new();
    public BundleReference controlledGhost;
    public TimeGhostRecorder recorder;

    [NotStored] public TimeGhost currentGhost;
    readonly Dictionary<int, SceneObject> allPlayerGhostsPrefabs = new();
    int controlledModelKey;
    Routine recordRun, ghostRun;

    static bool AreGhostsOn => singleton != null && GlobalGameParam.singleton.timeGhost;
    static bool IsInLevel => CustomSceneManager.CurrentMapType == CustomSceneManager.MapType.GameMap;

    public override void OnEnabled()
    {
        EventManager.AddListener(CustomMessage.StartLoadingAll, OnStartLoading);
        EventManager.AddListener(CustomMessage.EndOfLoading, StartRecordingAndGhost);
    }

    public override void OnDisabled()
    {
        EventManager.RemoveListener(CustomMessage.StartLoadingAll, OnStartLoading);
        EventManager.RemoveListener(CustomMessage.EndOfLoading, StartRecordingAndGhost);
    }

    public void OnStartLoading(object param)
    {
        StopRecordAndRun();
    }

    /// Loads nothing if the level has no ghost yet.
    public static void LoadAllGhostIfNeeded(PlayerSubType type)
    {
        if (!AreGhostsOn) return;
        var manager = singleton;
        manager.allPlayerGhostsPrefabs.Clear();
        if (!IsInLevel || !SaveManager.CurrentLevelHasTimeGhosts) return;
        var heroes = type switch
        {
            PlayerSubType.Child => manager.allCartoonPlayerGhosts,
            PlayerSubType.Both => [.. manager.allPlayerGhosts, .. manager.allCartoonPlayerGhosts],
            _ => manager.allPlayerGhosts,
        };
        int key = 0;
        foreach (var model in heroes.Where(static model => model is { IsValid: true })) manager.Load(model, key++);
        manager.controlledModelKey = key;
        if (manager.controlledGhost is { IsValid: true }) manager.Load(manager.controlledGhost, key);
    }

    public void Load(BundleReference toLoadBundle, int id) => AssetBundleCustomManager.PreloadPrefab(toLoadBundle, () =>
    {
        TavikDebug.LogAssetBundle("Finished preload bundle ghost: " + toLoadBundle.bundleName);
        if (!toLoadBundle.Prefab.Is(out var model)) TavikDebug.DebugLogError("ERROR loading ghost prefab ");
        else
        {
            CustomAnimator.Sync_FillAnimationData(model);
            PrefabPool.Release(PrefabPool.Instantiate(model));      // so that the pool has one ready
            allPlayerGhostsPrefabs[id] = model;
        }
    });

    /// Returns the key of a hero's ghost model.
    public static int GetRealPrefabIdDependingOnPlayerId(int id) => id == TimeGhostRecorder.ControlledId ? singleton.controlledModelKey
        : SpecialRules.IsRuleActive(SpecialRules.RuleType.PlayerSubtype) && LevelDescriptor.Current.Is(out var level) && level.playerType == PlayerSubType.Both ? id + ChildModelKeyOffset : id;

    /// Null for a model that isn't loaded.
    public SceneObject GetPrefabDependingOnPlayerId(int id) => allPlayerGhostsPrefabs.GetValueOrDefault(id == TimeGhostRecorder.ControlledId ? controlledModelKey : id);

    public void StartRecordingAndGhost(object param)
    {
        if (!AreGhostsOn || !IsInLevel) return;
        SaveManager.LoadCurrentLevelGhostsData();
        if (!StatisticsManager.IsRunContinued) recorder.Initialize();
        StartRecord();
        StartGhost();
    }

    public void StartRecord()
    {
        recorder.StartRecord();
        recordRun.Stop();
        recordRun = Run(Record());
    }

    IEnumerator<Wait> Record()
    {
        while (true)
        {
            if (!PauseManager.IsPaused && !PlayerUI.IsInAdditionalMenu && Clock.Scale > 0) recorder.UpdateRecord(PlayerNetSpawner.SpawnedPlayers is [var first, ..] ? first : null);
            yield return Wait.NextFrame;
        }
    }

    /// Starts the ghost as far into its run as the players are into theirs, because they may continue from a checkpoint.
    public void StartGhost()
    {
        ghostRun.Stop();
        int now = recorder.MomentCount;
        if (SaveManager.GetCurrentlevelGhostData().allGhosts is not [{ ghostValues: { } run }, ..] || now > 0 && now >= run.Count) return;
        int first = run.Skip(now).FirstOrDefault(static moment => moment.HasPlace)?.changePlayerID ?? 0;
        Vector3 start = PlayerNetSpawner.MyInstance.Is(out var roster) ? roster.GetSpawnPosition(out _) : default;
        if (!CreateGhost(first, start).Is(out currentGhost) && !CreateGhost(0, start).Is(out currentGhost)) return;
        currentGhost.TimeGhostActions = run;
        currentGhost.BeginAt(new(start.X, start.Y));
        currentGhost.SkipTo(now);
        ghostRun = Run(Replay());
    }

    IEnumerator<Wait> Replay()
    {
        while (currentGhost != null)
        {
            if (!PauseManager.IsPaused)
            {
                if (currentGhost.GetCurrentAction() is { HasPlace: true } moment && moment.changePlayerID != currentGhost.id) ChangeModel(moment.changePlayerID);
                if (!currentGhost.UpdateGhost()) yield break;
            }
            yield return Wait.NextFrame;
        }
    }

    // If the model with this `id` isn't loaded, the ghost keeps its current one.
    void ChangeModel(int id)
    {
        if (!CreateGhost(id, currentGhost.Transform.Position).Is(out var next)) return;
        currentGhost.ShowPuff();
        next.CopyFrom(currentGhost);
        PrefabPool.Release(currentGhost.Object);
        currentGhost = next;
    }

    TimeGhost CreateGhost(int id, Vector3 place)
    {
        if (!GetPrefabDependingOnPlayerId(id).Is(out var model)) return null;
        var ghost = PrefabPool.InstantiateAtPos(model, place, Quaternion.Identity).Get<TimeGhost>();
        ghost.id = id;
        ghost.Initialize();
        ghost.StartGhost();
        return ghost;
    }

    public static void StopRecordAndRun()
    {
        if (singleton == null) return;
        singleton.recordRun.Stop();
        singleton.ghostRun.Stop();
    }

    /// Call it at a level's end, before the new best time is stored.
    /// Keeps this run if it is the level's first one or beats the best time. Times are compared in whole seconds.
    public static void SaveRecord()
    {
        if (!AreGhostsOn || !singleton.recorder.Started || !GlobalGameplayManager.singleton.adventureBehavior.IsWholeRun) return;
        int best = SaveManager.GetSavedData().GetBestLevelTime(AdventureBehavior.LevelName);
        if (best <= 0 || Math.Min((int)GlobalGameplayManager.singleton.adventureBehavior.GetElapsedTime(), LongestRunTime) < best) singleton.recorder.SaveData();
    }
}
