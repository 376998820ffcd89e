/// Ground that heroes can pass through, and ground that moves.
public class RidesAndDrops : BodyTest
{
    static Collider OneWay(float from, float to, float top)
    {
        var platform = Floor(from, to, top);
        platform.Add<PlatformEffector>();
        return platform.Get<Collider>();
    }

    [Fact]
    public void APlatformCarriesHeroesAndLetsThemThroughFromBelowOrOnDemand()
    {
        Floor(-50, 50);
        OneWay(-50, 50, 8);
        Wait(0.5f);
        Assert.Equal(0, At.Y, 0.1f);

        Jump(held: true);
        Wait(1.2f);
        Assert.True(hero.IsGrounded);
        Assert.Equal(8, At.Y, 0.1f);

        Stick(0, -1);
        Jump(held: false);
        Stick(0);
        Wait(0.2f);
        Assert.True(At.Y < 7.5f, $"{At.Y}");
        Assert.False(hero.IsGrounded);
        Wait(0.8f);
        Assert.True(hero.IsGrounded);
        Assert.Equal(0, At.Y, 0.1f);
    }

    [Fact]
    public void AJumpFromAMovingPlatformKeepsItsSpeed()
    {
        const float speed = 12;
        var platform = Floor(-30, 30);
        platform.Add<RigidBody>().Kind = BodyKind.Kinematic;
        platform.Add<ApplySimilarForces>();
        platform.Add<RegisterControllers>();
        Wait(0.5f);
        platform.Get<RigidBody>().Velocity = new(speed, 0);
        Wait(1);
        float place = At.X - platform.Transform.Position.X;
        Wait(1);
        Assert.Equal(place, At.X - platform.Transform.Position.X, 0.1f);
        Assert.Equal(speed, hero.RigidB2D.Velocity.X, 0.1f);
        Assert.True(hero.IsGrounded);
        Assert.Equal(0, hero.GetGravityFactor(0, true));

        Stick(1);
        Jump(held: true);
        Wait(0.2f);
        float withPlatform = hero.RunSpeed;
        Assert.True(withPlatform > hero.runSpeed * 1.2f, $"{withPlatform} {hero.runSpeed}");
    }
}
