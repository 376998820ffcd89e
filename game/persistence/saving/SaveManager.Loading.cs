// The start of the game: looks for a copy in the cloud, decides which copy counts, and deals with damaged ones.
public partial class SaveManager
{
    public const string PlayedKey = "HasPlayed";
    [I2Term] public const string DamagedTerm = "Save/Damaged";
    const int NotKnownYet = -1, MostAttempts = 3;
    const float FilePatience = 5, FileCheckInterval = 0.25f; // longest wait while another program uses the save, and time between two checks; both in real seconds

    public static int cloudSaveExists = NotKnownYet;    // -1: not known yet; 0: no; 1: yes

    public float timeOutForConnectWait = 5;             // in spite of the name, a shortest wait: the game waits these seconds, and then until the cloud has answered

    [NotStored] public bool loadFinished;
    bool hasCloudLoaded, alreadyloading;
    bool hasUnclaimedSave;                              // a save was found, but it isn't clear yet whose it is
    float timeOut;

    /// Seconds until the cloud should have answered: negative while its answer is late, infinite when the game no longer waits for it.
    public float GetTimeOut() => timeOut;

    static bool WasGamePlayed => StoredSettings.GetText(PlayedKey, "0") != "0";

    void CheckFirstRun()
    {
        AtomicFile.DeleteLeftovers(Folders.Data);
        AtomicFile.DeleteLeftovers(PlatformLoader.Folder, andBelow: true);
        hasUnclaimedSave = !WasGamePlayed && !StoredSettings.WereDamaged && NormalFiles.HasSave;
        if (!hasUnclaimedSave) RememberGameWasPlayed();
    }

    // Remembers that the game was played here, so that the next start recognises the save as the player's own.
    // Also called after each save, in case the disk failed at the start.
    static void RememberGameWasPlayed()
    {
        if (!WasGamePlayed) StoredSettings.Set(PlayedKey, 1);
        StoredSettings.Save();
    }

    IEnumerator<Wait> WaitForCloudStatus()
    {
        TavikDebug.LogSave("!!! getting cloud saves status....");
        GetCloudSaveExists();
        for (timeOut = timeOutForConnectWait; timeOut > 0 || cloudSaveExists == NotKnownYet; timeOut -= Clock.Delta) yield return Wait.NextFrame;
        timeOut = float.PositiveInfinity;
        for (float left = FilePatience; left > 0 && NormalFiles.IsInUse; left -= FileCheckInterval) yield return Wait.RealSeconds(FileCheckInterval); // a virus scanner may be checking the new file
        FirstLoad();
    }

    public void FirstLoad()
    {
        if (alreadyloading)
        {
            TavikDebug.LogSave("!!!! FIRST LOAD WAS ALREADY LOADING");
            return;
        }
        alreadyloading = true;
        if (hasCloudLoaded || cloudSaveExists != 1)
        {
            TavikDebug.LogSave("!!!! first load");
            if (hasUnclaimedSave) Run(OfferFoundSave());
            else LoadFiles();
        }
        else
        {
            TavikDebug.LogSave("!!!! now loading from cloud");
            LoadFromCloud();
        }
    }

    void LoadFiles()
    {
        LoadNormalSave(null);
        FinishFirstLoad();
    }

    void FinishFirstLoad()
    {
        loadFinished = true;
        AllSavedData.FillSaveDataContainer();           // compiles this code now, or the first save during play would be slow
        if (ownsSaveFiles) RememberGameWasPlayed();
        else Run(WaitForSaveFiles());
        if (saveLock.IsHeldByOther) ShowMessage(OtherCopyTerm);
        else if (isSaveRequested) RequestSave(normalSavePaths);
    }

    /// Loads the save at once: progress and skills are there when this method returns.
    public static void LoadNormalSave(Action callback)
    {
        if (!CanSave()) return;
        singleton.Load();
        callback?.Invoke();
    }

    void Load()
    {
        TavikDebug.LogSave("!!!! LOADING");
        background.FinishAll();
        var found = InspectFiles();
        TidyFiles(found);
        UseSave(found.Best.Container ?? new());
        mustKeepCloud = isCloudUnread && found.Best.Main is null;
        if (found.IsDamaged && !found.Best.IsWhole) ShowMessage(DamagedTerm);
        if (!found.Best.IsWhole && !saveLock.IsHeldByOther) WriteRepaired();
        TavikDebug.LogSave("!!!! Loading Done");
    }

    // Tries several times, because another copy of the game may be in the middle of a save.
    SaveFiles.Contents InspectFiles()
    {
        var found = NormalFiles.Inspect();
        for (int nbTry = 1; nbTry < MostAttempts && !found.Best.IsWhole && saveLock.IsHeldByOther; nbTry++) found = NormalFiles.Inspect();
        lastSeenSaveTime = found.Best.Main?.savedGameValues.GetCloudSaveTime() ?? default;
        return found;
    }

    void TidyFiles(SaveFiles.Contents found)
    {
        if (saveLock.IsHeldByOther) return;
        if (found.Best.IsOutOfReach)
        {
            ownsSaveFiles = false;                      // don't write the files until this game has read them
            TavikDebug.DebugLogError("Load fail : the save can't be opened, and stays as it is");
            return;
        }
        if (found.IsDamaged) TavikDebug.DebugLogError("!!!! data is corrupted or not good format : need to reset saves");
        TryRepair(() => NormalFiles.TidyFiles(found));
    }

    void TryRepair(Action mend)
    {
        try { mend(); }
        catch (Exception error) when (AtomicFile.IsDiskError(error))
        {
            isSavingBlocked = true;
            TavikDebug.DebugLogError("Load fail : " + error.Message);
        }
    }

    static void UseSave(SaveDataContainer container)
    {
        GlobalParam.LoadUnlockableList();
        SetSaveDataContainer(container);
        TryLoad(static () => ControlsFile.Load());
        TryLoad(GetSavedData().optionsGameValues.LoadAllOptions);
    }

    // Errors in controls or options must not keep the game from starting.
    static void TryLoad(Action load)
    {
        try { load(); }
        catch (Exception error) { Log.Exception(error, null); }
    }

    // Writes a complete save where none was found. Replaces the cloud's copy only if that is damaged: one that just couldn't be reached may be fine.
    void WriteRepaired()
    {
        BeginSave(normalSavePaths, toCloud: isSaveRequested);
        background.FinishAll();
    }
}
