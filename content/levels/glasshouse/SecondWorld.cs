using Tavik.Visual;

namespace Brondelix.Content;

/// What all levels of the second world share: late morning after rain, seen through great panes, and floors that are still wet.
/// Places are level coordinates, as in `LevelPart`.
public static class SecondWorld
{
    const float PanesDepth = 24;                        // units behind the heroes
    const string World = "glasshouse";

    /// The great panes and the view through them, for a level that reaches from `lowest` to `highest`. `town` is the x of a town in a jar.
    public static void Outside((float x, float y) lowest, (float x, float y) highest, float? town = null)
    {
        OpenAir(lowest, highest, town);
        Panes(lowest, highest);
    }

    /// The view without the panes: `GlassBackdrop` puts them where a level wants them.
    public static void OpenAir((float x, float y) lowest, (float x, float y) highest, float? town = null)
    {
        const float overlap = 4;                        // pixels, so that no seam shows
        float journey = (highest.x - lowest.x) * LevelPart.PixelsPerUnit, climb = (highest.y - lowest.y + 10) * LevelPart.PixelsPerUnit;
        var sky = FarScenery.Sky(World, "sky/1-sky", journey, "#37a3c6", "#e8f2c4", climb);
        // mirrored copies continue the sky, because players would see its ends in a long level
        foreach (float end in new[] { overlap, 3840 - overlap }) sky.Put("sky/1-sky", end, -climb / sky.DepthScale, 1, flip: true);
        sky.Put("sky/sun", 430, 190, 1);
        sky.Put("sky/rainbow", 560, 80, 1, alpha: 0.9f);
        FarScenery.Repeat(new Plane("Clouds", 2000, world: World), "sky/2-clouds", 10, journey, 0.8f);
        var garden = new Plane("Garden", 1200, world: World);
        FarScenery.ExtendWithColour(garden, "#8cc8a4", 890, journey: journey);
        FarScenery.Repeat(garden, "sky/3-garden", 390, journey);
        if (town is { } x)
        {
            var jar = new Plane("Jar town", 700, world: World);
            jar.Put("sky/4-jar-town", FarScenery.PixelSeenAt(jar, x), 800, 0.56f);
        }
        FarScenery.Pollen(lowest.x - 40, highest.x + 40, (lowest.y + highest.y) / 2 + 15, highest.y - lowest.y + 70);
        Ambience.SetForLevel(Ambience.Morning);
    }

    static void Panes((float x, float y) lowest, (float x, float y) highest)
    {
        const float beyond = 90;                        // units that are seen beyond each side
        GlassBackdrop((lowest.x - beyond, lowest.y - beyond), (highest.x + beyond, highest.y + beyond));
    }

    /// Great panes between two corners.
    public static void GlassBackdrop((float x, float y) lowest, (float x, float y) highest)
    {
        var panes = new Plane("Panes", PanesDepth, true, World);
        panes.Fill("glass/panes", panes.Area([(LevelPart.X(lowest.x), LevelPart.Y(highest.y)), (LevelPart.X(highest.x), LevelPart.Y(highest.y)),
            (LevelPart.X(highest.x), LevelPart.Y(lowest.y)), (LevelPart.X(lowest.x), LevelPart.Y(lowest.y))]), 0.62f);
    }

    /// Three raindrops race down a pane again and again, from this place to 30 units below it. The second drop is always last.
    public static void RaindropRace(float x, float y)
    {
        const float way = 30;                           // units
        var race = Template("Race");
        var running = new ObjectClip("Race", 8, true);
        foreach (var (name, aside, arrives) in new[] { ("racer-1", 0f, 4.6f), ("racer-2", 5.4f, 6.6f), ("racer-3", 10.4f, 5.2f) })
        {
            race.Child(name, o => o.At(aside, 0).Scaled(1.5f, 1.5f).Drawn($"{World}/things/{name}"));
            running.Place(name, (0, aside, 0), (0.5f, aside, -1), (0.4f * arrives, aside + 0.3f, -0.3f * way),
                (0.55f * arrives, aside + 0.3f, -0.36f * way), (0.8f * arrives, aside - 0.2f, -0.8f * way), (arrives, aside, -way), (8, aside, -way))
                .Tint(name, (0, Color.White.WithAlpha(0)), (0.4f, Color.White), (7, Color.White), (7.8f, Color.White.WithAlpha(0)),
                    (8, Color.White.WithAlpha(0)));
        }
        running.Turn("racer-2", (0, 0), (5, 0), (5.3f, 9), (5.6f, -9), (5.9f, 9), (6.2f, -9), (6.6f, 0), (8, 0));
        LevelPart.Put(race.With<ClipPlayer>(p => p.clip = running).With<RestsUnseen>(), x, y)
            .Tuned<Transform>(t => t.Position = t.Position with { Z = PanesDepth - 0.5f });
    }

    /// Girders under the roof, seen against the light, with vines on them.
    public static void Girders(float from, float to, float y, float depth = 6)
    {
        var roof = new Plane("Girders", depth, true, "potting");
        roof.Band("girder", $"M{LevelPart.X(from)} {LevelPart.Y(y)}H{LevelPart.X(to)}", 1, step: 100);
        var vines = new Plane("Vines", depth - 0.1f, true, "potting");
        var chance = new Random((int)(from + y));
        for (float x = from + 6; x < to - 4; x += 10 + 26 * chance.NextSingle())
            vines.Put("vine", LevelPart.X(x), LevelPart.Y(y - 2), 0.4f + 0.4f * chance.NextSingle(), chance.Next(2) == 0)
                .With<Sway>(s => (s.degrees, s.seconds) = (3, 4.4f)).With<RestsUnseen>();
    }

    /// A floor that is still wet with rain: it mirrors everybody who walks on it.
    public static void WetFloor(float from, float to, float floor, float deep = 3.6f)
    {
        float half = (to - from) / 2;
        var mesh = new Mesh { Name = "Wet floor" };
        mesh.SetVertices([new(-half, -deep, 0), new(half, -deep, 0), new(half, 0, 0), new(-half, 0, 0)]);
        mesh.SetUv([new(0, 0), new(1, 0), new(1, 1), new(0, 1)]);
        mesh.SetTriangles([0, 3, 1, 3, 2, 1]);
        mesh.FitBounds();
        var water = new Material("Mirror") { Name = "Wet floor", Texture = waterFilm, Color = Color.Hex("#bfe8dc").WithAlpha(0.25f) };
        LevelPart.At("Wet floor", (from + to) / 2, floor, -0.7f).With<MeshRenderer>(m => (m.SharedMesh, m.SharedMaterial) = (mesh, water))
            .With<MirrorMaterial>();
    }

    // The wet film gets thinner further down.
    [KeepOnReset] static readonly Texture waterFilm = MakeWaterFilm();

    static Texture MakeWaterFilm()
    {
        const int rows = 64;
        var pixels = new byte[4 * rows * 4];
        for (int i = 0; i < 4 * rows; i++)
        {
            float depth = i / 4 / (rows - 1f);
            byte alpha = (byte)(255 * 0.72f * (1 - depth) * (1 - depth));
            for (int k = 0; k < 4; k++) pixels[4 * i + k] = alpha;
        }
        return Procedural.Texture("Film of water", 4, rows, pixels);
    }
}
