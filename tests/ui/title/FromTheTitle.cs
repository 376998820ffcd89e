using static Hands;

/// How quickly players get from the title to where they want to be.
public class FromTheTitle : FlowTest
{
    static GameSaveValues Save => SaveManager.GetSavedData().savedGameValues;
    static GameModeMenu Menu => PlayerUI.Current.MainMenuReference;

    /// Starts the game for a player who has reached the Orchard's first lantern and seen all notices.
    void BootAfterPlay()
    {
        BootToFirstPress();
        SaveManager.SaveCheckPoint(new() { scene = "Orchard", checkpointID = 1, descriptor = "Lantern 1" }, false);
        (Save.alreadyDisplayedIntroVideo, Save.needToDisplayPerformancePopUp, SaveManager.GetSavedData().alreadyDisplayedNewContent) = (true, false, true);
        GameLoop.RunFrames(2);
    }

    static Button PlayTag => Scenes.FindAll<Button>().First(static button => button.onClick.Exists(static call => call.method == nameof(AdventureMapSelection.OnConfirmButtonDown)));

    [Theory, InlineData("keys"), InlineData("pad")]
    public void FivePressesLeadThroughTheMapToTheLanternAndTwoStraightThere(string with)
    {
        BootAfterPlay();
        var pad = with == "pad" ? PlugPad() : null;
        Tap(PadElement.South, KeyCode.Space);
        Tap(PadElement.RightShoulder, KeyCode.E);
        AwaitMap();
        Tap(PadElement.South, KeyCode.Enter);
        GameLoop.RunFor(0.5);
        Tap(PadElement.South, KeyCode.Enter);
        GameLoop.RunFor(0.2);
        Tap(PadElement.South, KeyCode.Enter);
        Arrive("Orchard");
        Assert.Equal(1, Save.checkPointID);

        Quit();
        BootAfterPlay();
        pad = with == "pad" ? PlugPad() : null;
        Tap(PadElement.South, KeyCode.Space);
        Tap(PadElement.South, KeyCode.Enter);
        Arrive("Orchard");
        Assert.Equal(1, Save.checkPointID);

        void Tap(PadElement button, KeyCode key)
        {
            if (pad is null) Press(key);
            else Hands.Tap(pad, button);
        }
    }

    [Theory, InlineData(true), InlineData(false)]
    public void SixClicksOrTapsLeadToTheLanternToo(bool byFinger)
    {
        BootAfterPlay();
        Stroke(byFinger, new Vector2(640, 360));
        GameLoop.RunFor(0.5);
        Stroke(byFinger, On(Menu.AdventureButton));
        var map = AwaitMap();
        var place = map.allWorldInfos[0].allLevelsInfos[0].button;
        Stroke(byFinger, OnMap(place));
        GameLoop.RunFor(0.5);
        if (!map.MapDescriptionOpen) Stroke(byFinger, OnMap(place));
        GameLoop.RunFor(0.8);
        Stroke(byFinger, OnMap(PlayTag));
        GameLoop.RunFor(0.5);
        Stroke(byFinger, On(Scenes.FindFirst<InGameConfirmWindow>().confirmButton));
        Arrive("Orchard");
    }

    // The map's canvas has its own camera.
    static Vector2 OnMap(Component part) => part.GetAbove<Canvas>().camera.WorldToView(On(part).WithZ(part.Transform.Position.Z)).Flat() * new Vector2(Screen.Width, Screen.Height);

    [Fact]
    public void TheFirstPressAfterAStartPressesNothingElse()
    {
        StoredSettings.Set(PlatformLoader.SignedOutKey, 1);
        BootToFirstPress();
        Assert.Equal(BackButtonOverrideAndroid.FirstPageName, PlayerUI.Current.menuManager.currentMenu.Name);
        Press(KeyCode.Enter);
        GameLoop.RunFor(0.5);
        Assert.True(IsAt(Title) && Menu.gameModeMenuObject.Active && Menu.AdventureButton.IsSelected && !Menu.continueButton.Object.Active);
        Visit("Clearing");
        CustomSceneManager.ReturnToMainMenu();
        Arrive(Title);
        Assert.True(Menu.gameModeMenuObject.Active && Menu.continueButton.IsSelected);
    }

