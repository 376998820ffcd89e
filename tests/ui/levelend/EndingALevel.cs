/// The screen after a level, as players see it.
public class EndingALevel : LevelEndTest
{
    public EndingALevel()
    {
        Boot();
        Visit("Clearing");
    }

    static string[] Podium(AdventureEndOfLevel screen) =>
        [.. screen.characterVisuPosition.Select(spot => spot.GetBelow<CustomAnimator>().Is(out var hero) ? $"{hero.skeletonDataAssetName} {hero.Get<Animator>().State().Name}" : "")];

    [Fact]
    public void TheDoorLeadsThroughTheResultsToTheTitleAndAllIsSaved()
    {
        foreach (var find in Scenes.FindAll<CoinCollectible>())
        {
            Hero.SetPosition(find.Transform.Position with { Z = 0 });
            GameLoop.RunFor(0.3);
        }
        Hero.SetPosition(Scenes.FindFirst<TransitionPoint>().Transform.Position + new Vector3(2, 2, 0));
        var screen = AwaitScreen();
        int seconds = (int)Adventure.GetElapsedTime();
        GameLoop.RunFor(4);
        Assert.Equal(("13 / 13", "1 / 1", $"00:{seconds:00}", "13"), (screen.mobileCoinTextV2.text, screen.mobileKeyCountText.text, screen.mobileTimeText.text, screen.purseText.text));
        Assert.Equal((true, true, true), (screen.mobileCoinAnimator.Enabled, screen.mobileTimeAnimator.Enabled, screen.mobileKeyAnimator.Enabled));
        Assert.Equal(["Rasko Victory", "Yestin Pleased", "Borrak Pleased", "Pellwin Defeat"], Podium(screen));
        Assert.All(screen.characters, hero => Assert.True(hero.Get<MeshRenderer>() is { Enabled: true, SharedMesh.VertexCount: > 0 }));
        Assert.False(screen.playerStat[0].playerStatCmpt.Object.Active);

        GoHome();
        Assert.False(PauseManager.IsPaused || PlayerUI.IsInAdditionalMenu);
        Visit("Clearing");
        Assert.Equal((seconds, 13, 0), (Save.GetBestLevelTime("Clearing"), Adventure.MapCollectedCoin, Adventure.CoinsOfThisVisit));
        Assert.True(TimeGhostManager.singleton.currentGhost != null);
    }

    [Fact]
    public void APlayerStillChoosingAHeroIsntInTheResults()
    {
        var pad = Hands.PlugPad();
        GameLoop.RunFor(1);
        HoldDown(KeyCode.D, 0.2f);
        Hands.Tap(pad, PadElement.South);
        Assert.True(PlayerNetSpawner.hardwareController[1].IsJoining);
        Hero.SetPosition(Scenes.FindFirst<TransitionPoint>().Transform.Position + new Vector3(2, 2, 0));
        Assert.Equal(["Rasko Victory", "Yestin Pleased", "Borrak Pleased", "Pellwin Defeat"], Podium(AwaitScreen()));
    }

    [Fact]
    public void ALonePlayersLongestPlayedHeroStandsOnTop()
    {
        Press(KeyCode.E);
        GameLoop.RunFor(6);
        Assert.Equal(["Yestin Victory", "Rasko Pleased", "Borrak Pleased", "Pellwin Defeat"], Podium(End()));
    }

    [Fact]
    public void PlayersKeepTheirNumbersAndHeroesWhenOneHasLeft()
    {
        SetStatistics(0, deaths: 9);
        SetStatistics(2, kills: 4, coins: 30);
        PlayerNetSpawner.hardwareController[2].playerprefabIndex = 3;
        var screen = End();
        Assert.Equal(["Pellwin Victory", "Rasko Pleased", "", ""], Podium(screen));
        var winner = screen.LevelStatRankingPos[0].GetBelow<EndOfLevelStatUI>();
        Assert.Equal(("Player 3", "4", "30"), (winner.playerNameRef.text, winner.playerKillRef.text, winner.playerCoinsRef.text));
        Assert.False(screen.LevelStatRankingPos[2].Object.Active);
    }

    [Fact]
    public void TeamAndPlayersSeeWhatTheNextRankNeeds()
    {
        SetStatistics(0, deaths: 9);
        SetStatistics(1);
        var screen = End();
        Assert.Equal("Next rank: Lives lost -4", screen.nextRankText.text);       // for the next rank, the two players may lose 5 lives in all. They lost 9, which is 4 too many
        var line = screen.playerStat[1].playerStatCmpt;
        Assert.Equal((screen.rankImage[0], "+13", false), (line.nextRankImage.sprite, line.coinsToNextRank.text, line.killsToNextRank.Object.ActiveInHierarchy));
    }

    [Fact]
    public void PlayersWithAnSRankSeeWhatTheDiamondNeeds()
    {
        SetStatistics(0, kills: 50, coins: 150);
        Assert.Equal("Next rank: diamond (S on Hard)", End().nextRankText.text);
    }

    [Fact]
    public void LostLivesStillCountAfterTheOfferToSkip()
    {
        for (int fall = 0; fall < 3; fall++) StatisticsManager.LifeLost(Hero);
        PlayerUI.DisplaySkipDialog();
        var screen = End();
        Assert.Equal(("03", AdventureEndOfLevel.Rank.A, false), (screen.globalDeathText.text, screen.finalRank, new UndyingAchievement().CheckIsCompleted()));
    }

