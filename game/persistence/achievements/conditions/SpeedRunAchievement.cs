/// A level was finished quickly.
public class SpeedRunAchievement : Achievement
{
    public float TimeValue = 300;               // seconds

    public override bool CheckIsCompleted() => Adventure.Is(out var adventure) && adventure.GetElapsedTime() is > 0 and var time && time < TimeValue;
}
