using static AdditionalMenuData;

/// Where the screen after a level leads.
public class AfterTheResults : LevelEndTest, ILeaderboard
{
    readonly List<string> posted = new();

    public AfterTheResults()
    {
        Boot();
        Visit("Clearing");
        new SceneObject().Add<LeaderboardManager>().leaderboard = this;
    }

    void ILeaderboard.OpenLeaderboardUI(string leaderboardID) { }
    void ILeaderboard.SendTimeToLeaderboard(float time, string leaderboardID) => posted.Add($"{leaderboardID} {time}");

    static T ContinueTo<T>(bool skipped = false) => ContinueTo<T>(End(skipped));

    static T ContinueTo<T>(AdventureEndOfLevel screen)
    {
        screen.ContinueButtonDown();
        GameLoop.RunFor(2);
        Assert.True(PauseManager.IsPaused);
        return Assert.IsType<T>(PlayerUI.GetCurrentAdditionalMenu);
    }

    [Theory]
    [InlineData("Orchard", false, "Orchard")]
    [InlineData("Orchard", true, Title)]
    [InlineData(null, false, Title)]            // the map would come next, but there is none
    public void ALevelMayNameTheNextButNotInADemo(string forced, bool isDemo, string next)
    {
        if (forced is null) PlayerUI.Current.additionalMenu = Array.FindAll(PlayerUI.Current.additionalMenu, static menu => menu.menuType != AdditionalMenuType.MapSelector);
        (Level.overrideNextLevel, Level.forcedNextLevel, GlobalSettingsInfo.singleton.demoMode) = (forced is not null, forced, isDemo);
        End().ContinueButtonDown();
        Arrive(next);
        Assert.False(PauseManager.IsPaused);
        if (!isDemo) return;
        Assert.Equal(["(UI)Start demo mode : ", "(UI)demo levels : 1"], Errors);
        Errors.Clear();
        Assert.Equal("Lantern Orchard", PlayerUI.Current.MainMenuReference.mapSelectionMenu.GetBelow<LoadLevelButton>(true).GetBelow<Text>(true).text);
    }

    [Fact]
    public void TheLessonOnSkillsComesBeforeTheOneOnSkins()
    {
        Level.overrideNextLevel = false;
        Save.savedGameValues.needToDisplaySkillTutorial = Save.savedGameValues.needToDisplaySkinTutorial = true;
        Assert.Equal(SkillTreeUI.MenuSource.FirstUnlock, ContinueTo<SkillTreeUI>().OpenMenuFrom);
        Assert.False(Save.savedGameValues.needToDisplaySkillTutorial);          // each lesson comes only once
        Assert.Equal(SkinSelectorUI.MenuSource.FirstUnlock, ContinueTo<SkinSelectorUI>().OpenMenuFrom);
        Assert.Equal(2, posted.Count);                                  // the time is posted even when a lesson comes first
    }

    [Fact]
    public void TheMapPostsTheTimeOfALevelOrOfAllItsParts()
    {
        var map = AssetBundleCustomManager.GetPrefab(AssetBundleCustomManager.AssetBundleType.Specific, AdventureMapSelection.TemplateName).Get<AdventureMapSelection>();
        int seconds = (int)Adventure.GetElapsedTime();
        var screen = End();
        Assert.Single(posted);                  // the time is already posted, because players can open the leaderboard from the results
        Assert.Equal(AdventureMapSelection.MenuSource.FinishLevel, ContinueTo<AdventureMapSelection>(screen).OpenMenuFrom);
        ContinueTo<AdventureMapSelection>(skipped: true);
        Assert.Equal([$"Clearing {seconds}"], posted);

        var parts = new SubLevelSet { subLevels = [.. new[] { "Orchard", "Clearing", "Unknown" }.Select(scene => new SubLevel { subLevelDestination = Brondelix.Content.CheckPoints.StartOf(scene) })] };
        map.allWorldInfos[0].allLevelsInfos[0].subLevelSet = parts;
        ContinueTo<AdventureMapSelection>();
        Assert.Single(posted);
        Save.infoPerScene.Add(new() { scene = "Orchard", bestTime = 100 });
        ContinueTo<AdventureMapSelection>();
        Assert.Equal($"Clearing {100 + seconds}", posted[^1]);
    }
}
