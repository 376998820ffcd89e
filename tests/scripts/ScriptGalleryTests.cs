/// One hero plays the stories of the scene "ScriptGallery" with the keyboard alone. Each story is the script of one station.
public class ScriptGalleryTests : PlayTest
{
    static Custom2DController Hero => PlayerNetSpawner.SpawnedPlayers[0];

    public ScriptGalleryTests()
    {
        GlobalParam.GlobalGameParam = null;         // makes the scene load the game's settings itself
        Scenes.Load("ScriptGallery");
        Until(() => PlayerNetSpawner.SpawnedPlayers.Count > 0);
        GameLoop.RunFor(1.5);
    }

    [Fact]
    public void EveryActionHasItsStation() => Assert.Empty(typeof(ScriptActions.LaunchQTE).Assembly.GetTypes().Where(type => type.Namespace == nameof(ScriptActions) && type.IsSubclassOf(typeof(ScriptAction)) && !type.IsAbstract)
        .Except(Scenes.FindAll<ScriptMachine>(true).SelectMany(story => story.states).SelectMany(state => state.actions).Select(action => action.GetType())));

    static bool ShowsButton => InputVisual.IsGlyphActive(Scenes.FindAll<Transform>().First(each => each.Name == "Button").Object);

    /// Takes the hero to the station whose script is in the state `first`, and returns that script.
    static ScriptMachine GoTo(string first)
    {
        var story = Scenes.FindAll<ScriptMachine>().Single(each => each.StateName == first);
        while (Hero.GetPosition().X < story.Transform.Position.X - 40) Tap(KeyCode.PageDown, then: 0.05);
        GameLoop.RunFor(0.3);
        return story;
    }

    [Fact]
    public void TheLiftWaitsForItsRider()
    {
        var story = GoTo("It waits below");
        float ground = Hero.GetPosition().Y;
        for (int ride = 0; ride < 2; ride++)
        {
            Input.Keyboard.Press(KeyCode.D);
            Until(() => story.StateName == "It rises");
            Input.Keyboard.Release(KeyCode.D);
            Until(() => story.StateName == "It waits above");
            GameLoop.RunFor(0.5);
            Assert.Equal("It waits above", story.StateName);
            Assert.Equal(18, Hero.GetPosition().Y - ground, 1f);
            Tap(KeyCode.D, 0.8);
            Until(() => story.StateName == "It waits below");
            while (Hero.GetPosition().X > story.Transform.Position.X) Tap(KeyCode.PageUp, then: 0.05);
        }
    }

    [Fact]
    public void TheBellIsWonAndRung()
    {
        var story = GoTo("The clearing is quiet");
        Input.Keyboard.Press(KeyCode.D);
        Until(() => story.StateName == "Fries rush out");
        Input.Keyboard.Release(KeyCode.D);
        Until(() => story.StateName == "They fight");
        GameLoop.RunFor(1);
        Assert.False(PlayerCamera.singleton.GetCamTargetInUpdate);
        foreach (var fry in (List<SceneObject>)story.Get("fries")) fry.Get<CustomBehavior>().Death(null);
        Until(() => story.StateName == "The bell waits");
        GameLoop.RunFor(0.5);
        Assert.True(ShowsButton && PlayerCamera.singleton.GetCamTargetInUpdate);
        for (int i = 0; i < 3; i++) Tap(KeyCode.J, then: 0.05);
        Until(() => story.StateName == "The way is free");
        GameLoop.RunFor(0.1);
        Assert.False(ShowsButton || Hero.canDie || Hero.inputHandler.GetDisabledInputValue(InputType.attack, DisabledType.none));
    }
}
