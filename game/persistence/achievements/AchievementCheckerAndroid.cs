/// For a platform that only wants to know which achievements are unlocked, not how far the others are.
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
