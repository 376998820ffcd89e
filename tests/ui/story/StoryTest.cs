using Brondelix.Content;

/// A scene with one hero and the HUD.
public abstract class StoryTest : PlayTest
{
    protected StoryTest(string scene = "StoryYard", bool isDevelopment = false)
    {
        App.IsDevelopment = isDevelopment;
        GlobalParam.LoadAll();
        Scenes.Load(scene);
        Wait(0.5f);
    }

    protected static PlayerUI Hud => PlayerUI.Current;
    protected static Custom2DController Hero => PlayerNetSpawner.hardwareController[0].spawnedPlayer;

    protected static void GoTo(float x)
    {
        Hero.SetPosition(LevelPart.World(x, 0.2f).WithZ(0));
        Wait(0.4f);
    }

    protected static void PauseFor(float seconds, Action meanwhile)
    {
        Hands.Tap(KeyCode.Escape);
        Wait(seconds);
        Assert.True(PauseManager.IsPaused);
        meanwhile();
        Hands.Tap(KeyCode.Escape);
    }

    protected static void InEachLanguage(Action check)
    {
        foreach (string language in Languages.All)
        {
            Languages.Current = language;
            check();
        }
    }
}
