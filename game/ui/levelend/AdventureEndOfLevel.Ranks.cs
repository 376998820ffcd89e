// Each player is graded by deaths, kills, coins and time, the whole team by deaths and time. The save keeps the best rank.
public partial class AdventureEndOfLevel
{
    /// Saves store these numbers. Lower is better.
    public enum Rank { S = 0, A = 1, B = 2, C = 3 }

    public class PlayerStats
    {
        public int playerID = -1;               // the player's place in the order of joining
        public EndOfLevelStatUI playerStatCmpt;
        public int DeathCount, KillCount, CoinCollected;
        public Rank GlobalRank, DeathRank, KillRank, CoinsRank, TimeRank;
        public float globalRankValue;
        public int rankingPosition = -1;        // on the podium; 0 is the top
    }

    const int FreeDeaths = 2;
    const int CoinsOfUnknownLevel = 100;
    const float GraceSeconds = 1;               // seconds over the target that don't count

    [NotStored] public PlayerStats[] playerStat = new PlayerStats[PlayerNetSpawner.SlotCount];
    [NotStored] public int totalCoinsStat, totalDeathStat;
    [NotStored] public Rank totalTimeRank, finalRank;
    [NotStored] public bool gotDiamondRank;

    IEnumerable<PlayerStats> GradedPlayers => playerStat.Where(static stats => stats is { playerID: not -1 });

    static TimeSpan TargetTime => LevelTime.Parse(Level != null ? Level.bestRankTime : LevelTime.UsualTarget);

    /// Only a `value` of 1 gives an S. With `useDifficulty`, it gives an A on the easy difficulty.
    public static Rank GetRank(float value, bool useDifficulty)
    {
        if (value == 1) return useDifficulty && DifficultyMode.IsEasy ? Rank.A : Rank.S;
        return value >= Tuning.goldRankRatio ? Rank.A : value >= Tuning.silverRankRatio ? Rank.B : Rank.C;
    }

    public static float GetTimeRankValue(TimeSpan timeDiff) => timeDiff.TotalSeconds < GraceSeconds ? 1 : 1 - (float)timeDiff.TotalMinutes / Tuning.rankWorstTimeDiff;

    public static float GetDeathRankValue(int deathCount) => deathCount <= FreeDeaths ? 1 : 1 - (deathCount - FreeDeaths) / (float)(Tuning.rankWorstDeathCount - FreeDeaths);

    public static float GetCoinRankValue(int coinCount) => coinCount / (float)(Level != null && Level.collectibleCoinCount != 0 ? Level.collectibleCoinCount : CoinsOfUnknownLevel);

    // Foes beaten by computer-controlled heroes don't count.
    static float GetKillRankValue(int killCount)
    {
        int left = Adventure.GetTotalSpawnedEnemies() - PlayerNetSpawner.hardwareController.Where(static slot => slot.isAI).Sum(static slot => slot.perMapStatistics.TotalEnemiesKilled);
        return left > 0 ? killCount / (float)left : 1;
    }

    /// Coins of players who have left, and of heroes played by the computer, are shared out among the players. The first player also gets the remainder.
    public static int GetDisablePlayerCoinCollected(int playerIndex)
    {
        int left = PlayerNetSpawner.hardwareController.Where(static slot => !slot.activated || slot.isAI).Sum(static slot => slot.perMapStatistics.CollectedCoinsCount);
        int players = PlayerNetSpawner.GetHardWarePlayerCount();
        var (share, rest) = players > 0 ? Math.DivRem(left, players) : (0, left);
        return playerIndex == 0 ? share + rest : share;
    }

    public void ComputePlayersRank(TimeSpan currentTime)
    {
        float timeValue = GetTimeRankValue(currentTime - TargetTime);
        totalTimeRank = currentTime == TimeSpan.Zero ? Rank.C : GetRank(timeValue, false);
        var players = PlayerNetSpawner.PlayerSlots;
        for (int i = 0; i < players.Count; i++) Grade(playerStat[i] ??= new(), i, players[i].perMapStatistics, timeValue);

        (totalCoinsStat, totalDeathStat) = (GradedPlayers.Sum(static stats => stats.CoinCollected), GradedPlayers.Sum(static stats => stats.DeathCount));
        finalRank = RankOfTeam(totalDeathStat, timeValue);
        gotDiamondRank = finalRank == Rank.S && DifficultyMode.CurrentDifficulty == DifficultyMode.Difficulty.Hard;
        OrderPodium();
        if (Level == null) return;
        SaveBestRank(Level);
        SaveRecord(Level, (int)currentTime.TotalSeconds);
    }

