/// Gives the menus access to the levels' leaderboards.
public class LeaderboardManager : SingletonNoEdit<LeaderboardManager>
{
    [NotStored] public ILeaderboard leaderboard;

    public override void OnWake()
    {
        base.OnWake();
        leaderboard = Object.Add<Leaderboard>();
    }

    public void OpenLeaderboardUI(string leaderboardID) => leaderboard.OpenLeaderboardUI(leaderboardID);
    public void SendTimeToLeaderboard(float time, string leaderboardID) => leaderboard.SendTimeToLeaderboard(time, leaderboardID);
}
