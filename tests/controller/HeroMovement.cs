/// How the controls feel in the hand, in numbers: units and seconds.
public class HeroMovement : BodyTest
{
    public HeroMovement()
    {
        Floor(-300, 300);
        Wait(0.5f);
    }

    [Theory]
    [InlineData(true, 11, 13, 0.8f, 1)]
    [InlineData(false, 4, 5.5f, 0.35f, 0.5f)]
    public void HoldingTheButtonLongerJumpsHigher(bool held, float lowest, float highest, float shortest, float longest)
    {
        Jump(held);
        float top = 0, since = Clock.Now;
        // The hero may still count as grounded just after the press, so landing is accepted from
        // 0.1 s on; otherwise the loop could end before he has left the floor.
        do
        {
            Frame();
            top = float.Max(top, At.Y);
        }
        while (!hero.IsGrounded || Clock.Now - since < 0.1f);
        Assert.InRange(top, lowest, highest);
        Assert.InRange(Clock.Now - since, shortest, longest);
    }

    [Fact]
    public void HeroesStartAndStopQuicklyAndRunEvenly()
    {
        Stick(1);
        Wait(0.25f);
        Assert.InRange(hero.RigidB2D.Velocity.X, 0.85f * hero.MaxRunSpeedX, hero.MaxRunSpeedX);
        Wait(1);
        // Checks the speed frame by frame, since a speed that swings about the right mean would
        // pass a single measurement over the whole way.
        for (int i = 0; i < 30; i++)
        {
            Frame();
            Assert.InRange(hero.RigidB2D.Velocity.X, 0.99f * hero.MaxRunSpeedX, hero.MaxRunSpeedX);
        }
        float from = At.X;
        Stick(0);
        Wait(0.7f);
        Assert.InRange(At.X - from, 1.5f, 3.2f);
        Assert.InRange(hero.RigidB2D.Velocity.X, 0, 0.3f);
    }

    [Fact]
    public void StandingForMinutesAHeroNeitherTremblesNorLosesTheGround()
    {
        Wait(1);
        var place = At;
        int landings = 0;
        bool before = true;
        // Three minutes at 60 frames a second, 10800 frames. Changes in both directions are
        // counted, and the place is compared with the first one, so that slow creeping fails as
        // well as trembling.
        for (int i = 0; i < 60 * 180; i++)
        {
            Frame();
            if (hero.IsGrounded != before) landings++;
            before = hero.IsGrounded;
            Assert.InRange(Vector2.Distance(At, place), 0, 0.002f);
        }
        Assert.Equal(0, landings);
    }

    /// For a moment after running off a ledge, a hero can still do the jump from the ground; then only the one in the air is left.
    [Theory]
    [InlineData(0.1f, 0, 1)]
    [InlineData(0.3f, 1, 0)]
    public void AJumpJustAfterALedgeCountsAsOneFromTheGround(float late, int kind, int left)
    {
        // One unit before the floor's end at 300.
        hero.SetPosition(new(299, 0, 0));
        Wait(0.2f);
        Stick(1);
        while (hero.IsGrounded) Frame();
        // Jump runs a frame of its own, so the wait is one frame shorter. At 0.1 s the jump still
        // has index 0 and leaves one more; at 0.3 s it has index 1 and none is left.
        Wait(late - 1 / 60f);
        Jump(held: true);
        Assert.Equal((true, kind, left), (hero.IsJumping, hero.jumpIndex, hero.AvailableJumps));
        Assert.True(hero.RigidB2D.Velocity.Y >= 0);
    }

    [Fact]
    public void OnlyTheSecondJumpCanGlide()
    {
        Jump(held: true);
        Wait(0.6f);
        // The button has been held since the first jump, so this is the speed of a fall that
        // holding doesn't slow.
        float fall = hero.RigidB2D.Velocity.Y;
        Jump(held: true);
        Wait(0.9f);
        // Falling speeds are negative: the glide must be slower than nine tenths of the first
        // fall, but still sink by at least 5.
        Assert.InRange(hero.RigidB2D.Velocity.Y, fall * 0.9f, -5);
        hero.inputHandler.SetInputValue(InputType.jumpHold, false);
        Wait(0.3f);
        Assert.True(hero.RigidB2D.Velocity.Y < -25, $"{hero.RigidB2D.Velocity.Y}");
    }
}
