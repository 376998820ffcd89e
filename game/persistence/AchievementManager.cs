/// Finds out what players have achieved.
// later: the checks.
public class AchievementManager : SingletonNoEdit<AchievementManager>
{
    public void CheckAchievementsStatusByName(AchievementName name, Custom2DController controller) { }
    public void CheckEndLevelAchievement() { }
}
