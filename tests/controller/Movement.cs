/// The rules by which a body moves and turns.
public class BodyRules : BodyTest
{
    float SpeedAfterStep()
    {
        // One frame as long as a physics step, so that one call stands for one step.
        GameLoop.RunFrame(Clock.Step);
        return hero.RigidB2D.Velocity.X;
    }

    /// Asks for a force after the controller's own step.
    class LateAsker : Behaviour
    {
        public float force;
        public override void OnPhysicsStep()
        {
            Get<Custom2DController>().AddForceToRigidBody(new(force, 0), false);
            force = 0;
        }
    }

    [Fact]
    public void ForcesOfOneStepAddUpAndActOnce()
    {
        hero.stateMachine.Enabled = false;
        // Without drag the speed stays, so it shows the sum of the forces that have acted so far.
        hero.RigidB2D.Drag = 0;
        var late = hero.Object.Add<LateAsker>();
        SpeedAfterStep();
        hero.AddForceToRigidBody(new(50, 0), false);
        hero.AddForceToRigidBody(new(100, 0), true);
        // Asked for after the controller has done its step, so it waits for the next one: first 50
        // + 100 = 150, then 150 + 200 = 350. The third step adds nothing, as a force is used up
        // once it has acted.
        late.force = 200;
        Assert.Equal(150 * Clock.Step, SpeedAfterStep(), 1e-4f);
        Assert.Equal(350 * Clock.Step, SpeedAfterStep(), 1e-4f);
        Assert.Equal(350 * Clock.Step, SpeedAfterStep(), 1e-4f);
    }

    [Theory]
    [InlineData(100, 60)]
    [InlineData(200, 300)]
    [InlineData(330, 330)]
    [InlineData(-40, 330)]
    public void ABodyLeansNoFartherThanItsSteepestSlope(float ground, float lean)
    {
        hero.IsGrounded = true;
        hero.LastAverageAngle = ground;
        hero.InstantAlignToGround();
        // The angle is read from 0 to 360. A ground of 200 is the same as -160 and is held at -60,
        // which reads 300; 330 is -30, within the limit, and stays.
        Assert.Equal(lean, hero.RigidB2D.Angle, 1e-3f);
        hero.stateMachine.Enabled = false;
        Frame();
        hero.SetRotation(0);
        hero.IsGrounded = true;
        // This way turns the body bit by bit, so it gets many calls to reach the angle that
        // InstantAlignToGround sets at once.
        for (int i = 0; i < 200; i++) hero.AlignToGround(1);
        Assert.Equal(0, Angles.ShortestTurn(lean, hero.RigidB2D.Angle), 0.5f);
    }

    [Theory]
    [InlineData(-0.3f, 0, false, 1, false)]
    [InlineData(-0.4f, 0, false, 1, true)]
    [InlineData(0.9f, 0, false, 1, false)]
    [InlineData(-0.1f, 0.1f, true, 1, true)]
    [InlineData(-0.1f, 0.5f, true, 1, false)]
    [InlineData(-0.95f, 0, false, 3, true)]
    public void ABodyTurnsWhenTheStickIsPushedFarEnough(float horizontal, float vertical, bool verticalMin, float ratio, bool turns)
    {
        Stick(0, vertical);
        // The hero faces right, so 0.9 changes nothing. To the left, -0.3 is too weak and -0.4
        // enough. With verticalMin the vertical push matters: -0.1 turns him beside 0.1, but not
        // beside 0.5.
        hero.MeshDirectionChoose(horizontal, false, true, ratio, verticalMin);
        Assert.Equal(turns ? -1 : 1, hero.GetSpriteDirection());
    }

    [Fact]
    public void TurningCanBeBlockedForAWhile()
    {
        hero.NoUturnTime = 0.09f;
        for (int i = 0; i < 5; i++) hero.MeshDirectionChoose(-1, false, true, 1, false);
        Assert.Equal(1, hero.GetSpriteDirection());
        hero.PerformUturn = 1;
        hero.NoCanFlipTime = 1;
        // The block holds against a plain flip, yet the pending turn is cleared and not kept for
        // later. Passing true overrides the block.
        hero.FlipCharacter(false);
        Assert.Equal((1, 0), (hero.GetSpriteDirection(), hero.PerformUturn));
        hero.FlipCharacter(true);
        Assert.Equal(-1, hero.GetSpriteDirection());
    }

    [Fact]
    public void HoldingDownMakesABodyFallFaster()
    {
        float normal = hero.GetGravityFactor(0, true);
        Stick(0, -0.9f);
        int steps = (int)(GlobalGameParam.singleton.delayBeforeFastFall / Clock.Step);
        // No frames run here: the calls themselves count the time for which down is held. One step
        // short of the delay the factor is still normal, and the two calls after the loop cross it
        // however the division was rounded.
        for (int i = 1; i < steps; i++) Assert.Equal(normal, hero.GetGravityFactor(0, true));
        for (int i = 0; i < 2; i++) hero.GetGravityFactor(0, true);
        Assert.Equal(normal * GlobalGameParam.singleton.fastFallGravityRatio, hero.GetGravityFactor(0, true));
        Stick(0);
        Assert.Equal(normal, hero.GetGravityFactor(0, true));
    }

    [Fact]
    public void ReversedGravityPullsUpAndTurnsJumpsRound()
    {
        new SceneObject("Rules").Add<SpecialRules>().EnableNewRule(SpecialRules.RuleType.ReverseGravitySpecialRule);
        hero.alignToGround = true;
        // Turned by 180 degrees, the floor has its solid part above height 30 and its walking side
        // facing down.
        Floor(-20, 20, 30, turned: 180);
        Wait(3);
        Assert.True(hero.IsGrounded && hero.WalkOnRoof(), $"{At} {hero.IsGrounded} {hero.RigidB2D.Angle}");
        float roof = At.Y, saved = hero.CustomGravity;
        // The property must give back what was written, though gravity is reversed. If it returned
        // the turned value, saving and restoring it would flip the pull.
        hero.CustomGravity = 0;
        hero.CustomGravity = saved;
        Assert.Equal(saved, hero.CustomGravity);
        Jump(held: true);
        Wait(0.2f);
        Assert.True(At.Y < roof - 3, $"{At.Y} under {roof}");
    }
}
