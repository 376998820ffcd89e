using Brondelix.Content;

/// Heroes slip down a slide by themselves, whatever the player presses.
public class Slides : HeroTest
{
    const float Foot = 150;                     // x at which the slope meets the flat ground

    readonly (float, float, float) own;

    public Slides()
    {
        Wait(0.1f);
        own = Values;
        var slope = Floor(-200, 200);
        slope.Transform.Angle = -20;
        Floor(Foot, 600, top: -Foot * MathF.Tan(20 * Angles.ToRadians));
        var zone = new SceneObject("Slide") { Layer = Layers.SlideZone, Tag = "SlideTrigger" };
        var box = zone.Add<BoxCollider>();
        (box.size, box.IsTrigger) = (new(2 * Foot, 400), true);
        zone.Add<SlideTrigger>().gravityRatio = 0.7f;
        hero.SetPosition(new(0, 1, 0));
        Wait(1.5f);
    }

    (float, float, float) Values => (hero.customGravity, hero.alignToGroundSpeed, hero.GroundCheckCollider.radius);
    PlayerStateMachine Machine => (PlayerStateMachine)hero.stateMachine;
    bool Slips => Machine.IsStateActive(StateNames.Slide);

    [Theory]
    [InlineData(KeyCode.S), InlineData(KeyCode.A), InlineData(KeyCode.Space), InlineData(KeyCode.LeftShift), InlineData(KeyCode.J)]
    public void HeArrivesBelowUnchangedWhateverHeDoes(KeyCode key)
    {
        for (int i = 0; i < 40 && At.X < Foot - 15; i++)
        {
            Assert.True(Slips);
            Tap(key, 0.2f);
            Wait(0.2f);
        }
        Wait(3);
        Assert.True(At.X > Foot && Machine.IsStateActive(StateNames.NormalMovement), $"{At}");
        Assert.Equal(own, Values);
    }

    [Fact]
    public void AZoneThatIsSwitchedOffLetsHimGo()
    {
        Scenes.FindFirst<SlideTrigger>().Enabled = false;
        Wait(0.5f);
        Assert.False(Slips);
    }

    [Fact]
    public void ABlowDoesNotSlowHim()
    {
        float speed = hero.RigidB2D.Velocity.X;
        Tap(KeyCode.J, 0.35f);
        Assert.Equal("SlideBlow", hero.Fight.CurrentAttack.Name);
        Assert.Equal(speed, hero.RigidB2D.Velocity.X, 2f);
    }

    [Fact]
    public void AJumpKeepsTheSlidesSpeed()
    {
        float speed = hero.RigidB2D.Velocity.X;
        Assert.True(speed > 20);
        Tap(KeyCode.Space, 0.4f);
        Assert.False(hero.IsGrounded);
        Assert.True(hero.RigidB2D.Velocity.X > 0.75f * speed);
    }

    [Theory, InlineData(1, 3, true), InlineData(-1, 3, false), InlineData(1, 500, false)]
    public void ABoostZoneNeedsTheRightDirectionAndSpeed(float direction, float leastSpeed, bool boosts)
    {
        float speed = hero.RigidB2D.Velocity.X;
        SceneBuilding.Place("Boost").OnLayer(Layers.LevelDesign).With<BoxCollider>(c => (c.size, c.IsTrigger) = (new(5000), true))
            .With<SlideBoostTrigger>(z => (z.boostForceAndDirection, z.minimumXforceAbsolute) = (direction, leastSpeed));
        Wait(0.25f);
        Assert.Equal(boosts, MathF.Abs(hero.RigidB2D.Velocity.X - speed) > 10);
    }

    [Fact]
    public void ABoostPushesForItsFullTime()
    {
        float speed = hero.RigidB2D.Velocity.X;
        hero.SendMessageToStateMachine(PlayerStateMachineMessage.SlideBoost, new SlideBoostValues { boostForceAndDirection = 1, boostDuration = 0.3f, followGround = true });
        Wait(0.2f);
        Assert.True(hero.RigidB2D.Velocity.X > speed + 10);
        Wait(1);
        Assert.Equal(speed, hero.RigidB2D.Velocity.X, 3f);
    }

    [Theory]
    [InlineData(StateNames.ChangePlayer, true), InlineData(StateNames.Puppet, false)]
    public void OnlyTheHeroSwappedInInheritsTheSlidesSpeed(string next, bool handsOver)
    {
        Machine.normalBehavior.AddChild(new State(), StateNames.ChangePlayer);
        var force = Machine.slide.slideLastForce;
        Assert.True(force.X > 100);
        Machine.TransitionTo(next);
        Assert.Equal(handsOver ? force : Vector2.Zero, Machine.slide.slideLastForceTransfert);
        Assert.Equal((Vector2.Zero, own), (Machine.slide.slideLastForce, Values));
    }

    [Fact]
    public void ASlideIsForgottenInHisNextLife()
    {
        Assert.NotEqual(own, Values);
        hero.ResetAll();
        Assert.Equal(own, Values);
    }
}
