/// For a platform that only takes unlocks, and never reports that it has started.
public class AchievementCheckerAndroid : AchievementCheckerBase
{
    public override void Init(Action<bool> callback) { }

    public override void Unlock(AchievementData data, Action<bool> callback)
    {
        TavikDebug.DebugLog("Unlock achievement : " + data.uniqueName);
        PlatformManager.Current.Achievements.Unlock(data.idPerPlatform.googlePlayID, callback);
    }

    public override void SendAchievementProgression(AchievementData data, Action<bool> callback) { }
    public override void SendProgression(AchievementData data) { }

    public void Callback(bool success) => TavikDebug.DebugLog(success ? "!!!! success" : "!!!! success nope");
}
