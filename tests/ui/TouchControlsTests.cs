using static Hands;

/// Players arrange the touch buttons, and see the ones that they can use now.
public class TouchControlsTests : FlowTest
{
    static PlayerUI Hud => PlayerUI.Current;
    static CustomizableTouchManager Page => Hud.customizableTouchManager;
    static CustomizableTouchElement Element(string name) => Array.Find(Page.customizableElements, link => link.customTouchElement.Name == name).customTouchElement;
    static Vector2 Place(string name) => Element(name).elementRect.AnchoredPosition;
    static SceneObject Shown(string name) => Hud.mobilePlayableCharacterControlUI.Transform.Find("Place of " + name).Object;

    void Arrange()
    {
        Tap(KeyCode.Up, KeyCode.Up, KeyCode.Enter);
        GameLoop.RunFor(0.3);
        Hud.optionMenu.Get<OptionTypeSelectionMenu>().OpenCustomizableTouchMenu();
        GameLoop.RunFor(0.3);
    }

    static void Leave(KeyCode answer)
    {
        Tap(KeyCode.Escape);
        GameLoop.RunFor(0.3);
        Tap(answer);
        GameLoop.RunFor(0.3);
        Assert.False(Page.Object.ActiveInHierarchy);
    }

    // Moves two fingers from one distance to another, in pixels.
    static void Pinch(Vector2 middle, float from, float to)
    {
        foreach (var (apart, touch) in new[] { (from, true), (to, true), (to, false) })
        {
            foreach (int side in new[] { -1, 1 }) Input.SetFinger(side, middle + new Vector2(side * apart / 2, 0), touch);
            GameLoop.RunFrames(2);
        }
    }

    [Fact]
    public void ButtonsCanBeMovedResizedAndSaved()
    {
        Boot();
        Arrange();
        var (first, jump) = (Place("jump"), On(Element("jump")));
        Stroke(true, jump, jump - new Vector2(90, -60));
        float scale = Page.mainCanvas.Width / Screen.Width;
        var moved = first + new Vector2(-90, 60) * scale;
        Assert.InRange(Vector2.Distance(Place("jump"), moved), 0, 0.5f);
        Pinch(On(Element("jump")), 60, 900);                    // refused: a button this large would reach under the sheet of paper in the middle of the page
        Assert.Equal(124, Element("jump").touchRegion.Width);
        Pinch(On(Element("jump")), 60, 200);
        Assert.InRange(Element("jump").touchRegion.Width, 190, 350);
        Pinch(On(Element("jump")), 600, 20);
        Assert.Equal(Element("jump").minSize, Element("jump").touchRegion.Width);
        Leave(KeyCode.Enter);
        Assert.Equal((Place("jump"), Element("jump").minSize), (Shown("jump").Get<CanvasRect>().AnchoredPosition, Shown("jump").Get<CanvasRect>().Width));
        Quit();

        Boot();
        Assert.InRange(Vector2.Distance(Place("jump"), moved), 0, 0.5f);
        Arrange();
        Stroke(true, On(Element("ring")), new Vector2(Screen.Width, Screen.Height) / 2);        // the ring stops beside the settings in the middle, which must stay free
        Assert.InRange(Place("ring").X, 150, 330);
        Tap(KeyCode.Escape);
        GameLoop.RunFor(0.3);
        Tap(KeyCode.Backspace);
        Assert.Equal(new(150), Place("ring"));
        Assert.InRange(Vector2.Distance(Place("jump"), moved), 0, 0.5f);
    }

    [Fact]
    public void ButtonsOffScreenAreMovedInAndDamagedPlacesIgnored()
    {
        Boot();
        var kept = SaveManager.GetSavedData().optionsGameValues.customTouchControllerInfo;
        kept.AddRange([new() { xPos = -4000, yPos = 200, size = 180 }, new() { xPos = float.NaN, yPos = 0, size = 100 }]);
        var attack = Place("attack");
        Page.LoadElementValuesFromSave();
        Assert.Equal((90, attack), (Place("ring").X, Place("attack")));
    }

