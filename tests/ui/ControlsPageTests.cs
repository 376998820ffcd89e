using static Hands;

/// Players choose what they play with, and what each button does.
public class ControlsPageTests : FlowTest
{
    static OptionTypeSelectionMenu Options => PlayerUI.Current.optionMenu.Get<OptionTypeSelectionMenu>();
    static OptionPCControlsMenu Menu => Options.controlsMenu;

    Pad pad;

    public ControlsPageTests()
    {
        pad = PlugPad();
        Boot();
        Open();
    }

    static void Open()
    {
        Tap(KeyCode.Up, KeyCode.Up, KeyCode.Enter);
        GameLoop.RunFor(0.3);
        Options.OpenControlsMenu();
        GameLoop.RunFor(0.3);
        Menu.ChangeControlType(OptionPCControlsMenu.Keyboard);
    }

    static KeyBindingElement Row(string term) => Array.Find([.. Menu.Object.GetAllBelow<KeyBindingElement>(true)], row => row.Name == term);

    static void Ask(string row)
    {
        Row(row).ChangeInput();
        GameLoop.RunFrames(2);
        Assert.True(Menu.chooseKeyDialog.Active);
    }

    static void Push(InputDevice device, int element, float level = 1)
    {
        device.Set(element, level);
        GameLoop.RunFrames(2);
        device.Set(element, 0);
        GameLoop.RunFor(0.2);
    }

    static void Leave()
    {
        Tap(KeyCode.Escape);
        GameLoop.RunFrames(2);
        Assert.False(Menu.Object.Active);
    }

    public static TheoryData<string, int, DeviceKind, int, float> Wishes => new()
    {
        { "Moves/Jump", ActionId.Jump, DeviceKind.Keyboard, (int)KeyCode.N, 1 },
        { "Moves/Attack", ActionId.Attack, DeviceKind.Mouse, (int)MouseElement.MiddleButton, 1 },
        { "Moves/Grab", ActionId.Grab, DeviceKind.Joystick, (int)PadElement.LeftStickButton, 1 },
        { "Moves/Dash", ActionId.DashButton, DeviceKind.Joystick, (int)PadElement.LeftTrigger, 1 },
        { "Keys/Left", ActionId.Move_Horizontal, DeviceKind.Joystick, (int)PadElement.RightStickX, -1 },
        { "Keys/Up", ActionId.Move_Vertical, DeviceKind.Keyboard, (int)KeyCode.LeftControl, 1 },
    };

    [Theory]
    [MemberData(nameof(Wishes))]
    public void Every_button_can_get_any_action_and_keeps_it_after_a_restart(string row, int action, DeviceKind kind, int element, float level)
    {
        if (kind == DeviceKind.Joystick) Menu.ChangeControlType(OptionPCControlsMenu.Pad);
        Ask(row);
        Push(Device(), element, level);
        if (Menu.chooseKeyDialog.Active) Push(Device(), element, level);            // the key already has another action: a second press gives it both actions
        Assert.False(Menu.chooseKeyDialog.Active);
        Check();
        Leave();
        Quit();
        pad = PlugPad();
        foreach (var map in new[] { DeviceKind.Keyboard, DeviceKind.Mouse, DeviceKind.Joystick }) Input.Players[0].ResetMap(map);
        Boot();
        Check();

        InputDevice Device() => kind switch { DeviceKind.Keyboard => Input.Keyboard, DeviceKind.Mouse => Input.Mouse, _ => pad };

        void Check()
        {
            Device().Set(element, level);
            GameLoop.RunFrames(2);
            Assert.True(Input.Players[0].Held(action));
            Device().Set(element, 0);
            GameLoop.RunFrames(2);
            Assert.False(Input.Players[0].Held(action));
        }
    }

