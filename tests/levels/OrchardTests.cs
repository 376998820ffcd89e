/// The first level, played from its start to the porch.
public class OrchardTests : GameTest
{
    const double Frame = 1 / 60.0;

    // Over the hollow, up the steps, across on the ferry, up between log and cliff, and gliding home.
    const string Recorded = "D:0.52-6.48 Space:3.50-4.00 Space:4.97-5.31 Space:5.71-6.04 D:12.47-12.86 D:15.74-17.96 Space:17.24-17.63 Space:17.82-18.16 A:17.97-18.38 Space:18.33-18.72 D:18.38-23.04 Space:19.65-20.04 Space:20.20-21.92";

    static bool IsAtPorch => PlayerNetSpawner.SpawnedPlayers is [_, ..] heroes && heroes.TrueForAll(hero => hero.GetPosition().X > 310);
    static PlayerControllerCustom Hero => Scenes.FindFirst<PlayerControllerCustom>();

    static List<Vector2> Play(string presses)
    {
        App.Reset();
        Clock.IsStepped = true;
        Scenes.Load("Orchard");
        var way = new List<Vector2>();
        for (var hands = new Brondelix.Desktop.Presses(presses); !IsAtPorch && Clock.UnscaledNow < 40;)
        {
            hands.Play(Clock.UnscaledNow);
            GameLoop.Frame(Frame);
            if (Hero != null) way.Add(Hero.GetRigidPosition());
        }
        return way;
    }

    [Fact]
    public void TheSamePressesLeadHomeTheSameWayEveryTime()
    {
        var way = Play(Recorded);
        Assert.True(IsAtPorch, $"{way[^1]}");
        Assert.Equal(way, Play(Recorded));
    }

    /// No place holds anybody, whoever he plays and however little he knows.
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void RunningAndJumpingIsEnough(int hero)
    {
        PlayerNetSpawner.hardwareController[0].playerprefabIndex = hero;
        Scenes.Load("Orchard");
        GameLoop.RunFor(0.5);
        Input.Keyboard.Press(KeyCode.D);
        for (int i = 0; i < 120 && !IsAtPorch; i++)
        {
            Input.Keyboard.Press(KeyCode.Space);
            GameLoop.RunFor(0.4);
            Input.Keyboard.Release(KeyCode.Space);
            GameLoop.RunFor(0.2 + 0.05 * (i % 5));
        }
        Assert.True(IsAtPorch, Hero != null ? $"{Hero.GetRigidPosition()}" : "");
    }

    /// Out of the hollow, the gap and the valley, to both sides.
    [Theory]
    [InlineData(67, -5, 76, KeyCode.D)]
    [InlineData(67, -5, 58, KeyCode.A)]
    [InlineData(146, -4, 168, KeyCode.D)]
    [InlineData(146, -4, 124, KeyCode.A)]
    [InlineData(262, 1, 296, KeyCode.D)]
    [InlineData(262, 1, 228, KeyCode.A)]
    public void WhoFallsClimbsOut(float x, float y, float outside, KeyCode way)
    {
        Scenes.Load("Orchard");
        GameLoop.RunFor(0.5);
        Hero.SetPosition(new(x, y - 15.5f, 0));
        Input.Keyboard.Press(way);
        bool IsOut() => way == KeyCode.D ? Hero.GetRigidPosition().X > outside : Hero.GetRigidPosition().X < outside;
        for (int i = 0; i < 25 && !IsOut(); i++)
        {
            Input.Keyboard.Press(KeyCode.Space);
            GameLoop.RunFor(0.4);
            Input.Keyboard.Release(KeyCode.Space);
            GameLoop.RunFor(0.3);
        }
        Assert.True(IsOut(), $"{Hero.GetRigidPosition()}");
    }

    /// Three pads and the keyboard.
    [Fact]
    public void FourCrossTogetherAndStayInView()
    {
        const int beat = 42, held = 22;         // frames of a jump
        Scenes.Load("Orchard");
        Pad[] pads = [new("one"), new("two"), new("three")];
        foreach (var pad in pads) Input.Plug(pad);
        GameLoop.RunFor(0.3);
        Input.Keyboard.Press(KeyCode.D);
        foreach (var pad in pads) pad.Press(PadElement.DpadRight);

        int unseen = 0, frame = 0;
        float jerk = 0;
        Vector3 place = Camera.Main.Transform.Position, way = default;
        for (; frame < 40 * 60 && !IsAtPorch; frame++)
        {
            for (int i = 0; i < pads.Length; i++)
                if ((frame + 7 * i) % (beat + 3 * i) < held) pads[i].Press(PadElement.South);
                else pads[i].Release(PadElement.South);
            if (frame % beat < held) Input.Keyboard.Press(KeyCode.Space);
            else Input.Keyboard.Release(KeyCode.Space);
            GameLoop.Frame(Frame);

            var view = Camera.Main;
            foreach (var hero in PlayerNetSpawner.SpawnedPlayers)
                if (view.WorldToView(hero.GetPosition()) is not { X: > 0 and < 1, Y: > 0 and < 1 }) unseen++;
            if (frame > 0) jerk = MathF.Max(jerk, (view.Transform.Position - place - way).Length());
            (way, place) = (view.Transform.Position - place, view.Transform.Position);
        }
        Assert.Equal(4, PlayerNetSpawner.SpawnedPlayers.Count);
        Assert.True(IsAtPorch);
        Assert.InRange(unseen, 0, frame / 10);
        Assert.InRange(jerk, 0, 0.13f);         // units a frame, from one frame to the next
    }

    [Theory]
    [InlineData("Orchard", DashType.MiniAir), InlineData("Meadow", DashType.MiniAir), InlineData("FightYard", DashType.Air)]
    public void TheFirstWorldHasOnlyTheSmallDashThroughTheAir(string level, DashType dash)
    {
        if (level == "Orchard") OpenedAlone.beginAt = 715;
        Scenes.Load(level);
        GameLoop.RunFor(2);
        Input.Keyboard.Press(KeyCode.Space);
        GameLoop.RunFor(0.2);
        Input.Keyboard.Press(KeyCode.LeftShift);
        GameLoop.RunFor(0.1);
        Assert.Equal((float)dash, Hero.Animator.GetFloat("DashType"));
    }
}
