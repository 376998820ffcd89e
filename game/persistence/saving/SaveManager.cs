/// Keeps what players have reached. The records are there in every scene; only where the manager is too do they come from the disk and go back to it.
public partial class SaveManager : SingletonNoEdit<SaveManager>
{
    static readonly SavePaths normalSavePaths = new("Normal", 0), backupSavePaths = new("Backup", 0);

    static AllSavedData AllSavedData = new MobileAllSavedData();
    static SavedData SavedData;
    static SkillSaveData skillSaveData;
    static LevelGhostSaveData currentlevelGhostData;

    public static string playerID = "";

    public bool saveEnabled = true;

    /// In the frame after other records have come.
    public event Action OnNeedOptionsUpdate;

    ISaver saver;
    BackgroundWork background;
    bool needUpdateOption;

    /// The records are the player's: whoever reads them at a scene's start waits for it. Without a manager there is nothing to wait for.
    public static bool InitDone => singleton == null || singleton.loadFinished;

    public static SavedData GetSavedData() => SavedData ??= new();
    public static void SetSavedData(SavedData data) => SavedData = data;
    public static SkillSaveData GetCurrentSkillSaveData() => skillSaveData ??= new();
    public static void SetSkillData(SkillSaveData data) => skillSaveData = data;
    public static LevelGhostSaveData GetCurrentlevelGhostData() => currentlevelGhostData ??= new();
    public static void SetSavedCurrentlevelGhostData(LevelGhostSaveData data) => currentlevelGhostData = data;

    public static AllSavedData GetAllSavedData() => AllSavedData;
    public static SavePaths GetNormalSavePath() => normalSavePaths;
    public static SavePaths GetPath() => normalSavePaths;
    public static SavePaths GetBackupSavePath() => backupSavePaths;

    public static bool CanSave() => singleton.Is(out var manager) && manager.saver is { SaverInitComplet: true } && manager.saveEnabled;

    SaveFiles NormalFiles => new(saver, normalSavePaths);

    public override void OnWake()
    {
        base.OnWake();
        AllSavedData = new MobileAllSavedData();
        background = Object.GetOrAdd<BackgroundWork>();
        saver = Object.GetOrAdd<Saver>();
        saveLock = new();
        timeOut = timeOutForConnectWait;
        App.Quitting += SaveWhatIsOwed;
    }

    public override void OnStart()
    {
        if (PlatformManager.Current == null) return;        // new records fill themselves from the catalogues that come with it
        hasTurn = saveLock.TryTake();
        if (hasTurn) NoteFirstRun();
        saver.Init(() => Run(WaitForCloudStatus()));
    }

    public override void OnFrame()
    {
        if (!needUpdateOption) return;
        needUpdateOption = false;
        OnNeedOptionsUpdate?.Invoke();
    }

    public override void OnDestroyed()
    {
        App.Quitting -= SaveWhatIsOwed;
        saveLock.Dispose();
    }

    public static void SetSaveDataContainer(SaveDataContainer loadedData)
    {
        if (loadedData is null)
        {
            TavikDebug.DebugLogError("loaded data null");
            return;
        }
        AllSavedData.SetSaveDataContainer(loadedData);
        GetSavedData().CatchUpWithCatalogues();
        FindRewards();
        if (singleton != null) singleton.needUpdateOption = true;
    }

    // Those of the save before are gone.
    static void FindRewards()
    {
        if (GlobalParam.PermanentAdventureBonuses.Is(out var bonuses)) bonuses.LockAll();
        if (GlobalParam.UnlockableList.Is(out var unlockables)) unlockables.RefreshUnlocked();
    }

    // What goes into a slot reaches the file with the next save.
    public static void SaveAtContainerId(int id, object data) => AllSavedData.FillSaveDataContainer(id, data);
    public static object ReadAtContainerId(int id) => AllSavedData.ReadSaveData(AllSavedData.GetSaveDataContainer, id);
    public static void SaveCurrentSkillData() => SaveAtContainerId(SkillSaveData.saveId, GetCurrentSkillSaveData());

    public static bool CurrentLevelHasGhosts => GhostSlot is { } id && AllSavedData.GetSaveDataContainer.Holds(id);

    public static void SaveCurrentLevelGhostsData()
    {
        if (GhostSlot is { } id) SaveAtContainerId(id, GetCurrentlevelGhostData());
    }

    public static LevelGhostSaveData LoadCurrentLevelGhostsData() => currentlevelGhostData = GhostSlot is { } id ? ReadAtContainerId(id) as LevelGhostSaveData : null;

    // Never that of the progress or the skills, whatever number a level was given.
    static int? GhostSlot => LevelDescriptor.OfPlay.Is(out var level) && level.uniqueLevelId is > SaveDataContainer.MainId and not SkillSaveData.saveId ? level.uniqueLevelId : null;

    public void SetUserId(string value)
    {
        playerID = value;
        TavikDebug.DebugLog("!!! Logged player id changed : " + value);
    }

    public void OnUserSignIn() => saver.OnUserSignIn();
    public void OnUserSignOut() => saver.OnUserSignOut();
    public void StartSuspendingState() => saver.BeginSuspendState();
    public void ResumeFromSuspendState() => saver.ResumeSuspendState();

    static void Tell(string term)
    {
        if (!string.IsNullOrEmpty(term)) ToastManager.Toast(Languages.Translate(term));
    }
}
