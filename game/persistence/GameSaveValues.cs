/// Where the players stand in the game. Names and order of its members are those of the file.
// later: ranks, touch buttons, the wall jumps' achievement, the time of the last save.
public class GameSaveValues
{
    public string scene;                                        // of the last checkpoint; null before the first
    public int checkPointID = -1;                               // 0: the beginning of the level
    public List<Destination> checkPointPerScene = new();        // the farthest of each
    public List<int> selectedSkin = [0, 0, 0, 0, 0];            // by hero
    public List<int> playerIndexUnlock = [0, 1, 2, 3];
    public int wallJumpCount;
    public bool alreadyDisplayedDeathTutorial;
    public bool allPlayerUnlock = true;
    public int overrideMaxDeathBeforeSkipWindow = 3;            // lives lost until help is offered

    public int GetSkinForCharacter(int characterIndex) => selectedSkin is not null && (uint)characterIndex < selectedSkin.Count ? selectedSkin[characterIndex] : 0;

    public bool PlayerIsUnlock(int playerIndex) => playerIndexUnlock is not null && playerIndexUnlock.Contains(playerIndex);

    public void SavePlayerUnlock(int playerIndex, int maxPlayerCount)
    {
        if (PlayerIsUnlock(playerIndex)) return;
        playerIndexUnlock.Add(playerIndex);
        allPlayerUnlock |= playerIndexUnlock.Count == maxPlayerCount;
    }

    public void IncreaseWallJumpCount(Custom2DController controller) => wallJumpCount++;
}
