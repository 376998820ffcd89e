/// Passes if the level that has just ended is the one named in `LevelFinish`.
public class LevelsDoneAchievement : Achievement
{
    public string LevelFinish = "";

    public override bool CheckIsCompleted()
    {
        Trace($"Check level is done achievement : {LevelFinish}");
        bool isDone = Adventure.Is(out var adventure) && adventure.CurrentLevelDescriptor.Is(out var level) && level.levelName == LevelFinish;
        if (isDone) Trace("level is done");
        return isDone;
    }
}
