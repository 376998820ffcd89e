namespace Brondelix.Content;

/// An evening meadow with a row of stations, at each of which something can be tried.
public abstract class Showground(string sceneName) : LevelPart(sceneName)
{
    protected readonly List<(Vector2 place, string name)> stations = new();

    /// A sign, and a place to come back to.
    protected void Station(float x, float y, string title, string hint)
    {
        stations.Add((World(x, y), title));
        var sign = things.Put("things/sign", X(x - 5), Y(y));
        var at = World(x - 5, y + 6.3f);
        Place("Sign", at.X, at.Y, sign.Transform.Position.Z - 0.005f)
            .Child("Title", o => o.At(0, 0.75f).With<Text>(t => (t.text, t.size, t.color, t.outline, t.smallestSize) = (title, 1.3f, Color.Hex("#573a6b"), 0, 1.3f)))
            .Child("Hint", o => o.At(0, -0.95f).With<Text>(t => (t.text, t.size, t.color, t.outline) = (hint, 0.95f, Color.Hex("#8a2450"), 0)));
    }

    /// Heroes begin at the first station, and page down leads them on.
    protected void Tour(float length)
    {
        Vector2[] places = [.. stations.Select(each => each.place)];
        Heroes.Start(places[0], places);
        Place("Guide").With<YardGuide>(g => (g.stations, g.names) = (places, [.. stations.Select(each => each.name)]));
        LevelCamera.Place(0, 0, "Orchard", World(-50, 0), World(length, 0));
    }

    protected void Lantern(float x, float y)
    {
        back.Band("things/rope", $"M{X(x)} {Y(y + 40)}V{Y(y)}", 0.25f);
        back.Put("things/glow", X(x), Y(y - 3.5f), 0.8f);
        back.Put("things/lantern", X(x), Y(y), 0.42f).With<Sway>();
    }
}
