// Shows what is missing for the next better rank: for the whole team, less time or fewer lives lost; for each player, more coins or more beaten foes.
public partial class AdventureEndOfLevel
{
    const float RoundingTolerance = 1e-4f;      // tolerance for rounding when shares are added up

    public Text nextRankText;
    [I2Term] public string nextRankTerm = "", noRankTerm = "", timeTerm = "", livesTerm = "", diamondTerm = "";
    public SceneObject rankExplanation;         // explains the players' own ranks, which are shown only if several play

    void ShowNextRank(TimeSpan time)
    {
        string wish = AdventureBehavior.lastLevelWasSkipped ? "" : TeamGoal(time);
        Write(nextRankText, !Adventure.IsWholeRun ? Languages.Translate(noRankTerm) : wish == "" ? "" : Languages.Format(nextRankTerm, wish));
        rankExplanation.SetActive(GradedPlayers.Count() > 1);
        foreach (var stats in GradedPlayers) ShowGoal(stats);
    }

    // Finds the smallest improvement that gives a better rank: less time, or else fewer lives lost, or else both.
    // After rank S comes only the diamond: rank S on Hard.
    string TeamGoal(TimeSpan time)
    {
        if (finalRank == Rank.S) return gotDiamondRank ? "" : Languages.Translate(diamondTerm);
        int over = Math.Max((int)Math.Ceiling((time - TargetTime).TotalSeconds), 0);
        for (int sooner = 1; sooner <= over; sooner++)
            if (Reaches(sooner, 0)) return Sooner(sooner);
        for (int spared = 1; spared <= totalDeathStat; spared++)
        {
            if (Reaches(0, spared)) return Spared(spared);
            if (Reaches(over, spared)) return Sooner(over) + Languages.ListSeparator + Spared(spared);
        }
        return "";

        bool Reaches(int sooner, int spared) => RankOfTeam(totalDeathStat - spared, GetTimeRankValue(time - TargetTime - TimeSpan.FromSeconds(sooner))) < finalRank;
        string Sooner(int seconds) => $"{Languages.Translate(timeTerm)} -{seconds / 60}:{seconds % 60:00}";
        string Spared(int lives) => $"{Languages.Translate(livesTerm)} -{lives}";
    }

    // Shows how many more coins, or how many more beaten foes, would give the player the next rank.
    void ShowGoal(PlayerStats stats)
    {
        var line = stats.playerStatCmpt;
        if (line == null || line.nextRank == null) return;
        int coins = Least(GetCoinRankValue(1), 1 - GetCoinRankValue(stats.CoinCollected), Tuning.rankCoinsFactor);
        int kills = Least(GetKillRankValue(1), 1 - GetKillRankValue(stats.KillCount), 1);
        line.nextRank.SetActive(coins + kills > 0);
        if (coins + kills == 0) return;
        Show(line.nextRankImage, rankImage[(int)stats.GlobalRank - 1]);
        ShowCount(line.coinsToNextRank, coins, kills > 0 ? " /" : "");
        ShowCount(line.killsToNextRank, kills);

        int Least(float each, float left, float factor)
        {
            for (int more = 1; more * each <= left + RoundingTolerance; more++)
                if (GetRank(MathF.Min(stats.globalRankValue + more * each * factor / PlayerRankFactorSum + RoundingTolerance, 1), false) < stats.GlobalRank) return more;
            return 0;
        }
    }

    void ShowCount(Text label, int more, string or = "")
    {
        label.Transform.Parent.Object.Active = more > 0;
        Write(label, $"+{more}{or}");
    }
}
