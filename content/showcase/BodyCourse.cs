/*
 * Builds a walkable test level in one pass: `Make` paints the backdrop, lays the walk, runs the
 * station methods and finally sets up spawner, course, camera and panel. `Station` puts up a sign
 * and records its place in `stations`. `Eyes` copies that list into the course, so a station
 * recorded after `Eyes` would be missing there.
 */
namespace Brondelix.Content;

/// A long walk past everything that a body meets: slopes, ledges, platforms, ice, wind, presses, a second ground and a world upside down.
public sealed partial class BodyCourse() : LevelPart("Test_Body")
{
    /// <summary>
    /// Places are world positions, already converted by `World`. Signs enter in the order in which
    /// the station methods run.
    /// </summary>
    readonly List<(Vector2 place, string name)> stations = new();

    protected override void Make()
    {
        Managers.Make();
        Background();
        Walk();
        foreach (var station in new[] { Slopes, Steps, Shelves, Machines, Ice, Slide, Breeze, Press, SecondGround, UpsideDown, Exceptions }) station();
        Eyes();
    }

    /// A sign, and a place to come back to.
    void Station(float x, float y, string title, string hint)
    {
        // The recorded place is the station itself; the sign stands 5 units to its left.
        stations.Add((World(x, y), title));
        var sign = things.Put("things/sign", X(x - 5), Y(y));
        var at = World(x - 5, y + 6.3f);
        // A slightly smaller z brings the text nearer to the camera than the sign's drawing, which
        // would otherwise compete with it for the same depth.
        Place("Sign", at.X, at.Y, sign.Transform.Position.Z - 0.005f)
            .Child("Title", o => o.At(0, 0.75f).With<Text>(t => (t.text, t.size, t.color, t.outline, t.smallestSize) = (title, 1.3f, Color.Hex("#573a6b"), 0, 1.3f)))
            .Child("Hint", o => o.At(0, -0.95f).With<Text>(t => (t.text, t.size, t.color, t.outline) = (hint, 0.95f, Color.Hex("#8a2450"), 0)));
    }

    static void Background()
    {
        const float journey = Length * Unit;
        Evening.Distance(journey);
        // The camera is about 74 units in front of z = 0, so things at 200 are enlarged (200 + 74)
        // / 74, about 3.7 times, and those at 30 about 1.4 times.
        var trees = new Plane("Far trees", 200);
        trees.Mist("#ffb48c", 500, 830, 0.05f, 0.4f);
        Evening.Grow(trees, 5, 670, 800, 0.3f, 0.5f, journey, "trees/far-1", "trees/far-2");
        Evening.Repeat(trees, "sky/6-meadow", 745, journey);
        var near = new Plane("Near trees", 30);
        near.Mist("#e07f94", 300, 900, 0.1f, 0.5f);
        near.Rim("#ffb98c", 0.5f, -3, -2);
        Evening.Grow(near, 6, 1550, 900, 0.46f, 0.46f, journey, "trees/near-1", "trees/near-2");
        Evening.Repeat(new Plane("Mist", 20), "sky/mist", 760, journey, 0.5f);
    }

    void Eyes()
    {
        var spawner = Place("Heroes").With<PlainSpawner>(s => (s.heroes, s.players) = ([.. Hero.Four], 0)).Get<PlainSpawner>();
        // Place and name of a station share an index in the two arrays. The panel below takes this
        // course, so it must exist first.
        var course = Place("Course").With<Course>(c => (c.spawner, c.stations, c.names) =
            (spawner, [.. stations.Select(each => each.place)], [.. stations.Select(each => each.name)])).Get<Course>();
        LevelCamera.Place(0, 0, "Orchard", World(-50, 0), World(Length, 0));
        Place("Panel").With<Canvas>().With<CanvasScaler>().With<BodyPanel>(p => p.course = course).Child("Tag", tag => tag
            .With<CanvasRect>(r => r.HangAt(0, 1, new(20, -16)).Size = new(400, 300))
            .With<Image>(image => (image.sprite, image.kind) = (Drawings.Art("hud/tag"), ImageKind.Sliced))
            .Child("Text", o => o
                .With<CanvasRect>(r => (r.Fill().OffsetMin, r.OffsetMax) = (new(66, 20), new(-20, -26)))
                .With<Text>(t => (t.size, t.color, t.outline, t.side) = (16, Color.Hex("#573a6b"), 0, TextSide.Left))));
        // The label can be found only now, after the nested `Child` calls have made the text.
        var panel = Scenes.FindFirst<BodyPanel>();
        panel.label = panel.GetBelow<Text>(true);
    }
}
