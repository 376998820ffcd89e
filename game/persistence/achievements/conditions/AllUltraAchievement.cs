/// Enough heroes have their power active at the same time.
public class AllUltraAchievement : Achievement
{
    public int powerUpNeed = 4;

    public override bool CheckIsCompleted() => Heroes.Count(static hero => hero.IsInPowerUp()) == powerUpNeed;
}
