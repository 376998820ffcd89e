using Tavik.Helpers;

/// The real game from its first scene on, played by pressing keys.
public abstract class FlowTest : GameTest
{
    protected const string Title = Playthrough.Title;
    protected readonly List<CustomMessage> Heard = new();

    protected FlowTest()
    {
        foreach (var message in new[] { CustomMessage.BeforeSceneLoading, CustomMessage.StartLoadingAll, CustomMessage.SceneLoaded, CustomMessage.AllScenesLoaded, CustomMessage.EndOfLoading })
            EventManager.AddListener(message, _ => Heard.Add(message));
    }

    protected static bool IsAt(string scene) => Playthrough.IsAt(scene);

    /// Skips the logos and opens the title's menu.
    protected void Boot()
    {
        BootToFirstPress();
        Press(KeyCode.Space);
    }

    protected void BootToFirstPress()
    {
        GlobalParam.GlobalGameParam = null;
        PlatformManager.Init();
        Scenes.Load("SceneLoader");
        Arrive(Title);
    }

    protected void Arrive(string scene)
    {
        Assert.True(GameLoop.RunUntil(() => IsAt(scene), 20), $"Still at {Scenes.Active}, not at {scene}. {string.Join('\n', Errors)}");
        GameLoop.RunFrames(2);                      // the title's menu opens
    }

    /// Goes from the title to the first level.
    /// A new game first shows a story, which is skipped here, and then the table where players choose their heroes.
    protected void EnterOrchard()
    {
        if (!NewGame.IsDue)
        {
            Visit(NewGame.FirstLevel);
            return;
        }
        BeginNewGame();
        Arrive(NewGame.OpeningScene);
        HoldDown(KeyCode.Space, 0.7f);
        Arrive(NewGame.SupperTableScene);
        Press(KeyCode.Space);
        Arrive(NewGame.FirstLevel);
    }

    /// Presses the first button of the title's menu.
    protected static void BeginNewGame() => Press(KeyCode.Enter);

    /// Starts a level as the map does.
    protected void Visit(string level)
    {
        LevelLaunch.Start(new() { scene = level });
        GameLoop.RunFrames(2);
        Arrive(level);
    }

    /// Goes from the results, by way of the map, to the title.
    protected void GoHome()
    {
        Press(KeyCode.Enter);
        AwaitMap();
        Press(KeyCode.Backspace);
        Arrive(Title);
    }

    /// Waits until the map is open and listens.
    protected static AdventureMapSelection AwaitMap()
    {
        Assert.True(GameLoop.RunUntil(() => PlayerUI.GetCurrentAdditionalMenu is AdventureMapSelection { AcceptsInput: true }, 20), $"The map should have opened, but this is open: {PlayerUI.GetCurrentAdditionalMenu}");
        return (AdventureMapSelection)PlayerUI.GetCurrentAdditionalMenu;
    }

    protected static void HoldDown(KeyCode key, float seconds)
    {
        Input.Keyboard.Press(key);
        GameLoop.RunFor(seconds);
        Input.Keyboard.Release(key);
    }

    protected static void AwaitHeroes() => Assert.True(GameLoop.RunUntil(() => PlayerNetSpawner.MyInstance.firstPlayersAlreadySpawned, 3), "No hero has come");

    public static void Press(KeyCode key)
    {
        Input.Keyboard.Press(key);
        GameLoop.RunFrames(2);
        Input.Keyboard.Release(key);
        GameLoop.RunFrames(2);
    }
}
