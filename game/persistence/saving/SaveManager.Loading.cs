// The start of the game: is there a copy in the cloud, which copy counts, and what becomes of a damaged one.
public partial class SaveManager
{
    public const string PlayedKey = "HasPlayed";
    [I2Term] public const string DamagedTerm = "Save/Damaged";
    const int Undecided = -1, MostAttempts = 3;
    const float FilePatience = 5, FilePoll = 0.25f;     // real seconds

    public static int cloudSaveExists = Undecided;      // or 0, or 1

    public float timeOutForConnectWait = 5;             // seconds that the start waits at least

    [Runtime] public bool loadFinished;
    bool hasCloudLoaded, alreadyloading;
    bool isFoundSave;                                   // nobody knows yet whose it is
    float timeOut;

    /// Seconds; below 0 while the cloud keeps the start waiting, endless once it is over.
    public float GetTimeOut() => timeOut;

    static bool HasPlayed => StoredSettings.GetText(PlayedKey, "0") != "0";

    void NoteFirstRun()
    {
        WholeFile.Sweep(Folders.Data);
        WholeFile.Sweep(PlatformLoader.Folder, andBelow: true);
        isFoundSave = !HasPlayed && !StoredSettings.WereDamaged && NormalFiles.HasSave;
        if (!isFoundSave) NotePlayed();
    }

    // Also after each save: a disk that refused at the start may have taken that one, and the next start would disown it.
    static void NotePlayed()
    {
        if (!HasPlayed) StoredSettings.Set(PlayedKey, 1);
        StoredSettings.Save();
    }

    IEnumerator<Wait> WaitForCloudStatus()
    {
        TavikDebug.LogSave("!!! getting cloud saves status....");
        GetCloudSaveExists();
        for (timeOut = timeOutForConnectWait; timeOut > 0 || cloudSaveExists == Undecided; timeOut -= Clock.Delta) yield return Wait.NextFrame;
        timeOut = float.PositiveInfinity;
        for (float left = FilePatience; left > 0 && NormalFiles.IsHeld; left -= FilePoll) yield return Wait.RealSeconds(FilePoll);      // a scanner looks at new files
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
            if (isFoundSave) Run(OfferFoundSave());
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
        AllSavedData.FillSaveDataContainer();           // or the first save in play would wait for the compiler
        if (hasTurn) NotePlayed();
        else Run(WaitForTurn());
        if (saveLock.IsAnothers) Tell(OtherCopyTerm);
        else if (isAskedAgain) AskForSave(normalSavePaths);
    }

    /// The records are there when it returns.
    public static void LoadNormalSave(Action callback)
    {
        if (!CanSave()) return;
        singleton.Load();
        callback?.Invoke();
    }

    void Load()
    {
        TavikDebug.LogSave("!!!! LOADING");
        background.Finish();
        var found = LookAtFiles();
        Tidy(found);
        Adopt(found.Best.Container ?? new());
        mustKeepCloud = isCloudUnread && found.Best.Main is null;
        if (found.IsDamaged && !found.Best.IsWhole) Tell(DamagedTerm);
        if (!found.Best.IsWhole && !saveLock.IsAnothers) WriteMended();
        TavikDebug.LogSave("!!!! Loading Done");
    }

    // Another copy of the game may be in the middle of a save.
    SaveFiles.Finding LookAtFiles()
    {
        var found = NormalFiles.Look();
        for (int nbTry = 1; nbTry < MostAttempts && !found.Best.IsWhole && saveLock.IsAnothers; nbTry++) found = NormalFiles.Look();
        lastSeen = found.Best.Main?.savedGameValues.GetCloudSaveTime() ?? default;
        return found;
    }

    void Tidy(SaveFiles.Finding found)
    {
        if (saveLock.IsAnothers) return;
        if (found.Best.IsOutOfReach)
        {
            hasTurn = false;                            // until this game has read it
            TavikDebug.DebugLogError("Load fail : the save can't be opened, and stays as it is");
            return;
        }
        if (found.IsDamaged) TavikDebug.DebugLogError("!!!! data is corrupted or not good format : need to reset saves");
        Mend(() => NormalFiles.Tidy(found));
    }

    void Mend(Action mend)
    {
        try { mend(); }
        catch (Exception error) when (WholeFile.IsDiskTrouble(error))
        {
            mustKeepFiles = true;
            TavikDebug.DebugLogError("Load fail : " + error.Message);
        }
    }

    static void Adopt(SaveDataContainer container)
    {
        GlobalParam.LoadUnlockableList();
        SetSaveDataContainer(container);
        Try(static () => ControlsFile.Load());
        Try(GetSavedData().optionsGameValues.LoadAllOptions);
    }

    // Whatever controls and options do, the game begins.
    static void Try(Action load)
    {
        try { load(); }
        catch (Exception error) { Log.Exception(error, null); }
    }

    // Defaults go to the cloud only in place of what is damaged there: it may have been out of reach.
    void WriteMended()
    {
        BeginSave(normalSavePaths, toCloud: isAskedAgain);
        background.Finish();
    }
}