    [Fact]
    public void TheNoticeComesBeforeTheMapOnceAndTheMapLeadsBack()
    {
        BootAfterPlay();
        Save.needToDisplayPerformancePopUp = true;
        Press(KeyCode.Space);
        for (int visit = 0; visit < 2; visit++)
        {
            Press(KeyCode.E);
            Assert.Equal(visit == 0, Modal.Top != null);
            GameLoop.RunFor(0.3);
            if (visit == 0) Press(KeyCode.Enter);
            Assert.True(PlayerUI.IsInAdditionalMenu && Modal.Top == null);
            AwaitMap();
            Press(KeyCode.Backspace);
            Assert.True(GameLoop.RunUntil(() => !PlayerUI.IsInAdditionalMenu, 5));
            GameLoop.RunFor(0.5);
            Assert.True(Menu.continueButton.IsSelected && !PlayerCamera.singleton.blackDirectArtSetting.Active && !PauseManager.IsPaused);
        }
    }

    [Theory, InlineData(KeyCode.Backspace), InlineData(KeyCode.Escape)]
    public void GoingBackFromTheNoticeLeadsToAWorkingTitle(KeyCode back)
    {
        BootAfterPlay();
        Save.needToDisplayPerformancePopUp = true;
        Press(KeyCode.Space);
        Press(KeyCode.E);
        GameLoop.RunFor(0.3);
        Press(back);
        Assert.Null(Modal.Top);
        Press(KeyCode.Enter);
        Arrive("Orchard");
    }

    [Theory, InlineData(KeyCode.Backspace), InlineData(KeyCode.Escape)]
    public void GoingBackFromTheTitleAsksBeforeTheGameQuits(KeyCode back)
    {
        Boot();
        Press(KeyCode.Down);
        Press(KeyCode.Enter);
        GameLoop.RunFor(0.3);
        Assert.True(Menu.inSubMenu && Menu.extraMenu.Active && Selection.Current.Transform.IsWithin(Menu.extraMenu.Transform));
        Press(back);
        GameLoop.RunFor(0.3);
        Assert.True(!Menu.inSubMenu && !Menu.extraMenu.Active && Modal.Top == null);
        Press(KeyCode.Escape);
        GameLoop.RunFor(0.3);
        Assert.True(Modal.Top != null);
        Press(KeyCode.Backspace);
        GameLoop.RunFor(0.3);
        BeginNewGame();
        Arrive(NewGame.OpeningScene);
    }

    [Fact]
    public void StartOpensTheOptionsAndTheyLeadBack()
    {
        Boot();
        Press(KeyCode.P);
        GameLoop.RunFor(0.5);
        Assert.True(PlayerUI.Current.IsOptionsShown());
        Press(KeyCode.Backspace);
        GameLoop.RunFor(0.5);
        Assert.True(Menu.gameModeMenuObject.Active && Menu.AdventureButton.IsSelected && !PauseManager.IsPaused);
    }

    [Fact]
    public void TheSaveIsDeletedOnlyAfterAYes()
    {
        App.IsDevelopment = true;
        BootAfterPlay();
        Press(KeyCode.Space);
        foreach (var answer in new[] { KeyCode.Backspace, KeyCode.Enter })
        {
            Input.Keyboard.Press(KeyCode.Tab);
            Press(KeyCode.G);
            Input.Keyboard.Release(KeyCode.Tab);
            GameLoop.RunFor(0.45);
            Assert.Equal("Orchard", Save.scene);
            Press(answer);
        }
        Assert.Null(Save.scene);
    }

    [Fact]
    public void ANoteWaitsForTheFirstPress()
    {
        BootToFirstPress();
        ToastManager.Toast("A deed!");
        GameLoop.RunFor(1);
        Assert.False(ToastManager.singleton.messageStrip.Active);
        Press(KeyCode.Space);
        Assert.True(ToastManager.singleton.messageStrip.Active);
    }
}
