/// So many heroes are in their power at once.
public class AllUltraAchievement : Achievement
{
    public int powerUpNeed = 4;

    public override bool CheckIsCompleted() => Heroes.Count(static hero => hero.IsInPowerUp()) == powerUpNeed;
}
