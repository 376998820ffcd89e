/// What each player did in a level.
// later: the records themselves.
public static class StatisticsManager
{
    public static readonly Dictionary<object, object> lastCheckpointStatsValues = new();
    static string lastCheckpointScene = "";

    // later: the counts.
    public class PerMapStatistics
    {
        public ushort CollectedCoinsCount => 0;
    }

    public static int LastCheckpointID { get; private set; }

    /// The heroes go on from the checkpoint that they lit last.
    public static bool IsSameLevelAsLast() =>
        lastCheckpointScene == Scenes.Active.Name && LastCheckpointID == SaveManager.GetSavedData().savedGameValues.checkPointID;

    public static void NewCheckpoint(CheckPoint checkpoint)
    {
        if (checkpoint != null) (lastCheckpointScene, LastCheckpointID) = (Scenes.Active.Name, checkpoint.id);
    }

    public static void DamageDone(Custom2DController controller, float damage) { }
    public static void EnemyKilled(Custom2DController controller) { }
}
