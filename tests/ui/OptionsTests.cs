using static Hands;

/// The pause and its options in the whole game.
public class OptionsTests : FlowTest
{
    static PlayerUI Hud => PlayerUI.Current;
    static OptionsSaveValues Stored => SaveManager.GetSavedData().optionsGameValues;
    static T Page<T>() where T : OptionMenu => Hud.optionMenu.GetBelow<T>(true);
    static Button Tag(string term) => Array.Find([.. Hud.Object.GetAllBelow<Button>()], button => button.Name == term);

    public OptionsTests() => Boot();

    void PauseInClearing()
    {
        CustomSceneManager.StartLoadingScene("Clearing", true);
        Arrive("Clearing");
        AwaitHeroes();
        Tap(KeyCode.Escape);
        GameLoop.RunFor(0.5);
    }

    static void Click(Component control, float x = 0.5f)
    {
        Stroke(byFinger: false, On(control, x));
        GameLoop.RunFor(0.4);
    }

    [Theory]
    [InlineData(KeyCode.Escape), InlineData(KeyCode.Backspace), InlineData(null)]
    public void Options_changed_in_the_pause_are_kept_after_a_restart(KeyCode? back)
    {
        Screen.Resolutions = [new(1280, 720, 60), new(1280, 720, 120), new(1920, 1080, 60)];
        PauseInClearing();
        Tap(KeyCode.Down, KeyCode.Down, KeyCode.Enter);
        Tap(KeyCode.Left, KeyCode.Down, KeyCode.Left, KeyCode.Left);                // music, sounds
        for (int row = 0; row < 9; row++) Tap(KeyCode.Down, row == 4 ? KeyCode.Left : KeyCode.Enter);
        Assert.Equal(["1280x720", "1920x1080"], Page<GraphicOptions>().myResChooser.allPossibleValues);
        if (back is { } key)
        {
            Tap(key);
            Assert.True(Hud.pauseMenu.Active && PauseManager.IsPaused);
            Check();
        }

        Quit();
        Boot();
        Check();

        static void Check()
        {
            Assert.Equal((-3, -5), (GlobalAudioManager.GetMusicVolume(), GlobalAudioManager.GetSFXVolume()));
            Assert.Equal(("French", true, true, false, 0.75f), (Languages.Current, Stored.autoCombo, SaveManager.GetSavedData().displayTimerInGame, Stored.vibration, GameOption.CameraShake));
            Assert.Equal((false, (1280, 720), 30, 480), (Screen.IsFullScreen, Screen.WantedSize, Screen.FrameCap, Hud.fpsControl.ScaledHeight));
        }
    }

    [Theory]
    [InlineData(false), InlineData(true)]
    public void Changed_options_are_kept_when_the_buttons_page_opens(bool touch)
    {
        Tap(KeyCode.Up, KeyCode.Up, KeyCode.Enter);
        GameLoop.RunFor(0.3);
        Tap(KeyCode.Left, KeyCode.Down, KeyCode.Down, KeyCode.Right, KeyCode.Down, KeyCode.Enter);          // changes the music's volume, the language and auto combo
        Assert.True(Page<MiscellaneousOptions>().autoComboToggle.IsChecked);
        var options = Hud.optionMenu.Get<OptionTypeSelectionMenu>();
        if (touch) options.OpenCustomizableTouchMenu();
        else options.OpenControlsMenu();
        GameLoop.RunFor(0.3);
        Tap(KeyCode.Escape);
        GameLoop.RunFor(0.3);
        Assert.True(options.settingsMenu.Object.ActiveInHierarchy);
        Assert.True(Page<MiscellaneousOptions>().autoComboToggle.IsChecked);
        Quit();
        Boot();
        Assert.Equal((-1, "French", true), (GlobalAudioManager.GetMusicVolume(), Languages.Current, Stored.autoCombo));
    }

    [Fact]
    public void The_game_uses_the_systems_language_until_one_is_chosen()
    {
        Quit();
        Languages.OfSystem = SystemLanguage.Japanese;
        Boot();
        Assert.Equal("Japanese", Languages.Current);
    }

