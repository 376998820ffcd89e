/// After a level's results, the map opens the next level. That level is also open if players quit the game at the results.
public class AfterALevel : LevelEndTest
{
    public AfterALevel()
    {
        Boot();
        Visit("Orchard");
    }

    static AdventureMapSelection.LevelInfos Place(AdventureMapSelection map, int level) => map.allWorldInfos[0].allLevelsInfos[level];

    AdventureMapSelection Continue(AdventureEndOfLevel screen)
    {
        screen.ContinueButtonDown();
        Assert.True(GameLoop.RunUntil(() => PlayerUI.GetCurrentAdditionalMenu is AdventureMapSelection, 10));
        return (AdventureMapSelection)PlayerUI.GetCurrentAdditionalMenu;
    }

    [Theory, InlineData(false), InlineData(true)]
    public void TheMapOpensTheNextPlaceFirstAndAPressHurriesIt(bool isHurried)
    {
        var map = Continue(End());
        Assert.True(PauseManager.IsPaused && !Place(map, 1).Unlocked && !map.AcceptsInput);
        double begun = Clock.WallTime;
        GameLoop.RunFor(1.5);
        if (isHurried) Press(KeyCode.Space);
        AwaitMap();
        Assert.True(isHurried == Clock.WallTime - begun < 2.5, $"{Clock.WallTime - begun}");
        Assert.True(Place(map, 0).Finished && Place(map, 1).Unlocked && map.selectedLevel == 1);
        Press(KeyCode.Enter);
        GameLoop.RunFor(0.6);
        Press(KeyCode.Enter);
        Arrive("Meadow");
        Assert.False(PauseManager.IsPaused);
    }

    [Fact]
    public void AfterTheLastLevelTheTitleLeadsToTheMapAndToItsFarthestPlace()
    {
        Save.savedGameValues.needToDisplayPerformancePopUp = false;
        Save.savedGameValues.checkPointID = 3;
        Scenes.FindAll<TransitionPoint>(inactiveToo: true)[0].destination = new();
        End().ContinueButtonDown();
        Arrive(Title);
        Press(KeyCode.Enter);
        Assert.Equal(1, AwaitMap().selectedLevel);
    }

    [Fact]
    public void QuittingAtTheResultsContinuesInTheNextLevel()
    {
        End();
        GameLoop.RunFor(1);
        Quit();
        Boot();
        Save.savedGameValues.needToDisplayPerformancePopUp = false;
        Press(KeyCode.E);
        var map = AwaitMap();
        Assert.True(Place(map, 0).Finished && Place(map, 1).Unlocked);
        Press(KeyCode.Backspace);
        Assert.True(GameLoop.RunUntil(() => !PlayerUI.IsInAdditionalMenu, 5));
        GameLoop.RunFor(0.5);
        Press(KeyCode.Enter);
        Arrive("Meadow");
    }

    [Theory, InlineData(false), InlineData(true)]
    public void OnlyARunInOneSessionSetsARecord(bool isAnotherDay)
    {
        Hero.SetPosition(Scenes.FindAll<CheckPoint>().First(static lantern => lantern.id == 2).Transform.Position + Vector3.UnitY);
        GameLoop.RunFor(3);
        float time = Adventure.GetElapsedTime();
        SaveManager.SaveNormalSave();
        if (isAnotherDay)
        {
            GameLoop.RunFor(1);
            Quit();
            Boot();
        }
        else
        {
            CustomSceneManager.ReturnToMainMenu();
            Arrive(Title);
        }
        Press(KeyCode.Enter);
        Arrive("Orchard");
        AwaitHeroes();
        GameLoop.RunFor(1);
        Assert.Equal(!isAnotherDay, Adventure.IsWholeRun);
        if (!isAnotherDay) Assert.InRange(Adventure.GetElapsedTime(), time, time + 8);
        var screen = End();
        Assert.Equal(!isAnotherDay, screen.globalRankImage.Object.ActiveInHierarchy);
        Assert.Equal((true, !isAnotherDay, !isAnotherDay, !isAnotherDay),
            (Save.GetLevelIsDone("Orchard"), Save.GetBestLevelTime("Orchard") > 0, Save.savedGameValues.GetBestLevelRank("Orchard") >= 0, SaveManager.CurrentLevelHasTimeGhosts));
    }
}
