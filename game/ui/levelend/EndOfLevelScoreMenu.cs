/*
 * Puts scores handed in by callers onto the labels and bars of a sheet. Slot setters find their
 * line through LineOf and do nothing when there is none, so callers needn't know how many lines
 * the sheet has. Totals, player scores and bar heights arrive ready to show, while Fill turns raw
 * counts into points with the weights in StatisticsManager.
 */
using static StatisticsManager.PerMapStatistics;

/// The score screen: the total, and for each player a bar and his scores for damage, kills, deaths and collected lights. Any part may be missing.
public class EndOfLevelScoreMenu : Behaviour
{
    public class PerPlayerData
    {
        public Text title, score;
        public Image graphic;                           // the bar
        public Text damages, kills, deaths, lumes;      // an empty text also hides its parent object
    }

    public Animator fadeAnimator;
    public SceneObject multiplayerOnly, soloOnly;
    public Text totalScore;
    public PerPlayerData[] perPlayerData = [];          // one per player slot
    public PerPlayerData onlyOnePlayer = new();

    public override void OnStart() => SetEndOfLevelGraphicColors();

    public void SetEndOfLevelGraphicColors()
    {
        foreach (var (slot, line) in perPlayerData.Index())
            foreach (var part in new Graphic[] { line?.graphic, line?.title })
                if (part != null) part.color = PlayerUI.GetColorOfPlayer(slot);
    }

    public void ActiveEndOfLevelScoreSoloOnly(bool enable) => soloOnly.SetActive(enable);
    public void ActiveEndOfLevelScoreMultiOnly(bool enable) => multiplayerOnly.SetActive(enable);

    public void SetEndOfLevelTotalScore(float value) => WriteScore(totalScore, value);
    public void SetEndOfLevelScore(float value, int index) => WriteScore(LineOf(index)?.score, value);

    public void SetEndOfLevelGraphicHeight(float value, int index)
    {
        // Zero flattens the bar, but a negative value leaves its last height.
        if (value >= 0 && LineOf(index) is { } line && line.graphic != null) line.graphic.Box.Height = value;
    }

    public void SetEndOfLevelData(AllData allData, int index) => Fill(LineOf(index), allData);
    public void SetOnlyOnePlayerEndOfLevelData(AllData allData) => Fill(onlyOnePlayer, allData);

    public void ResetEndOfLevelData(int index)
    {
        // Clears the four items only; title, score and bar keep what they show. A later Fill
        // brings the items back.
        if (LineOf(index) is not { } line) return;
        foreach (var item in new[] { line.damages, line.kills, line.lumes, line.deaths }) WriteItem(item, "");
    }

    /// <summary>
    /// Gives null for a negative index, one past the end, or an empty entry.
    /// </summary>
    PerPlayerData LineOf(int slot) => perPlayerData.ElementAtOrDefault(slot);

    static void Fill(PerPlayerData line, AllData counts)
    {
        if (line is null) return;
        var worth = StatisticsManager.singleton.statsToScore;
        // The cast drops the fraction: 12.5 points appear as 12.
        WriteItem(line.damages, $"{(int)(counts.totalDamageDone * worth.damageDoneToScore)}");
        WriteItem(line.kills, $"{worth.enemyKillScore * counts.totalEnemiesKilled}");
        WriteItem(line.lumes, $"{worth.scorePerOrb * counts.collectedOrbsCount}");
        // The minus sign is only text, so the malus must be positive: 3 deaths at 50 give "- 150".
        WriteItem(line.deaths, $"- {worth.scoreMalusPerDeath * counts.livesLost}");
    }

    static void WriteScore(Text label, float value)
    {
        // A negative value keeps the old text.
        if (label != null && value >= 0) label.text = $"{value}";
    }

    static void WriteItem(Text item, string text)
    {
        // Switches the whole parent, so anything else under it appears and vanishes with this
        // item.
        if (item != null) (item.Transform.Parent.Object.Active, item.text) = (text != "", text);
    }
}
