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

    protected static void Background(float length)
    {
        float journey = length * Unit;
        Evening.Distance(journey);
        var trees = new Plane("Far trees", 200);
        trees.Mist("#ffb48c", 500, 830, 0.05f, 0.4f);
        Evening.Grow(trees, 5, 670, 800, 0.3f, 0.5f, journey, "trees/far-1", "trees/far-2");
        Evening.Repeat(trees, "sky/6-meadow", 745, journey);
        var near = new Plane("Near trees", 30);
        near.Mist("#e07f94", 300, 900, 0.1f, 0.5f);
        near.Rim("#ffb98c", 0.5f, -3, -2);
        foreach (float x in Evening.Grow(near, 6, 1550, 900, 0.46f, 0.46f, journey, "trees/near-1", "trees/near-2"))
            foreach (var (y, size, flip) in new[] { (-400, 0.4f, false), (-310, 0.56f, true), (-200, 0.66f, false) }) near.Put("trees/canopy", x, y, size, flip);
        Evening.Repeat(new Plane("Mist", 20), "sky/mist", 760, journey, 0.5f);
    }

    protected static void Lawn((float x, float y)[][] land)
    {
        var ground = Land(land, straight: true);
        ground.Carry().With<GroundFXInfo>(g => g.type = "Grass");
        Plane earth = new("Earth", 0.7f, true), loam = new("Loam", 0.6f, true), turf = new("Turf", 0.4f, true), plants = new("Plants", 2.5f, true);
        earth.Mist("#1d1838", 880, 1090, 0, 0.85f);
        foreach (var green in new[] { turf, plants }) green.Rim("#ff9a5a", 0.5f, -2, -2);
        ground.Dig(earth, loam);
        ground.Plant(turf);
        ground.Scatter(plants, 11, 330, "plants/clover", "plants/grass", "plants/daisies", "plants/fern", "plants/grass", "plants/mushrooms");
        ground.Overgrow(new Plane("Blades", -0.8f, true));
    }

    protected void Lantern(float x, float y)
    {
        back.Band("things/rope", $"M{X(x)} {Y(y + 40)}V{Y(y)}", 0.25f);
        back.Put("things/glow", X(x), Y(y - 3.5f), 0.8f);
        back.Put("things/lantern", X(x), Y(y), 0.42f).With<Sway>();
    }
}
