/// Where the times of a level are compared.
public interface ILeaderboard
{
    void OpenLeaderboardUI(string leaderboardID);
    void SendTimeToLeaderboard(float time, string leaderboardID);
}
