/// Players change what their keys and buttons do, and the game remembers it.
public class Rebinding : PlayTest
{
    readonly InputPlayer player = Input.Player(0)!;

    bool Does(KeyCode key, int action)
    {
        Input.Keyboard.Press(key);
        GameLoop.RunFrame(0.02);
        bool does = player.Pressed(action);
        Input.Keyboard.Release(key);
        GameLoop.RunFrame(0.02);
        return does;
    }

    [Fact]
    public void TheNextKeyTakesTheAction()
    {
        var listener = new BindingListener(player);
        int stopped = 0;
        listener.Stopped += () => stopped++;
        listener.Listen(DeviceKind.Keyboard, ActionId.Jump, replaces: player.Map(DeviceKind.Keyboard).First(ActionId.Jump));
        GameLoop.RunFor(1);
        Tap(KeyCode.N, then: 0.05);
        Assert.Equal((1, true, false), (stopped, Does(KeyCode.N, ActionId.Jump), Does(KeyCode.Space, ActionId.Jump)));

        listener.AllowsClash = (_, _) => false;
        listener.Listen(DeviceKind.Keyboard, ActionId.Grab);
        Tap(KeyCode.N, then: 0.05);
        Assert.Equal((2, false), (stopped, Does(KeyCode.N, ActionId.Grab)));

        listener.Listen(DeviceKind.Keyboard, ActionId.Grab);
        GameLoop.RunFor(3.1);
        Assert.Equal((3, false), (stopped, listener.IsListening));
    }

    [Fact]
    public void HalfAStickBecomesHalfAnAxis()
    {
        var pad = new Pad("Pad");
        Input.Plug(pad);
        player.Map(DeviceKind.Joystick).Bindings.Clear();
        new BindingListener(player).Listen(DeviceKind.Joystick, ActionId.Move_Horizontal, AxisPole.Negative);
        pad.Set(PadElement.RightStickY, -1);
        GameLoop.RunFrames(2);
        Assert.Equal(-1, player.Axis(ActionId.Move_Horizontal));
        pad.Set(PadElement.RightStickY, 1);
        GameLoop.RunFrame(0.02);
        Assert.Equal(0, player.Axis(ActionId.Move_Horizontal));
    }

    [Fact]
    public void ControlsAreKept()
    {
        player.Map(DeviceKind.Keyboard).Bindings.Insert(0, new(ActionId.Attack, (int)KeyCode.B));
        Input.Player(2)!.AddDevice(Input.Keyboard);
        ControlsFile.Save();
        player.ResetMap(DeviceKind.Keyboard);
        player.AddDevice(Input.Keyboard);
        Assert.True(ControlsFile.Load());
        Assert.True(Input.Player(2)!.HasKeyboard && !player.HasKeyboard);
        player.AddDevice(Input.Keyboard);
        Assert.True(Does(KeyCode.B, ActionId.Attack));
    }

    [Theory]
    [InlineData("nonsense")]
    [InlineData("null")]
    [InlineData("[null]")]
    [InlineData("""[{"Id":0,"Devices":[],"Maps":{"Keyboard":null}}]""")]
    [InlineData("""[{"Id":0,"Devices":[],"Maps":{"Keyboard":[null]}}]""")]
    [InlineData("""[{"Id":0,"Devices":[]}]""")]
    [InlineData("""[{"Id":0,"Id":0,"Maps":{"Keyboard":[]}}]""")]
    public void ADamagedFileChangesNothing(string content)
    {
        File.WriteAllText(Path.Combine(Folders.Data, "controls.json"), content);
        Assert.False(ControlsFile.Load());
        Assert.True(Does(KeyCode.J, ActionId.Attack));
    }

    [Theory]
    [InlineData("""{"Action":2,"Element":"N"}"""), InlineData("""{"Action":2,"Element":9999,"Pole":0,"Range":0}"""), InlineData("7")]
    public void ADamagedPartLeavesTheOthersAlone(string jump)
    {
        File.WriteAllText(Path.Combine(Folders.Data, "controls.json"),
            $$$"""[{"Id":0,"Devices":5,"Maps":{"Mouse":[null],"Keyboard":[{"Action":4,"Element":{{{(int)KeyCode.B}}},"Pole":0,"Range":0},{{{jump}}}]}},"player"]""");
        Assert.True(ControlsFile.Load());
        Assert.Equal((true, false, true), (Does(KeyCode.B, ActionId.Attack), Does(KeyCode.J, ActionId.Attack), Does(KeyCode.Space, ActionId.Jump)));
        Assert.NotEmpty(player.Map(DeviceKind.Mouse).Bindings);
    }

    [Fact]
    public void ActionsMissingInTheFileKeepTheirDefaultKeys()
    {
        File.WriteAllText(Path.Combine(Folders.Data, "controls.json"), $$$"""[{"Id":0,"Maps":{"Keyboard":[{"Action":{{{ActionId.Jump}}},"Element":{{{(int)KeyCode.Z}}},"Pole":0,"Range":0}]}}]""");
        Assert.True(ControlsFile.Load());
        Assert.Equal((true, false, true), (Does(KeyCode.Z, ActionId.Jump), Does(KeyCode.Space, ActionId.Jump), Does(KeyCode.L, ActionId.Grab)));
        Assert.Equal((false, false), (Does(KeyCode.Z, ActionId.Zoom), Does(KeyCode.J, ActionId.Attack)));        // Z jumps now, so it can't zoom; attacks have a mouse button, so they don't get J
    }

    [Fact]
    public void RebindingOneDirectionLeavesTheOtherOnTheStick()
    {
        var pad = new Pad("Pad");
        Input.Plug(pad);
        var map = player.Map(DeviceKind.Joystick);
        new BindingListener(player).Listen(DeviceKind.Joystick, ActionId.Move_Horizontal, replaces: map.First(ActionId.Move_Horizontal, AxisPole.Positive));
        pad.Set(PadElement.RightTrigger, 1);
        GameLoop.RunFrames(2);
        Assert.Equal(1, player.Axis(ActionId.Move_Horizontal));
        pad.Set(PadElement.RightTrigger, 0);
        pad.Set(PadElement.LeftStickX, -1);
        GameLoop.RunFrames(2);
        Assert.Equal(-1, player.Axis(ActionId.Move_Horizontal));
        pad.Set(PadElement.LeftStickX, 1);
        GameLoop.RunFrames(2);
        Assert.Equal(0, player.Axis(ActionId.Move_Horizontal));
    }
}
