/// What saves, menus and the loading screen know about a level.
public class LevelDescriptor : Asset
{
    public int uniqueLevelId = 1;
    public LevelType levelType;
    public PlayerSubType playerType;
    public LoadingScreenPerMapData loadingData;             // if not set, the loading screen has its usual look
    public List<SoundBank> neededSoundBanks = new();

    public bool overrideNextLevel;
    public string forcedNextLevel = "";                     // a scene, or "MainMenu"

    public int worldId;
    public string levelName;                                // its key in saves
    [I2Term] public string inGameLevelName = "World And Level Names/SC/SC_01";
    public bool displayLevelNameOnLaunch = true;

    public int collectibleCoinCount = 20, collectibleScrollCount = 5, collectibleKeyCount = 1,
        smallCoinCountToSpawn, largeCoinCountToSpawn;
    public string bestRankTime = LevelTime.UsualTarget;     // minutes and seconds
    public string leaderboardID = "";

    /// The description of the scene that is played or being loaded; null if it has none.
    public static LevelDescriptor Current => GlobalParam.LevelDescriptorList.Is(out var all) ? all.Find(ScenesLoader.PlayedScene)?.descriptor : null;
}
