// A save copies the records as they are in the current frame, and another thread writes them to the disk.
public partial class SaveManager
{
    [I2Term] public const string FailedTerm = "Save/Failed";
    const float IconHideDelay = 1, RetryDelay = 10, SaveSoonDelay = 3;      // real seconds

    public bool doCloudSave;                    // the next save also goes to the cloud

    bool saving;
    bool isSaveRequested;                       // another save was asked for during the first load or during a save
    bool isSavePending;                         // the last save failed, and must still be written
    bool isRetry;
    bool isSavingBlocked;                       // whether saving is blocked, because it would overwrite a save that couldn't be read or moved aside
    Action OnSaveDoneTemp;
    Routine iconHiding, retry, delayedSave;

    public bool IsSaving => saving;

    public static void SaveNormalSave() => SaveNormalSave(null);
    public static void SaveNormalSave(Action callback) => Save(normalSavePaths, callback);

    /// Calls `callback` when the save is over, even if it failed, but not if the game can't save at all.
    public static void Save(SavePaths paths, Action callback)
    {
        if (!CanSave()) return;
        PlayerUI.StartSavingUI();
        singleton.OnSaveDoneTemp += callback;
        singleton.isRetry = false;
        singleton.RequestSave(paths);
    }

    /// Saves without showing the HUD's icon.
    public static void SaveTypeSave()
    {
        if (CanSave()) singleton.RequestSave(normalSavePaths);
    }

    /// Saves in a few seconds, so that a whole row of pips needs only one save. If the game is closed earlier, it saves on closing.
    public static void SaveSoon()
    {
        if (CanSave() && !singleton.delayedSave.IsRunning) singleton.delayedSave = singleton.Run(SaveTypeSave, SaveSoonDelay, unscaled: true);
    }

    /// Begins a new game: only the options stay.
    public static void StartNewGame()
    {
        var before = GetSavedData();
        SetSavedData(new() { optionsGameValues = before.optionsGameValues, displayTimerInGame = before.displayTimerInGame });
        SetSkillData(new());
        RefreshRewards();
        ResetNormalSaves();
    }

    /// Deletes the recorded runs (the ghosts) from the save. Progress and skills stay.
    public static void ResetNormalSaves()
    {
        AllSavedData.ResetSaveData();
        SaveNormalSave();
    }

    void RequestSave(SavePaths paths)
    {
        if (saving) TavikDebug.LogSave("!!!! ALREADY SAVING");
        isSaveRequested = saving || !loadFinished;
        if (!isSaveRequested) BeginSave(paths, doCloudSave);
    }

    void BeginSave(SavePaths paths, bool toCloud)
    {
        saving = true;
        iconHiding.Stop();
        GetSavedData().savedGameValues.SetCloudSaveTime();
        var (files, data) = (new SaveFiles(saver, paths), Capture());
        background.Do(() => Write(files, data), error => EndSave(paths, data, toCloud, error));
    }

    static SaveDataContainer Capture()
    {
        AllSavedData.FillSaveDataContainer();
        var data = AllSavedData.GetSaveDataContainer.Snapshot();
        data.writer = ThisMachine;
        return data;
    }

    void Write(SaveFiles files, SaveDataContainer data)
    {
        if (!ownsSaveFiles || isSavingBlocked) throw new IOException(saveLock.IsHeldByOther ? "another copy of the game is running" : "the folder can't be written to");
        files.Write(data);
    }

    void EndSave(SavePaths paths, SaveDataContainer data, bool toCloud, Exception error)
    {
        saving = false;
        if (error is null)
        {
            isSavePending = false;
            RememberGameWasPlayed();
            if (toCloud && !mustKeepCloud) SaveToCloud(data);
            doCloudSave = true;
            if (isSaveRequested && !Capture().HoldsTheSameAs(data))
            {
                RequestSave(paths);
                return;
            }
        }
        else
        {
            isSavePending = true;
            TavikDebug.DebugLogError("save fail : " + error.Message);
            if (!isRetry) ShowMessage(saveLock.IsHeldByOther ? OtherCopyTerm : FailedTerm);
            retry.Stop();
            retry = Run(RetrySaveLater());
        }
        isSaveRequested = false;
        TavikDebug.LogSave("Save finished : " + (error is null));
        iconHiding = TavikUtility.RunAfterWithCoroutine(this, PlayerUI.EndSavingUI, IconHideDelay, unscaled: true);
        CallOnce(ref OnSaveDoneTemp);
    }

    // Saves again a little later: by then, players may have made room on the disk, or another program may have released the file.
    IEnumerator<Wait> RetrySaveLater()
    {
        yield return Wait.RealSeconds(RetryDelay);
        RetryPendingSave();
    }

    void RetryPendingSave()
    {
        if (!isSavePending && !delayedSave.IsRunning || !ownsSaveFiles || isSavingBlocked || saving) return;
        isRetry = true;
        RequestSave(normalSavePaths);
    }

    static void CallOnce(ref Action callbacks)
    {
        var due = callbacks;
        callbacks = null;
        due?.Invoke();
    }

    // Developer tools.

    public void DeleteSave()
    {
        RunOnDisk(static files =>
        {
            files.DeleteTemp();
            files.DeleteSave();
        });
        (SavedData, skillSaveData, AllSavedData) = (new(), new(), new MobileAllSavedData());
    }

    public void DeleteTempSaves() => RunOnDisk(static files => files.DeleteTemp());

    public void SaveCrash()
    {
        var data = Capture();
        if (loadFinished) RunOnDisk(files => files.Write(data));
        App.Quit();
    }

    void RunOnDisk(Action<SaveFiles> work)
    {
        var files = NormalFiles;
        if (ownsSaveFiles) background.Do(() => work(files), static error => TavikDebug.LogSave(error?.Message ?? "Done"));
    }
}
