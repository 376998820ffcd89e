/// The yard's stations for grabs, played by fully drawn heroes: their hands must touch the things they carry and the ledges they climb.
public class YardGrabs : GameTest
{
    readonly Custom2DController hero;

    /// <summary>
    /// The hero is taken from the list once, after two seconds of play, and then used by all the
    /// tests here.
    /// </summary>
    public YardGrabs()
    {
        Scenes.Load("FightYard");
        GameLoop.RunFor(2);
        hero = PlayerNetSpawner.SpawnedPlayers[0];
    }

    Vector2 At => hero.GetRigidPosition();
    bool Is(string state) => hero.stateMachine.IsStateActive(state);

    /// <summary>
    /// Sorted from left to right, so that an index stands for a place: ledge 0 is the leftmost. An
    /// empty name lets everything of the type through.
    /// </summary>
    static Transform[] All<T>(string name = "") where T : Component =>
        [.. Scenes.FindAll<T>().Select(each => each.Transform).Where(each => each.Object.Name.StartsWith(name)).OrderBy(each => each.Position.X)];

    /// <summary>
    /// A positive `away` puts the hero to the left of the thing, a negative one to the right. The
    /// camera is set to the same spot at once, with its own depth kept.
    /// </summary>
    void StandBefore(Transform thing, float away)
    {
        hero.SetPosition(new(thing.Position.X - away, At.Y, 0));
        PlayerCamera.singleton.SetPosition(At.WithZ(PlayerCamera.singleton.GetPosition().Z));
        GameLoop.RunFor(0.3);
    }

    /// <summary>
    /// `rest` is time that runs after the key is let go, for what the press has set off.
    /// </summary>
    static void Hold(KeyCode key, double seconds, double rest = 0)
    {
        Input.Keyboard.Press(key);
        GameLoop.RunFor(seconds);
        Input.Keyboard.Release(key);
        GameLoop.RunFor(rest);
    }

    [Theory]
    [InlineData("Crate", 20, 32), InlineData("Windfall", 30, 55)]
    public void AHeroCarriesAThingOnHisHeadAndThrowsIt(string name, float least, float most)
    {
        var thing = All<Grabbable>(name)[0];
        StandBefore(thing, 4);
        Hold(KeyCode.L, 0.05, 0.8);
        // The first press of L lifts the thing. It must then be within 0.2 of the hero's hand bone
        // and more than 6 units above his own position.
        Assert.True(Vector2.Distance(thing.Position.Flat(), hero.GetGrabbedBonePosition()) < 0.2f && thing.Position.Y > At.Y + 6, $"{thing.Position} {hero.GetGrabbedBonePosition()} {At}");
        // The same key throws. Four seconds let the thing come to rest before its distance from
        // the hero is measured.
        Hold(KeyCode.L, 0.05, 4);
        Assert.InRange(thing.Position.X - At.X, least, most);
    }

    [Theory]
    [InlineData(0, 1, 60), InlineData(1, -1, 60), InlineData(0, 1, 144), InlineData(0, 1, 30)]
    public void AJumpAndAClimbLeadOntoTheHill(int ledge, int way, int framesASecond)
    {
        var corner = All<CornerTrigger>("Ledge")[ledge];
        // `way` is the direction of the climb: 1 starts 7 units to the left and runs right, -1
        // mirrors both. The short run gives him speed before the jump.
        StandBefore(corner, 7 * way);
        Hold(way > 0 ? KeyCode.D : KeyCode.A, 0.15);
        Input.Keyboard.Press(way > 0 ? KeyCode.D : KeyCode.A);
        Input.Keyboard.Press(KeyCode.Space);
        Assert.True(GameLoop.RunUntil(() => Is(StateNames.GrabCorner), 1.5));
        Input.Keyboard.Release(way > 0 ? KeyCode.D : KeyCode.A);
        // As many frames as fit in one second, so each frame rate gets the same time for the
        // climb: 30 frames of 1/30 s or 144 of 1/144 s.
        GameLoop.RunFrames(framesASecond, 1.0 / framesASecond);
        var from = At - corner.Position.Flat();
        // Multiplying by `way` makes the distance positive towards the hill on both sides. He has
        // to stand level with the ledge, 0.5 to 4 units in from its corner.
        Assert.True(Is(StateNames.NormalMovement) && hero.IsGrounded && MathF.Abs(from.Y) < 0.2f && from.X * way is > 0.5f and < 4, $"{from}");
    }

