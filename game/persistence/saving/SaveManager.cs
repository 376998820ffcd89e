/// Keeps the players' progress. Every scene can use the saved data, but only scenes with a `SaveManager` load and save it.
public partial class SaveManager : SingletonNoEdit<SaveManager>
{
    static readonly SavePaths normalSavePaths = new("Normal", 0), backupSavePaths = new("Backup", 0);

    static AllSavedData AllSavedData = new MobileAllSavedData();
    static SavedData SavedData;
    static SkillSaveData skillSaveData;
    static LevelGhostSaveData currentlevelGhostData;

    public static string playerID = "";

    public bool saveEnabled = true;

    /// Raised in the frame after a save has been loaded.
    public event Action OnNeedOptionsUpdate;

    ISaver saver;
    BackgroundWork background;
    bool needUpdateOption;

    /// Whether the player's records are loaded. Wait for this before you read them at a scene's start. Without a manager it is always true.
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
        App.Quitting += RetryPendingSave;
    }

    public override void OnStart()
    {
        if (PlatformManager.Current == null) return;        // null if the game can't start. Reading `Current` also loads the lists of levels and rewards, which a new save needs
        ownsSaveFiles = saveLock.TryTake();
        if (ownsSaveFiles) CheckFirstRun();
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
        App.Quitting -= RetryPendingSave;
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
        GetSavedData().AddMissingEntries();
        RefreshRewards();
        if (singleton != null) singleton.needUpdateOption = true;
    }

    // Replaces the rewards that belong to the previous save.
    static void RefreshRewards()
    {
        if (GlobalParam.PermanentAdventureBonuses.Is(out var bonuses)) bonuses.LockAll();
        if (GlobalParam.UnlockableList.Is(out var unlockables)) unlockables.RefreshUnlocked();
    }

    // Only changes the save in memory. The next save writes the data to the file.
    public static void SaveAtContainerId(int id, object data) => AllSavedData.FillSaveDataContainer(id, data);
    public static object ReadAtContainerId(int id) => AllSavedData.ReadSaveData(AllSavedData.GetSaveDataContainer, id);
    public static void SaveCurrentSkillData() => SaveAtContainerId(SkillSaveData.saveId, GetCurrentSkillSaveData());

    public static bool CurrentLevelHasTimeGhosts => GhostSlot is { } id && AllSavedData.GetSaveDataContainer.HasData(id);

    public static void SaveCurrentLevelGhostsData()
    {
        if (GhostSlot is { } id) SaveAtContainerId(id, GetCurrentlevelGhostData());
    }

    public static LevelGhostSaveData LoadCurrentLevelGhostsData() => currentlevelGhostData = GhostSlot is { } id ? ReadAtContainerId(id) as LevelGhostSaveData : null;

    // Never the slot of the progress or of the skills, even if a level has that number.
    static int? GhostSlot => LevelDescriptor.Current.Is(out var level) && level.uniqueLevelId is > SaveDataContainer.MainId and not SkillSaveData.saveId ? level.uniqueLevelId : null;

    public void SetUserId(string value)
    {
        playerID = value;
        TavikDebug.DebugLog("!!! Logged player id changed : " + value);
    }

    public void OnUserSignIn() => saver.OnUserSignIn();
    public void OnUserSignOut() => saver.OnUserSignOut();
    public void StartSuspendingState() => saver.BeginSuspendState();
    public void ResumeFromSuspendState() => saver.ResumeSuspendState();

    static void ShowMessage(string term)
    {
        if (!string.IsNullOrEmpty(term)) ToastManager.Toast(Languages.Translate(term));
    }
}
