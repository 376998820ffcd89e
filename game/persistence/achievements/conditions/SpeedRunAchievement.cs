/// A level was finished quickly.
public class SpeedRunAchievement : Achievement
{
    // Overridden in content/tuning/AchievementCatalogue.cs.
    public float TimeValue = 300;               // seconds

    public override bool CheckIsCompleted()
    {
        Trace("check speed run achievement");
        if (!Adventure.Is(out var adventure) || !adventure.IsWholeRun) return false;
        float time = adventure.GetElapsedTime();
        Trace($"Time  : {time}time value  : {TimeValue}");
        return time > 0 && time < TimeValue;
    }
}
