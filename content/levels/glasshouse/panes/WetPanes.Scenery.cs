using Tavik.Visual;

namespace Brondelix.Content;

// Scenery: great steps of glass in the morning sun. From the roof, players see the whole garden.
public sealed partial class WetPanes
{
    const float EavesHeight = 214;              // units: heroes above the eaves are out of the house

    static readonly GroundKit glass = GroundKit.Glasshouse with { World = "panes", DepthColor = "#0f5a74", StepSound = "Stone", Plants = [], Jokes = [], DeepThings = [] };

    void Scenery()
    {
        SecondWorld.OpenAir((Start, 0), (End, 206));
        SecondWorld.GlassBackdrop((Start - 120, -90), (GirderEndX, EavesHeight));
        SecondWorld.GlassBackdrop((792, 40), (888, 204));
        SecondWorld.Girders(GirderStartX, GirderEndX, EavesHeight, depth: 0.6f);
        Frames();
        WholeGarden();
        FarSteps();
        GiantPlants();
        new Terrain(glass, deepest: 2600).Lay(ground);
        Roof();
        Plants();
        foreach (var (from, to, floor) in new[] { (0f, 82f, 0f), (86, 168, 46), (472, 558, 172), (1042, 1200, 172) }) SecondWorld.WetFloor(from, to, floor);
        SecondWorld.RaindropRace(-20, 36);
    }

    // From the roof, players see where the glass ends, and what carries it.
    static void Frames()
    {
        Plane frames = new("Frames of the glass", 23.8f, true, "glasshouse"), post = new("Post under the girder", 0.7f, true, "glasshouse");
        foreach (var (left, right, top) in new[] { (540f, GirderEndX, EavesHeight), (792, 888, 204) })
            frames.Band("things/glass-post", $"M{X(left)} {Y(top)}H{X(right)}", 0.4f, step: 100);
        foreach (var (x, top) in new[] { (GirderEndX, EavesHeight), (792, 204), (888, 204) })
            frames.Band("things/glass-post", $"M{X(x)} {Y(top + 1)}V{Y(40)}", 0.5f, step: 100);
        post.Band("things/glass-post", $"M{X(GirderEndX - 1)} {Y(EavesHeight + 1)}V{Y(140)}", 0.6f, step: 100);
    }

    // The whole garden comes into view when heroes leave the house, with one dark theatre far off.
    static void WholeGarden()
    {
        var garden = new Plane("Whole garden", 1000, world: "panes");
        var shown = new List<EngineObject>();
        for (float x = -1920; x < 1920 * 2; x += 1920) shown.Add(garden.Put("view", x, 330, 1, alpha: 0));
        shown.Add(garden.Put("far-theatre", FarScenery.PixelSeenAt(garden, 820), 500, 0.42f, alpha: 0));
        shown.Add(garden.Put("far-can", FarScenery.PixelSeenAt(garden, 640), 516, 0.42f, alpha: 0));
        When(HeroPassed(630))
            .Then(Place("Garden shows").Add<SpriteFadingActivable>(f => (f.references, f.targetAlpha, f.fadeDuration) = ([.. shown], 1, 2.5f)),
                stays: true);
    }

    // More steps of glass, pale and far away, behind those that heroes climb.
    static void FarSteps()
    {
        var far = new Plane("Far steps", 14, true, "panes");
        var pale = new Material("Scenery") { Name = "Far steps", Color = Color.Hex("#c8fff4").WithAlpha(0.34f) };
        foreach (var (from, to, high) in new[] { (10f, 60f, 22f), (60, 130, 74), (130, 240, 118), (240, 380, 156), (380, 520, 196) })
            far.Fill("ground/fill", far.Area([(X(from), Y(high)), (X(to), Y(high)), (X(to), Y(-70)), (X(from), Y(-70))]), 0.8f, pale);
        far.Band("outside/far-edge", $"M{X(10)} {Y(-20)}V{Y(22)}H{X(60)}V{Y(74)}H{X(130)}V{Y(118)}H{X(240)}V{Y(156)}H{X(380)}V{Y(196)}H{X(520)}",
            0.9f, step: 100);
    }