    [Fact]
    public void ASkippedLevelShowsNoTimeAndEarnsNothing()
    {
        var screen = End(skipped: true);
        GameLoop.RunFor(5);
        Assert.Equal(("00:00", AdventureEndOfLevel.Rank.C, 0), (screen.mobileTimeText.text, screen.finalRank, Save.GetBestLevelTime("Clearing")));
        Assert.DoesNotContain(GlobalParam.AchievementList.GetAllAchievements(), Save.AchievementSaveData.IsDone);
        Assert.False(SaveManager.CurrentLevelHasTimeGhosts);
    }

    [Fact]
    public void AHeroWithAnEntranceIsHiddenUntilItBegins()
    {
        Adventure.DisplayEndOfLevelMenu(null, false, false, false);
        Assert.True(GameLoop.RunUntil(() => Scenes.FindFirst<AdventureEndOfLevel>() != null));
        var screen = Scenes.FindFirst<AdventureEndOfLevel>();
        var guest = screen.normalCharacterFolder = new("Guest", screen.Transform);
        var graph = new AnimatorGraph();
        graph.Layer("Base").State("Waiting");
        graph.layers[0].State("EndLevel");
        var (looks, animator) = (guest.Add<MeshRenderer>(), guest.Add<Animator>());
        (animator.graph, animator.unscaled, screen.normalCharacterAnimator) = (graph, true, [animator]);
        Assert.True(GameLoop.RunUntil(() => !guest.Active) && GameLoop.RunUntil(() => guest.Active));
        Assert.True(!looks.Enabled || animator.State().Name == "EndLevel");
        GameLoop.RunFrames(3);
        Assert.Equal((true, "EndLevel"), (looks.Enabled, animator.State().Name));
    }

    [Fact]
    public void ASecondPhaseReplacesTheResultsAndEndsTheSameWay()
    {
        var screen = End();
        (screen.phase2Object, screen.phase2Menu) = (new("Second", screen.Transform) { Active = false }, new("Menu", screen.Transform));
        var menu = screen.phase2Menu.Add<CanvasGroup>();
        screen.EffectiveChangeToPhase2();
        Assert.True(screen.phase2Object.Active && !screen.phase1Object.Active);
        GameLoop.RunFor(0.1);
        Press(KeyCode.Enter);
        GameLoop.RunFor(0.6);
        Assert.Equal(0, menu.alpha);
        AwaitMap();
    }

    [Fact]
    public void ASecondVisitFromTheTitleBeginsAtTheStartWithANewClock()
    {
        Visit("Orchard");
        float start = Hero.GetPosition().X;
        Hero.SetPosition(Scenes.FindAll<CheckPoint>().First(lantern => lantern.id == 1).Transform.Position + Vector3.UnitY);
        GameLoop.RunFor(10);
        Assert.Equal(1, Save.savedGameValues.checkPointID);
        SetStatistics(0, deaths: 3);
        Adventure.ActiveBossHelp();
        CustomSceneManager.ReturnToMainMenu();
        Arrive(Title);
        Visit("Orchard");
        Assert.Equal(start, Hero.GetPosition().X, 1f);
        Assert.InRange(Adventure.GetElapsedTime(), 0.5, 1.5);
        Assert.Equal((0, false), (PlayerNetSpawner.hardwareController[0].perMapStatistics.LivesLost, Adventure.BossHelpEnable));
    }

    [Theory]
    [InlineData("keys"), InlineData("focus"), InlineData("pad"), InlineData("death")]
    public void NothingInterruptsTheWayFromTheDoorToTheTitle(string trouble)
    {
        var pad = Hands.PlugPad();
        Hands.Tap(pad, PadElement.DpadRight);
        if (trouble == "death") GlobalGameplayManager.singleton.Run(PlayerNetSpawner.LoadLastCheckPointDelayed(2));
        Adventure.DisplayEndOfLevelMenu(Scenes.FindFirst<TransitionPoint>().destination, true, false, true);
        for (int i = 0; i < 60; i++)
        {
            if (trouble == "keys") Hands.Tap(KeyCode.P, KeyCode.Escape, KeyCode.Backspace);
            if (trouble == "focus") App.HasFocus = i % 2 == 1;
            if (trouble == "pad" && i == 2) Input.Unplug(pad);
            GameLoop.RunFor(0.1);
            Assert.False(PlayerUI.IsPauseMenuShown);
        }
        AwaitScreen();
        GoHome();
        GameLoop.RunFor(3);
        Assert.True(IsAt(Title) && !PauseManager.IsPaused);
    }

    [Fact]
    public void HeroesInAnotherFormHaveTheirOwnSizesOnThePodium()
    {
        SpecialRules.singleton.EnableNewRule(SpecialRules.RuleType.PlayerSubtype, new() { floatValues = [1] });
        Adventure.DisplayEndOfLevelMenu(null, false, false, false);
        Assert.True(GameLoop.RunUntil(() => Scenes.FindFirst<AdventureEndOfLevel>() != null));
        Scenes.FindFirst<AdventureEndOfLevel>().cartoonCharacterOverrideScale = [1, 1, 1, 1];
        Assert.All(AwaitScreen().characterVisuPosition, spot => Assert.Equal(1, spot.LocalScale.Y));
    }
}
