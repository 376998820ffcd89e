/// What must be true for an achievement. It is asked when play has queued the achievement's name.
public class Achievement : Asset
{
    public bool isOneShoot;                     // true of a moment only: not asked at the start of the game
    public bool NeedProgression;
    public bool IsComplete;                     // it is never asked again

    public bool AchievementComplete => IsComplete;
    public void SetAchievementComplete() => IsComplete = true;

    public virtual bool CheckIsCompleted() => false;

    /// Percent.
    public virtual int GetProgression() => 0;

    protected static GameSaveValues Values => SaveManager.GetSavedData().savedGameValues;
    protected static IEnumerable<SceneRank> Ranks => Values.rankPerScene.OfType<SceneRank>();
    protected static IEnumerable<Custom2DController> Heroes => PlayerNetSpawner.SpawnedPlayers.Where(static hero => hero != null);
    protected static AdventureBehavior Adventure => GlobalGameplayManager.singleton.Is(out var manager) ? manager.adventureBehavior : null;

    /// Tells how the answer came about, when the platform's channel is on.
    protected static void Trace(string line) => TavikDebug.LogPlatform(line);

    /// What is reached has no more progress to tell.
    protected bool Reached(bool isReached)
    {
        NeedProgression &= !isReached;
        return isReached;
    }
}