    // Lilies and palms as tall as the house, in the sun that falls through it.
    static void GiantPlants()
    {
        Plane plants = new("Giants", 11, true, "glasshouse"), beams = new("Sunbeams", 5, true, "glasshouse");
        plants.AddMist("#c4f0e0", 0, 1, 0.22f, 0.22f);
        foreach (var (art, x, floor, size, flip) in new[]
        {
            ("far-lily", -30f, 0f, 0.9f, false), ("far-2", 40, 0, 0.62f, true), ("far-lily", 98, 46, 0.9f, false), ("far-2", 154, 46, 0.62f, false),
            ("far-1", 236, 70, 0.9f, true), ("far-2", 306, 70, 0.8f, false),
            ("far-lily", 362, 128, 0.8f, true), ("far-2", 446, 128, 0.62f, false), ("far-lily", 500, 172, 0.6f, false),
            ("far-1", 544, 172, 0.6f, true), ("far-2", 596, 150, 0.7f, false), ("far-lily", 640, 150, 0.8f, true),
        }) plants.Put("trees/" + art, X(x), Y(floor - 2), size, flip).With<Sway>(s => (s.degrees, s.seconds) = (0.8f, 6)).With<RestsUnseen>();
        var shine = FarScenery.Shine(0.9f);
        foreach (var (x, y) in new[] { (-60f, 44f), (70, 88), (176, 128), (290, 170), (392, 170), (480, 212) })
            beams.Put("sky/rays", X(x), Y(y), 1, own: shine);
    }

    // The roof seen from outside: ribs and wet panes, then tin.
    void Roof()
    {
        var roof = new Plane("Roof", 0.34f, true, "panes");
        string Line(float from, float to) =>
            "M" + string.Join('L', Enumerable.Range(0, (int)((to - from) / 4) + 1)
                .Select(i => $"{X(from + 4 * i)} {Y(FloorAt(from + 4 * i + 0.01f))}"));
        roof.Band("roof-panes", Line(671, 789));
        roof.Band("roof-panes", Line(891, 1039));
        roof.Band("gutter", Line(1040, 1208));
        var attic = new Plane("Attic", 0.32f, true, "panes");
        attic.Fill("attic", attic.Area([(X(804), Y(SkyTop + 60)), (X(876), Y(SkyTop + 60)), (X(876), Y(200)), (X(804), Y(200))]));
        var frame = new Plane("Frame of the attic", 0.3f, true, "glasshouse");
        frame.Band("pipes/pipe", $"M{X(804)} {Y(SkyTop + 60)}V{Y(200)}H{X(876)}V{Y(SkyTop + 60)}", 0.3f, step: 100);
    }

    void Plants()
    {
        var plants = new Plane("Plants", 1.2f, true, "glasshouse");
        foreach (var (art, x, size, flip) in new[]
        {
            ("lily-1", -58f, 0.5f, false), ("fern", -10, 0.4f, false), ("cress", 22, 0.4f, false), ("lily-2", 82, 0.36f, true),
            ("fern", 90, 0.36f, false), ("lily-1", 162, 0.46f, true), ("cress", 104, 0.4f, false),
            ("fern", 193, 0.3f, true), ("lily-2", 426, 0.4f, false), ("fern", 466, 0.36f, true), ("lily-1", 474, 0.36f, false),
            ("fern", 1050, 0.36f, false), ("lily-2", 1124, 0.4f, true),
        }) plants.Put("plants/" + art, X(x), Y(FloorAt(x) - 0.2f), size, flip);
        var washing = new Plane("Washing", 1, true, "panes");
        foreach (var (x, y) in new[] { (822f, 194f), (856, 194), (-2, 23), (18, 25), (142, 72) })
            washing.Put("washing", X(x), Y(y), 0.5f).With<Sway>(s => (s.degrees, s.seconds) = (2, 3));
    }
}
