/// A hero has glided far enough.
public class MaxGlidingDistanceAchievement : Achievement
{
    public int distanceToReach;

    public override bool CheckIsCompleted() => Heroes.Any(hero => hero.GetGlidingDistance() > distanceToReach);
}
