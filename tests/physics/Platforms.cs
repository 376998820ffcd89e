/// One-way platforms: up through them, and down onto them.
public class Platforms : PhysicsTest
{
    public Platforms() => Physics.Gravity = new(0, -60);

    /// <summary>
    /// Returns the collider it was given, so that a call can be wrapped around the one that makes
    /// the collider.
    /// </summary>
    static Collider OneWay(Collider on, float arc = 170)
    {
        on.Object.Add<PlatformEffector>().arc = arc;
        return on;
    }

    [Theory]
    [InlineData(0)]
    [InlineData(20)]
    [InlineData(40)]
    public void A_jump_up_through_it_loses_no_speed(float slope)
    {
        float rise = MathF.Tan(slope * Angles.ToRadians);
        // A straight line through the origin with a point at each 4 units, so the jump goes
        // through at an inner point and not in the middle of an edge.
        var line = OneWay(Line(Enumerable.Range(0, 21).Select(i => new Vector2(40 - i * 4, (40 - i * 4) * rise)).ToArray()), 160);
        // Its head starts at -10.5. A speed of 60 against a gravity of 60 lifts it by 30, enough
        // to bring its feet above the line.
        var hero = Hero(0, -14);
        Ear ear = Listen(line);
        hero.Velocity = new(0, 60);
        while (hero.Velocity.Y > 0)
        {
            float before = hero.Velocity.Y;
            GameLoop.RunFrames(1);
            // Gravity takes 1.2 in each step. Any other change would come from the platform.
            Assert.Equal(before - 60 * Clock.Step, hero.Velocity.Y, 0.01f);
        }
        // The line reports the passing hero although it doesn't hold it up.
        Assert.Equal("hit leave", ear.News);
        // So much friction keeps the hero from sliding down even at 40 degrees, where about 0.84
        // is needed.
        hero.Get<Collider>().Material = new() { friction = 9 };
        line.Material = new() { friction = 9 };
        GameLoop.RunFor(2);
        Assert.Equal("hit leave hit", ear.News);
        // Subtracts the height of the line below the hero, so the same limit serves for all
        // slopes.
        Assert.True(hero.Position.Y - hero.Position.X * rise > 3.4f);
        Assert.True(line.UsesEffector);
    }

    /// <summary>
    /// At 350 the hero falls 7 units in a step, its whole height, and could be past the line before
    /// a contact is seen. The changing heights vary where in a step it arrives.
    /// </summary>
    [Theory]
    [InlineData(50)]
    [InlineData(150)]
    [InlineData(350)]
    public void Any_fall_lands_on_it(float speed)
    {
        OneWay(Line(new(20, 0), new(0, 0), new(-20, 0)), 180);
        for (int run = 0; run < 10; run++)
        {
            var hero = Hero(1, 24 + run * 0.77f);
            hero.Velocity = new(0, -speed);
            GameLoop.RunFor(1);
            Assert.Equal(3.5f, hero.Position.Y, 0.1f);
            EngineObject.DestroyNow(hero.Object);
        }
    }

    [Fact]
    public void A_walker_passes_it_from_the_side_and_drops_through_when_it_is_ignored()
    {
        Floor();
        // Covers the heights from 3 to 5, in the way of a hero that walks on the floor and is 7
        // tall.
        var platform = OneWay(Block(20, 4, 16, 2));
        var hero = Hero(0, 3.6f);
        for (int i = 0; i < 120; i++)
        {
            hero.Velocity = new(16, hero.Velocity.Y);
            GameLoop.RunFrames(1);
        }
        // 120 steps of 0.32 make 38.4 units, so hardly any may be lost at the platform.
        Assert.True(hero.Position.X > 36);
        Assert.Equal(3.5f, hero.Position.Y, 0.1f);

        hero.Position = new(20, 10);
        hero.Velocity = default;
        GameLoop.RunFor(1);
        Assert.Equal(8.5f, hero.Position.Y, 0.1f);
        Physics.Ignore(hero.Get<Collider>(), platform);
        // In 0.2 seconds the feet sink only about 1.2 units, from 5 to 3.8. They are still inside
        // the platform when it counts again, and it must neither catch the hero nor push it back
        // up.
        GameLoop.RunFor(0.2);
        Physics.Ignore(hero.Get<Collider>(), platform, false);
        GameLoop.RunFor(1);
        Assert.Equal(3.5f, hero.Position.Y, 0.1f);
    }

    [Fact]
    public void A_rising_lift_picks_up_a_faller()
    {
        var lift = Body(0, 0, BodyKind.Kinematic);
        lift.Object.Add<BoxCollider>().size = new(16, 1);
        OneWay(lift.Get<Collider>());
        var hero = Hero(0, 20);
        for (int i = 0; i < 600; i++)
        {
            // The lift swings about 8 units up and down. It never speeds downwards by more than
            // 18, far less than gravity, so the hero shouldn't lose touch.
            lift.Velocity = new(0, 12 * MathF.Cos(i * 0.03f));
            GameLoop.RunFrames(1);
            // After the first steps the hero must have landed. Half the lift and half the hero
            // make 0.5 + 3.5 = 4.
            if (i > 80) Assert.Equal(4, hero.Position.Y - lift.Position.Y, 0.15f);
        }
    }

    [Fact]
    public void Its_solid_side_can_be_rotated()
    {
        Physics.Gravity = default;
        var wall = OneWay(Block(0, 0, 1, 20), 120);
        // Turns the solid side from the top to the right. The hero from the left passes, and the
        // other stops at 0.5 + 1.5 = 2.
        wall.Get<PlatformEffector>().rotationalOffset = -90;
        // The heights differ by 8, more than a hero's 7, so the two don't run into each other.
        RigidBody fromLeft = Hero(-12, 0), fromRight = Hero(12, 8);
        fromLeft.Velocity = new(16, 0);
        fromRight.Velocity = new(-16, 0);
        GameLoop.RunFor(1.4);
        Assert.True(fromLeft.Position.X > 8);
        Assert.True(fromRight.Position.X > 1.9f);
    }

    [Fact]
    public void Switched_off_it_is_ordinary_ground()
    {
        var platform = OneWay(Block(0, 0, 16, 1));
        platform.Get<PlatformEffector>().Enabled = false;
        var hero = Hero(0, -8);
        hero.Velocity = new(0, 60);
        // Unhindered it would have risen by about 15 units. The platform's lower side at -0.5 has
        // to stop it at -4.
        GameLoop.RunFor(0.3);
        Assert.False(platform.UsesEffector);
        Assert.True(hero.Position.Y < -3);
    }
}
