using System.Xml.Linq;
using Brondelix.Content;

/// The credits, the news and the list of lanterns.
public class Extras : FlowTest
{
    static SavedData Save => SaveManager.GetSavedData();
    static GameModeMenu Menu => PlayerUI.Current.MainMenuReference;

    CreditsMenuUI OpenCredits()
    {
        Boot();
        Menu.GoToExtraMenu();
        Menu.LoadCredits();
        Menu.LoadCredits();
        Assert.True(GameLoop.RunUntil(() => PlayerUI.GetCurrentAdditionalMenu is CreditsMenuUI, 5));
        GameLoop.RunFor(1);
        return (CreditsMenuUI)PlayerUI.GetCurrentAdditionalMenu;
    }

    [Theory, InlineData(null), InlineData(KeyCode.Backspace), InlineData(KeyCode.Escape)]
    public void TheCreditsEndOrAreLeftForTheExtras(KeyCode? back)
    {
        var credits = OpenCredits();
        Assert.False(PauseManager.IsPaused);
        Input.Keyboard.Press(KeyCode.Space);
        GameLoop.RunFor(3);
        Assert.InRange(credits.animator.GetFloat("Speed"), 9, 10);
        Input.Keyboard.Release(KeyCode.Space);
        if (back is { } key) Hands.Tap(key, key, key);
        Assert.True(GameLoop.RunUntil(() => !PlayerUI.IsInAdditionalMenu, back is null ? 60 : 3));
        GameLoop.RunFor(1);
        Assert.True(credits == null && Menu.inSubMenu && Menu.extraMenu.Active && Modal.Top == null && !PlayerCamera.singleton.blackDirectArtSetting.Active);
    }

    [Fact]
    public void TheCreditsRollBeforeTheLastResultsAndTheWinIsAlreadySaved()
    {
        Boot();
        Visit("Clearing");
        AwaitHeroes();
        var exit = Scenes.FindFirst<TransitionPoint>();
        (exit.endsTheGame, exit.transitionDelay) = (true, 0);
        exit.ForceTransition();
        Assert.True(GameLoop.RunUntil(static () => PlayerUI.GetCurrentAdditionalMenu is CreditsMenuUI, 5));
        GameLoop.RunFor(0.5);
        Assert.True(PauseManager.IsPaused);
        Assert.True(SaveCopy.Of(File.ReadAllBytes(SaveManager.GetPath().In(Folders.Data).pathSave)).Main.GetLevelIsDone("Clearing"));
        Press(KeyCode.Backspace);
        LevelEndTest.AwaitScreen().ContinueButtonDown();
        Arrive(Title);
        Assert.False(PauseManager.IsPaused);
    }

    [Fact]
    public void EachPlaceHasItsTuneAndItComesBack()
    {
        Resources.LoadRequired<SoundLibrary>("Sounds");
        Boot();
        string title = Tune();
        Press(KeyCode.Down);
        Press(KeyCode.Enter);
        GameLoop.RunFor(0.3);
        Menu.LoadCredits();
        GameLoop.RunFor(5);
        string credits = Tune();
        Press(KeyCode.Escape);
        GameLoop.RunFor(5);
        Assert.Equal(title, Tune());
        Save.savedGameValues.needToDisplayPerformancePopUp = false;
        Menu.LoadMapSelector();
        AwaitMap();
        string map = Tune();
        Press(KeyCode.Backspace);
        GameLoop.RunFor(5);
        Assert.Equal(title, Tune());
        Visit("Orchard");
        GameLoop.RunFor(2);
        Assert.Equal("Lanterns Credits GardenMap Orchard", $"{title} {credits} {map} {Tune()}");

        static string Tune()
        {
            var music = Scenes.FindAll<PlaylistController>().Single();
            Assert.NotNull(music.CurrentSong);
            return music.CurrentSong.Name;
        }
    }

    [Fact]
    public void TheSmallPrintIsReadWithAClickAndPutAwayWithAPress()
    {
        Boot();
        GameLoop.RunFor(0.5);
        var links = Menu.userInfoUI.GetBelow<HyperLinkHandler>().Get<Text>();
        Assert.Equal(PlatformManager.Current.PlayerNickname, Menu.userInfoUI.GetBelow<UserInfoDisplay>().text.text);
        Hands.Stroke(false, Hands.On(links) with { X = Hands.On(links).X - 60 });
        GameLoop.RunFor(0.5);
        var pages = PlayerUI.Current.userAgreementOption;
        Assert.True(pages.visible && Modal.Top != null && pages.webView.text.text.Length > 40);
        Press(KeyCode.Backspace);
        GameLoop.RunFor(0.6);
        Assert.True(!pages.visible && Modal.Top == null && Menu.gameModeMenuObject.Active && Menu.AdventureButton.IsSelected);
    }

