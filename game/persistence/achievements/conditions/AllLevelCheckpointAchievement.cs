/// Every checkpoint of the level was lit with oil. The one at the start doesn't count, because it lights itself.
public class AllLevelCheckpointAchievement : Achievement
{
    public override bool CheckIsCompleted()
    {
        if (!Adventure.Is(out var adventure) || !adventure.CurrentLevelDescriptor.Is(out var level) || !ScenesLoader.GetIsLoaded()) return false;
        int count = GlobalParam.CheckPointsList.GetCheckPointsPerScene(level.Name).Count;
        return count >= 1 && adventure.GetCheckpointActivateValue >= Math.Max(1, count - 1);
    }
}
