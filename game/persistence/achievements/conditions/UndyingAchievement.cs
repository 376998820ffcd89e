/// No hero was beaten in this level.
public class UndyingAchievement : Achievement
{
    public override bool CheckIsCompleted()
    {
        Trace($"player count : {PlayerNetSpawner.ActiveHardwareCount}");
        if (PlayerNetSpawner.ActiveHardwareCount == 0 || Adventure.Is(out var adventure) && !adventure.IsWholeRun) return false;
        int lost = 0;
        foreach (var slot in PlayerNetSpawner.hardwareController)
        {
            if (slot.isAI) continue;
            lost += slot.perMapStatistics.LivesLostInRun;
            Trace($"controller : {lost}");
        }
        return lost == 0;
    }
}