    Rank RankOfTeam(int deaths, float timeValue)
    {
        float deathValue = GetDeathRankValue(deaths / Math.Max(GradedPlayers.Count(), 1));
        return GetRank((deathValue * Tuning.rankDeathFactor + timeValue * Tuning.rankTimeFactor) / (Tuning.rankDeathFactor + Tuning.rankTimeFactor), true);
    }

    static float PlayerRankFactorSum => 1 + Tuning.rankDeathFactor + Tuning.rankCoinsFactor + Tuning.rankTimeFactor;

    void Grade(PlayerStats stats, int index, StatisticsManager.PerMapStatistics counts, float timeValue)
    {
        (stats.playerID, stats.DeathCount, stats.KillCount) = (index, counts.LivesLostInRun, counts.TotalEnemiesKilled);
        stats.CoinCollected = counts.CollectedCoinsCount + GetDisablePlayerCoinCollected(index);
        float deaths = GetDeathRankValue(stats.DeathCount), kills = GetKillRankValue(stats.KillCount), coins = GetCoinRankValue(stats.CoinCollected);
        (stats.DeathRank, stats.KillRank, stats.CoinsRank, stats.TimeRank) = (GetRank(deaths, false), GetRank(kills, false), GetRank(coins, false), totalTimeRank);
        stats.globalRankValue = (kills + deaths * Tuning.rankDeathFactor + coins * Tuning.rankCoinsFactor + timeValue * Tuning.rankTimeFactor) / PlayerRankFactorSum;
        stats.GlobalRank = GetRank(stats.globalRankValue, false);
    }

    // Goes from the last place up to the first. If two players are equal, the one found first gets the worse place.
    void OrderPodium()
    {
        var rising = GradedPlayers.ToArray();
        for (int place = 0; place < rising.Length; place++)
        {
            int weakest = place;
            for (int other = place + 1; other < rising.Length; other++)
                if (rising[other].globalRankValue < rising[weakest].globalRankValue) weakest = other;
            (rising[place], rising[weakest]) = (rising[weakest], rising[place]);
            rising[place].rankingPosition = rising.Length - 1 - place;
        }
    }

    void SaveBestRank(LevelDescriptor level)
    {
        if (!Adventure.IsWholeRun) return;
        var ranks = SaveManager.GetSavedData().savedGameValues.rankPerScene;
        if (ranks.Find(each => each.scene == level.levelName) is { } best) best.rank = Math.Min(best.rank, (int)finalRank);
        else ranks.Add(new() { scene = level.levelName, WorldId = level.worldId, rank = (int)finalRank });
    }

    // A skipped level counts as done, but sets no record.
    void SaveRecord(LevelDescriptor level, int seconds)
    {
        var save = SaveManager.GetSavedData();
        bool isFirst = !save.GetLevelHasInfo(level.levelName);
        var record = save.MarkDone(level);
        if (!isFirst && AdventureBehavior.lastLevelWasSkipped) return;
        if (!Adventure.IsWholeRun) return;

        if (!MeetsTarget(record.bestTime) && MeetsTarget(seconds)) BrondelAnalytics.OnTimeBeaten(level.levelName);
        bool hadAllCoins = !isFirst && save.CollectibleSaveData.GetMapCoinCollectibleComplete(level.levelName, level.collectibleCoinCount);
        if (!hadAllCoins && totalCoinsStat == level.collectibleCoinCount) BrondelAnalytics.OnAllCoinsCollected(level.levelName);
        record.diamondUnlock |= gotDiamondRank;
        bool isBest = seconds > 0 && (record.bestTime == 0 || seconds < record.bestTime);
        if (isBest && !AdventureBehavior.lastLevelWasSkipped) record.bestTime = seconds;
    }

    static bool MeetsTarget(int seconds) => seconds > 0 && seconds <= TargetTime.TotalSeconds;
}
