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

    /// Without the logos.
    protected void Boot()
    {
        GlobalParam.GlobalGameParam = null;
        PlatformManager.Init();
        Scenes.Load("SceneLoader");
        Arrive(Title);
    }

    protected void Arrive(string scene)
    {
        Assert.True(GameLoop.RunUntil(() => IsAt(scene), 20), $"Still at {Scenes.Active}, not at {scene}. {string.Join('\n', Errors)}");
        GameLoop.Frames(2);                         // the list of levels opens
    }

    protected static void AwaitHeroes() => Assert.True(GameLoop.RunUntil(() => PlayerNetSpawner.MyInstance.firstPlayersAlreadySpawned, 3), "No hero has come");

    public static void Press(KeyCode key)
    {
        Input.Keyboard.Press(key);
        GameLoop.Frames(2);
        Input.Keyboard.Release(key);
        GameLoop.Frames(2);
    }
}
