/// Reports achievements to a platform. Callbacks get true if that worked.
public abstract class AchievementCheckerBase : Behaviour
{
    public abstract void Init(Action<bool> callback);
    public abstract void Unlock(AchievementData data, Action<bool> callback);
    public abstract void SendAchievementProgression(AchievementData data, Action<bool> callback);
    public abstract void SendProgression(AchievementData data);
}
