/// Constants for online matches, and the keys under which players share data there.
public class GlobalNetworkParam : Asset
{
    public static GlobalNetworkParam instance => GlobalParam.GlobalNetworkParam;

    public int freeForAllMaxPlayers = 4, duelMaxPlayers = 2, winPoints = 40, loosePoints = -20, killPoints = 10, maxScore = 10000;
    public float startTimeMultiplier = 2, endTimeMultiplier = 0.5f, SlowAttackAnimationTime = 0.15f, ownerAttackSpeed = 0.75f,
        attackStartDelay = 0.03f, teleportDistance = 15;
    public double MAX_SERVER_TIME = 4294967.295;

    // Keys for the data of each player.
    public string ready = "a", sceneLoaded = "b", additionalPlayers = "c", canUnspawnPlayer = "d", canRespawnPlayer = "e",
        canFirstSpawnPlayer = "f", playAgain = "g", score = "h", beforePostLoading = "i", afterPostLoading = "j";

    // Keys for the data of the match. They may use the same letters as the players' keys above.
    public string gameStartTime = "a", gameMode = "b", gameMap = "c", playerSpawned = "d", gameSessionName = "e", gameTime = "f",
        gameLivesCount = "g", gameBonusAppearance = "h", gameControlledPossession = "i", privateGame = "j",
        matchmakingTimer = "k", gameSettingsBitMask = "z";
}
