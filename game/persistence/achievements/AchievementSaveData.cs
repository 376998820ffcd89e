/// The achievements that players have unlocked, and which of them the platform has accepted.
public class AchievementSaveData
{
    public class AchievementActivated
    {
        public bool activated, sent;
        public AchievementName achievementName;
    }

    public List<AchievementActivated> achievementsActivated = new();

    public AchievementSaveData() => AddMissingEntries();

    public bool IsDone(AchievementData data) => Find(data) is { activated: true };
    public bool IsSent(AchievementData data) => Find(data) is { sent: true };

    public void SetDone(AchievementData data, bool hardSaveAfter)
    {
        if (data is null || IsDone(data)) return;
        EntryOf(data).activated = true;
        if (hardSaveAfter) SaveManager.SaveNormalSave();
    }

    public void SetSent(AchievementData data, bool hardSaveAfter)
    {
        if (data is null || IsSent(data)) return;
        if (Find(data) is null)
        {
            TavikDebug.DebugLog("Set sent for achievement : " + data.uniqueName);
            EntryOf(data).activated = true;
        }
        EntryOf(data).sent = true;
        if (hardSaveAfter) SaveManager.SaveNormalSave();
    }

    public void Reset(AchievementData data)
    {
        if (data is null) return;
        var entry = EntryOf(data);
        entry.activated = entry.sent = false;
        SaveManager.SaveNormalSave();
    }

    public void AddMissingEntries()
    {
        if (!GlobalParam.AchievementList.Is(out var list)) return;
        foreach (var data in list.GetAllAchievements()) EntryOf(data);
    }

    AchievementActivated Find(AchievementData data) => achievementsActivated.Find(each => each.achievementName == data?.achievementName);

    AchievementActivated EntryOf(AchievementData data)
    {
        var entry = Find(data);
        if (entry is null) achievementsActivated.Add(entry = new() { achievementName = data.achievementName });
        return entry;
    }
}