    [Fact]
    public void The_page_follows_a_window_that_is_changed_from_outside_and_leads_back_to_the_title()
    {
        var title = Hud.menuManager.currentMenu;
        Tap(KeyCode.Up, KeyCode.Up, KeyCode.Enter);
        var page = Page<GraphicOptions>();
        Assert.True(Hud.IsOptionsShown() && page.fullScreenToggle.IsChecked && page.fpsWarning.Active);
        (Screen.IsFullScreen, Screen.Width, Screen.Height) = (false, 1000, 700);
        GameLoop.RunFrames(2);
        Assert.Equal((false, "1000x700"), (page.fullScreenToggle.IsChecked, page.myResChooser.textHandler.text));
        Tap(KeyCode.Backspace);
        Assert.Equal((false, 1000, 700, title), (Stored.fullScreen, Stored.resolutionW, Stored.resolutionH, Hud.menuManager.currentMenu));
    }

    [Fact]
    public void The_HUD_shows_no_oil_unasked_and_leaves_nothing_over_the_title()
    {
        CustomSceneManager.StartLoadingScene("Orchard", true);
        Arrive("Orchard");
        AwaitHeroes();
        Assert.Equal(0, Hud.checkpointInfoAlpha);
        Tap(KeyCode.Escape);
        GameLoop.RunFor(0.5);
        Click(Tag("UI_MENU/Leave"));
        Click(Tag("UI_MENU/ControlRemapper/Yes"));
        Arrive(Title);
        GameLoop.RunFor(2);
        Assert.Equal(0, Hud.InfoAlpha);
    }

    [Fact]
    public void The_mouse_alone_works_the_options_and_leads_to_the_last_lantern()
    {
        PauseInClearing();
        Click(Tag("Pause/Options"));
        Click(Page<ControlsOptions>().vibrationToggle);
        Click(Page<ControlsOptions>().shakeSlider.track, 0);
        Click(Page<GraphicOptions>().myFpsChooser.leftArrow);
        Click(Tag("UI_MENU/Back"));
        Assert.Equal((false, 0, 45), (Stored.vibration, GameOption.CameraShake, Screen.FrameCap));

        Click(Tag("Pause/Checkpoint"));
        Click(Tag("UI_MENU/ControlRemapper/Yes"));
        Assert.True(GameLoop.RunUntil(() => PlayerUI.IsLoadingScreenUp, 2));
        for (; !IsAt("Clearing"); Tap(KeyCode.P, KeyCode.Escape)) Assert.False(PauseManager.IsPaused || Hud.ShownUI());
        AwaitHeroes();
        GameLoop.RunFor(0.5);
        Assert.True(Hud.ShownUI() && PlayerNetSpawner.SpawnedPlayers[0].EnableInputs);
        Tap(KeyCode.Escape);
        Assert.True(PlayerUI.IsPauseMenuShown && Hud.pauseMenuAlpha == 1);
    }

    [Fact]
    public void The_pause_remembers_the_selection_of_its_pages_until_it_is_closed()
    {
        PauseInClearing();
        Tap(KeyCode.Down, KeyCode.Down, KeyCode.Down, KeyCode.Enter, KeyCode.Down, KeyCode.Down, KeyCode.Enter);
        Assert.True(Hud.bonusesMenu.Active);
        Tap(KeyCode.Backspace);
        Assert.Equal("Pause/Extras", Selection.Current.Name);
        Tap(KeyCode.Enter);
        Assert.Equal("Bonuses/Title", Selection.Current.Name);
        Tap(KeyCode.Backspace, KeyCode.Backspace);
        GameLoop.RunFor(1);
        Tap(KeyCode.Escape);
        Assert.Equal("UI_MENU/Continue", Selection.Current.Name);
    }

    [Fact]
    public void Leaving_a_page_selects_the_tag_that_led_there()
    {
        Tap(KeyCode.Up, KeyCode.Up, KeyCode.Enter);
        GameLoop.RunFor(0.5);
        Tap(KeyCode.Up, KeyCode.Up, KeyCode.Enter);
        GameLoop.RunFor(0.3);
        Assert.True(Hud.optionMenu.Get<OptionTypeSelectionMenu>().controlsMenu.Object.Active);
        Tap(KeyCode.Escape);
        GameLoop.RunFor(0.3);
        Assert.Equal("Keys/Change", Selection.Current.Name);
        Tap(KeyCode.Escape);
        GameLoop.RunFor(0.3);
        Assert.Equal("Pause/Options", Selection.Current.Name);
    }

