/// Debris, apples and pots stay in their room, however they are shaped and thrown.
public class LooseThings : PhysicsTest
{
    /// <summary>
    /// The number can be raised from outside for a longer search. If it is missing or can't be
    /// read, 3 throws are made.
    /// </summary>
    static readonly int Throws = int.TryParse(Environment.GetEnvironmentVariable("BRONDELIX_THROWS"), out int throws) ? throws : 3;

    /// <summary>
    /// Thin, pointed and hollow shapes, which are the hardest to keep in. Each entry adds its
    /// collider to the given object, and the hook has an inner corner.
    /// </summary>
    static readonly Dictionary<string, Action<SceneObject>> shapes = new()
    {
        ["plank"] = o => o.Add<BoxCollider>().size = new(8, 0.5f),
        ["splinter"] = o => o.Add<BoxCollider>().size = new(4, 0.15f),
        ["wedge"] = o => o.Add<PolygonCollider>().points = [new(-2, 0), new(2, 0), new(2, 0.8f)],
        ["triangle"] = o => o.Add<PolygonCollider>().points = [new(-1, -0.6f), new(1, -0.6f), new(0, 1)],
        ["pebble"] = o => o.Add<CircleCollider>().radius = 0.15f,
        ["stick"] = o => o.Add<CapsuleCollider>().size = new(5, 0.4f),
        ["hook"] = o => o.Add<PolygonCollider>().points = [new(0, 0), new(3, 0), new(3, 0.5f), new(0.5f, 0.5f), new(0.5f, 3), new(0, 3)],
    };

    static RigidBody Thing(string shape, float x, float y)
    {
        var thing = Body(x, y);
        shapes[shape](thing.Object);
        return thing;
    }

    /// A room 40 units wide and 30 high, with its floor at 0.
    static void Room(bool isLand)
    {
        // The ceiling's lower side is at 30 and closes both kinds of room.
        Block(0, 31, 44, 2);
        if (isLand)
        {
            var floor = Enumerable.Range(0, 21).Select(i => new Vector2(-20 + i * 2, MathF.Sin(i * 0.9f) * 0.8f));
            // One outline that is open at the top: down the left wall, along the wavy floor, up
            // the right wall and back around the outside. The ground is thus a single hollow shape
            // instead of several blocks.
            At(0, 0).Add<PolygonCollider>().points = [new(-20, 34), .. floor, new(20, 34), new(40, 34), new(40, -20), new(-40, -20), new(-40, 34)];
            return;
        }
        Block(0, -1, 44, 2);
        Block(-21, 15, 2, 30);
        Block(21, 15, 2, 30);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Nothing_leaves_a_closed_room(bool isLand)
    {
        Physics.Gravity = new(0, -60);
        Room(isLand);
        var dice = Dice.Shared;
        for (int i = 0; i < Throws; i++)
        {
            // Spreads the seven things over two rows, 9 apart: the sixth, with k = 5, starts at
            // (-5, 22).
            var things = shapes.Keys.Select((shape, k) => (shape, body: Thing(shape, -14 + k % 4 * 9, 12 + k / 4 * 10))).ToList();
            // A speed of 100 means 2 units in each step, many times the thickness of a splinter or
            // pebble.
            foreach (var (_, body) in things) (body.Mass, body.AngularVelocity, body.Velocity) = (dice.Float(0.2f, 10), dice.Float(-900, 900), Angles.ToDirection(dice.Float(0, 360)) * 100);
            GameLoop.RunFor(1.2);
            foreach (var (_, body) in things) body.Velocity = new(i % 2 == 0 ? 100 : -100, 0);        // along the floor, into a corner
            GameLoop.RunFor(1.2);
            foreach (var (shape, body) in things)
            {
                // The middle of the bounds is used because a polygon's points needn't lie around
                // its body's position. The hook, for one, has it at a corner.
                var at = body.Get<Collider>().Bounds.Center;
                // The wavy floor goes down to -0.8, hence the limit of -1.
                Assert.True(MathF.Abs(at.X) < 20.1f && at.Y is > -1 and < 30.1f, $"the {shape} of throw {i} is at {at}");
                EngineObject.DestroyNow(body.Object);
            }
        }
    }

    /// <summary>
    /// The pebbles are 0.3 wide and approach by up to 4 units in a step, so they would often miss
    /// each other if only the ends of steps were compared. The shifted starts try different
    /// remainders.
    /// </summary>
    [Theory]
    [InlineData(-100)]
    [InlineData(0)]
    [InlineData(30)]
    public void Fast_things_meet_each_other(float otherSpeed)
    {
        Physics.Gravity = default;
        for (float start = -12; start < -8; start += 0.37f)
        {
            RigidBody fast = Thing("pebble", start, 0), other = Thing("pebble", 0, 0);
            (fast.Velocity, other.Velocity) = (new(100, 0), new(otherSpeed, 0));
            GameLoop.RunFrames(15);
            Assert.True(fast.Position.X < other.Position.X, $"from {start} it went through");
            // Equal masses that don't bounce share their speed: 100 and 30 give 65, while 100 and
            // -100 give 0.
            Assert.Equal((100 + otherSpeed) / 2, other.Velocity.X, 1f);
            EngineObject.DestroyNow(fast.Object);
            EngineObject.DestroyNow(other.Object);
        }
    }
}
