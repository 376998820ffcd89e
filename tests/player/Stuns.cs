/// A stun keeps the hero in place.
public class Stuns : HeroTest
{
    public Stuns()
    {
        Floor(-300, 300);
        Wait(1.5f);
    }

    bool IsStunned => hero.stateMachine.IsStateActive(StateNames.Stun);

    void Stun(float seconds, string look = "") => hero.stateMachine.TransitionTo(StateNames.Stun, new Stunner.StunParameters(seconds, seconds, false, look));

    [Fact]
    public void AStunnedHeroHangsInTheAirAndThenFallsOn()
    {
        hero.SetPosition(new(0, 50, 0));
        Wait(0.3f);
        Stun(0.5f);
        var place = At;
        Wait(0.45f);
        Assert.Equal((place, 0, false), (At, hero.Animator.speed, hero.EnableInputs));
        Wait(0.3f);
        Assert.Equal((false, 1, true), (IsStunned, hero.Animator.speed, hero.EnableInputs));
        Assert.True(At.Y < place.Y - 1);
    }

    [Fact]
    public void AStunCanBeMadeLonger()
    {
        Stun(0.3f);
        hero.SendMessageToStateMachine(PlayerStateMachineMessage.UpdateStunDuration, 1f);
        Wait(0.9f);
        Assert.True(IsStunned);
        Wait(0.2f);
        Assert.False(IsStunned);
    }

    [Theory]
    [InlineData("Frozen", true), InlineData("", false)]
    public void TheThirteenthPressShakesOffAStrongStun(string look, bool frees)
    {
        Stun(10, look);
        for (int press = 1; press <= 13; press++)
        {
            Assert.True(IsStunned);
            Tap(KeyCode.Space);
            Wait(0.05f);
        }
        Assert.Equal(!frees, IsStunned);
    }

    [Fact]
    public void HoldingAButtonCountsAsOnePress()
    {
        Stun(10, "Frozen");
        foreach (var key in new[] { KeyCode.Space, KeyCode.J, KeyCode.K, KeyCode.L, KeyCode.LeftShift }) Tap(key, 0.5);
        Assert.True(IsStunned);
    }

    [Fact]
    public void TwoStunsEndTogether()
    {
        int ends = 0;
        hero.OnExitStrongStun = () => ends++;
        Stun(0.3f, "Frozen");
        Stun(0.3f, "Frozen");
        Assert.Equal(0, ends);
        Wait(1);
        Assert.Equal((1, Freeze.Rotation), (ends, hero.RigidB2D.Frozen));
    }

    [Theory]
    [InlineData(KeyCode.J, StateNames.Attack), InlineData(KeyCode.Space, StateNames.NormalMovement), InlineData(KeyCode.LeftShift, StateNames.Dash)]
    public void AStunDoesNotInterruptAiming(KeyCode key, string then)
    {
        var own = (hero.customGravity, hero.RigidB2D.Drag);
        var apple = new SceneObject("Apple").Add<SlowMotionHittableObject>();
        (apple.arrow, apple.rigid) = (new SceneObject("Arrow").Transform, new SceneObject("Body", apple.Transform).Add<RigidBody>());
        hero.SetPosition(new(0, 50, 0));
        Wait(0.1f);
        hero.stateMachine.TransitionTo(StateNames.SlowMoHit, apple);
        Stun(1);
        Tap(KeyCode.W, 0.2f);
        Assert.InRange(At.Y, 47, 50);
        Assert.InRange(Angles.ShortestTurn(-90, apple.arrow.Angle), 0.1f, 91);
        Tap(key);
        Assert.True(hero.stateMachine.IsStateActive(then));
        Wait(4);
        Assert.Equal((own, true), ((hero.customGravity, hero.RigidB2D.Drag), hero.IsGrounded));
    }

    [Fact]
    public void DeadHeroesAreNotStunned()
    {
        hero.Death(null);
        Stun(1);
        Assert.False(IsStunned);
    }
}
