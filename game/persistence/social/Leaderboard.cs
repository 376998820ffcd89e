/// The leaderboards of the platform that the game runs on.
public class Leaderboard : Behaviour, ILeaderboard
{
    static PlatformLoader Platform => PlatformManager.Current;

    public void SendTimeToLeaderboard(float time, string leaderboardID)
    {
        Log.Info($"!!!! sending time {time} to leaderboard {leaderboardID}");
        Platform.TimeBoards.Post(leaderboardID, (long)time, Platform.PlayerNickname, isKept =>
            Log.Info(isKept ? $"!!!! successfully posted time {time} to leaderboard {leaderboardID}" : "!!!! could not send time to leaderboard"));
    }

    public void OpenLeaderboardUI(string leaderboardID)
    {
        if (TimeBoardWindow.singleton.Is(out var window)) window.Open(leaderboardID, Platform.TimeBoards);
    }
}