    [Fact]
    public void OnlyUsableButtonsAreShown()
    {
        Boot();
        EnterOrchard();
        AwaitHeroes();
        GameLoop.RunFor(0.5);
        Assert.False(Hud.mobilePlayableCharacterControlUI.Active);
        GameOption.TouchControls = true;
        GameLoop.RunFor(0.2);
        var hands = Hud.mobilePlayableCharacterControlUI.Get<MobileSpecialInputHandler>();
        Assert.Equal((true, false, false, true), (hands.dashButton.Active, hands.grabButton.Active, hands.howlButton.Active, hands.joystick.followTouchPosition));
        MobileSpecialInputHandler.currentControllableType = ControllableType.BigBug;
        (MobileSpecialInputHandler.waitingForGrabInput, MobileSpecialInputHandler.aimMode) = (true, MobileInputParam.OverrideStickParam.ActionType.GrabAim);
        GameLoop.RunFrames(2);
        Assert.Equal((false, true, true, false), (hands.dashButton.Active, hands.grabButton.Active, hands.bigbugProjectile.Active, hands.joystick.followTouchPosition));

        MobileSpecialInputHandler.waitingForGrabInput = false;
        MobileSpecialInputHandler.currentControllableType = ControllableType.Wolf;
        GameLoop.RunFrames(2);
        Assert.Equal((true, true, false), (hands.dashButton.Active, hands.spearButton.Active, hands.bigbugProjectile.Active));

        MobileSpecialInputHandler.ResetSpecialValues();
        MobileSpecialInputHandler.DesactivateButton(ButtonToActivateType.Dash);
        GameLoop.RunFrames(2);
        Assert.False(hands.dashButton.Active);
        MobileSpecialInputHandler.ActivateButton(ButtonToActivateType.Dash);
        GameLoop.RunFrames(2);
        Assert.True(hands.dashButton.Active && MobileSpecialInputHandler.buttonToSave.Contains(ButtonToActivateType.Dash));
    }

    /// Keys take the buttons away, and the next touch brings them back. A friend's pad first belongs to the lone player.
    [Fact]
    public void PlayersWithFingersKeepTheirButtonsTakeAnyHeroAndAreJoined()
    {
        static int Hero() => PlayerNetSpawner.SpawnedPlayers[0].UniquePlayerPrefabID;
        static void Touch(string name)
        {
            Stroke(true, On(Array.Find(Scenes.FindAll<TouchButton>(), button => button.Name == name)));
            GameLoop.RunFor(0.3);
        }

        Boot();
        EnterOrchard();
        AwaitHeroes();
        GameLoop.RunFor(0.5);
        foreach (bool byFinger in new[] { true, false, true })
        {
            if (byFinger) Stroke(true, new Vector2(700, 300));
            else Tap(KeyCode.D);
            GameLoop.RunFor(0.3);
            Assert.Equal(byFinger, Hud.mobilePlayableCharacterControlUI.Active);
        }
        InputVisual.GetGlyph(out var glyph, Input.Players[0], ActionId.Attack, false, InputVisual.GlyphEntry.GlyphType.Normal);
        Assert.Equal("touch/attack", glyph.img.Name);

        Stroke(true, On(Hud.playerUIData[2].switchCharacterButton));
        GameLoop.RunFor(1);
        Assert.Equal(2, Hero());
        PlayerNetSpawner.SpawnedPlayers[0].HealthManager.SetLifeRatioTo(0);
        GameLoop.RunFor(4);
        Touch("jump");
        GameLoop.RunFor(3);
        Assert.Equal(0, Hero());
        PlayerNetSpawner.SpawnedPlayers[0].HealthManager.SetLifeRatioTo(0);
        GameLoop.RunFor(4);
        Stroke(true, On(Hud.playerUIData[1].portrait));                         // close to the lantern of the beaten hero, who has no label
        GameLoop.RunFor(3);
        Assert.Equal(1, Hero());

        var pad = new Pad("a friend's");
        Input.Plug(pad);
        Input.SetFinger(9, On(Scenes.FindFirst<TouchStick>()), true);
        GameLoop.RunFor(0.2);
        Tap(pad, PadElement.South);
        Input.SetFinger(9, default, false);
        GameLoop.RunFor(0.3);
        Assert.Equal((1, true), (pad.Owner.Id, Hud.mobilePlayableCharacterControlUI.Active));
    }

