using Brondelix.Content;

/// When heroes catch hold of ledges and handles, and what makes them let go.
public class Corners : GrabTest
{
    const float High = 30;

    bool FallsPast(float from = High)
    {
        hero.SetPosition(new(-1.3f, from, 0));
        return GameLoop.RunUntil(() => IsIn(hero, StateNames.GrabCorner), 1);
    }

    [Theory]
    [InlineData(1, 1, false, true), InlineData(-1, 1, false, false), InlineData(1, -1, false, false), InlineData(1, 1, true, false)]
    public void ALedgeCatchesHeroesWhoFaceItUnlessTheyHoldDown(int side, float scale, bool wantsDown, bool catches)
    {
        Put(Handholds.Ledge(side).Scaled(scale, 1), 0, High);
        if (wantsDown) Press(KeyCode.S);
        Wait(0.3f);
        Assert.Equal(catches, FallsPast());
    }

    [Fact]
    public void ALedgeWithGroundOnItCatchesNobody()
    {
        Put(Handholds.Ledge(1), 0, High);
        Floor(0.5f, 5, top: High + 5, thick: 5);
        Assert.False(FallsPast());
    }

    [Fact]
    public void ALedgeWaitsUntilHeComesDown()
    {
        Put(Handholds.Ledge(1), 1.3f, 8);
        Tap(KeyCode.Space, 0.35f);
        Assert.True(At.Y > 8 && !IsIn(hero, StateNames.GrabCorner));
        Assert.True(GameLoop.RunUntil(() => IsIn(hero, StateNames.GrabCorner), 1));
    }

    public static TheoryData<string> Ends => [.. ends.Keys];

    [KeepOnReset]
    static readonly Dictionary<string, Action<PlayerControllerCustom, SceneObject>> ends = new()
    {
        ["he jumps"] = (_, _) => Tap(KeyCode.Space),
        ["he lets go"] = (_, _) => Tap(Grab),
        ["he is hit"] = (hero, _) => HitOn(hero),
        ["he is teleported"] = (hero, _) => hero.SendMessageToStateMachine(PlayerStateMachineMessage.Teleported, null),
        ["it vanishes"] = (_, root) => EngineObject.Destroy(root),
        ["he goes to the pool"] = (hero, _) => Recycle(hero),
    };

    [Theory, MemberData(nameof(Ends))]
    public void HeLetsGoUnchangedWhateverEndsTheHang(string end)
    {
        var root = Put(Handholds.Root(), 0, High);
        Assert.True(FallsPast());
        Wait(1);
        hero.stateMachine.TransitionTo(StateNames.Stun, 1f);
        Assert.True(IsIn(hero, StateNames.GrabCorner));
        ends[end](hero, root);
        if (root != null) root.Active = false;
        Wait(2);
        Assert.True(IsIn(hero, StateNames.NormalMovement) && hero.IsGrounded && MathF.Abs(At.Y) < 0.2f, $"{At}");
        Assert.True(hero.alignToGround && hero.FXEmitter.Enabled && !hero.GetPhysCol().IsTrigger);

        hero.stateMachine.TransitionTo(StateNames.Trapped, 1f);
        HitOn(hero);
        Assert.True(IsIn(hero, StateNames.Trapped));
    }

    [Fact]
    public void SwingingInRhythmTakesHimHigherThanPushingOneWay()
    {
        var root = Put(Handholds.Root(), 0, High).Get<RigidBody>();
        Assert.True(FallsPast());
        Tap(KeyCode.D, 3);
        Assert.InRange(root.Position.X, -6, 6);
        float widest = 0;
        for (int i = 0; i < 60; i++)
        {
            Tap(root.Velocity.X > 0 ? KeyCode.D : KeyCode.A, 0.1f);
            widest = float.Max(widest, root.Position.X);
        }
        Assert.InRange(widest, 10, 21);
        Assert.True(Vector2.Distance(At, root.Position) < 8);
    }

    [Fact]
    public void HisWeightOnAHandleTiltsItsPlatform()
    {
        var bough = SceneBuilding.Template("Bough").Tagged(GroundTags.AngularGround).With<RigidBody>(b => b.GravityScale = 0).With<HingeJoint>()
            .With<BoxCollider>(c => (c.size, c.IsTrigger) = (new(20, 1), true)).With<UnstablePlatform>(p => (p.rigid, p.rotationSpeed) = (p.Get<RigidBody>(), 1))
            .Child(Handholds.Ledge(1), handle => handle.At(-10, 0).Get<CornerTrigger>().isCliffHanger = true);
        var body = Put(bough, 10, High).Get<RigidBody>();
        Assert.True(FallsPast());
        Wait(0.5f);
        Assert.InRange(body.Angle, 1, 90);
    }

    [Fact]
    public void AFriendBroughtToAHangingHeroHangsOnTheSameRoot()
    {
        var (friend, _) = Friend(-30);
        Put(Handholds.Root(), 0, High);
        Assert.True(FallsPast());
        Wait(0.5f);
        friend.TeleportPlayerTo(hero, false);
        hero.Get<PlayerStateMachine>().grabCorner.SetOtherPlayerAttachedToSameCorner(friend);
        Wait(0.5f);
        Tap(Grab);
        Assert.True(IsIn(friend, StateNames.GrabCorner) && !IsIn(hero, StateNames.GrabCorner));
    }

    [Fact]
    public void JumpingOffASwingKeepsItsSpeed()
    {
        var root = Put(Handholds.Root(), 0, High).Get<RigidBody>();
        Assert.True(FallsPast());
        Wait(1);
        root.Velocity = new(15, 0);
        Wait(0.1f);
        Tap(KeyCode.Space);
        Assert.InRange(hero.RigidB2D.Velocity.X, 8, 40);
    }
}
