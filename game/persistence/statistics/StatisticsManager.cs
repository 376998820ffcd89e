/// What each player did in a level. Who returns to a checkpoint has the counts that he had there, but for the lives that he lost.
public partial class StatisticsManager : SingletonNoEdit<StatisticsManager>
{
    public static readonly Dictionary<HardwareControllerAndInfo, PerMapStatistics.AllData> lastCheckpointStatsValues = new();        // by slots that may be gone: the title makes new ones
    static string lastCheckpointScene = "";

    public static int LastCheckpointID { get; private set; } = -1;

    /// The next scene is more of the same level.
    public static bool NoPerMapDataResetOnNextLoading { get; set; }

    static PerMapStatistics Of(Custom2DController controller) => PlayerNetSpawner.GetHardWareFromPlayer(controller)?.perMapStatistics;

    public static void DamageDone(Custom2DController attacker, float damageValue) => Of(attacker)?.DamageDone(damageValue);
    public static void EnemyKilled(Custom2DController attacker) => Of(attacker)?.EnemyKilled();
    public static void LifeLost(Custom2DController controller) => Of(controller)?.LifeLost();
    public static void OrbCollected(Custom2DController controller) => Of(controller)?.OrbCollected();
    public static void CoinsCollected(Custom2DController controller, int value) => Of(controller)?.CoinCollected(value);
    public static void CollectibleCollected(Custom2DController controller) => Of(controller)?.CollectibleCollected();
    public static void StopCharacterTimer(Custom2DController controller) => Of(controller)?.StopTimerForCharacter();

    public static void StartCharacterTimer(Custom2DController controller)
    {
        if (PlayerNetSpawner.GetHardWareFromPlayer(controller) is { } slot) slot.perMapStatistics.StartTimerForCharacter(slot.playerprefabIndex);
    }

    /// The heroes go on from the checkpoint that they lit last.
    public static bool IsSameLevelAsLast() =>
        lastCheckpointScene == Scenes.Active.Name && LastCheckpointID == SaveManager.GetSavedData().savedGameValues.checkPointID;

    /// The run that began at the level's start, or wherever it did, isn't over: its time and the lives lost in it count on.
    public static bool RunGoesOn => LastCheckpointID != 0 && IsSameLevelAsLast();

    /// Whoever enters a level now begins another run.
    public static void EndRun()
    {
        (lastCheckpointScene, LastCheckpointID) = ("", -1);
        lastCheckpointStatsValues.Clear();
        ResetAllHardwarePerMapData(true);
        ForgetTimesBeaten();
    }

    public static void ForgetTimesBeaten()
    {
        foreach (var slot in PlayerNetSpawner.hardwareController) slot.perMapStatistics.TimesBeaten = 0;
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

    /// Lives that were lost since then stay lost, unless the level was left meanwhile.
    public static void LoadStatsFromLastCheckpointIfNeeded(bool withLives = false)
    {
        if (!RunGoesOn) return;
        foreach (var (slot, counts) in lastCheckpointStatsValues) PlayerNetSpawner.hardwareController[slot.index].perMapStatistics.Reset(withLives, counts);
    }
}
