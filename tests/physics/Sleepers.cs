/// A body that has come to rest still notices what happens around it.
public class Sleepers : PhysicsTest
{
    readonly BoxCollider floor, above;
    readonly RigidBody crate;

    public Sleepers()
    {
        Physics.Gravity = new(0, -60);
        (floor, above, crate) = (Floor(), Block(0, 30, 4, 4), Crate(0, 2.1f));
    }

    void AssertItMovesAfter(Action change)
    {
        Assert.True(GameLoop.RunUntil(() => crate.IsAsleep));
        var before = crate.Position;
        change();
        GameLoop.RunFor(1);
        Assert.True(Vector2.Distance(before, crate.Position) > 0.5f, $"still at {crate.Position}");
    }

    public static TheoryData<string> Changes => new(changes.Keys);

    static readonly Dictionary<string, Action<Sleepers>> changes = new()
    {
        ["it shrinks"] = t => t.crate.Get<BoxCollider>().size = new(2, 2),
        ["it is scaled"] = t => t.crate.Transform.LocalScale = new(2, 2, 1),
        ["its shape moves"] = t => t.crate.Get<BoxCollider>().offset = new(0, 3),
        ["the floor shrinks"] = t => t.floor.size = new(400, 1),
        ["the floor is scaled"] = t => t.floor.Transform.LocalScale = new(1, 2, 1),
        ["the floor sinks"] = t => t.floor.Transform.Position -= Vector3.UnitY,
        ["the floor lets it through"] = t => Physics.Ignore(t.floor, t.crate.Get<Collider>()),
        ["a block is put into it"] = t => t.above.Transform.Position = new(3, 2, 0),
        ["gravity turns"] = _ => Physics.Gravity = new(0, 60),
        ["a belt starts"] = t => t.floor.SurfaceSpeed = 6,
    };

    [Theory]
    [MemberData(nameof(Changes))]
    public void It_wakes_when(string change) => AssertItMovesAfter(() => changes[change](this));

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void It_slides_off_a_slope_that_turns_to_ice(bool isSwapped)
    {
        floor.Material = new() { friction = 2 };
        floor.Transform.Angle = crate.Angle = 10;
        AssertItMovesAfter(() =>
        {
            if (isSwapped) floor.Material = Ice;
            else floor.Material.friction = 0;
        });
    }
}
