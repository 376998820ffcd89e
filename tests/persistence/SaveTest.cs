/// For tests of saving. Only the part of the game that saves is running. A test can quit this part, and start it again in the same folder.
public abstract class SaveTest : GameTest
{
    protected static SavedData Save => SaveManager.GetSavedData();
    protected static SaveManager Manager => SaveManager.singleton;
    protected static SavePaths Files => SaveManager.GetNormalSavePath().In(Folders.Data);
    protected static string CloudFile => Path.Combine(PlatformLoader.Folder, "saved-games", CloudSaver.saveName);
    protected static string[] KeptAside => Directory.GetFiles(Folders.Data, "*.damaged-*");

    protected static int Coins { get => Save.savedGameValues.coinsCount; set => Save.savedGameValues.coinsCount = value; }

    /// Creates the `SaveManager`, which begins to load the save in the first frame.
    public static void Launch()
    {
        PlatformManager.Init();
        var manager = new SceneObject("Saves").Add<SaveManager>();
        (manager.timeOutForConnectWait, manager.doCloudSave) = (0, true);
    }

    protected static void Start()
    {
        Launch();
        Assert.True(GameLoop.RunUntil(() => SaveManager.InitDone));
    }

    protected static void Restart()
    {
        Quit();
        Start();
    }

    protected static void SaveCoins(int coins)
    {
        Coins = coins;
        SaveManager.SaveNormalSave();
        GameLoop.RunFrames(3);
    }

    protected static int CoinsIn(string file) => SaveCopy.Of(File.ReadAllBytes(file)).Main.savedGameValues.coinsCount;

    protected void ExpectError(string words)
    {
        Assert.Contains(Errors, line => line.Contains(words));
        Errors.Clear();
    }

    /// Only a few rounds, unless the environment variable says otherwise.
    protected static int Rounds(string variable, int usually) => int.TryParse(Environment.GetEnvironmentVariable(variable), out int rounds) ? rounds : usually;

    public static LevelGhostSaveData Ghost(int moments)
    {
        var run = Enumerable.Range(1, moments).Select(i => new TimeGhost.TimeGhostAction
        {
            x = i / 3f,
            y = -i / 7f,
            rot = i % 360,
            dir = (byte)(i % 2),
            currentAnim = i % 5 == 0 ? null : "Run",
            animRatio = 1f / i,
            changePlayerID = (ushort)(i % 11),
        });
        return new() { allGhosts = [new() { ghostValues = [.. run] }] };
    }
}
