/// The menus' way to the boards of the levels.
// later: the platform's `Leaderboard`, which it adds as it wakes, and its place in the loader scene.
public class LeaderboardManager : SingletonNoEdit<LeaderboardManager>
{
    [Runtime] public ILeaderboard leaderboard;

    public void OpenLeaderboardUI(string leaderboardID) => leaderboard.OpenLeaderboardUI(leaderboardID);
    public void SendTimeToLeaderboard(float time, string leaderboardID) => leaderboard.SendTimeToLeaderboard(time, leaderboardID);
}
