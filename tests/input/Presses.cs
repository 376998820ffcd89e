/// Every press and every release reaches one frame and one physics step, whether frames are shorter or longer than steps.
public class Presses : GameTest
{
    const double Step = 0.02;

    class Reader : Behaviour
    {
        public List<string> frames = new(), steps = new();
        public int pictures;
        public override void OnBeforeDraw() => pictures++;
        public override void OnFrame() => frames.Add(What());
        public override void OnPhysicsStep() => steps.Add(What());

        static string What()
        {
            var player = Input.Player(0)!;
            return (player.Pressed(ActionId.Jump) ? "down " : "") + (player.Held(ActionId.Jump) ? "held " : "") + (player.Released(ActionId.Jump) ? "up" : "");
        }
    }

    readonly Reader reader;

    public Presses() => reader = new SceneObject("reader").Add<Reader>();

    static int Count(List<string> heard, string edge) => heard.Count(each => each.Contains(edge));

    [Theory]
    [InlineData(0.004, 20)]      // five frames a step
    [InlineData(0.02, 8)]        // one step a frame
    [InlineData(0.07, 6)]        // three and a half steps a frame
    public void APressReachesOneFrameAndOneStep(double frame, int frames)
    {
        GameLoop.RunFrame(Step);
        Input.Keyboard.Press(KeyCode.Space);
        GameLoop.RunFrames(frames, frame);
        Input.Keyboard.Release(KeyCode.Space);
        GameLoop.RunFrames(frames, frame);
        foreach (var heard in new[] { reader.frames, reader.steps })
        {
            Assert.Equal(1, Count(heard, "down"));
            Assert.Equal(1, Count(heard, "up"));
        }
    }

    [Fact]
    public void AStepAnswersAPressWithinTwoFrames()
    {
        for (int i = 0; i < 10; i++)
        {
            GameLoop.RunFrames(4 + i % 3, 1 / 60.0);
            reader.steps.Clear();
            Input.Keyboard.Press(KeyCode.Space);
            GameLoop.RunFrames(2, 1 / 60.0);
            Assert.Equal(1, Count(reader.steps, "down"));
            Input.Keyboard.Release(KeyCode.Space);
        }
    }

    [Fact]
    public void ATapBetweenTwoFramesIsSeen()
    {
        Input.Keyboard.Press(KeyCode.Space);
        Input.Keyboard.Release(KeyCode.Space);
        GameLoop.RunFrames(3);
        Assert.Equal(["down held ", "up", ""], reader.frames);
        Assert.Equal(reader.frames, reader.steps);
    }

    [Theory]
    [InlineData(60, 1)]
    [InlineData(50, 1)]
    [InlineData(45, 2)]
    [InlineData(30, 2)]
    [InlineData(20, 3)]
    [InlineData(3, 5)]           // at most 0.1 seconds are played for one image; the rest is skipped
    public void SlowDrawingPlaysSeveralFramesAndOneSeesTheTap(int pictures, int frames)
    {
        reader.Object.Add<Camera>();
        Input.Keyboard.Press(KeyCode.Space);
        Input.Keyboard.Release(KeyCode.Space);
        for (int i = 0; i < 4; i++) GameLoop.Play(1.0 / pictures);
        Assert.Equal((4, 4 * frames), (reader.pictures, reader.frames.Count));
        foreach (var heard in new[] { reader.frames, reader.steps })
            Assert.Equal((1, 1), (Count(heard, "down"), Count(heard, "up")));
    }

    [Fact]
    public void SlowDrawingSharesAFingersMovementAmongFrames()
    {
        var seen = new List<(TouchPhase, float)>();
        new SceneObject().Add<Diary>().acts["frame"] = () => seen.Add((Input.Touches[0].Phase, Input.Touches[0].Movement.X));
        foreach (float x in new[] { 100, 140, 140 })
        {
            Input.SetFinger(1, new(x, 100), true);
            GameLoop.Play(1 / 30.0);
        }
        Assert.Equal([(TouchPhase.Began, 0), (TouchPhase.Stationary, 0), (TouchPhase.Moved, 20), (TouchPhase.Moved, 20), (TouchPhase.Stationary, 0), (TouchPhase.Stationary, 0)], seen);
    }

    [Fact]
    public void APressWhileTimeIsStoppedReachesNoStep()
    {
        GameLoop.RunFor(1);
        (reader.frames, reader.steps) = ([], []);
        Clock.Scale = 0;
        Input.Keyboard.Press(KeyCode.Space);
        GameLoop.RunFrames(2);
        Clock.Scale = 1;
        GameLoop.RunFrames(2);
        Assert.Equal(1, Count(reader.frames, "down"));
        Assert.Equal(["held ", "held "], reader.steps);
    }

    [Fact]
    public void ShortAndLongPresses()
    {
        var player = Input.Player(0)!;
        Input.Keyboard.Press(KeyCode.E);
        GameLoop.RunFor(0.2);
        Assert.False(player.LongHeld(ActionId.Change_Player));
        Input.Keyboard.Release(KeyCode.E);
        GameLoop.RunFrame(Step);
        Assert.True(player.ShortPressed(ActionId.Change_Player));

        Input.Keyboard.Press(KeyCode.E);
        int reached = 0;
        for (int i = 0; i < 100; i++)
        {
            GameLoop.RunFrame(Step);
            if (player.LongPressed(ActionId.Change_Player)) reached++;
        }
        Assert.Equal(1, reached);
        Assert.True(player.LongHeld(ActionId.Change_Player));
        Assert.False(player.HeldFor(ActionId.Change_Player, 2));
        GameLoop.RunFrames(2);
        Assert.True(player.HeldFor(ActionId.Change_Player, 2));
        Input.Keyboard.Release(KeyCode.E);
        GameLoop.RunFrame(Step);
        Assert.False(player.ShortPressed(ActionId.Change_Player));
    }
}
