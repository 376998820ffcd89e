/// Records runs and replays the best one beside the players.
// later: recording and replaying.
public class TimeGhostManager : Behaviour
{
    public static void SaveRecord() { }
    public static void LoadAllGhostIfNeeded(PlayerSubType type) { }
}
