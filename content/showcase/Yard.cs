namespace Brondelix.Content;

/// A showground whose stations lay themselves out from left to right. Page down leads to the next.
public abstract class Yard(string sceneName) : Showground(sceneName)
{
    protected const string FindsOf = "Orchard";     // pips and keys here count as that level's

    protected float length;                         // units that the stations take so far
    protected readonly List<List<(float x, float y)>> land = [[(-120, 0)]];     // as far as they have shaped it

    /// From left to right. A new one is a method that begins with `Station`.
    protected abstract Action[] Stations { get; }

    protected override void Make()
    {
        Managers.Make().Get<OpenedAlone>().findsOf = FindsOf;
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
    protected virtual float Station(float width, string title, string hint)
    {
        float x = length;
        length += width;
        Station(x, 0, title, hint);
        return x;
    }
}
