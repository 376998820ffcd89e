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
}
