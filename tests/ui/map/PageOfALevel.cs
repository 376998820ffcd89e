using static DifficultyMode;

/// The page that the garden map shows for a level, and how players start the level from there.
public class PageOfALevel : MapTest
{
    public PageOfALevel() => Boot();

    static void OpenPage()
    {
        Press(KeyCode.Enter);
        GameLoop.RunFor(0.4);
        Assert.True(Map.MapDescriptionOpen);
    }

    [Fact]
    public void ThePageShowsWhatPlayersHaveFound()
    {
        var found = Save.CollectibleSaveData;
        found.SetCollected("Orchard", 80, CollectibleData.CollectibleType.Coin, false);
        found.SetCollected("Orchard", 0, CollectibleData.CollectibleType.Coin, false);
        found.SetCollected("Orchard", 2, CollectibleData.CollectibleType.Key, false);
        Save.infoPerScene.Add(new() { scene = "Orchard", bestTime = 83 });
        Save.savedGameValues.rankPerScene.Add(new() { scene = "Orchard", rank = 1 });
        Open();
        OpenPage();
        Assert.Equal(("Lantern Orchard", "006 / 150", "1 / 6", "0 / 2"), (Map.mapDescriptionMapText.text, Map.mapDescriptionCoinsText.text, Map.mapDescriptionKeyText.text, Map.mapDescriptionScrollText.text));
        Assert.Equal(("01:23", "02:40", true), (Map.mapDescriptionTimeText.text, Map.mapDescriptionBestTimeText.text, Map.mapDescriptorTimeMedal.Active));
        Assert.Equal("end/rank-a", Map.mapDescriptionRankImage.sprite.Name);
    }

    [Fact]
    public void PipsInWebsAreCountedOnceAllOthersAreFound()
    {
        var pips = GlobalParam.CollectibleList.AllCollectibleData.subDirectories.SelectMany(static group => group.All)
            .Where(static find => find is { associatedMap: "Orchard", type: CollectibleData.CollectibleType.Coin }).OrderBy(static find => find.size == CollectibleData.SizeInfo.None).ToList();
        void Find(IEnumerable<CollectibleData> some)
        {
            foreach (var pip in some) Save.CollectibleSaveData.SetCollected("Orchard", pip.collectibleIndex, pip.type, false);
        }
        Find(pips.SkipLast(2));
        Open();
        OpenPage();
        Assert.Equal(("Webs 8/10", false), (Map.mapDescriptionCoinsText.text, Map.mapDescriptorCoinMedal.Active));
        Press(KeyCode.Backspace);
        GameLoop.RunFor(1);
        Find(pips);
        OpenPage();
        Assert.Equal(("150 / 150", true), (Map.mapDescriptionCoinsText.text, Map.mapDescriptorCoinMedal.Active));
    }

    [Fact]
    public void LeftoverKeysOpenPlaybillPictures()
    {
        Save.savedGameValues.AddCollectedKeys(7);
        Open();
        Assert.False(Map.scrollShopOpenableCount.Object.ActiveInHierarchy);
        foreach (var skill in GlobalParam.SkillList.SkillToUnlock.Where(static skill => skill != null)) SaveManager.GetCurrentSkillSaveData().AddSkillUnlocked(skill.skillType, 2);
        Assert.Equal(["Picture Supper", "Picture Doorkeepers"], ScrollViewerDatas.FindOpenable().Select(static page => page.associatedScrollmap));
        Map.EnableScrollMenu();
        Assert.True(GameLoop.RunUntil(static () => PlayerUI.GetCurrentAdditionalMenu is ScrollViewerUI, 10));
        Assert.Equal("Picture Supper", ((ScrollViewerUI)PlayerUI.GetCurrentAdditionalMenu).scrollToUnlock);
    }

    [Fact]
    public void TheDifficultyIsChosenThereAndKept()
    {
        Open();
        OpenPage();
        Press(KeyCode.D);
        Assert.Equal(Difficulty.Hard, CurrentDifficulty);
        Press(KeyCode.D);
        Press(KeyCode.D);
        Press(KeyCode.A);
        Assert.Equal((Difficulty.Easy, "Easy"), (CurrentDifficulty, Map.mapDescriptionDifficultyText.Get<Text>().text));
        Press(KeyCode.Backspace);
        Assert.False(Map.MapDescriptionOpen);
        Quit();
        Boot();
        Assert.Equal(Difficulty.Easy, CurrentDifficulty);
    }

    [Fact]
    public void ConfirmStartsANewVisit()
    {
        Open();
        OpenPage();
        Press(KeyCode.Enter);
        Arrive("Orchard");
        AwaitHeroes();
        Assert.Equal(("Orchard", 0), (Save.savedGameValues.scene, Save.savedGameValues.checkPointID));
        Assert.True(!PlayerUI.IsInAdditionalMenu && !PauseManager.IsPaused);
    }

    [Fact]
    public void AMissingLevelIsReportedAndThePageStays()
    {
        Open();
        Map.DebugUnlockAllMobileLevels(true);
        Selected.destination = new() { scene = "StillToCome" };
        OpenPage();
        Assert.True(Map.mapDescriptionOfUnknownLevel.Active && !Map.mapDescriptionOfKnownLevel.Active);
        Press(KeyCode.Enter);
        GameLoop.RunFor(3);
        Assert.True(Map.MapDescriptionOpen && IsAt(Title));
    }

    [Fact]
    public void APlaceMayHoldTwoLevels()
    {
        Open();
        Map.DebugUnlockAllMobileLevels(true);
        for (int i = 0; i < 4; i++) Press(KeyCode.D);
        Press(KeyCode.Enter);
        GameLoop.RunFor(0.6);
        Assert.True(Map.IsSubLevelContainerOpen && !Map.MapDescriptionOpen);
        Assert.Equal((2, 0), (Map.subLevelContainer.currentSubLevelCount, Map.subLevelContainer.selectedLevelIndex));
        Press(KeyCode.D);
        Press(KeyCode.Enter);
        GameLoop.RunFor(0.4);
        Assert.Equal("The Potting Bench - Part 2", Map.mapDescriptionMapText.text);
        Press(KeyCode.Backspace);
        GameLoop.RunFor(1);
        Press(KeyCode.Backspace);
        GameLoop.RunFor(0.6);
        Assert.False(Map.IsSubLevelContainerOpen);
        Press(KeyCode.D);
        Assert.Equal(5, At);
    }

    [Fact]
    public void APartUnlockedWhileThePageClosesIsShownProperlyNextTime()
    {
        Open();
        Map.DebugUnlockAllMobileLevels(true);
        for (int i = 0; i < 4; i++) Press(KeyCode.D);
        Press(KeyCode.Enter);
        GameLoop.RunFor(0.6);
        var row = Map.subLevelContainer;
        row.Run(row.PlaySubLevelUnlockedFeedback(1, 3, 0.5f));
        GameLoop.RunFor(1);
        Press(KeyCode.Backspace);
        GameLoop.RunFor(1);
        Press(KeyCode.Enter);
        Assert.Equal((1, 1), (row.LevelLinks[0].fillAmount, row.SubLevelUIs[1].SubLevelProgressionCanvasGroup.alpha));
    }
}
