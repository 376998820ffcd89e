using Tavik.Visual;

/// Bodies that grow heavier when they are moved away from where they hang.
public class HangingThings : PhysicsTest
{
    [Theory]
    [InlineData(10, 0, 1)]
    [InlineData(-15, 0, 3)]
    [InlineData(90, 1, 5)]                  // this little drift doesn't count
    [InlineData(90, 3, 2)]                  // a drift of more than 2 units counts instead of the turn
    [InlineData(0, 50, 5)]
    public void ABodyGrowsHeavierTheFartherItIsMoved(float turn, float drift, float mass)
    {
        Physics.Gravity = default;
        var hook = Body(0, 0, BodyKind.Kinematic);
        var lamp = Crate(0, -10, 2);
        lamp.Mass = 1;
        var weight = lamp.Object.Add<PhysicReduction>();
        (weight.kinematicRigidbody2D, weight.maxMass) = (hook, 4);
        (weight.rotationLimit, weight.rotationLimitPower) = (10, 0.1f);
        (weight.positionLimit, weight.positionLimitPower) = (2, 0.25f);
        GameLoop.RunFor(0.1f);

        hook.Position = new(100, 0);        // the hook and the lamp move together, which doesn't count as drift
        (lamp.Position, lamp.Angle) = (new(100 + drift, -10), turn);
        GameLoop.RunFor(0.1f);
        Assert.Equal(mass, lamp.Mass, 0.01f);

        (lamp.Position, lamp.Angle) = (new(100, -10), 0);
        GameLoop.RunFor(0.1f);
        Assert.Equal(1, lamp.Mass);
    }
}
