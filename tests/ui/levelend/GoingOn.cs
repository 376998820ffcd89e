using static AdditionalMenuData;

/// Where the screen after a level leads.
public class GoingOn : LevelEndTest, ILeaderboard
{
    readonly List<string> posted = new();

    public GoingOn()
    {
        Boot();
        Visit("Clearing");
        new SceneObject().Add<LeaderboardManager>().leaderboard = this;
    }

    void ILeaderboard.OpenLeaderboardUI(string leaderboardID) { }
    void ILeaderboard.SendTimeToLeaderboard(float time, string leaderboardID) => posted.Add($"{leaderboardID} {time}");

    // A page of the pause stands in for the menu, with the menu's component before its own.
    static T Offer<T>(AdditionalMenuType type, AdditionalMenuType page) where T : AdditionalMenuUI, new()
    {
        var entry = Array.Find(PlayerUI.Current.additionalMenu, menu => menu.menuType == page);
        entry.menuType = type;
        var template = AssetBundleCustomManager.GetPrefab(entry.assetbundletype, entry.bundleName);
        EngineObject.DestroyNow(template.Get<AdditionalMenuUI>());
        Level.overrideNextLevel = false;
        return template.Add<T>();
    }

    static T ContinueTo<T>(bool skipped = false)
    {
        End(skipped).ContinueButtonDown();
        GameLoop.RunFor(2);
        Assert.True(PauseManager.IsPaused);
        return Assert.IsType<T>(PlayerUI.GetCurrentAdditionalMenu);
    }

    [Theory]
    [InlineData("Orchard", false, "Orchard")]
    [InlineData("Orchard", true, Title)]
    [InlineData(null, false, Title)]            // the map's turn, where there is none
    public void ALevelMayNameTheNextButNotInADemo(string forced, bool isDemo, string next)
    {
        (Level.overrideNextLevel, Level.forcedNextLevel, GlobalSettingsInfo.singleton.demoMode) = (forced is not null, forced, isDemo);
        End().ContinueButtonDown();
        Arrive(next);
        Assert.False(PauseManager.IsPaused);
    }

    [Fact]
    public void TheLessonOnSkillsComesBeforeThatOnSkins()
    {
        Offer<SkillTreeUI>(AdditionalMenuType.SkillTree, AdditionalMenuType.MoveList);
        Offer<SkinSelectorUI>(AdditionalMenuType.SkinSelector, AdditionalMenuType.Musician);
        Save.savedGameValues.needToDisplaySkillTutorial = Save.savedGameValues.needToDisplaySkinTutorial = true;
        Assert.Equal(SkillTreeUI.MenuSource.FirstUnlock, ContinueTo<SkillTreeUI>().OpenMenuFrom);
        Save.savedGameValues.needToDisplaySkillTutorial = false;
        Assert.Equal(SkinSelectorUI.MenuSource.FirstUnlock, ContinueTo<SkinSelectorUI>().OpenMenuFrom);
        Assert.Equal(2, posted.Count);                                  // no lesson costs anybody his place on the board
    }

    [Fact]
    public void TheMapPostsTheTimeOfALevelOrOfAllItsParts()
    {
        var map = Offer<AdventureMapSelection>(AdditionalMenuType.MapSelector, AdditionalMenuType.MoveList);
        int seconds = (int)Adventure.GetElapsedTime();
        Assert.Equal(AdventureMapSelection.MenuSource.FinishLevel, ContinueTo<AdventureMapSelection>().OpenMenuFrom);
        ContinueTo<AdventureMapSelection>(skipped: true);
        Assert.Equal([$"Clearing {seconds}"], posted);

        var parts = new SubLevelSet { subLevels = [.. new[] { "Orchard", "Clearing", "Unknown" }.Select(scene => new SubLevel { subLevelDestination = new() { scene = scene } })] };
        map.allWorldInfos = [new() { allLevelsInfos = [new() { subLevelSet = parts }] }];
        ContinueTo<AdventureMapSelection>();
        Assert.Single(posted);
        Save.infoPerScene.Add(new() { scene = "Orchard", bestTime = 100 });
        ContinueTo<AdventureMapSelection>();
        Assert.Equal($"Clearing {100 + seconds}", posted[^1]);
    }
}
