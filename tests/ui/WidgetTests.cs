using static Hands;

public class WidgetTests : GameTest
{
    class Diary : Behaviour
    {
        public string written = "";

        public void Note(string what) => written += what + " ";
    }

    static ValueChooser Chooser(params float[] values)
    {
        var chooser = new SceneObject { Active = false }.Add<ValueChooser>();
        (chooser.allPossibleValues, chooser.textHandler) = ([.. values], chooser.Object.Add<Text>());
        chooser.Object.Active = true;
        return chooser;
    }

    [Theory]
    [InlineData(true, ">>>", "00:59")]
    [InlineData(true, "<", "60:00")]
    [InlineData(false, ">>>", "60:00")]
    [InlineData(false, "<>", "01:15")]
    public void A_chooser_wraps_or_stops_at_its_ends(bool cycles, string steps, string shown)
    {
        var chooser = Chooser(59.9f, 75, 3600);
        (chooser.cyclingArray, chooser.showAsTime) = (cycles, true);
        foreach (char step in steps)
            if (step == '>') chooser.SetNextValue();
            else chooser.SetPreviousValue();
        Assert.Equal(shown, chooser.textHandler.text);
    }

    [Fact]
    public void A_chooser_takes_the_first_of_two_equally_near_numbers()
    {
        var numbers = Chooser(2, 3);
        numbers.SetClosestValueIndex(2.5f);
        var texts = new SceneObject().Add<StringValueChooser>();
        texts.allPossibleValues = ["a", "b", "c"];
        texts.SetClosestValueIndex("B");
        texts.SetAsIndex(3);
        Assert.Equal((2, "c"), (numbers.GetCurrentValue(), texts.GetCurrentValue()));
    }

    [Fact]
    public void A_menu_of_fields_walks_round_and_any_button_picks_once()
    {
        var diary = new SceneObject().Add<Diary>();
        var menu = new SceneObject { Active = false }.Add<GenericMenuCustomButton>();
        List<StoredCall> Notes(string what) => [new(diary, nameof(Diary.Note), what)];
        menu.menuFieldData = [.. "abc".Select(name => new GenericMenuCustomButton.MenuFieldData { toActivateOnSelect = Notes($"{name}"), toActivateOnValidate = Notes($"{name}!") })];
        menu.toActivateOnAnyValidation = Notes("any");
        menu.Object.Active = true;
        GameLoop.RunFor(0.3);
        var window = new SceneObject().Add<Modal>();
        Tap(KeyCode.Right, KeyCode.Enter);                      // only the window gets these presses
        window.Enabled = false;
        Tap(KeyCode.Right, KeyCode.Right, KeyCode.Right, KeyCode.Left);
        Together((PlugPad(), (int)PadElement.West), (PlugPad("Second"), (int)PadElement.Start));
        Assert.Equal("a b c a c any c! ", diary.written);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_button_missing_on_this_platform_is_locked_or_hidden(bool stillDisplay)
    {
        var buttons = Enumerable.Range(0, 3).Select(_ => new SceneObject().Add<Button>()).ToArray();
        (buttons[1].navigation, buttons[1].up, buttons[1].down) = (NavigationKind.Explicit, buttons[0], buttons[2]);
        var rule = new SceneObject().Add<DisableButtonDependingOnPlatform>();
        rule.stillDisplay = stillDisplay;
        rule.disableOnThisPlatform = [new() { buttonToDisable = [buttons[1]], buttonToSelect = buttons[2] }, new() { platform = Platform.Switch, buttonToDisable = [buttons[0]] }];
        GameLoop.RunFrames(1);
        Assert.True(buttons[0].down == buttons[2] && buttons[2].up == buttons[0] && buttons[2].IsSelected && buttons[0].IsUsable && !buttons[1].IsUsable);
        Assert.Equal(stillDisplay, buttons[1].Object.Active);
    }

    [Theory]
    [InlineData(1920, 1080, 1280, 720)]
    [InlineData(1920, 1200, 1280, 800)]
    [InlineData(1500, 1000, 960, 640)]
    [InlineData(1600, 1200, 1024, 768)]
    public void A_canvas_is_drawn_for_the_shape_of_the_screen(int width, int height, float wide, float high)
    {
        (Screen.Width, Screen.Height) = (width, height);
        var scaler = new SceneObject().Add<CanvasScaler>();
        scaler.Object.Add<CanvasRatioChange>().targetCam = new SceneObject().Add<Camera>();
        GameLoop.RunFrames(1);
        Assert.Equal(new(wide, high), scaler.referenceSize);
    }

    [Theory]
    [InlineData(" FR-ca\0\0", "French")]
    [InlineData("zh-hant", "Chinese (Traditional)")]
    [InlineData("zh-tw", "Chinese (Simplified)")]
    [InlineData("nl", "English")]
    public void A_language_code_leads_to_a_language(string code, string language) =>
        Assert.Equal(language, MiscellaneousOptions.SystemLanguageToLanguageName(MiscellaneousOptions.GetSwitchSystemLanguage(code)));

    class Traveller : Behaviour
    {
        public LoadSceneActivable way;
        public string wentTo = "";

        public void Go() => wentTo += way.checkPointToLoad.scene;
    }

    [Fact]
    public void A_long_press_reveals_a_secret_level()
    {
        Button Made(string name, SceneObject menu = null) => new SceneObject(name, menu != null ? menu.Transform : null).Add<Button>();
        var menu = new SceneObject("Menu") { Active = false };
        var (first, last, hidden) = (Made("First", menu), Made("Last", menu), Made("Hidden"));
        last.up = first;
        var traveller = new SceneObject().Add<Traveller>();
        traveller.way = traveller.Object.Add<LoadSceneActivable>();
        hidden.onClick.Add(new(traveller, nameof(Traveller.Go)));
        var secret = menu.Add<SecretMenuCommand>();
        (secret.platform, secret.triggerButton, secret.secretButton, secret.secretButtonIsLevel) = (Platform.WindowsDesktop, ActionId.Select, true, true);
        (secret.hiddenButton, secret.referenceButton, secret.loadSceneComp, secret.bonusMap) = (hidden, last, traveller.Object, new() { destination = new() { scene = "Moon" } });
        menu.Active = true;
        Tap(KeyCode.Tab);
        Assert.False(hidden.Object.Active);
        Input.Keyboard.Press(KeyCode.Tab);
        GameLoop.RunFor(2);
        Assert.Equal([first.Transform, hidden.Transform, last.Transform], [.. menu.Transform]);
        Assert.True(first.down == hidden && last.up == hidden);
        hidden.Select();
        Tap(KeyCode.Enter);
        Assert.Equal("Moon", traveller.wentTo);
    }

    [Fact]
    public void The_stick_pushes_a_slider_only_while_it_is_selected()
    {
        var slider = new SceneObject().Add<Slider>();
        slider.step = 0;
        slider.Object.Add<JoystickSlider>();
        var other = new SceneObject().Add<Button>();
        (other.navigation, other.right) = (NavigationKind.Explicit, other);
        Selection.Reselect(other.Object);
        Input.Keyboard.Press(KeyCode.D);
        GameLoop.RunFrames(5);
        Selection.Reselect(slider.Object);
        GameLoop.RunFrames(3);
        Assert.Equal(0.3f, slider.Value, 0.01f);
    }
}
