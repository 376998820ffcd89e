using static AdventureMapSelection;

/// What is open on the map, and how players see it.
public class OpenPlaces : MapTest
{
    public OpenPlaces() => Boot();

    [Fact]
    public void ANewSaveKnowsOnlyTheFirstPlace()
    {
        Open();
        Assert.Equal([Places[0]], Places.Where(place => place.Unlocked));
        Assert.False(Places[0].Finished);
        Press(KeyCode.D);
        Press(KeyCode.Enter);
        Assert.False(Map.MapDescriptionOpen);
    }

    [Fact]
    public void EachPlaceHasABoard()
    {
        Open();
        Press(KeyCode.K);
        Assert.True(TimeBoardWindow.singleton.window.Active);
        Assert.All(Places, place => Assert.NotEqual("", GetFirstSubLevelDescriptor(place).leaderboardID));
    }

    [Fact]
    public void TheSavingIconCoversNoTextOrButton()
    {
        Open();
        PlayerUI.StartSavingUI();
        GameLoop.RunFrames(2);
        var pot = PlayerUI.Current.saveIcon.Get<CanvasRect>();
        var spots = from x in Enumerable.Range(0, 9) from y in Enumerable.Range(0, 9) select Hands.On(pot, x / 8f, y / 8f);
        var eye = Map.GetBelow<Camera>();
        Assert.DoesNotContain(Map.Object.GetAllBelow<Text>(), text => spots.Any(spot => text.Box.Contains(spot, eye)));
    }

    [Fact]
    public void LeavingAtTheResultsStillOpensTheNextLevel()
    {
        Finish("Orchard");
        Open();
        Assert.True(Places[0].Finished && Places[1].Unlocked && !Places[1].Finished && !Places[2].Unlocked);
        Assert.True(Save.savedCheckPointValues.IsActivated(Places[1].destination));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AfterALevelPlayersSeeTheNextOneOpen(bool isHurried)
    {
        WinOrchard();
        Assert.False(Places[1].Unlocked);
        Assert.Equal(0, At);
        double start = Clock.RealNow;
        if (isHurried)
        {
            GameLoop.RunFor(0.3);
            Press(KeyCode.Space);
        }
        Assert.True(GameLoop.RunUntil(() => Places[1].button.interactable, 5));
        Assert.Equal(isHurried, Clock.RealNow - start < 1);
        Assert.True(Places[0].Finished && Places[1].Unlocked && PauseManager.IsPaused);
        Assert.Equal(1, At);
        Press(KeyCode.Enter);
        Assert.True(Map.MapDescriptionOpen);
    }

    [Fact]
    public void OptionsCannotBeOpenedUntilTheNextPlaceIsOpen()
    {
        WinOrchard();
        Map.OpenOptionsMenu();
        Assert.False(PlayerUI.Current.IsOptionsShown());
        AwaitMap().OpenOptionsMenu();
        Assert.True(PlayerUI.Current.IsOptionsShown() && !Map.AcceptsInput);
    }

    [Fact]
    public void WinningALevelAgainKeepsNobodyWaiting()
    {
        Save.savedCheckPointValues.UnlockMap("Meadow");
        WinOrchard();
        GameLoop.RunFor(0.2);
        Assert.True(Map.LastLevelAlreadyUnlock && Places[0].button.interactable);
        Assert.Equal(0, At);
    }

    [Fact]
    public void DevelopersCanWinALevelOnTheMap()
    {
        Open();
        Map.DebugUnlockNextLevel();
        GameLoop.RunFor(4);
        Assert.True(Places[0].Finished && Places[1].Unlocked);
        Assert.Equal(1, At);
        Map.everythingIsUnlocked = true;            // also opens levels that aren't built yet
        Map.DebugUnlockNextLevel();
        GameLoop.RunFor(4);
        Assert.True(Places[1].Finished && Places[2].button.interactable);
    }

    // Does what the results screen does: the level counts as done, and the game stays paused.
    void WinOrchard()
    {
        EnterOrchard();
        AwaitHeroes();
        Finish("Orchard");
        GlobalGameplayManager.singleton.adventureBehavior.NextMapDestination = new() { scene = "Meadow", descriptor = "Start" };
        PauseManager.PauseGame();
        Open(MenuSource.FinishLevel);
    }

    [Fact]
    public void AfterTheLastLevelPlayersAreToldOnceWhatIsStillHiddenButNotOnTheNextPage()
    {
        Finish("MFBoss");
        Save.savedGameValues.coinsCount = GlobalGameParam.singleton.totalCoins - 7;
        Save.savedGameValues.keyCount = GlobalGameParam.singleton.totalKeys;
        Open();
        string told = UIMessagesManager.singleton.text.text;
        Assert.True(told.StartsWith("Still hidden") && told.Contains("Pips 7,") && !told.Contains("Keys"), told);
        UIMessagesManager.singleton.text.text = "";
        Map.EnableSelectionMenu();
        Assert.Equal("", UIMessagesManager.singleton.text.text);
        Map.EnableSkinMenu();
        Assert.False(UIMessagesManager.IsAnyShown);
    }
}
