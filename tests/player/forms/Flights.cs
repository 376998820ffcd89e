/// Heroes on their dandelion clocks.
public class Flights : YardTest
{
    static PlayerState_FlyMode Flight => Live.Get<PlayerStateMachine>().flyMode;
    static SceneObject Clock => Live.GetFlyModeObject();

    static void TakeOff(int hero = Rasko)
    {
        Enter(hero, "Clocks", 20);
        Until(() => Is(StateNames.FlyMode) && Clock != null && Clock.Transform.Parent == Live.Transform);
        GameLoop.RunFor(0.5);
    }

    [Theory]
    [InlineData(Rasko), InlineData(Yestin), InlineData(Borrak), InlineData(Pellwin)]
    public void TheClockLiftsHimOffTheGroundAndObeysAtOnce(int hero)
    {
        TakeOff(hero);
        Assert.True(Physics.RayCast(At, -Vector2.UnitY, 9, LayerMask.Of(Layers.Ground), out var ground, triggers: false));
        Assert.InRange(ground.Distance, 3.3f, 4.3f);
        var before = At;
        Press(KeyCode.D);
        GameLoop.RunFrames(2, 1 / 60.0);
        Assert.True(Live.RigidB2D.Velocity.X > 1);
        GameLoop.RunFor(0.5);
        Press(KeyCode.W);
        GameLoop.RunFor(0.5);
        Assert.True(At.X > before.X + 12 && At.Y > before.Y + 6);
        Release(KeyCode.D);
        Press(KeyCode.A);
        GameLoop.RunFor(0.3);
        Assert.True(Live.GetSpriteDirection() < 0);
    }

    [Fact]
    public void DashesBlowsAndWoundsDontEndAFlight()
    {
        TakeOff();
        Tap(KeyCode.W, 0.5);
        Tap(KeyCode.LeftShift);
        Assert.True(Is(StateNames.Dash));
        Until(() => Is(StateNames.FlyMode) && Clock.Transform.Parent == Live.Transform, 1);
        Tap(KeyCode.J);
        Assert.True(Is(StateNames.FlyMode));
        GameLoop.RunFor(0.6);
        Stunner.Stun(Live, 0.2f, 0.2f);
        Assert.False(Is(StateNames.FlyMode));
        Until(() => Is(StateNames.FlyMode), 1);
        GameLoop.RunFor(0.5);
        Assert.Equal("FlyMode", Live.Animator.State().Name);
    }

    [Fact]
    public void HeCanJumpOffTheClockAndCallItAgain()
    {
        TakeOff();
        var (drag, clock) = (Live.RigidB2D.Drag, Clock);
        Tap(KeyCode.W, 0.6);
        Tap(KeyCode.Space);
        Assert.True(Is(StateNames.NormalMovement) && !Live.DisabledGravity && Live.RigidB2D.Drag != drag);
        Until(() => Live.IsGrounded);
        Assert.True(Clock == clock && clock.Transform.Parent == null);
        Tap(KeyCode.O);
        Until(() => clock.Transform.Parent == Live.Transform, 1);
        Tap(KeyCode.O);
        Until(() => Live.IsGrounded);
    }

    [Theory, InlineData(0), InlineData(1)]
    public void ABlowPressedTogetherWithTheJumpOffTheClockDoesNotEndIt(int framesLater)
    {
        TakeOff();
        Tap(KeyCode.W, 0.6);
        float from = At.Y;
        Press(KeyCode.Space);
        GameLoop.RunFrames(framesLater, 1 / 60.0);
        Press(KeyCode.J);
        Until(() => At.Y > from + 8, 1);
    }

    [Theory]
    [InlineData(0.2, 4), InlineData(1.4, 10)]
    public void TheClocksAttackHurtsMoreWhenHeldLonger(double held, float damage)
    {
        TakeOff();
        var foe = Scenes.FindAll<DummyMachine>().Where(each => each.Get<HealthManager>().maxLife > 10).MinBy(each => Vector2.Distance(each.Transform.Position.Flat(), At)).Get<Custom2DController>();
        Live.SetPosition(foe.GetPosition() + new Vector3(-4, 4.5f, 0));
        GameLoop.RunFor(0.1);
        Tap(KeyCode.K, held);
        GameLoop.RunFor(0.5);
        Assert.Equal(damage, foe.HealthManager.maxLife - foe.HealthManager.CurrentLife, 0.1f);
    }

    [Fact]
    public void TheClockDisappearsWhereFlyingIsForbidden()
    {
        Enter(Rasko, "Powers");
        var whole = Condition(Live);
        Live.stateMachine.TransitionTo(StateNames.FlyMode);
        Assert.True(Is(StateNames.NormalMovement) && Clock == null);
        Assert.Equal(whole, Condition(Live));

        SpecialRules.singleton.EnableNewRule(SpecialRules.RuleType.AlwaysFlyMode, new());
        GameLoop.RunFor(1);
        Assert.True(Is(StateNames.FlyMode) && Clock != null);
        (Live.MaxFlyModeTime, Live.FlyModeRemainingTime) = (5, 0);
        SpecialRules.singleton.DisableRule(SpecialRules.RuleType.AlwaysFlyMode, new());
        Until(() => Live.IsGrounded);
        GameLoop.RunFor(0.5);
        Assert.True(Clock == null);
        Assert.Equal(whole, Condition(Live));
    }

    [Theory]
    [InlineData(PlayerState_FlyMode.FlyMode_Type.Plane, 1, 0), InlineData(PlayerState_FlyMode.FlyMode_Type.JetPack, 0, 1)]
    public void APlaneFliesForwardAndAJetPackUpward(PlayerState_FlyMode.FlyMode_Type type, float x, float y)
    {
        TakeOff();
        (Flight.FlyType, Flight.planeSpeed, Flight.jetpackSpeed) = (type, 200, 200);
        Flight.moveInput = Flight.moveJetPackInput = ActionId.Heavy_Attack;
        var before = At;
        Tap(KeyCode.K, 0.5);
        Assert.True(Vector2.Dot(At - before, new(x, y)) > 6 && Is(StateNames.FlyMode));
    }

    [Fact]
    public void PressingJumpForSpeedDoesNotThrowHimOff()
    {
        TakeOff();
        Flight.mashingJumpSpeedUp = true;
        Press(KeyCode.D);
        GameLoop.RunFor(0.8);
        float plain = Live.RigidB2D.Velocity.X;
        for (int i = 0; i < 4; i++)
        {
            Tap(KeyCode.Space);
            GameLoop.RunFor(0.1);
        }
        GameLoop.RunFor(0.2);
        Assert.InRange(Live.RigidB2D.Velocity.X, 1.2f * plain, 1.5f * plain);
        Assert.True(Is(StateNames.FlyMode));
    }
}
