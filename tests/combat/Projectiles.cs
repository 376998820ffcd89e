using Brondelix.Content;

/// Shots and thrown things.
public class Projectiles : FightTest
{
    static Projectile Launch(SceneObject template, Vector2 from, Vector2 way, float factor = 1)
    {
        var shot = PrefabPool.Instantiate(template, from.WithZ(0), Quaternion.Identity).Get<Projectile>();
        shot.InitTrajectoryParam(new() { baseTrajectory = way, target = (from + way).WithZ(0), initialForceFactor = factor });
        return shot;
    }

    [Theory]
    [InlineData(0, false)]
    [InlineData(2, false)]
    [InlineData(1, true)]
    public void AShotFromThePoolHasItsOwnForceAgain(float factor, bool byLength)
    {
        var shot = Launch(Shots.Apple(), new(30, 20), new(9, 0), factor);
        shot.InitTrajectoryParam(new() { baseTrajectory = new(9, 0), initialForceFactor = factor }, byLength);
        Assert.Equal(byLength ? 81 : 24 * factor, shot.initialForce);
        PrefabPool.Release(shot.Object);
        Assert.Equal(24, shot.initialForce);
    }

    [Fact]
    public void AShotThatHitsNothingBurstsInTimeAndComesBackWhole()
    {
        var template = Shots.Burr();
        var shot = Launch(template, new(30, 20), Vector2.UnitX);
        shot.ShouldNotHitRootObjects.Add(hero.Object);
        Wait(2.1f);
        Assert.False(shot.Destroyed);
        Wait(0.2f);
        Assert.Equal((true, false), (shot.Destroyed, shot.myCol.Enabled));
        Wait(1);
        Assert.Same(shot, Launch(template, new(30, 20), Vector2.UnitX));
        Assert.Equal((false, true, true), (shot.Destroyed, shot.myCol.Enabled, shot.Get<SpriteRenderer>().Enabled));
        Assert.Empty(shot.ShouldNotHitRootObjects);
    }

    [Fact]
    public void ASpatBerryRollsOnAfterItLands()
    {
        var berry = Launch(Shots.Gooseberry(), new(30, 10), Vector2.UnitX);
        berry.Get<RigidBody>().Velocity = new(20, 0);
        Wait(1.5f);
        Assert.False(berry.Destroyed);
        Assert.InRange(berry.Transform.Position.X, 45, 60);
        Assert.InRange(berry.Transform.Position.Y, 0.5f, 1.5f);
    }

    [Fact]
    public void AShotAimedAtItsOwnPlaceStillFlies()
    {
        var shot = Launch(Shots.Berry(), new(30, 20), new(0, -15));
        Assert.True(GameLoop.RunUntil(() => shot.Destroyed, 3));
        Assert.InRange(shot.Transform.Position.Y, -1, 2);
    }

    [Fact]
    public void ABlowKnocksAnAppleOutOfTheAir()
    {
        var shot = Launch(Shots.Apple(), new(10, 3), -Vector2.UnitX);
        Strike(new(), 0.05f);
        Assert.True(shot.Destroyed);
    }

    [Fact]
    public void ASeekerFliesToTheNearestFoeAndOnWhenThatIsGone()
    {
        AI2DController near = Foe(-30), far = Foe(45);
        var template = Shots.Seeker();
        Launch(template, new(0, 10), Vector2.UnitY);
        Wait(2);
        Assert.Equal((3, 0), (Lost(near), Lost(far)));

        var seed = Launch(template, new(0, 10), Vector2.UnitY).Get<RigidBody>();
        Wait(0.15f);
        EngineObject.DestroyNow(near.Object);
        Frame();
        var (heading, place) = (seed.Angle, seed.Position);
        Wait(0.5f);
        Assert.Equal(heading, seed.Angle, 0.1f);
        Assert.True(Vector2.Distance(place, seed.Position) > 10);
    }
}
