/// Finds out what players have achieved.
// later: the checks.
public class AchievementManager : SingletonNoEdit<AchievementManager>
{
    public void CheckAchievementsStatusByName(AchievementName name, Custom2DController controller) { }

    /// For play, which goes on without a manager too.
    public static void Check(AchievementName name, Custom2DController controller = null)
    {
        if (singleton != null) singleton.CheckAchievementsStatusByName(name, controller);
    }

    public void CheckEndLevelAchievement() { }
}
