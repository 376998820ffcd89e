public partial class StatisticsManager
{
    /// How many points each count is worth.
    public class StatsToScore
    {
        public float damageDoneToScore = 0.05f, enemyKillScore = 1, scoreMalusPerDeath = 5, scorePerOrb = 0.25f, scorePerCoins = 0.25f, scorePerCollectible = 5;

        public float GetScore(PerMapStatistics.AllData d) => float.Max(0,
            damageDoneToScore * d.totalDamageDone + enemyKillScore * d.totalEnemiesKilled - scoreMalusPerDeath * d.livesLost
            + scorePerOrb * d.collectedOrbsCount + scorePerCoins * d.collectedCoinsCount + scorePerCollectible * d.collectedCollectiblesCount);
    }

    public StatsToScore statsToScore = new();

    public static PerMapStatistics.AllData GetAllDataForCurrentMap(HardwareControllerAndInfo slot) => slot?.perMapStatistics.GetAllDataCopy();
    public static PerMapStatistics.AllData GetAllDataForCurrentMap(Custom2DController controller) => StatisticsOf(controller)?.GetAllDataCopy();
    public static PerMapStatistics.AllData[] GetPerMapDataFromAllPlayers() => [.. PlayerNetSpawner.hardwareController.Select(GetAllDataForCurrentMap)];

    public static float GetScoreForCurrentMap(HardwareControllerAndInfo slot) => GetAllDataForCurrentMap(slot)?.ConvertToScore() ?? 0;
    public static float GetScoreForCurrentMap(Custom2DController controller) => GetAllDataForCurrentMap(controller)?.ConvertToScore() ?? 0;

    public static void DebugLogAllDataPerMap()
    {
        foreach (var slot in PlayerNetSpawner.hardwareController.Where(static slot => slot.activated))
        {
            var counts = GetAllDataForCurrentMap(slot);
            TavikDebug.DebugLog("Player " + slot.index + " score : " + counts.ConvertToScore());
            TavikDebug.DebugLog("All data :");
            TavikDebug.DebugLog("TotalDamageDone :" + counts.totalDamageDone);
            TavikDebug.DebugLog("TotalEnemiesKilled :" + counts.totalEnemiesKilled);
            TavikDebug.DebugLog("LivesLost :" + counts.livesLost);
            TavikDebug.DebugLog("CollectedOrbsCount :" + counts.collectedOrbsCount);
            TavikDebug.DebugLog("CollecteCoinsCount :" + counts.collectedCoinsCount);
            TavikDebug.DebugLog("CollectedCollectibleCount :" + counts.collectedCollectiblesCount);
        }
    }
}
