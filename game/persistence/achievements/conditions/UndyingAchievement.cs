/// No hero was beaten in this level.
public class UndyingAchievement : Achievement
{
    public override bool CheckIsCompleted() => PlayerNetSpawner.ActiveHardwareCount > 0 && PlayerNetSpawner.hardwareController.All(static slot => slot.perMapStatistics.LivesLost == 0);
}