    [Fact]
    public void AClimbingHeroMovesWithHisLedge()
    {
        var corner = All<CornerTrigger>("Ledge")[0];
        StandBefore(corner, 1.3f);
        // StandBefore keeps the hero's height, so he is now lifted to that of the ledge, where he
        // can seize it without a jump.
        hero.SetPosition(corner.Position - new Vector3(1.3f, 0, 0));
        Assert.True(GameLoop.RunUntil(() => Is(StateNames.GrabCorner), 1));
        GameLoop.RunFor(0.2);
        // The ledge moves in the middle of the climb. A hero who kept to the old place and stood 1
        // unit in from it would now be at -5, far outside the range.
        corner.Position += new Vector3(6, 0, 0);
        GameLoop.RunFor(1);
        Assert.InRange(At.X - corner.Position.X, 0.5f, 4);
    }

    [Fact]
    public void RootsCarryAHeroFromHillToHill()
    {
        Transform[] ledges = All<CornerTrigger>("Ledge"), roots = All<CornerTrigger>("Loop");
        StandBefore(ledges[1], -5);
        // Ten units to the left of the second ledge, he has room on the hill to run towards the
        // gap. D then stays down for the whole crossing.
        hero.SetPosition(ledges[1].Position - new Vector3(10, 0, 0));
        GameLoop.RunFor(0.3);
        Input.Keyboard.Press(KeyCode.D);
        GameLoop.RunUntil(() => At.X > ledges[1].Position.X - 2, 1);
        // Roots are taken from left to right. Each jump has to end in a grip on the next one, and
        // the pause lets him hang before he jumps again.
        foreach (var root in roots)
        {
            Hold(KeyCode.Space, 0.3);
            Assert.True(GameLoop.RunUntil(() => Is(StateNames.GrabCorner), 1.5), $"{At - root.Position.Flat()}");
            GameLoop.RunFor(0.35);
        }
        Hold(KeyCode.Space, 0.4);
        Assert.True(GameLoop.RunUntil(() => hero.IsGrounded && Is(StateNames.NormalMovement), 2));
        // Past the third ledge and no lower than it, so he stands on the next hill and hasn't
        // dropped into the gap.
        Assert.True(At.X > ledges[2].Position.X && At.Y > ledges[2].Position.Y - 0.2f, $"{At - ledges[2].Position.Flat()}");
    }

    [Fact]
    public void TheFanCanBeCarriedAndBlowsApplesAway()
    {
        var fan = All<Holdable>()[0];
        // Only an apple to the right of the fan will do, as the hero carries the fan there and
        // blows to the right from 10 units before it.
        var apple = All<Windfall>().First(each => each.Position.X > fan.Position.X);
        float lay = apple.Position.X;
        StandBefore(fan, 1);
        Hold(KeyCode.L, 0.05, 1);
        StandBefore(apple, 10);
        Hold(KeyCode.O, 0.05, 1);
        Assert.True(apple.Position.X > lay + 10, $"{apple.Position.X - lay}");
    }

    [Fact]
    public void TheFlytrapHoldsAHeroUntilHeShakes()
    {
        StandBefore(All<Flytrap>()[0], 5);
        Hold(KeyCode.D, 1);
        Assert.True(Is(StateNames.GrabbedInputNeeded));
        // Eight presses that alternate between A and D, since holding one key is no shaking.
        for (int i = 0; i < 8; i++) Hold(i % 2 == 0 ? KeyCode.A : KeyCode.D, 0.15);
        GameLoop.RunFor(1);
        Assert.True(Is(StateNames.NormalMovement));
    }

    [Fact]
    public void AHeroSeizedAsHeJumpsLooksHeld()
    {
        hero.PerformJump(Quaternion.Identity);
        // Seized in the same moment as the jump, before any frame has run. The check below reads
        // the animator and not the state machine, as the jump's animation could otherwise hide the
        // hold.
        hero.stateMachine.TransitionTo(StateNames.GrabbedInputNeeded, new GrabbedNeedInputParam { neededInputsCount = 8 });
        GameLoop.RunFor(0.5);
        Assert.Equal("GrabbedInputNeeded", hero.Animator.State().Name);
    }

    [Fact]
    public void HammeringAtTheTreeBringsItsFruitDown()
    {
        var tree = Scenes.FindFirst<ShakenTree>();
        StandBefore(tree.Transform, 0);
        // Eight short taps, 0.1 s apart, so the tree is struck for 0.8 s in all.
        for (int i = 0; i < 8; i++) Hold(KeyCode.L, 0.05, 0.05);
        Assert.All(tree.fruit, each => Assert.True(each.Active));
    }
}
