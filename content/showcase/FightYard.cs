namespace Brondelix.Content;

/// A level meadow on which to try every way of hitting and being hit. Page down leads to the next station.
public sealed partial class FightYard() : Showground("FightYard")
{
    float length;                                   // units that the stations take so far
    readonly List<List<(float x, float y)>> land = [[(-120, 0)]];      // as far as they have shaped it

    /// From left to right. A new one is a method that begins with `Station`, in a file of its own.
    Action[] Stations =>
    [
        Dummies,
        Armour,
        Shield,
        Brawl,
        Apple,
        Throwers,
        Traps,
        Beam,
        Seekers,
        Lifting,
        Friend,
        Fan,
        Pot,
        LedgeAndRoots,
        Flytrap,
        Harvest,
        Dashes,
        Vaults,
        Slide,
    ];

    protected override void Make()
    {
        Managers.Make();
        Place("Skills").With<AllPowersLearned>();
        foreach (var station in Stations) station();
        Background(length);
        land[^1].Add((length + 80, 0));
        Lawn([.. land.Select(stretch => stretch.ToArray())]);
        Fence(-30, 0);
        Fence(length, 0);
        Tour(length);
    }

    /// Takes the next stretch of the yard, and tells where it begins.
    float Station(float width, string title, string hint)
    {
        float x = length;
        length += width;
        Station(x, 0, title, hint);
        Lantern(x + width / 2, 20);
        return x;
    }

    static SceneObject Put(SceneObject template, float x, float y = 0)
    {
        var thing = EngineObject.Copy(template, World(x, y).At(0.05f), Quaternion.Identity);
        thing.Name = template.Name;
        return thing;
    }
}
