namespace Brondelix.Content;

/// An evening meadow with a row of stations, at each of which something can be tried.
public abstract class Showground(string sceneName) : LevelPart(sceneName)
{
    protected readonly List<((float x, float y) place, string name)> stations = new();

    /// A sign, and a place to come back to.
    protected void Station(float x, float y, string title, string hint)
    {
        stations.Add(((x, y), title));
        var sign = things.Put("things/sign", X(x - 5), Y(y));
        var at = World(x - 5, y + 6.3f);
        Place("Sign", at.X, at.Y, sign.Transform.Position.Z - 0.005f)
            .Child("Title", o => o.At(0, 0.75f).With<Text>(t =>
            {
                (t.text, t.size) = (title, 1.3f);
                (t.color, t.outline, t.smallestSize) = (Color.Hex("#573a6b"), 0, 1.3f);
            }))
            .Child("Hint", o => o.At(0, -0.95f).With<Text>(t =>
            {
                (t.text, t.size) = (hint, 0.95f);
                (t.color, t.outline) = (Color.Hex("#8a2450"), 0);
            }));
    }

    /// Heroes begin at the first station, and page down leads them on.
    protected void Tour(float length)
    {
        Guide();
        LevelCamera.Place(0, LevelCamera.HeadRoom, "Orchard", (-50, 0), (length, 0));
    }

    protected void Guide()
    {
        Heroes.Start(stations[0].place, [.. stations.Select(each => each.place)]);
        Place("Guide").With<YardGuide>(g => (g.stations, g.names) = ([.. stations.Select(each => World(each.place))], [.. stations.Select(each => each.name)]));
    }

    protected void Lantern(float x, float y)
    {
        back.Band("things/rope", $"M{X(x)} {Y(y + 40)}V{Y(y)}", 0.25f);
        back.Put("things/glow", X(x), Y(y - 3.5f), 0.8f);
        back.Put("things/lantern", X(x), Y(y), 0.42f).With<Sway>();
    }
}
