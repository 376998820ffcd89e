/// The calls that the save manager makes to the cloud. The answers go to the save manager.
public interface ICloudSaver
{
    void SaveToCloud(SaveDataContainer data);
    void LoadFromCloud();
    void GetCloudSaveExists();
}

/// Keeps a second copy of the save among the platform's saved games.
public class CloudSaver : Behaviour, ICloudSaver
{
    public const string saveName = "Brondelix_Save";
    public const float AnswerTimeout = 10;                      // real seconds to wait for an answer
    const float SignInWait = 4, SignInCheckInterval = 0.25f;    // real seconds

    static PlatformLoader Platform => PlatformManager.Current;
    static bool IsSignedIn => Platform != null && Platform.IsStartOK();

    SaveManager Manager => Get<SaveManager>();

    public void GetCloudSaveExists() => Run(AskForStatus());

    IEnumerator<Wait> AskForStatus()
    {
        for (float left = SignInWait; !IsSignedIn || !Platform.IsAuthFinished(); left -= SignInCheckInterval)
        {
            if (left <= 0)
            {
                ShowFailure();
                Manager.NotifyCloudSaveExists("0");
                yield break;
            }
            yield return Wait.RealSeconds(SignInCheckInterval);
        }
        var answer = WithTimeout<int?>(count =>
        {
            if (count is null) ContinueWithoutCloud();
            Manager.NotifyCloudSaveExists(count > 0 ? "1" : "0");
        });
        Platform.SavedGames.FetchAll((status, games) =>
        {
            Manager.isCloudUnread |= status != SavedGameStatus.Success;
            answer(status == SavedGameStatus.Success ? games.Length : 0);
        });
    }

    public void LoadFromCloud()
    {
        if (!IsSignedIn)
        {
            ShowFailure();
            TavikDebug.LogSaveError("!!!! loading : Not authenticated!");
            Manager.EffectiveSetLoadLocalSave();
            return;
        }
        TavikDebug.LogSave("!!!! Loading game progress from the cloud.");
        var answer = WithTimeout<byte[]>(bytes =>
        {
            if (bytes is not { Length: > 0 }) ContinueWithoutCloud();
            Manager.OnCloudSaveLoadEnd(bytes);
        });
        Open(game => Platform.SavedGames.Read(game, (status, bytes) => answer(status == SavedGameStatus.Success ? bytes : null)), () => answer(null));
    }

    public void SaveToCloud(SaveDataContainer data)
    {
        if (!IsSignedIn)
        {
            TavikDebug.LogSaveWarning("!!!! saving : Not authenticated!");
            return;
        }
        TavikDebug.LogSave("!!!! Saving progress to the cloud...");
        Open(game => Platform.SavedGames.Commit(game, data.WriteJson, status =>
        {
            if (status == SavedGameStatus.Success) TavikDebug.LogSave("!!!! Game " + game.Filename + " written");
            else TavikDebug.LogSaveError("!!!! Error saving game: " + status);
        }), null);
    }

    static void Open(Action<SavedGame> opened, Action failed) => Platform.SavedGames.Open(saveName, (status, game) =>
    {
        if (status == SavedGameStatus.Success) opened(game);
        else
        {
            TavikDebug.DebugLog("!!!! Could not open normal saved game " + status);
            failed?.Invoke();
        }
    });

    // Calls `hear` only once: with the answer, or with nothing when the time is up. Later answers are ignored.
    Action<T> WithTimeout<T>(Action<T> hear)
    {
        bool isOver = false;
        TavikUtility.RunAfterWithCoroutine(this, () => Answer(default), AnswerTimeout, unscaled: true);
        return Answer;

        void Answer(T answer)
        {
            if (isOver) return;
            isOver = true;
            hear(answer);
        }
    }

    void ContinueWithoutCloud()
    {
        ShowFailure();
        Manager.doCloudSave = false;
        TavikDebug.DebugLog("!!!!! Cloud save empty or incorrect, try loading local data...");
    }

    void ShowFailure()
    {
        Manager.isCloudUnread = true;
        ToastManager.Toast(SaveConflictHandler.GetFailedRetrieveCloudText());
    }
}
