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

    /// From the title to the first level. In a new game the way leads past the opening, which is skipped, and the supper table.
    protected void EnterOrchard()
    {
        bool isNew = NewGame.IsDue;
        Press(KeyCode.Enter);
        if (isNew)
        {
            Arrive(NewGame.Opening);
            HoldDown(KeyCode.Space, 0.7f);
            Arrive(NewGame.Table);
            Press(KeyCode.Space);
        }
        Arrive(NewGame.FirstLevel);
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
        GameLoop.Frames(2);
        Input.Keyboard.Release(key);
        GameLoop.Frames(2);
    }
}