    [Fact]
    public void ConsolesHaveALevelButtonInsteadOfTheAdventure()
    {
        Boot();
        var loads = new SceneObject("Loads").Add<LoadSceneActivable>();
        (Menu.alwaysDemo, Menu.loadSceneComp, Menu.MapSelectionButtons) = (true, loads.Object, [Menu.AdventureDemoButton]);
        Menu.XboxOneMaps = [new() { ButtonText = "Clearing", destination = new() { scene = "Clearing", descriptor = "Start" } }];
        Menu.InitMenu();
        Menu.SetUpMapToLoad(0);
        Assert.Equal(("Clearing", LoadType.MapFromMainMenu, true), (Menu.AdventureDemoButton.GetBelow<Text>().text, loads.type, Menu.AdventureDemoButton.Object.Active));
        loads.EffectiveLoad();
        Arrive("Clearing");
    }

    [Fact]
    public void InADemoTheAdventureLeadsToTheFirstDemoLevel()
    {
        Boot();
        SaveManager.GetSavedData().savedGameValues.needToDisplayPerformancePopUp = false;
        SaveManager.GetSavedData().savedGameValues.alreadyDisplayedIntroVideo = true;
        (GlobalSettingsInfo.singleton.demoMode, GlobalSettingsInfo.singleton.demoFirstLevel) = (true, [new() { displayName = "A clearing", levelToLoad = "Clearing" }]);
        Menu.AdventureButtonDone();
        Arrive("Clearing");
    }

    [Fact]
    public void TheCreditsNameEveryLibraryShippedWithTheGame()
    {
        string[] development = ["Svg.Skia", "Microsoft.CodeAnalysis.CSharp", "Microsoft.CodeAnalysis.BannedApiAnalyzers", "Microsoft.NET.Test.Sdk", "xunit", "xunit.runner.visualstudio"];
        var packages = XDocument.Load(Path.Combine(Project.Root, "Directory.Packages.props")).Descendants("PackageVersion").Select(static each => each.Attribute("Include")!.Value);
        Assert.Equal(ThirdPartyWorks.Libraries.Select(static work => work.Name).Order(), packages.Except(development).Where(static name => !name.Contains(".NativeAssets.")).Order());
    }

    [Theory, InlineData(false), InlineData(true)]
    public void NewsIsShownOnceAndOnlyToReturningPlayers(bool hasPlayed)
    {
        BootToFirstPress();
        if (hasPlayed) SaveManager.SaveCheckPoint(new() { scene = "Orchard" }, false);
        GameLoop.RunFrames(2);
        Press(KeyCode.Space);
        GameLoop.RunFor(0.2);
        var news = Scenes.FindFirst<NewContentUI>();
        Assert.Equal((hasPlayed, true), (news != null, Save.alreadyDisplayedNewContent));
        if (!hasPlayed) return;
        Press(KeyCode.Enter);                           // too soon: the press is ignored
        GameLoop.RunFor(0.5);
        var pages = news.updateContent[0].contentsDescription;
        for (int page = 0; page < pages.Count; page++)
        {
            Assert.True(pages[page].content.Active && news.titleLocaliseCmp.Term == pages[page].titleTerm);
            Press(page switch { 0 => KeyCode.Enter, 1 => KeyCode.Backspace, _ => KeyCode.Escape });
        }
        GameLoop.RunFor(0.1);
        Assert.True(!news.Object.Active && IsAt(Title) && !ScenesLoader.LoadingInProgress);
        Press(KeyCode.Enter);
        Arrive("Orchard");
    }

    [Theory, InlineData(false), InlineData(true)]
    public void ThePauseLeadsToEveryLitLanternAndDevelopersToAll(bool isMaker)
    {
        Boot();
        Visit("Orchard");
        AwaitHeroes();
        Save.savedCheckPointValues.UnlockCheckPoint(new() { scene = "Orchard", checkpointID = 2, descriptor = "Lantern 2" });
        App.IsDevelopment = isMaker;
        Press(KeyCode.P);
        GameLoop.RunFor(0.3);
        var hud = PlayerUI.Current;
        hud.ExtrasButtonDone();
        hud.LanternsButtonDone();
        Assert.Equal(isMaker ? ["Lantern Orchard", "Dandelion Meadow", "Crooked Bough"] : ["Lantern Orchard"], Listed().Take(3));
        Press(KeyCode.Enter);
        Assert.Equal(isMaker ? ["The start", "Lantern 1", "Lantern 2", "Lantern 3"] : ["The start", "Lantern 2"], Listed());
        Press(KeyCode.Backspace);
        Assert.StartsWith("Lantern Orchard", Listed()[0]);
        Press(KeyCode.Enter);
        Press(KeyCode.Down);
        if (isMaker) Press(KeyCode.Down);
        Press(KeyCode.Enter);
        Assert.NotNull(Modal.Top);
        GameLoop.RunFor(0.45);
        Press(KeyCode.Enter);
        Assert.True(GameLoop.RunUntil(() => ScenesLoader.LoadingInProgress, 3));
        Arrive("Orchard");
        Assert.Equal((2, false), (Save.savedGameValues.checkPointID, PauseManager.IsPaused));

        string[] Listed() => [.. hud.lanternsMenu.GetBelow<ScrollView>().Object.GetAllBelow<Button>().Select(static button => button.GetBelow<Text>().text)];
    }
}