    [Fact]
    public void The_press_that_chooses_a_new_back_button_does_not_go_back()
    {
        PauseInClearing();
        Click(Tag("Pause/Options"));
        Click(Tag("Keys/Change"));
        var page = Hud.optionMenu.Get<OptionTypeSelectionMenu>().controlsMenu;
        Click(Tag("Keys/MenuBack"));
        Assert.True(page.chooseKeyDialog.Active);
        Input.Keyboard.Set((int)KeyCode.N, 1);
        GameLoop.RunFor(0.5);
        Input.Keyboard.Set((int)KeyCode.N, 0);
        GameLoop.RunFrames(2);
        Assert.True(page.Object.Active && !page.chooseKeyDialog.Active);
        Tap(KeyCode.N);
        Assert.False(page.Object.Active);
    }

    [Fact]
    public void The_full_screen_has_no_size_to_choose_and_the_window_keeps_its_own()
    {
        (Stored.resolutionW, Stored.resolutionH) = (960, 540);
        var page = Page<GraphicOptions>();
        Tap(KeyCode.Up, KeyCode.Up, KeyCode.Enter);
        GameLoop.RunFor(0.5);
        Click(page.myResChooser.leftArrow);
        Assert.Equal("1920x1080", page.myResChooser.textHandler.text);
        Tap(KeyCode.Backspace, KeyCode.Enter);
        GameLoop.RunFor(0.5);
        Click(page.fullScreenToggle);
        Tap(KeyCode.Down);
        page.fullScreenToggle.IsChecked = true;             // as the full-screen key does, while the size is selected
        GameLoop.RunFrames(2);
        Tap(KeyCode.Enter, KeyCode.Backspace);
        Assert.Equal((false, (960, 540)), (Screen.IsFullScreen, Screen.WantedSize));
    }

    [Theory]
    [InlineData(false), InlineData(true)]
    public void Launch_options_for_the_window_are_not_saved_with_other_options(bool isFull)
    {
        (Screen.KeepsLaunchSettings, Screen.IsFullScreen) = (true, isFull);
        (Screen.Width, Screen.Height) = (1000, 700);
        GameLoop.RunFrames(2);
        (Stored.fullScreen, Stored.resolutionW, Stored.resolutionH) = (!isFull, 960, 540);
        Tap(KeyCode.Up, KeyCode.Up, KeyCode.Enter);
        GameLoop.RunFor(0.3);
        Click(Page<MiscellaneousOptions>().autoComboToggle);
        Tap(KeyCode.Backspace);
        Assert.Equal((true, !isFull, 960, 540), (Stored.autoCombo, Stored.fullScreen, Stored.resolutionW, Stored.resolutionH));
    }

    [Theory]
    [InlineData("Pause/Checkpoint", "Clearing"), InlineData("UI_MENU/Leave", Title)]
    public void A_pause_left_for_a_load_fades_without_a_flash(string tag, string scene)
    {
        PauseInClearing();
        Click(Tag(tag));
        Click(Tag("UI_MENU/ControlRemapper/Yes"));
        Assert.True(GameLoop.RunUntil(() => PlayerUI.IsLoadingScreenUp, 2));
        Assert.True(Hud.pauseMenuAlpha < 0.3f && Hud.loadingScreen.img.color.A < 0.3f);
        Arrive(scene);
        Assert.Equal(1, Hud.pauseMenuAlpha);
    }

    [Fact]
    public void The_list_of_players_is_shown_in_a_level_and_not_at_the_title()
    {
        var controls = Hud.optionMenu.GetBelow<OptionControlsMenu>(true);
        var (list, confirm) = (controls.multiplayerMenuContainer, controls.confirmInfoButton) = (new("Players", controls.Transform), new("Confirm", controls.Transform));
        var opener = Hud.Object.Add<OpenOptionMenu>();
        Assert.Equal((false, false), Open());
        PauseInClearing();
        Assert.Equal((true, true), Open());

        (bool, bool) Open()
        {
            opener.Open();
            controls.ApplyModification();
            controls.SelectFirstItem();
            var shown = (list.ActiveInHierarchy, confirm.ActiveInHierarchy);
            Tap(KeyCode.Backspace);
            return shown;
        }
    }
}
