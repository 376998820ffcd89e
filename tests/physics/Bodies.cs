public class Bodies : PhysicsTest
{
    [Fact]
    public void Falls_and_comes_to_rest_where_the_shapes_touch()
    {
        Floor();
        var crate = Crate(0, 6);
        var hero = Hero(20, 9);
        GameLoop.RunFor(3);
        Assert.Equal(2, crate.Position.Y, 0.03f);
        Assert.Equal(3.5f, hero.Position.Y, 0.03f);
        Assert.Equal(crate.Position, crate.Transform.Position.Flat());
        Assert.True(crate.IsAsleep);
    }

    [Theory]
    [InlineData(0.5f)]
    [InlineData(10)]
    [InlineData(99)]
    public void Settles_at_exactly_the_speed_it_is_pushed_with(float drag)
    {
        Physics.Gravity = default;
        var body = Hero(0, 0);
        (body.Mass, body.Drag) = (3, drag);
        for (int i = 0; i < 2000; i++)
        {
            body.AddForce(new(8 * 3 * drag, 0));
            GameLoop.Frames(1);
        }
        Assert.Equal(8, body.Velocity.X, 0.0005f);
    }
}
