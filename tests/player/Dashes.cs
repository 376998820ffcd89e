/// A dash takes the hero further than a run, and nothing hurts him on the way.
public class Dashes : HeroTest
{
    public Dashes()
    {
        Floor(-300, 300);
        Wait(1.5f);
    }

    bool IsDashing => hero.stateMachine.IsStateActive(StateNames.Dash);

    Vector2 Dash()
    {
        var from = At;
        Tap(KeyCode.LeftShift);
        Assert.True(IsDashing);
        while (IsDashing) Wait(1 / 60f);
        return At - from;
    }

    void Lift()
    {
        hero.SetPosition(new(0, 80, 0));
        Wait(0.3f);
    }

    [Theory]
    [InlineData("Rasko", 30), InlineData("Yestin", 60), InlineData("Borrak", 144), InlineData("Pellwin", 60)]
    public void EachHeroDashesHalfAgainAsFarAsHeRuns(string name, int framesASecond)
    {
        PrefabPool.Release(hero.Object);
        var other = Make(name);
        Wait(1.5f);
        Press(KeyCode.LeftShift);
        GameLoop.RunFrames((int)(0.45f * framesASecond), 1.0 / framesASecond);
        Assert.InRange(other.GetRigidPosition().X, 15.5f, 19);
    }

    [Fact]
    public void HeDashesToWhereTheStickPointsAtThatVeryMoment()
    {
        Press(KeyCode.A);
        Assert.True(Dash().X < -12);
    }

    /// Lights Below leaves heroes only one jump. Over a pond, a cut dash would drop them into it.
    [Theory, InlineData(true), InlineData(false)]
    public void AJumpEndsADashInTheAirOnlyIfHeCanMakeIt(bool canJumpTwice)
    {
        hero.LocalAbilitySets.EnableAbility(AbilityType.DoubleJump, canJumpTwice);
        Tap(KeyCode.Space, 0.2, 0.1);
        Tap(KeyCode.LeftShift, then: 0.08);
        Assert.True(IsDashing && hero.AvailableJumps == 1);
        Tap(KeyCode.Space, 0.05);
        Assert.Equal((canJumpTwice, !canJumpTwice), (hero.IsJumping, IsDashing));
    }

    [Theory]
    [InlineData(true, 13, 19), InlineData(false, 5, 9)]
    public void InTheAirHeKeepsHisHeightAndHasOneDashUntilHeLands(bool learned, float least, float most)
    {
        hero.LocalAbilitySets.EnableAbility(AbilityType.AirDash, learned);
        Lift();
        var way = Dash();
        Assert.InRange(way.X, least, most);
        Assert.Equal(0, way.Y, 0.7f);
        Wait(0.3f);
        Tap(KeyCode.LeftShift);
        Assert.False(IsDashing);
        Wait(3);
        Lift();
        Dash();
    }

    [Fact]
    public void WithoutTheUpgradeHeAlwaysDashesLevel()
    {
        hero.LocalAbilitySets.EnableAbility(AbilityType.AirDash, false);
        Lift();
        Press(KeyCode.W);
        var way = Dash();
        Assert.True(way.X > 5 && MathF.Abs(way.Y) < 0.7f, $"{way}");
    }

    /// In a dash up or down, the hero's body lies sideways, so his head could get through a wall.
    [Theory]
    [InlineData(1.3f, 30, KeyCode.W), InlineData(30, 1.3f, KeyCode.W), InlineData(2, 2, KeyCode.W), InlineData(1.3f, 30, KeyCode.S), InlineData(2, 2, KeyCode.S)]
    [InlineData(2, 2, KeyCode.W, Layers.OnlyPlayerGround)]
    public void DashingUpOrDownHeStaysBetweenThinWalls(float left, float right, KeyCode key, int layer = Layers.Ground)
    {
        Floor(-left - 1, -left, top: 60, thick: 60).Layer = layer;
        Floor(right, right + 1, top: 60, thick: 60).Layer = layer;
        if (key == KeyCode.S) Tap(KeyCode.Space, 0.2f);
        Press(key);
        var way = Dash();
        Release(key);
        Assert.InRange(At.X + (new Vector2(0, 2 * hero.visualCenterOffset.Y)).Rotate(hero.RigidB2D.Angle).X, -left, right);      // the hero's head
        Assert.True(key == KeyCode.S || way.Y > 7, $"{way}");
        Wait(2);
        Assert.InRange(At.X, -left, right);
        Assert.Equal(0, At.Y, 0.2f);
        Assert.Equal(0, Angles.ShortestTurn(0, hero.RigidB2D.Angle), 1f);
    }

    [Fact]
    public void NothingHurtsOrStunsHimAndAJumpDoesNotEndThat()
    {
        Tap(KeyCode.LeftShift);
        hero.stateMachine.TransitionTo(StateNames.Stun, 1f);
        Assert.True(IsDashing);
        Tap(KeyCode.Space);                     // too early: the jump waits
        Wait(0.1f);
        Assert.True(hero.IsJumping && !IsDashing);
        Assert.False(hero.Fight.CanReceiveDamages);
        Wait(0.25f);
        Assert.True(hero.GetDamageReceiverActivated());
    }

    [Fact]
    public void ADashDoesNotEndAnotherProtection()
    {
        Tap(KeyCode.LeftShift);
        hero.DesactivateDamageReceiver(true);
        Wait(1);
        Assert.False(hero.Fight.CanReceiveDamages);
    }

    [Fact]
    public void AScriptCanSendHimInAnyDirectionOnce()
    {
        hero.stateMachine.TransitionTo(StateNames.Dash, -Vector2.UnitX);
        Wait(1);
        Assert.True(At.X < -12);
        hero.FlipCharacter(true);
        Assert.True(Dash().X > 12);
    }

    [Fact]
    public void ADashThatFollowsItsClipEndsWithIt()
    {
        var dash = (PlayerState_Dash)hero.stateMachine.GetState(StateNames.Dash);
        (dash.animDriven, dash.dashDuration) = (true, 5);
        float began = Clock.Now;
        Dash();
        Assert.InRange(Clock.Now - began, 0.25f, 0.7f);
        Assert.Equal((false, 1), (hero.AnimationEventHandler.GetCanMoveTavikBox(), hero.CurrentXAnimMovementRatio));
    }
}
