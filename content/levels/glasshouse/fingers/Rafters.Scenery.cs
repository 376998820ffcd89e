using Tavik.Visual;

namespace Brondelix.Content;

// Scenery: a roof half in the dark, lamps that light the planks, and lost things that hang on strings.
public sealed partial class Rafters
{
    const string ArtWorld = "rafters", ArtFolder = ArtWorld + "/";
    const float JourneyLength = (End - Start) * PixelsPerUnit;
    const float AwningFrom = 470, AwningTo = 600;

    void Scenery()
    {
        Roof();
        Window(438, 96, 0.56f);
        Window(552, 60, 1.05f);
        Boards();
        Planks();
        foreach (float x in new[] { -34f, 24, 70, 106, 148, 180, 226, 327, 640, 690, 834 }) Lamp(x, x == 327 ? RidgeHeight : FloorAt(x));
        LostThings();
        Luggage();
        Foreground();
        new Plane("Whose umbrella?", 0.58f, true).PutCharacter("Wasp", "Idle", X(456), Y(RidgeHeight + 9), 0.9f, flip: true);
        FarScenery.Pollen(Start - 40, End + 40, 50, 90);
        Ambience.SetForLevel(Ambience.Rafters);
    }

    static void Roof()
    {
        FarScenery.Sky(ArtWorld, "sky", JourneyLength, "#0f3452", "#0b2142");
        Plane far = new("Far trusses", 300, world: ArtWorld), near = new("Near trusses", 70, world: ArtWorld);
        far.AddMist("#2a7a8c", 0, 1080, 0.72f, 0.6f);
        near.AddMist("#226a80", 0, 1080, 0.45f, 0.3f);
        foreach (float y in new[] { -700f, 380 }) FarScenery.Repeat(far, "truss", y, JourneyLength);
        foreach (float y in new[] { -1500f, -420, 660 }) FarScenery.Repeat(near, "truss", y, JourneyLength);
    }

    // Behind the window lies the whole Glasshouse, as small as a toy.
    static void Window(float x, float y, float size)
    {
        var wall = new Plane("Round window", 11, true, ArtWorld);
        wall.Put("round-window", X(x), Y(y), size);
        wall.Put("lamp-pool", X(x), Y(y), 4.6f * size, own: FarScenery.Shine(0.16f));
    }

    // The boards that bear the planks. There are none under the awning, so players see through there.
    void Boards()
    {
        const float deep = -60;
        var boards = new Plane("Boards", 1.4f, true, ArtWorld);
        boards.AddMist("#0c2140", Y(60), Y(-10), 0.1f, 0.55f);
        foreach (var stretches in new[] { land[..7], [[(414, RidgeHeight), (AwningFrom, RidgeHeight)]], [[(AwningTo, LowHeight), (960, LowHeight)]] })
        {
            var top = stretches.SelectMany(stretch => stretch).Select(point => (X(point.x), Y(point.y - 2)));
            boards.Fill("boards", boards.Area([.. top, (X(stretches[^1][^1].x), Y(deep)), (X(stretches[0][0].x), Y(deep))]), 0.6f);
        }
    }

    void Planks()
    {
        Plane walls = new("Walls", 0.9f, true, ArtWorld), planks = new("Planks", 0.7f, true, ArtWorld), ends = new("Ends", 0.5f, true, ArtWorld),
            awning = new("Awning", 0.4f, true, ArtWorld);
        for (int i = 0; i < land.Length; i++)
        {
            var stretch = land[i];
            if (i > 0 && land[i - 1][^1] is var before && before.y != stretch[0].y)
            {
                bool rises = stretch[0].y > before.y;
                float x = X(stretch[0].x);
                walls.Band("rafter", $"M{x} {Y(before.y)}V{Y(stretch[0].y)}", 0.4f);
                ends.Put("rafter-end", x + (rises ? 10 : -10), Y(MathF.Max(before.y, stretch[0].y)), 0.5f, flip: rises);
            }
            foreach (var part in new[] { stretch.Where(point => point.x <= AwningFrom), stretch.Where(point => point.x >= AwningTo) })
                if (part.Skip(1).Any()) planks.Band("rafter", ToPath(part));
        }
        awning.Band("canvas", ToPath(land[^1].Where(point => point.x is >= AwningFrom and <= AwningTo)));
        foreach (float x in new[] { 478f, 520, 556, 594 }) walls.Put("rafter-post", X(x), Y(FloorAt(x) - 4), 0.5f).Transform.LocalScale *= new Vector3(1, 3, 1);
    }

