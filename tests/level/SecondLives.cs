using Brondelix.Content;

/// Things that come out of the pool again behave like new ones, at their new place.
public class SecondLives : RideTest
{
    static readonly Dictionary<string, Func<SceneObject>> things = new()
    {
        ["twig"] = Boughs.Brittle,
        ["bough"] = () => Boughs.Tipping(),
        ["swing"] = () => Planks.Swing(),
        ["lowered swing"] = () => Planks.LoweredSwing(10),
        ["ferry"] = () => Planks.Ferry(new(30, 0)),
        ["wheel"] = () => Planks.Wheel(),
        ["crusher"] = () => Hazards.Crusher(),
    };

    public static TheoryData<string> Things => [.. things.Keys];

    [Theory, MemberData(nameof(Things))]
    public void AThingFromThePoolWorksInItsNewPlace(string name)
    {
        var template = things[name]();
        var old = Live(template, 50);
        Drop(50, 26);                               // drops the heroes onto the thing
        PassTime(2.3f);
        Drop(0, 0);
        PassTime(0.1f);
        PrefabPool.Release(old);
        var again = Live(template, 100);
        Assert.Same(old, again);
        var fresh = Put(template, 200, 20);
        SetOff(fresh);
        PassTime(3, () =>
        {
            foreach (var (part, twin) in Parts(again).Zip(Parts(fresh)))
                Assert.True(Vector3.Distance(part.Position + 100 * Vector3.UnitX, twin.Position) < 0.5f, $"{part.Name} is at {part.Position}, but in a new copy at {twin.Position}");
        });
    }

    static SceneObject Live(SceneObject template, float x)
    {
        var thing = PrefabPool.Instantiate(template, new Vector3(x, 20, 0), Quaternion.Identity);
        SetOff(thing);
        return thing;
    }

    static void SetOff(SceneObject thing)
    {
        if (thing.GetBelow<FallingPlatform>().Is(out var falls) && falls is not UnstablePlatform) falls.StartFalling();
        if (thing.Get<Activable>().Is(out var moves)) Activable.Set(moves, true);
    }

    static IEnumerable<Transform> Parts(SceneObject thing) => thing.GetAllBelow<Transform>();
}
