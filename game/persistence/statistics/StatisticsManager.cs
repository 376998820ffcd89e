/// What each player did in a level. Players who return to a checkpoint get back the counts that they had there, but lost lives stay lost.
public partial class StatisticsManager : SingletonNoEdit<StatisticsManager>
{
    public static readonly Dictionary<HardwareControllerAndInfo, PerMapStatistics.AllData> lastCheckpointStatsValues = new();        // use only a key's `index`: its slot may be out of date
    static string lastCheckpointScene = "";

    public static int LastCheckpointID { get; private set; } = -1;

    /// Set it when the next scene belongs to the same level.
    public static bool NoPerMapDataResetOnNextLoading { get; set; }

    static PerMapStatistics StatisticsOf(Custom2DController controller) => PlayerNetSpawner.GetHardWareFromPlayer(controller)?.perMapStatistics;

    public static void DamageDone(Custom2DController attacker, float damageValue) => StatisticsOf(attacker)?.DamageDone(damageValue);
    public static void EnemyKilled(Custom2DController attacker) => StatisticsOf(attacker)?.EnemyKilled();
    public static void LifeLost(Custom2DController controller) => StatisticsOf(controller)?.LifeLost();
    public static void OrbCollected(Custom2DController controller) => StatisticsOf(controller)?.OrbCollected();
    public static void CoinsCollected(Custom2DController controller, int value) => StatisticsOf(controller)?.CoinCollected(value);
    public static void CollectibleCollected(Custom2DController controller) => StatisticsOf(controller)?.CollectibleCollected();
    public static void StopCharacterTimer(Custom2DController controller) => StatisticsOf(controller)?.StopTimerForCharacter();

    public static void StartCharacterTimer(Custom2DController controller)
    {
        if (PlayerNetSpawner.GetHardWareFromPlayer(controller) is { } slot) slot.perMapStatistics.StartTimerForCharacter(slot.playerprefabIndex);
    }

    /// Whether the heroes carry on from the checkpoint that they lit last.
    public static bool IsSameLevelAsLast() =>
        lastCheckpointScene == Scenes.Active.Name && LastCheckpointID == SaveManager.GetSavedData().savedGameValues.checkPointID;

    /// Whether the heroes carry on from a checkpoint after the level's beginning, so that their time keeps counting.
    public static bool IsRunContinued => LastCheckpointID != 0 && IsSameLevelAsLast();

    /// Ends the current run: entering a level after this begins a new one.
    public static void EndLevelRun()
    {
        (lastCheckpointScene, LastCheckpointID) = ("", -1);
        lastCheckpointStatsValues.Clear();
        ResetAllHardwarePerMapData(true);
        ResetLivesLostInRun();
    }

    public static void ResetLivesLostInRun()
    {
        foreach (var slot in PlayerNetSpawner.hardwareController) slot.perMapStatistics.LivesLostInRun = 0;
    }

    public static void NewCheckpoint(CheckPoint checkpoint)
    {
        if (checkpoint == null) return;
        (lastCheckpointScene, LastCheckpointID) = (Scenes.Active.Name, checkpoint.id);
        lastCheckpointStatsValues.Clear();
        foreach (var slot in PlayerNetSpawner.hardwareController) lastCheckpointStatsValues[slot] = slot.perMapStatistics.GetAllDataCopy();
    }

    public static void ResetAllHardwarePerMapData(bool resetLiveLost)
    {
        foreach (var slot in PlayerNetSpawner.hardwareController) slot.perMapStatistics.Reset(resetLiveLost, null);
    }

    /// Lives lost since the checkpoint stay lost, unless `withLives` is true.
    public static void LoadStatsFromLastCheckpointIfNeeded(bool withLives = false)
    {
        if (!IsRunContinued) return;
        foreach (var (slot, counts) in lastCheckpointStatsValues) PlayerNetSpawner.hardwareController[slot.index].perMapStatistics.Reset(withLives, counts);
    }
}