    /// Levers, bells and beaten bosses ask for the button to lift things, though there is nothing to lift, and small heroes hum without a full gauge.
    [Fact]
    public void FingersGetEachButtonThatTheWayNeedsAndNothingCoversIt()
    {
        static TouchButton[] Buttons() => [.. Scenes.FindAll<TouchButton>().Where(static button => button.Object.ActiveInHierarchy)];
        static bool Press(string name)
        {
            GameLoop.RunFor(0.4);
            var button = Array.Find(Buttons(), button => button.Name == name);
            if (button != null) Stroke(true, On(button));
            return button != null;
        }

        Boot();
        EnterOrchard();
        Visit("Bench-1");
        AwaitHeroes();
        GameOption.TouchControls = true;
        Assert.False(Press("grab") || Press("power"));
        int pulled = 0;
        EventManager.SendMessage(new InputNeededFromEveryOne_Parameters { actionNeeded = ActionId.Grab, numberOfInputsNeeded = 2, maxTimeToReact = 9, toRunIfSuccess = () => pulled++ }, CustomMessage.InputFromEveryOneNeeded);
        Assert.True(Press("grab"));
        Stroke(true, On(Hud.playerUIData[2].switchCharacterButton));            // the next hero is asked, too
        GameLoop.RunFor(1);
        Assert.True(Press("grab"));
        Assert.Equal((false, 1), (Press("grab"), pulled));

        var lever = Scenes.FindFirst<InputSwitchCondition>();
        lever.ConditionChangedEvent += (_, _, _) => pulled++;
        PlayerNetSpawner.SpawnedPlayers[0].SetPosition(lever.Transform.Position.Flat().WithZ(0));
        Assert.Equal((true, 2), (Press("grab"), pulled));

        var small = new SceneObject("Small") { Active = false };
        var rule = small.Add<SpecialRuleHolder>();
        (rule.rule, rule.parameters) = (SpecialRules.RuleType.PlayerSubtype, Brondelix.Content.RuleValues.Of(PlayerSubType.Child));
        small.Active = true;
        Assert.True(Press("power"));
        small.Active = false;
        Assert.False(Press("power"));

        PlayerNetSpawner.SpawnedPlayers[0].HealthManager.SetLifeRatioTo(0);
        GameLoop.RunFor(0.5);
        Hud.mobileSkipWindowButton.Active = true;
        GameLoop.RunFor(1);
        Assert.True(Hud.mobileSkipWindowButton.Active);
        Assert.All(Buttons(), static button => Assert.DoesNotContain(Hud.mobileSkipWindowButton.GetAllBelow<Button>(), offer => offer.Box.Contains(On(button))));
    }

    [Fact]
    public void AnIdleMouseIsHidden()
    {
        Boot();
        Input.Mouse.Position = new(300, 300);
        GameLoop.RunFrames(2);
        Assert.True(Input.Mouse.IsCursorVisible);
        GameLoop.RunFor(1.2);
        Assert.False(Input.Mouse.IsCursorVisible);
    }

    [Fact]
    public void TheMouseCanBeAFinger()
    {
        Boot();
        GameOption.MouseActsAsFinger = true;
        Input.Mouse.Position = new(300, 300);
        Input.Mouse.Press((int)MouseElement.LeftButton);
        GameLoop.RunFrames(2);
        Assert.Equal((1, false), (Input.Touches.Count, Input.Players[0].Held(ActionId.Attack)));
        Input.Mouse.Release((int)MouseElement.LeftButton);
        GameLoop.RunFrames(2);
        Input.Mouse.TurnWheel(1);
        GameLoop.RunFrames(2);
        Assert.Equal(2, Input.Touches.Count);
        GameLoop.RunFrames(4);
        Assert.Empty(Input.Touches);
    }
}
