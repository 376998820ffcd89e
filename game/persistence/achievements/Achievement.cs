/// The condition of an achievement. `AchievementManager` decides when to check it.
public class Achievement : Asset
{
    public bool isOneShoot;                     // the condition is only met for a moment, so it is checked at once instead of waiting for its turn
    public bool NeedProgression;
    public bool IsComplete;                     // if on, the condition is never checked again

    public bool AchievementComplete => IsComplete;
    public void SetAchievementComplete() => IsComplete = true;

    public virtual bool CheckIsCompleted() => false;

    /// Percent.
    public virtual int GetProgression() => 0;

    protected static GameSaveValues Values => SaveManager.GetSavedData().savedGameValues;
    protected static IEnumerable<SceneRank> Ranks => Values.rankPerScene.OfType<SceneRank>();
    protected static IEnumerable<Custom2DController> Heroes => PlayerNetSpawner.SpawnedPlayers.Where(static hero => hero != null);
    protected static AdventureBehavior Adventure => GlobalGameplayManager.singleton.Is(out var manager) ? manager.adventureBehavior : null;

    /// Logs the details of a check, if the log for platform services is on.
    protected static void Trace(string line) => TavikDebug.LogPlatform(line);

    /// Once the achievement is reached, there is no more progress to report.
    protected bool NoteIfReached(bool isReached)
    {
        NeedProgression &= !isReached;
        return isReached;
    }
}
