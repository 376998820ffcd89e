// Decides which copy of the save to use when the cloud has one too.
public partial class SaveManager
{
    public const string MachineKey = "Machine";

    [I2Term] public string conflictLocalSaveUse = "", conflictCloudSaveUse = "";

    internal bool isCloudUnread;
    bool mustKeepCloud;                         // don't save to the cloud: it couldn't be read, and may hold the only save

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
        var local = InspectFiles().Best;
        if (cloud.Text.Length > 0 && !cloud.IsWhole) ReplaceInCloud(cloud);
        if (cloud.Main is null || !cloud.IsWhole && local.Main is not null)
        {
            TavikDebug.DebugLog("!!! errror reading data from cloud save, should load local to true");
            EffectiveSetLoadLocalSave();
            return;
        }
        hasUnclaimedSave = false;               // players needn't say whether the save on this machine is theirs: it is compared with the cloud's save instead
        if (local.Main is null)
        {
            TavikDebug.DebugLog("!!! no local save, but cloud save exists, should load cloud set to true");
            EffectiveSetLoadCloudSave(cloud.Container);
        }
        else if (!AreOneSave(local, cloud) && !(local.IsWhole && HoldsAllOf(local, cloud)) && ownsSaveFiles) Run(ResolveLoadCloud(local, cloud));
        else if (local.IsWhole)
        {
            TavikDebug.LogSave("!!! Local save set to true since cloud and local time are the same");
            EffectiveSetLoadLocalSave();
        }
        else EffectiveSetLoadCloudSave(cloud.Container);
    }

    bool AreOneSave(SaveCopy local, SaveCopy cloud)
    {
        var stamp = TimeOf(cloud);
        return TimeOf(local) == stamp || NormalFiles.LastWritten.Ticks / TimeSpan.TicksPerMinute == stamp.Ticks / TimeSpan.TicksPerMinute;
    }

    // Whether the local save contains all that the cloud's save has: this machine wrote both, and the cloud's is older.
    // This happens when the game was killed or had no network.
    static bool HoldsAllOf(SaveCopy local, SaveCopy cloud) => cloud.Container.writer != "" && cloud.Container.writer == local.Container.writer && TimeOf(cloud) < TimeOf(local);

    static DateTime TimeOf(SaveCopy copy) => copy.Main.savedGameValues.GetCloudSaveTime();

    // Keeps the cloud's damaged save in a file of its own, because the next save replaces it in the cloud.
    void ReplaceInCloud(SaveCopy damaged)
    {
        if (!ownsSaveFiles) return;
        isSaveRequested = true;
        TryRepair(() => NormalFiles.BackUp(file => file.Write(damaged.Text), "damaged"));
        ShowMessage(DamagedTerm);
    }

    public void EffectiveSetLoadLocalSave()
    {
        (hasCloudLoaded, alreadyloading) = (true, false);
        FirstLoad();
    }

    public void EffectiveSetLoadCloudSave(SaveDataContainer container)
    {
        hasCloudLoaded = isSaveRequested = true;
        TidyFiles(InspectFiles());
        UseSave(container);
        FinishFirstLoad();
    }

    IEnumerator<Wait> ResolveLoadCloud(SaveCopy local, SaveCopy cloud)
    {
        TavikDebug.DebugLog("!!! conflict save");
        yield return Wait.For(Ask(SaveQuestion.OfCloud, local.Main, cloud.Main));
        TryRepair(() => NormalFiles.BackUp(file => file.Write((choseOtherSave ? local : cloud).Text), UnchosenMark));
        isSaveRequested = true;                 // saves after loading, or the next start would ask again
        if (choseOtherSave) EffectiveSetLoadCloudSave(cloud.Container);
        else EffectiveSetLoadLocalSave();
        ShowMessage(choseOtherSave ? conflictCloudSaveUse : conflictLocalSaveUse);
    }

    // The machine's name and a random key. The name alone isn't enough, because many machines have the same one.
    // The key alone isn't either, because players may copy the whole folder to another machine.
    static string ThisMachine
    {
        get
        {
            if (!StoredSettings.Has(MachineKey)) StoredSettings.Set(MachineKey, Guid.NewGuid().ToString("N"));
            return $"{Environment.MachineName} {StoredSettings.GetText(MachineKey)}";
        }
    }
}
