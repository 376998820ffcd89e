// Checkpoints remember the level's statistics, so that heroes who return there find them as they were.
public partial class AdventureBehavior
{
    SessionStatistic currentStats = new(), lastCheckpointStats = new();
    int checkpointActivate, checkpointBonusCount;

    public int GetCheckpointActivateValue => checkpointActivate;        // number of checkpoints lit
    public int CheckpointBonusCount => checkpointBonusCount;
    public int GetTotalSpawnedEnemies() => currentStats.spawnedEnemies;

    public void AddSpawnedEnemy() => currentStats.spawnedEnemies++;

    public void SaveLastCheckpointStatistic()
    {
        lastCheckpointStats.Copy(currentStats);
        (saveSpawnedCoinCpt, saveSpawnedLargeCoinCpt) = (spawnedCoinCpt, spawnedLargeCoinCpt);
    }

    public void LoadLastCheckpointStatistic() => currentStats.Copy(lastCheckpointStats);
    public void ReinitCurrentSessionStatistic() => currentStats.Clear();
    public void ReinitLastCheckpointSessionStatistic() => lastCheckpointStats.Clear();

    public void IncraseCheckPointActivated() => checkpointActivate++;
    public void ResetCheckpointActivateValue() => checkpointActivate = 0;

    /// Adds oil to the gauge. With a full gauge, heroes can light a lantern that needs oil.
    public void AddCheckpointBonus(int value) => SetCheckpointBonus(checkpointBonusCount + value);
    public void ResetCheckpointBonus() => SetCheckpointBonus(0);
    public bool CheckpointBonusIsFull() => checkpointBonusCount == GlobalGameParam.singleton.maxCheckpointBonus;

    void SetCheckpointBonus(int count)
    {
        int most = GlobalGameParam.singleton.maxCheckpointBonus;
        checkpointBonusCount = Math.Clamp(count, 0, most);
        if (Hud != null) Hud.UpdateCheckpointGauge((float)checkpointBonusCount / most);
    }
}
