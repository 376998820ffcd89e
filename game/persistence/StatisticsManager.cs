/// What each player did in a level.
// later: the records themselves.
public static class StatisticsManager
{
    public static readonly Dictionary<object, object> lastCheckpointStatsValues = new();
}