    static string ToPath(IEnumerable<(float x, float y)> points) => "M" + string.Join("L", points.Select(point => $"{X(point.x)} {Y(point.y)}"));

    // A lamp. In its light, players can see a shadow well.
    static void Lamp(float x, float y)
    {
        const float high = 25, drawn = 37.5f;       // units from the plank to the lamp's hook; length of its light in the drawing
        var light = new Plane("Lamplight", 0.35f, true, ArtWorld);
        var lamp = Put(Template("Lamp").Child("Lamp", o => o.At(0, 0, 0.34f).Drawn(ArtFolder + "lamp")).Child("Cord", o => o.At(0, 0, 0.36f).Rope(30)), x, y + high);
        lamp.Transform.Find("Lamp").Object.With<RestsUnseen>();
        light.Put("lamp-cone", X(x), Y(y + high), 0.5f * high / drawn, own: FarScenery.Shine(0.5f));
        light.Put("lamp-pool", X(x), Y(y), own: FarScenery.Shine(0.75f));
    }

    // Lost things hang on strings, some with labels. Each sways at its own pace.
    void LostThings()
    {
        string[] things = ["boot", "teapot", "umbrella", "sock", "glasses", "pan", "teeth"];
        Plane far = new("Long lost", 26, true, ArtWorld), near = new("Lost", 5, true, ArtWorld);
        far.AddMist("#1f5a74", 0, 1, 0.6f, 0.6f);
        near.AddMist("#1f5a74", 0, 1, 0.22f, 0.22f);
        var chance = new Random(12);
        int next = 0;
        foreach (var (plane, apart, size) in new[] { (far, 17f, 0.5f), (near, 24, 0.5f) })
            for (float x = Start - 30; x < End + 30; x += apart * (0.7f + 0.6f * chance.NextSingle()))
            {
                float y = FloorAt(x) + 14 + 24 * chance.NextSingle();
                string thing = things[next++ % things.Length];
                var string_ = plane.Put("string", X(x), Y(y), size);
                string_.Transform.LocalScale *= new Vector3(1, 3, 1);
                bool isLabelled = thing is "boot" or "umbrella", isTurned = chance.Next(2) == 0;
                var lost = plane.Put("lost-" + thing, X(x), Y(y), size, isTurned && !isLabelled);
                if (thing == "umbrella" && plane == near) lost.WithWords("Borrowed", 1.9f, -3.5f, 2.6f, 0.8f, "#5a4c5c", angle: 8);
                lost.With<Sway>(s => (s.degrees, s.seconds) = (4, 3 + 2 * chance.NextSingle())).With<RestsUnseen>();
            }
    }

    // Forgotten luggage along the way.
    void Luggage()
    {
        var luggage = new Plane("Luggage", 2.4f, true, ArtWorld);
        luggage.AddMist("#1f5a74", 0, 1, 0.34f, 0.34f);
        foreach (var (art, x, flip) in new[]
        {
            ("luggage-1", -52f, false), ("sack", -41, false), ("luggage-2", 8, false), ("luggage-1", 70, true), ("sack", 110, true),
            ("luggage-2", 146, true), ("luggage-1", 184, false), ("luggage-2", 240, false),
            ("sack", 284, false), ("luggage-1", 292, true), ("luggage-2", 352, false), ("luggage-1", 404, false), ("luggage-2", 424, true),
            ("luggage-1", 630, false), ("sack", 640, true), ("luggage-2", 680, false),
        }) luggage.Put(art, X(x), Y(FloorAt(x) - 0.6f), 0.5f, flip);
    }

    static void Foreground()
    {
        var near = new Plane("Foreground", -17, true, ArtWorld);
        near.AddMist("#0a1a38", 0, 1, 0.86f, 0.86f);
        var chance = new Random(4);
        int next = 0;
        for (float x = Start - 10; x < End; x += 70 + 50 * chance.NextSingle())
            near.Put(next++ % 2 == 0 ? "lost-boot" : "lost-umbrella", X(x), Y(RouteHeightAt(x) + 42), 0.9f, angle: 12 - 24 * chance.NextSingle());
    }

    static float RouteHeightAt(float x)
    {
        int next = Math.Max(1, Array.FindIndex(path, point => point.x >= x));
        var (from, to) = (path[next - 1], path[next]);
        return Blend(from.y, to.y, Math.Clamp((x - from.x) / (to.x - from.x), 0, 1));
    }
}
