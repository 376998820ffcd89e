/// Awkward places to stand in, and to jump from.
public class Footing : HeroTest
{
    static void Land(params Vector2[] outline) => new SceneObject("Land") { Layer = Layers.Ground }.Add<PolygonCollider>().points = outline;

    /// A pit whose lowest point is at the origin, with slopes in degrees.
    static void Pit(float left, float right, bool isOnePiece = true)
    {
        Vector2 a = Angles.ToDirection(180 - left) * 30, b = Angles.ToDirection(right) * 30;
        if (isOnePiece) Land(new(-50, a.Y), a, default, b, new(50, b.Y), new(50, -5), new(-50, -5));
        else
            foreach (var rim in new[] { a, b }) Land(rim, default, new(0, -5), rim with { Y = -5 });
    }

    [Theory]
    [InlineData(21, 41, true)]
    [InlineData(14, 17, false)]
    [InlineData(38, 36, false)]
    public void HeStandsStillInAKink(float left, float right, bool isOnePiece)
    {
        Pit(left, right, isOnePiece);
        hero.SetPosition(new(0, 3, 0));
        Wait(3);
        var (place, angle) = (At, hero.RigidB2D.Angle);
        for (int i = 0; i < 60; i++)
        {
            Wait(1 / 60f);
            Assert.Equal(0, Vector2.Distance(place, At), 0.02f);
            Assert.Equal(0, Angles.ShortestTurn(angle, hero.RigidB2D.Angle), 0.5f);
        }
    }

    [Fact]
    public void WedgedInAPitHeGetsHisJumpBack()
    {
        Pit(60, 60);
        AssertHeJumpsOutFrom(7);
    }

    [Theory]
    [InlineData(2.15f)]
    [InlineData(2.25f)]
    public void WedgedInAGapHeGetsHisJumpBack(float gap)
    {
        Floor(-20, -gap / 2);
        Floor(gap / 2, 20);
        AssertHeJumpsOutFrom(MathF.Sqrt(1.2f * 1.2f - gap * gap / 4) - 1.2f);
    }

    void AssertHeJumpsOutFrom(float height)
    {
        hero.SetPosition(new(0, height, 0));
        Wait(0.3f);
        hero.AvailableJumps = 0;
        Wait(0.9f);
        float from = At.Y;
        Assert.InRange(from, -1, 7);
        Tap(KeyCode.Space, 0.3f);
        Assert.True(At.Y > from + 5, $"from {from} to {At.Y}");
    }

    RigidBody RideAFerry(float seconds)
    {
        var ferry = Floor(-5, 5);
        ferry.Add<RigidBody>().Kind = BodyKind.Kinematic;
        var shuttle = ferry.Add<Shuttle>();
        (shuttle.way, shuttle.outwardTime) = (new(28, 0), 2.4f);
        ferry.Add<RegisterControllers>();
        ferry.Add<ApplySimilarForces>();
        Wait(seconds);
        return ferry.Get<RigidBody>();
    }

    [Theory]
    [InlineData(0.4f)]
    [InlineData(1)]
    [InlineData(1.7f)]
    public void AJumpStraightUpOnAFerryLandsOnIt(float after)
    {
        var ferry = RideAFerry(after);
        Tap(KeyCode.Space, 0.4f);
        Assert.True(GameLoop.RunUntil(() => hero.IsGrounded, 2), $"fell past it to {At}");
        Assert.InRange(At.X - ferry.Position.X, -2.5f, 2.5f);
    }

    [Fact]
    public void SteeringDropsTheFerrysSpeed()
    {
        RideAFerry(0.8f);
        Tap(KeyCode.Space, 0.2f);
        Tap(KeyCode.A);
        Wait(0.4f);
        Assert.InRange(hero.RigidB2D.Velocity.X, -3, 3);
    }
}
