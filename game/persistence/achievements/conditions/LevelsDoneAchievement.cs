/// The level that has just ended is this one.
public class LevelsDoneAchievement : Achievement
{
    public string LevelFinish = "";

    public override bool CheckIsCompleted() => Adventure.Is(out var adventure) && adventure.CurrentLevelDescriptor.Is(out var level) && level.levelName == LevelFinish;
}
