/// Hands pictures of the game to others.
// later: taking the picture and sharing it; then the screen after a level gets one, with its button and that of the leaderboard.
public class ShareManager : Behaviour
{
    public void TakeScreenShotAndShare() { }
}
