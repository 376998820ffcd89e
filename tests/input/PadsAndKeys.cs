/// Pads come and go, and each player keeps what is theirs.
public class PadsAndKeys : GameTest
{
    static Pad Plugged(string name)
    {
        var pad = new Pad(name);
        Input.Plug(pad);
        return pad;
    }

    static InputPlayer Player(int id) => Input.Player(id)!;

    [Fact]
    public void ReturningPadKeepsItsNumberAndOwner()
    {
        Pad first = Plugged("First"), second = Plugged("Second");
        second.Set(PadElement.LeftStickX, 1);
        GameLoop.RunFrame(0.02);
        Assert.Equal(1, Player(1).Axis(ActionId.Move_Horizontal));

        string report = "";
        Input.PadDisconnected += pad => report = $"{pad.Id} of {pad.Owner?.Id}, {Input.Pads.Count} left";
        Input.Unplug(second);
        Assert.Equal("1 of 1, 1 left", report);
        Assert.Empty(Player(1).Pads);
        GameLoop.RunFrame(0.02);
        Assert.Equal(0, Player(1).Axis(ActionId.Move_Horizontal));

        Input.Unplug(first);
        var third = Plugged("Third");
        var back = Plugged("Second");
        Assert.Equal((1, Player(1)), (back.Id, back.Owner));
        Assert.Equal((2, Player(0)), (third.Id, third.Owner));
    }

    [Fact]
    public void KeyboardBelongsToOnePlayer()
    {
        Player(2).AddDevice(Input.Keyboard);
        Assert.Equal([2], Input.Players.Where(player => player.HasKeyboard).Select(player => player.Id));
        Input.Keyboard.Press(KeyCode.A);
        Input.Mouse.Press((int)MouseElement.LeftButton);
        GameLoop.RunFrame(0.02);
        Assert.Equal((0, -1), (Player(0).Axis(ActionId.Move_Horizontal), Player(2).Axis("Move Horizontal")));
        Assert.True(Player(2).Pressed(ActionId.Attack));
    }

    [Fact]
    public void AKeyboardThatComesBackCountsBeforeUnusedTouchControls()
    {
        Player(2).AddDevice(Input.Keyboard);
        Player(0).AddDevice(Input.Keyboard);
        Assert.Same(Input.Keyboard, Player(0).LastDevice);
    }

    [Fact]
    public void AFifthPadReplacesALostOne()
    {
        Pad[] pads = [.. Enumerable.Range(1, 5).Select(number => Plugged("Pad " + number))];
        Assert.Null(pads[4].Owner);
        Input.Unplug(pads[1]);
        pads[4].Press(PadElement.South);
        GameLoop.RunFrames(1);
        Assert.True(Input.Player(1).Pressed(ActionId.Jump));
    }

    [Theory]
    [InlineData(0.1f, 0)]
    [InlineData(-0.29f, 0)]
    [InlineData(0.55f, 0.5f)]
    [InlineData(-0.8f, -1)]
    public void SticksRestInTheirDeadZone(float pushed, float axis)
    {
        Plugged("Pad").Set(PadElement.RightStickX, pushed);
        GameLoop.RunFrame(0.02);
        Assert.Equal(axis, Player(0).Axis(ActionId.Dash), 1e-4);
        Assert.Equal(pushed, Player(0).RawAxis(ActionId.Dash));
    }

    [Fact]
    public void LastUsedDeviceIsKnown()
    {
        var pad = Plugged("Pad");
        Assert.Equal(DeviceKind.Keyboard, Player(0).LastDevice!.Kind);
        pad.Press(PadElement.South);
        GameLoop.RunFrame(0.02);
        pad.Release(PadElement.South);
        Input.Mouse.Position += new Vector2(40, 0);                     // somebody bumps into the table
        GameLoop.RunFrames(2);
        Assert.Same(pad, Player(0).LastDevice);
    }

    [Fact]
    public void BindingsNameTheButtonOfEachAction()
    {
        var keys = Player(0).Map(DeviceKind.Keyboard);
        Assert.Equal("A", Input.Keyboard.ElementName(keys.First(ActionId.Move_Horizontal, AxisPole.Negative)!.Element));
        var pad = Plugged("Pad");
        Assert.Equal("X", pad.ElementName(Player(0).Map(DeviceKind.Joystick).First(ActionId.Attack)!.Element));
        Assert.DoesNotContain(keys.Bindings, binding => binding.Element == (int)KeyCode.Escape);
    }

    [Theory]
    [InlineData(false, TouchPhase.Ended)]
    [InlineData(true, TouchPhase.Cancelled)]
    public void AFingersTapHasABeginningAndAnEnd(bool cancelled, TouchPhase end)
    {
        Input.SetFinger(7, new(10, 20), true);
        Input.SetFinger(7, new(12, 20), false, cancelled);
        GameLoop.RunFrame(0.02);
        Assert.Equal(TouchPhase.Began, Assert.Single(Input.Touches).Phase);
        GameLoop.RunFrame(0.02);
        Assert.Equal(end, Assert.Single(Input.Touches).Phase);
        GameLoop.RunFrame(0.02);
        Assert.Empty(Input.Touches);
    }

    [Fact]
    public void ReadingAllocatesNothing()
    {
        var pad = Plugged("Pad");
        Play();
        Assert.Equal(0, Allocated.By(Play));

        void Play()
        {
            for (int i = 0; i < 100; i++)
            {
                pad.Set(PadElement.South, i % 2);
                GameLoop.RunFrame(0.02);
                Player(0).PressedAny();
            }
        }
    }
}
