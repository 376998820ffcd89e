public class MovingOnTheMap : MapTest
{
    public MovingOnTheMap() => Boot();

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(13)]
    public void OnePressMovesByOnePlaceAndEachCanBeReached(int open)
    {
        if (open == 2) Finish("Orchard");
        Open();
        if (open == 13) Map.DebugUnlockAllMobileLevels(true);
        Assert.Equal((13, open), (Places.Length, Places.Count(place => place.Unlocked)));
        if (open == 2) Press(KeyCode.A);            // goes back to the first place, because the map opened at the new level
        for (int i = 1; i < Places.Length; i++)
        {
            Press(KeyCode.D);
            Assert.Equal(i, At);
        }
        Press(KeyCode.D);
        Assert.Equal(12, At);
        for (int i = 11; i >= 0; i--)
        {
            Press(KeyCode.A);
            Assert.Equal(i, At);
        }
    }

    [Fact]
    public void AHeldKeyGoesOnSlowly()
    {
        Open();
        HoldDown(KeyCode.D, 0.2f);
        GameLoop.RunFrames(2);
        Assert.Equal(1, At);
        HoldDown(KeyCode.D, 0.7f);
        Assert.Equal(4, At);
    }

    [Fact]
    public void UpAndDownLeadToOpenPlacesAndTheTriggersToOtherWorlds()
    {
        Open();
        Map.DebugUnlockAllMobileLevels(true);
        Press(KeyCode.W);
        Assert.True(Selected.Unlocked && At > 0);
        Press(KeyCode.E);
        int world = Map.selectedWorld;
        Assert.Equal(0, Map.selectedLevel);
        Press(KeyCode.Q);
        Assert.Equal((world - 1, 0), (Map.selectedWorld, Map.selectedLevel));
    }

    [Fact]
    public void TheFirstClickSelectsAPlaceAndTheSecondOpensIt()
    {
        Finish("Orchard");
        Open();
        Assert.Equal(1, At);                        // the farthest level that is open
        Click(Places[0].holder);
        Assert.Equal((0, false), (At, Map.MapDescriptionOpen));
        Click(Places[0].holder);
        Assert.True(Map.MapDescriptionOpen);
    }

    [Theory]
    [InlineData(0, true)]
    [InlineData(3, false)]
    public void AClickOnTheCardOpensThePlaceThatItShows(int place, bool isOpen)
    {
        Open();
        for (int i = 0; i < place; i++) Press(KeyCode.D);
        Click(Map.levelNameTextInfo.Object);
        Assert.Equal((place, isOpen), (At, Map.MapDescriptionOpen));
        Assert.Equal(!isOpen, UIMessagesManager.singleton.uiMessageHandler.Active);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void APressWhileTheMapClosesHurriesIt(bool isHurried)
    {
        Open();
        double start = Clock.RealNow;
        Press(KeyCode.Backspace);
        if (isHurried) Press(KeyCode.Space);
        Assert.True(GameLoop.RunUntil(() => PlayerUI.GetCurrentAdditionalMenu == null, 5));
        Assert.Equal(isHurried, Clock.RealNow - start < 1);
        Assert.False(PlayerUI.IsInAdditionalMenu);
    }

    [Fact]
    public void AClickOnTheLawnDoesNothing()
    {
        Open();
        var map = Map;
        Input.Mouse.Position = new(Screen.Width * 0.98f, 4);
        foreach (var button in new[] { MouseElement.LeftButton, MouseElement.RightButton })
        {
            Input.Mouse.Press((int)button);
            GameLoop.RunFrames(2);
            Input.Mouse.Release((int)button);
            GameLoop.RunFor(1);
        }
        Assert.True(Map == map && !Map.MapDescriptionOpen && At == 0);
    }

    [Fact]
    public void AnIdleMapAllocatesNothing()
    {
        Open();
        GameLoop.RunFor(10);
        Assert.Equal(0, Enumerable.Range(0, 12).Min(_ => Allocated.By(() => GameLoop.RunFor(1))));          // the game may still load things in some seconds, so one without allocations is enough
    }

    static void Click(SceneObject place)
    {
        Input.Mouse.Position = Map.Object.GetBelow<Camera>().WorldToScreen(place.Transform.Position).Flat();
        GameLoop.RunFrames(2);
        Input.Mouse.Press((int)MouseElement.LeftButton);
        GameLoop.RunFrames(3);
        Input.Mouse.Release((int)MouseElement.LeftButton);
        GameLoop.RunFrames(3);
    }
}
