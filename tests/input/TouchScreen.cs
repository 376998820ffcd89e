/// Fingers on the controls that a touch screen shows.
public class TouchScreen : GameTest
{
    readonly SceneObject canvas = null!;

    public TouchScreen()
    {
        (Screen.Width, Screen.Height) = (1000, 500);
        canvas = new SceneObject("Controls");
        canvas.Add<Canvas>();
    }

    T Control<T>(float x, float y) where T : TouchControl, new()
    {
        var control = new SceneObject("control", canvas.Transform).Add<T>();
        control.Box.AnchoredPosition = new(x, y);
        return control;
    }

    static void Finger(long id, float x, float y, bool touches = true)
    {
        Input.SetFinger(id, new(x, y), touches);
        GameLoop.RunFrame(0.02);
    }

    [Fact]
    public void AButtonPressesItsActionWhileTheFingerStays()
    {
        Control<TouchButton>(200, 0).element = (int)TouchElement.Jump;
        var player = Input.Player(0)!;
        Finger(1, 500, 250);
        Assert.False(player.Held(ActionId.Jump));
        Finger(2, 720, 240);
        Assert.True(player.Pressed(ActionId.Jump));
        Finger(2, 900, 240);
        Assert.True(player.Held(ActionId.Jump) && !player.Pressed(ActionId.Jump));
        Finger(2, 900, 240, false);
        Assert.True(player.Released(ActionId.Jump));
    }

    [Theory]
    [InlineData(SnapDirections.All, 0.6f, 0.2f)]
    [InlineData(SnapDirections.Eight, 0.6325f, 0)]
    public void TheStickPointsToItsFinger(SnapDirections snap, float x, float y)
    {
        var stick = Control<TouchStick>(-300, 0);
        stick.snapDirections = snap;
        Finger(1, 200, 250);
        Finger(1, 200 + 0.6f * stick.reach, 250 + 0.2f * stick.reach);
        Assert.Equal((x, y), (MathF.Round(stick.Value.X, 4), MathF.Round(stick.Value.Y, 4)));
        Assert.Equal(x, Input.Player(0)!.RawAxis(ActionId.Move_Horizontal), 1e-4);
    }

    [Fact]
    public void TheStickFollowsItsFingerAndComesBack()
    {
        var stick = Control<TouchStick>(-300, 0);
        int told = 0;
        stick.Released += () => told++;
        Finger(1, 200, 250);
        Finger(1, 400, 250);
        Assert.Equal(-300 + 200 - stick.reach, stick.Box.AnchoredPosition.X, 1e-3);
        stick.followTouchPosition = false;
        Finger(1, 500, 250);
        Assert.Equal(-300 + 200 - stick.reach, stick.Box.AnchoredPosition.X, 1e-3);
        Finger(1, 500, 250, false);
        Assert.Equal((-300, 1, default), (stick.Box.AnchoredPosition.X, told, stick.Value));
        Assert.Equal(0, Input.Player(0)!.Axis(ActionId.Move_Horizontal));
    }
}
