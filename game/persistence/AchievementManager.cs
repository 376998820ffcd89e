// later: the checks.
public static class AchievementManager
{
    public static void CheckAchievementsStatusByName(AchievementName name, object controller) { }
}
