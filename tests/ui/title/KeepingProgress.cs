/// What players have reached and found is there again, however they leave and come back.
public class KeepingProgress : LevelEndTest
{
    static StatisticsManager.PerMapStatistics Counts => PlayerNetSpawner.hardwareController[0].perMapStatistics;
    static (string, int) Last => (Save.savedGameValues.scene, Save.savedGameValues.checkPointID);

    public KeepingProgress() => Boot();

    static void Light(int id)
    {
        Hero.SetPosition(Scenes.FindAll<CheckPoint>().First(lantern => lantern.id == id).Transform.Position + Vector3.UnitY);
        GameLoop.RunFor(0.5);
    }

    void ToTheTitle()
    {
        CustomSceneManager.ReturnToMainMenu();
        Arrive(Title);
        GameLoop.RunFor(0.5);
    }

    void GoOn(string level)
    {
        Press(KeyCode.Enter);
        Arrive(level);
        AwaitHeroes();
        GameLoop.RunFor(0.5);
    }

    // Reads the file as it is now, whatever the game would still save on quitting.
    static GameSaveValues InTheFile()
    {
        var file = SaveDataContainer.FromJson(File.ReadAllBytes(SaveManager.GetPath().In(Folders.Data).pathSave));
        return ((SavedData)file.ReadData(SaveDataContainer.MainId)).savedGameValues;
    }

    [Fact]
    public void LanternsAndFindsAreSavedWithoutQuitting()
    {
        Visit("Orchard");
        Light(1);
        Assert.Equal(("Orchard", 1), (InTheFile().scene, InTheFile().checkPointID));
        int pips = Save.savedGameValues.coinsCount;
        var pip = Scenes.FindAll<CoinCollectible>().First(static find => find.IsCoin);
        Hero.SetPosition(pip.Transform.Position with { Z = 0 });
        GameLoop.RunFor(4);
        Assert.True(InTheFile().coinsCount > pips);
    }

    [Fact]
    public void ContinueBringsBackTheLastPlayedHero()
    {
        Visit("Orchard");
        Press(KeyCode.E);
        GameLoop.RunFor(1);
        int chosen = Hero.UniquePlayerPrefabID;
        Assert.NotEqual((int)PlayerType.Rasko, chosen);
        ToTheTitle();
        GoOn("Orchard");
        Assert.Equal(chosen, Hero.UniquePlayerPrefabID);
        Quit();

        Boot();
        GoOn("Orchard");
        Assert.Equal(chosen, Hero.UniquePlayerPrefabID);
    }

    [Fact]
    public void StatisticsGoOnAfterTheTitleAndARestart()
    {
        Visit("Orchard");
        SetStatistics(0, kills: 4, coins: 42);
        Light(1);
        SetStatistics(0, deaths: 9, kills: 6, coins: 53);
        ToTheTitle();
        GoOn("Orchard");
        Assert.Equal((4, 42, 9), (Counts.TotalEnemiesKilled, Counts.CollectedCoinsCount, Counts.LivesLostInRun));
        PlayerUI.Current.RestartButtonDown();
        GameLoop.RunFor(2);
        Arrive("Orchard");
        Assert.Equal((4, 42, 9, 0), (Counts.TotalEnemiesKilled, Counts.CollectedCoinsCount, Counts.LivesLostInRun, Counts.LivesLost));
    }

    [Fact]
    public void VisitingAnOldLevelKeepsTheNewLevelsLantern()
    {
        Visit("Orchard");
        Adventure.SaveWin();
        Visit("Meadow");
        Light(1);
        ToTheTitle();
        Visit("Orchard");
        ToTheTitle();
        float time = Adventure.GetElapsedTime();
        GoOn("Meadow");
        Assert.Equal(("Meadow", 1), Last);
        Assert.True(!Adventure.IsWholeRun && Adventure.GetElapsedTime() < time + 1);
    }

    [Theory, InlineData(KeyCode.Enter, 1), InlineData(KeyCode.Right, 0), InlineData(KeyCode.Backspace, -1)]
    public void TheMapAsksWhetherToBeginAtTheLantern(KeyCode answer, int lantern)
    {
        Visit("Orchard");
        Light(1);
        Save.savedGameValues.needToDisplayPerformancePopUp = false;
        ToTheTitle();
        Press(KeyCode.E);
        var map = AwaitMap();
        Press(KeyCode.Enter);
        GameLoop.RunFor(0.6);
        Press(KeyCode.Enter);
        GameLoop.RunFor(0.6);
        Assert.NotNull(Modal.Top);
        Press(answer);
        if (answer == KeyCode.Right) Press(KeyCode.Enter);
        if (lantern < 0)
        {
            GameLoop.RunFor(0.5);
            Assert.True(Modal.Top == null && map.MapDescriptionOpen);
            return;
        }
        Arrive("Orchard");
        Assert.Equal(("Orchard", lantern), Last);
    }

    [Fact]
    public void ChoosingALanternAsksFirstAndBeginsANewRun()
    {
        Visit("Orchard");
        Light(1);
        SetStatistics(0, deaths: 5);
        Adventure.ActiveBossHelp();
        var hud = PlayerUI.Current;
        hud.PauseButtonDown();
        GameLoop.RunFor(0.5);
        hud.LanternsButtonDone();
        GameLoop.RunFor(0.5);
        Press(KeyCode.Enter);                       // chooses the Orchard
        GameLoop.RunFor(0.3);
        Assert.Equal(Languages.Translate(Level.inGameLevelName), hud.lanternsMenu.Get<LoadMenu>().title.Get<Text>().text);
        Press(KeyCode.Enter);                       // chooses the start of the Orchard
        GameLoop.RunFor(0.45);
        Assert.NotNull(Modal.Top);
        Press(KeyCode.Enter);
        GameLoop.RunFor(1);
        Arrive("Orchard");
        AwaitHeroes();
        Assert.Equal((("Orchard", 0), 0, false), (Last, Counts.LivesLostInRun, Adventure.BossHelpEnable));
        Assert.InRange(Adventure.GetElapsedTime(), 0, 3);
    }
}
