/// Nobody presses jump in the very frame of landing, so a press just before it counts too.
public class EarlyJumps : HeroTest
{
    public EarlyJumps()
    {
        Floor(-300, 300);
        Wait(1.5f);
    }

    void Drop(float height, int jumpsLeft)
    {
        hero.SetPosition(new(0, height, 0));
        Wait(0.1f);
        hero.AvailableJumps = jumpsLeft;
    }

    [Theory]
    [InlineData(14, 1, 3, true), InlineData(14, 1, 7, true), InlineData(40, 1, 7, true), InlineData(14, 0, 7, true)]
    [InlineData(14, 1, 12, false), InlineData(14, 0, 12, false)]
    public void AJumpPressedJustBeforeLandingCountsAsOneFromTheGround(float height, int jumpsLeft, int framesEarly, bool fromGround)
    {
        Drop(height, jumpsLeft);
        int frames = 0;
        for (; !hero.IsGrounded; frames++) Wait(1 / 60f);
        Wait(1);
        Drop(height, jumpsLeft);
        Wait((frames - framesEarly) / 60f);
        Tap(KeyCode.Space, 0.3f);
        Assert.Equal(fromGround || jumpsLeft > 0, hero.IsJumping);
        if (hero.IsJumping) Assert.Equal(fromGround ? (0, 1) : (1, 0), (hero.jumpIndex, hero.AvailableJumps));
    }

    [Theory]
    [InlineData(StateNames.Attack, 4, true), InlineData(StateNames.Attack, 12, false), InlineData(StateNames.Dash, 7, true), InlineData(StateNames.Dash, 14, false)]
    public void ItCountsDuringABlowOrADashToo(string move, int framesEarly, bool jumps)
    {
        int frames = 0;
        for (Begin(); !hero.IsGrounded; frames++) Wait(1 / 60f);
        Wait(1);
        Begin();
        Wait((frames - framesEarly) / 60f);
        Assert.True(hero.stateMachine.IsStateActive(move));
        Tap(KeyCode.Space);
        Assert.Equal(jumps, GameLoop.RunUntil(() => hero.IsJumping, 0.5));

        void Begin()
        {
            Drop(move == StateNames.Dash ? 2 : 3.5f, jumpsLeft: 0);
            if (move == StateNames.Dash) hero.stateMachine.TransitionTo(move);
            else hero.FightP.ForceAttack(0, (int)PlayerAttackSetType.Air);
        }
    }

    [Theory, InlineData(false), InlineData(true)]
    public void JustPastALedgeHeCanStillJumpUnlessABlowThrewHimOff(bool thrown)
    {
        Drop(14, jumpsLeft: 2);
        hero.Ejected = thrown;
        if (thrown) hero.AnimatorPlay("EjectedHit");
        Wait(0.05f);
        Assert.Equal(!thrown, hero.CanJumpFromGround);
    }
}