    [Fact]
    public void Only_the_question_hears_buttons_and_a_used_one_must_be_pressed_twice()
    {
        Ask("Moves/Jump");
        Tap(KeyCode.Escape);
        GameLoop.RunFor(0.2);
        Assert.Equal((false, true, true), (Menu.chooseKeyDialog.Active, Menu.Object.Active, MenuInput.IsOn));

        Ask("Moves/Jump");
        GameLoop.RunFor(3.3);
        Assert.False(Menu.chooseKeyDialog.Active);

        var chosen = Selection.Current;
        Ask("Moves/Jump");
        Push(Input.Keyboard, (int)KeyCode.S);
        Assert.Equal((true, "Keys/Again", chosen), (Menu.chooseKeyDialog.Active, Menu.chooseKeyDialogText.Term, Selection.Current));
        Push(Input.Keyboard, (int)KeyCode.N);
        Assert.Equal((int)KeyCode.N, Input.Players[0].Map(DeviceKind.Keyboard).First(ActionId.Jump).Element);

        Ask("Keys/MenuBack");
        Push(Input.Keyboard, (int)KeyCode.Enter);
        Push(Input.Keyboard, (int)KeyCode.Enter);
        Assert.True(Menu.chooseKeyDialog.Active);                                   // still asking: Enter already confirms in menus, so it can't be the back key too
        GameLoop.RunFor(3.3);
        Menu.ResetButtonDown();
        Assert.Equal((int)KeyCode.Space, Input.Players[0].Map(DeviceKind.Keyboard).First(ActionId.Jump).Element);
    }

    [Fact]
    public void Another_model_of_pad_brings_its_own_signs()
    {
        PlugPad("Second", PadLabels.PlayStation);
        Menu.ChangeControlType(OptionPCControlsMenu.Pad);
        Assert.Equal("glyphs/pad-a", Sign());
        Menu.JoystickValueChanged(1);
        Assert.Equal(("glyphs/pad-cross", "Second"), (Sign(), Menu.joypadNameText.text));

        static string Sign() => Row("Moves/Jump").changeImgCmp.image.sprite.Name;
    }

    [Fact]
    public void The_second_player_can_choose_the_only_pad_and_keeps_it()
    {
        Menu.ChangeCurrentPlayer(1);
        Menu.ChangeControlType(OptionPCControlsMenu.Pad);
        Leave();
        Push(pad, (int)PadElement.West);
        Assert.Equal((Input.Players[1], Input.Players[0]), (pad.Owner, Input.Keyboard.Owner));
        Visit("Clearing");
        AwaitHeroes();
        Push(pad, (int)PadElement.South);
        Assert.True(PlayerNetSpawner.IsHardwareControllerActive(1));
    }

    [Fact]
    public void Looking_at_both_devices_leaves_one_to_a_friend()
    {
        Menu.ChangeControlType(OptionPCControlsMenu.Pad);
        Menu.ChangeControlType(OptionPCControlsMenu.Keyboard);
        Leave();
        Visit("Clearing");
        AwaitHeroes();
        pad.Press(PadElement.DpadRight);                                            // the friend presses a button before the first player presses a key
        HoldDown(KeyCode.D, 0.3f);
        pad.Release(PadElement.DpadRight);
        Tap(pad, PadElement.South);
        Assert.Equal((Input.Players[0], Input.Players[1], true), (Input.Keyboard.Owner, pad.Owner, PlayerNetSpawner.IsHardwareControllerActive(1)));
    }

    [Fact]
    public void The_first_player_always_has_something_to_play_with()
    {
        Assert.False(Menu.noControllerButton.Object.Active);
        Input.Players[0].RemoveDevice(pad);
        Menu.ChangeCurrentPlayer(1);                                                // the second player is given the free pad
        Assert.Equal((Input.Players[1], true), (pad.Owner, Menu.noControllerButton.Object.Active));
        Menu.ChangeControlType(OptionPCControlsMenu.Keyboard);
        Assert.Equal(Input.Players[0], Input.Keyboard.Owner);
        Menu.ChangeControlType(OptionPCControlsMenu.NoController);
        Assert.Equal((null, true), (pad.Owner, Menu.noControllerAssignedPanel.Active));
        Push(pad, (int)PadElement.South);
        Assert.Equal(Input.Players[2], pad.Owner);                                  // the pad goes to the next player, because this one chose to have none
        Menu.ChangeCurrentPlayer(0);
        Menu.JoystickValueChanged(0);
        Menu.ChangeCurrentPlayer(2);
        Menu.ChangeControlType(OptionPCControlsMenu.Keyboard);
        Assert.Equal((Input.Players[0], Input.Players[2]), (pad.Owner, Input.Keyboard.Owner));
        Leave();
        Input.Plug(new Pad("Second"));
        Input.Plug(new Pad("Third"));
        GameLoop.RunFor(1);
        Assert.Equal(Input.Players[2], Input.Keyboard.Owner);                       // the player who chose the keyboard keeps it, although there are new pads
    }
}
