using Brondelix.Content;
using static Brondelix.Engine.PadElement;

/// The roster from the title on, through loads and pauses.
public class WholeGame : FlowTest
{
    readonly Pad first = new("first"), second = new("second");

    static ReadOnlyView<Custom2DController> Living => PlayerNetSpawner.SpawnedPlayers;

    static void Tap(Pad pad, PadElement button) => PlayTest.Tap(pad, button, then: 0.3);

    void Enter(string scene)
    {
        PlayerNetSpawner.LoadCheckPoint(new() { scene = scene });
        Arrive(scene);
        GameLoop.RunFor(1.2);
    }

    static void BeatAllFourHeroes()
    {
        foreach (var hero in PlayerNetSpawner.availablePlayers) hero.spawningInfo.lastLifeRatio = 0;
        Living[0].Death(null);
    }

    [Fact]
    public void AtTheTableTheSecondPlayerToPickAHeroGetsTheNext()
    {
        Boot();
        Input.Plug(first);
        Input.Plug(second);
        Enter("SupperTable");
        Tap(first, North);
        Tap(second, North);
        Tap(second, East);
        Assert.Single(Scenes.FindAll<HeroChoiceMarker>());      // the second player has left the table at which heroes are chosen
        Tap(second, North);
        Tap(first, DpadLeft);
        Tap(first, South);
        Tap(first, East);
        Tap(first, DpadLeft);
        Tap(second, DpadRight);
        Tap(second, DpadRight);
        Assert.Equal(2, Scenes.FindAll<HeroChoiceMarker>().Length);
        Tap(first, South);
        Tap(second, West);
        Arrive("Orchard");
        GameLoop.RunFor(1);
        Assert.Equal([2, 3], Living.Select(hero => hero.UniquePlayerPrefabID));
    }

    [Theory]
    [InlineData(KeyCode.Backspace), InlineData(KeyCode.Escape)]
    public void TheTableLeadsBackToTheTitleAndEnterPicksAHero(KeyCode back)
    {
        Boot();
        Enter("SupperTable");
        Press(back);
        Arrive(Title);

        Enter("SupperTable");
        Press(KeyCode.Enter);
        Arrive("Orchard");
    }

    [Fact]
    public void StartJoinsANewPlayerAndPausesForTheOthers()
    {
        Boot();
        Input.Plug(first);
        Input.Plug(second);
        Enter("Clearing");
        Tap(second, Start);
        Assert.False(PauseManager.IsPaused);
        Tap(second, South);
        Tap(second, Start);
        Assert.True(PauseManager.IsPaused && Living.Count == 2);

        PlayerUI.Current.PlayerTwoButtonDown();
        Assert.True(!PauseManager.IsPaused && Living.Count == 1);
    }

    [Fact]
    public void ALonePlayersLostPadPausesTheGameAndTheKeyboardGoesOn()
    {
        Boot();
        Input.Plug(first);
        Input.Plug(second);
        Enter("Clearing");
        Tap(first, DpadLeft);
        Input.Unplug(first);
        GameLoop.RunFrames(60);
        Assert.True(PauseManager.IsPaused);
        Assert.EndsWith("(Player 1)", UIMessagesManager.singleton.text.text);
        Press(KeyCode.Enter);
        GameLoop.RunFor(0.5);
        Input.Keyboard.Press(KeyCode.D);
        GameLoop.RunFor(0.3);
        Assert.True(Living[0].RigidB2D.Velocity.X > 10);
    }

    [Fact]
    public void AfterADefeatTheLevelRestartsAtItsLanternButOthersAtTheirStart()
    {
        Boot();
        Enter("Orchard");
        Living[0].SetPosition(LevelPart.World(216, 38).WithZ(0));
        GameLoop.RunFor(0.5);
        BeatAllFourHeroes();
        GameLoop.RunFor(3.9);
        Assert.False(ScenesLoader.LoadingInProgress);
        GameLoop.RunFor(0.2);
        Assert.True(ScenesLoader.LoadingInProgress);
        Arrive("Orchard");
        GameLoop.RunFor(1);
        Assert.Equal(216, Assert.Single(Living).GetPosition().X, 1f);
        Assert.True(PlayerCamera.IsInCamera(Living[0].GetPosition()));
        Assert.All(PlayerNetSpawner.availablePlayers, hero => Assert.Equal(1, hero.spawningInfo.lastLifeRatio));

        Enter("Clearing");
        Assert.Equal(-30, Assert.Single(Living).GetPosition().X, 1f);
    }

    [Fact]
    public void LeavingAfterADefeatLeadsToTheTitleForGood()
    {
        Boot();
        Enter("Clearing");
        BeatAllFourHeroes();
        GameLoop.RunFor(2.2);
        CustomSceneManager.ReturnToMainMenu();
        Arrive(Title);
        GameLoop.RunFor(3);
        Assert.True(IsAt(Title));
        Assert.Equal(0, PlayerUI.Current.InfoAlpha);
    }

    [Theory, InlineData(false), InlineData(true)]
    public void NobodyPlaysOnBehindTheLoadingScreen(bool isPaused)
    {
        Boot();
        Enter("Clearing");
        var slots = PlayerNetSpawner.hardwareController;
        if (isPaused) PlayerUI.Current.EffectivePausePlayerUI(false, false);
        PlayerUI.Current.ConfirmBackToMainMenu();
        Assert.True(GameLoop.RunUntil(() => PlayerNetSpawner.hardwareController != slots, 3));
        Assert.DoesNotContain(Scenes.FindAll<PlayerControllerCustom>(), hero => !hero.Invisible);
        Arrive(Title);
    }

    [Fact]
    public void TheGreatAirDashStaysOffFromOneLevelOfTheFirstWorldToTheNext()
    {
        Boot();
        foreach (string level in new[] { "Orchard", "Clearing", "Orchard" })
        {
            Enter(level);
            Assert.False(Living[0].IsAbilityAvailable(AbilityType.AirDash), level);
        }
    }

    [Fact]
    public void APadLostWhileALevelLoadsPausesItOnceItRuns()
    {
        Boot();
        Input.Plug(first);
        Tap(first, Back);
        PlayerNetSpawner.LoadCheckPoint(new() { scene = "Clearing" });
        Assert.True(GameLoop.RunUntil(() => !ScenesLoader.GetIsLoaded(), 2));
        Input.Unplug(first);
        Arrive("Clearing");
        Assert.True(GameLoop.RunUntil(() => PauseManager.IsPaused, 5));
        Assert.Single(Living);
    }
}
