/// How it feels to run, to stop and to drop.
public class Gait : HeroTest
{
    /// Places are in units; the first stretch is the one that the hero stands on.
    static void Land(bool straight, params (float x, float y)[][] stretches) =>
        new Brondelix.Content.Ground([.. stretches.Select(points => points.Select(at => (960 + 20 * at.x, 540 - 20 * at.y)).ToArray())]) { IsStraight = straight }.AddColliders();

    [Theory]
    [InlineData(2, false), InlineData(2, true), InlineData(10, true)]
    public void OnRisingGroundHeLeansAgainstAWallAndStays(float rise, bool straight)
    {
        Land(straight, [(-20, 0), (2, 0), (22, rise)], [(22, 30), (50, 30)]);
        Wait(0.5f);
        Press(KeyCode.D);
        Assert.False(GameLoop.RunUntil(() => !hero.IsGrounded || hero.GetSpriteDirection() < 0, 5), $"at {At}");
        Assert.InRange(At.Y, rise - 0.7f, rise + 0.1f);
        Assert.True(hero.IsAnimatorStateWithNameActive("WallFront_Grounded"));
    }

    [Fact]
    public void OverAHilltopHeKeepsHisPace()
    {
        Land(false, [(-20, 0), (4, 0), (24, 5), (38, 4.5f), (52, 1), (90, 1)]);
        Wait(0.5f);
        Press(KeyCode.D);
        Wait(0.5f);
        float pace = hero.RigidB2D.Velocity.Length();
        Assert.False(GameLoop.RunUntil(() => hero.RigidB2D.Velocity.Length() < 0.93f * pace, 2), $"{hero.RigidB2D.Velocity} at {At}");
        Assert.True(At.X > 52);
    }

    [Fact]
    public void HeDoesNotSlideOnceTheIdleClipPlays()
    {
        Floor(-20, 100);
        Press(KeyCode.D);
        Wait(1.5f);
        Release(KeyCode.D);
        Assert.True(GameLoop.RunUntil(() => hero.IsAnimatorStateWithNameActive("Idle"), 0.4));
        float from = At.X;
        Wait(1);
        Assert.InRange(At.X - from, 0, 0.15f);
    }

    [Fact]
    public void DroppingThroughABoughStartsNoGlide()
    {
        Floor(-20, 20, thick: 0.8f).Add<PlatformEffector>();
        Wait(0.5f);
        Tap(KeyCode.Space, 0.2f);
        Wait(0.1f);
        Tap(KeyCode.Space);
        Wait(1.5f);
        Press(KeyCode.S);
        Press(KeyCode.Space);
        Assert.False(GameLoop.RunUntil(() => hero.IsGliding, 0.6));
        Assert.True(At.Y < -5, $"at {At}");
    }
}
