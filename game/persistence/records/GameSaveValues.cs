/// The players' progress in the game.
public class GameSaveValues
{
    public string scene;                                        // of the last checkpoint; null before the first
    public int checkPointID = -1;                               // 0: the beginning of the level
    public List<Destination> checkPointPerScene = new();        // the farthest checkpoint of each scene
    public List<int> selectedSkin = [0, 0, 0, 0, 0];            // for each hero, the number of the skin that he wears
    public List<SceneRank> rankPerScene = new();
    public List<ButtonToActivateType> buttonActivatedType = new();
    public List<int> playerIndexUnlock = [0, 1, 2, 3];
    public int coinsCount, coinsSpendCount;                     // ever collected, ever spent
    public int keyCount, keySpendCount;
    public int wallJumpCount;
    public int CheckpointActivateCount;
    public int onlineScore;
    public bool needToDisplaySkinTutorial;
    public bool alreadyDisplayedDeathTutorial, alreadyDisplayedPowerUpTutorial, alreadyDisplayedCoinTutorial, alreadyDisplayedIntroVideo;
    public bool needToDisplayNewSkinNotification, needToDisplayNewScrollNotification;
    public bool allPlayerUnlock = true;
    public bool needToDisplayPerformancePopUp = true;
    public DateTime timeOfCloudSave;                            // when the game was last saved, even if not to the cloud; local time
    public bool needToDisplaySkillTutorial, needToDisplayNewSkillNotification;
    public bool alreadyDisplayedKeyTutorial;
    public int overrideMaxDeathBeforeSkipWindow = 3;            // lives lost until the game offers to skip the level

    public int GetAvalaibleCoinsCount() => coinsCount - coinsSpendCount;
    public void AddCollectedCoins(int value) => coinsCount += value;

    public int GetTotalKeyCount => keyCount;
    public int GetAvalaibleKeysCount() => keyCount - keySpendCount;
    public void AddCollectedKeys(int value) => keyCount += value;
    public void SpendCollectedKeys(int value) => keySpendCount += value;

    public int GetSkinForCharacter(int characterIndex) => selectedSkin is not null && (uint)characterIndex < selectedSkin.Count ? selectedSkin[characterIndex] : 0;

    public int GetWallJumpCount => wallJumpCount;

    public void IncreaseWallJumpCount(Custom2DController controller)
    {
        wallJumpCount++;
        AchievementManager.Check(AchievementName.WallJump, controller);
    }

    /// -1 for a level that has no rank yet.
    public int GetBestLevelRank(string levelName) => rankPerScene?.Find(each => each.scene == levelName)?.rank ?? -1;

    public int GetOnlineScore() => onlineScore;

    public bool PlayerControlButtonNeedDisable(ButtonToActivateType levelUniqueId) => buttonActivatedType?.Contains(levelUniqueId) != true;
    public bool ButtonIsActivate(ButtonToActivateType buttonType) => !SaveManager.GetSavedData().savedGameValues.PlayerControlButtonNeedDisable(buttonType);
    public void AddPlayerControlButtonActivate() => buttonActivatedType = MobileSpecialInputHandler.buttonToSave;

    public bool PlayerIsUnlock(int playerIndex) => playerIndexUnlock is not null && playerIndexUnlock.Contains(playerIndex);

    public void SavePlayerUnlock(int playerIndex, int maxPlayerCount)
    {
        if (PlayerIsUnlock(playerIndex)) return;
        playerIndexUnlock.Add(playerIndex);
        allPlayerUnlock |= playerIndexUnlock.Count == maxPlayerCount;
    }

    public DateTime GetCloudSaveTime() => timeOfCloudSave;
    public void SetCloudSaveTime() => timeOfCloudSave = Clock.Date;
}
