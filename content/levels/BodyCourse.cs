namespace Brondelix.Content;

/// A long walk past everything that a body meets: slopes, ledges, platforms, ice, wind, presses, a second ground and a world upside down.
/// Its places are given in units: x along the way, y over the ground at its beginning.
public sealed partial class BodyCourse : ContentPart
{
    const float Unit = 20, Horizon = 850;                   // pixels of a picture

    static readonly List<(Vector2 place, string name)> stations = new();

    static Plane back, things, front;

    public override void Add(Pack pack) => pack.Scene("Test_Body", Make);

    static float X(float x) => 960 + x * Unit;
    static float Y(float y) => Horizon - y * Unit;
    static Vector2 World(float x, float y) => new(x, y + 27 - Horizon / Unit);

    static void Make()
    {
        stations.Clear();
        Managers.Make();
        Background();
        (back, things, front) = (new("Behind", 0.9f, true), new("Things", 0.2f, true), new("Before", -0.6f, true));
        foreach (var plane in new[] { back, things, front }) plane.Rim("#ff9a5a", 0.5f, -2, -2);
        Land();
        foreach (var station in new[] { Slopes, Steps, Shelves, Machines, Ice, Slide, Breeze, Press, SecondGround, UpsideDown, Exceptions }) station();
        Eyes();
    }

    /// A sign, and a place to come back to.
    static void Station(float x, float y, string title, string hint)
    {
        stations.Add((World(x, y), title));
        var sign = things.Put("things/sign", X(x - 5), Y(y));
        var at = World(x - 5, y + 6.3f);
        Place("Sign", at.X, at.Y, sign.Transform.Position.Z - 0.005f)
            .Child("Title", o => o.At(0, 0.75f).With<Text>(t => (t.text, t.size, t.color, t.outline, t.smallestSize) = (title, 1.3f, Color.Hex("#573a6b"), 0, 1.3f)))
            .Child("Hint", o => o.At(0, -0.95f).With<Text>(t => (t.text, t.size, t.color, t.outline) = (hint, 0.95f, Color.Hex("#8a2450"), 0)));
    }

    static void Background()
    {
        var sky = new Plane("Sky", 3500);
        sky.Put("sky/1-sky", 0, 0, 1);
        sky.Put("sky/sun", 740, 530, 1);
        Repeat(new Plane("Clouds", 2000), "sky/2-clouds", 0);
        Repeat(new Plane("Far hills", 1500), "sky/3-hills-far", 470);
        Repeat(new Plane("Near hills", 600), "sky/5-hills-near", 570);

        var trees = new Plane("Far trees", 200);
        trees.Mist("#ffb48c", 500, 830, 0.05f, 0.4f);
        var chance = new Random(5);
        for (float x = -400; x < End(trees); x += 420 + chance.Next(500)) trees.Put(chance.Next(2) == 0 ? "trees/far-1" : "trees/far-2", x, 800, 0.3f + 0.2f * chance.NextSingle(), chance.Next(2) == 0);
        Repeat(trees, "sky/6-meadow", 745);

        var near = new Plane("Near trees", 30);
        near.Mist("#e07f94", 300, 900, 0.1f, 0.5f);
        near.Rim("#ffb98c", 0.5f, -3, -2);
        for (float x = -200; x < End(near); x += 1100 + chance.Next(900)) near.Put(chance.Next(2) == 0 ? "trees/near-1" : "trees/near-2", x, 900, 0.46f, chance.Next(2) == 0);
        Repeat(new Plane("Mist", 20), "sky/mist", 760, 0.5f);
    }

    static float End(Plane plane) => 1920 + Length * Unit / plane.Growth;

    static void Repeat(Plane plane, string art, float y, float alpha = 1)
    {
        for (float x = -1920; x < End(plane); x += 1920) plane.Put(art, x, y, 1, alpha: alpha);
    }

    static void Eyes()
    {
        var spawner = Place("Heroes").With<PlainSpawner>(s => (s.heroes, s.players) = ([.. Hero.Four], 0)).Get<PlainSpawner>();
        var course = Place("Course").With<Course>(c => (c.spawner, c.stations, c.names) =
            (spawner, [.. stations.Select(each => each.place)], [.. stations.Select(each => each.name)])).Get<Course>();
        LevelCamera.Place(0, 0, "Orchard", World(-50, 0), World(Length, 0));
        Place("Panel").With<Canvas>().With<CanvasScaler>().With<BodyPanel>(p => p.course = course).Child("Tag", tag => tag
            .With<CanvasRect>(r => r.HangAt(0, 1, new(20, -16)).Size = new(400, 300))
            .With<Image>(image => (image.sprite, image.kind) = (Drawings.Art("hud/tag"), ImageKind.Sliced))
            .Child("Text", o => o
                .With<CanvasRect>(r => (r.Fill().OffsetMin, r.OffsetMax) = (new(66, 20), new(-20, -26)))
                .With<Text>(t => (t.size, t.color, t.outline, t.side) = (16, Color.Hex("#573a6b"), 0, TextSide.Left))));
        var panel = Scenes.FindFirst<BodyPanel>();
        panel.label = panel.GetBelow<Text>(true);
    }
}
