namespace Brondelix.Content;

/// One screen of ground to try heroes on: a hill, steps, boughs to jump onto and drop from, and two walls to climb between.
public sealed class TestBody : ContentPart
{
    const float Floor = -17;                        // units; the picture shows 96 by 54

    public override void Add(Pack pack) => pack.Scene("Test_Body", Make);

    static void Make()
    {
        Managers.Make();
        Evening.Sky();
        var earth = new Plane("Earth", 0.7f);
        var turf = new Plane("Turf", 0.5f);
        Solid(earth, turf, [.. Hill(-60, -6, 12, 4), new(60, Floor)]);
        Solid(earth, turf, [new(18, Floor + 3), new(24, Floor + 3)]);
        Solid(earth, turf, [new(24, Floor + 7), new(28, Floor + 7)]);
        Solid(earth, turf, [new(-50, 20), new(-45, 20)]);
        Wall(earth, turf, 33, 35.5f, Floor + 9, 16);
        Wall(earth, turf, 45, 60, Floor, 20);
        foreach (var (x, y, width) in new[] { (-36f, -8f, 14f), (-22f, 0f, 12f), (-36f, 8f, 12f), (-4f, 7f, 16f), (18f, 6f, 10f) }) Bough(turf, x, y, width);
        Place("Start", -24, Floor + 1).With<PlainSpawner>(s => s.heroes = [.. Hero.Four]);
        Place("Camera", 0, 0, Plane.CameraZ).Tagged("MainCamera")
            .With<Camera>(c => (c.fieldOfView, c.near, c.far) = (Plane.FieldOfView, 1, 5000))
            .With<LevelPicture>();
    }

    static IEnumerable<Vector2> Hill(float from, float left, float right, float height)
    {
        yield return new(from, Floor);
        for (float x = left; x <= right; x++) yield return new(x, Floor + height * 0.5f * (1 - MathF.Cos((x - left) / (right - left) * MathF.Tau)));
    }

    // Solid from its surface down.
    static void Solid(Plane earth, Plane turf, Vector2[] surface, float bottom = -40)
    {
        Vector2[] outline = [.. surface, new(surface[^1].X, bottom), new(surface[0].X, bottom)];
        Place("Ground").OnLayer(Layers.Ground).With<PolygonCollider>(c => c.points = outline);
        earth.Fill("ground/fill", earth.Area(Path(outline) + "Z"));
        turf.Band("ground/top", Path(surface));
    }

    static void Wall(Plane earth, Plane turf, float left, float right, float bottom, float top) => Solid(earth, turf, [new(left, top), new(right, top)], bottom);

    static void Bough(Plane plane, float x, float y, float width)
    {
        Place("Bough", x, y).OnLayer(Layers.Ground).With<BoxCollider>(c => (c.size, c.offset) = (new(width, 0.6f), new(0, -0.3f))).With<PlatformEffector>();
        plane.Band("ground/top", Path([new(x - width / 2, y), new(x + width / 2, y)]), 0.35f);
    }

    // From units to the pixels of the picture.
    static string Path(Vector2[] points) => "M" + string.Join("L", points.Select(point => $"{960 + point.X * 20} {540 - point.Y * 20}"));
}
