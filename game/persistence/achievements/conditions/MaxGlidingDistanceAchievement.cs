/// A hero has glided farther than this.
public class MaxGlidingDistanceAchievement : Achievement
{
    public int distanceToReach;

    public override bool CheckIsCompleted() => Heroes.Any(hero => hero.GetGlidingDistance() > distanceToReach);
}
