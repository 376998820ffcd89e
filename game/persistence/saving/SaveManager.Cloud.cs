// When the cloud has a copy too: which of the two counts.
public partial class SaveManager
{
    const float DialogWait = 4;                 // seconds

    public string conflictLocalSaveUse = "", conflictCloudSaveUse = "";     // terms

    internal bool isCloudUnread;
    bool mustKeepCloud;                         // this run began from nothing, and the cloud may hold all there is

    public void GetCloudSaveExists() => saver.CloudSaver.GetCloudSaveExists();
    public void LoadFromCloud() => saver.CloudSaver.LoadFromCloud();
    public void SaveToCloud(SaveDataContainer data) => saver.CloudSaver.SaveToCloud(data);

    public void NotifyCloudSaveExists(string existsState)
    {
        TavikDebug.LogSave("!!!! cloud save exists : " + existsState);
        cloudSaveExists = existsState.Contains('1') ? 1 : 0;
    }

    public void OnCloudSaveLoadEnd(byte[] data)
    {
        TavikDebug.LogSave("!!!! Setting data from save manager");
        var cloud = data is { Length: > 0 } ? SaveCopy.Of(data) : SaveCopy.None;
        if (!cloud.IsWhole)
        {
            TavikDebug.DebugLog("!!! errror reading data from cloud save, should load local to true");
            EffectiveSetLoadLocalSave();
            return;
        }
        var local = LookAtFiles().Best;
        if (local.Main is null)
        {
            TavikDebug.DebugLog("!!! no local save, but cloud save exists, should load cloud set to true");
            EffectiveSetLoadCloudSave(cloud.Container);
        }
        else if (!AreOneSave(local, cloud) && !saveLock.IsAnothers) Run(ResolveLoadCloud(local, cloud));
        else if (local.IsWhole)
        {
            TavikDebug.LogSave("!!! Local save set to true since cloud and local time are the same");
            EffectiveSetLoadLocalSave();
        }
        else EffectiveSetLoadCloudSave(cloud.Container);
    }

    bool AreOneSave(SaveCopy local, SaveCopy cloud)
    {
        var stamp = cloud.Main.savedGameValues.GetCloudSaveTime();
        return local.Main.savedGameValues.GetCloudSaveTime() == stamp || NormalFiles.LastWritten.Ticks / TimeSpan.TicksPerMinute == stamp.Ticks / TimeSpan.TicksPerMinute;
    }

    public void EffectiveSetLoadLocalSave()
    {
        (hasCloudLoaded, alreadyloading) = (true, false);
        FirstLoad();
    }

    public void EffectiveSetLoadCloudSave(SaveDataContainer container)
    {
        hasCloudLoaded = isAskedAgain = true;
        Tidy(LookAtFiles());
        Adopt(container);
        FinishFirstLoad();
    }

    IEnumerator<Wait> ResolveLoadCloud(SaveCopy local, SaveCopy cloud)
    {
        TavikDebug.DebugLog("!!! conflict save");
        var dialog = Scenes.FindFirst<SaveConflictHandler>();
        for (float left = DialogWait; dialog == null && left > 0; left -= Clock.Delta)
        {
            yield return Wait.NextFrame;
            dialog = Scenes.FindFirst<SaveConflictHandler>();
        }
        if (dialog == null)
        {
            EffectiveSetLoadLocalSave();
            yield break;
        }
        dialog.StartResolveConflict(local.Main, cloud.Main);
        yield return Wait.Until(() => dialog.choosenSave != SaveConflictHandler.NoChoice);

        bool takesCloud = dialog.choosenSave == SaveConflictHandler.Cloud;
        if (takesCloud) EffectiveSetLoadCloudSave(cloud.Container);
        else EffectiveSetLoadLocalSave();
        Tell(takesCloud ? conflictCloudSaveUse : conflictLocalSaveUse);
    }
}
