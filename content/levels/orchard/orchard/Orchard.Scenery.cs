namespace Brondelix.Content;

// The backdrop, all along the way: the sun sets, and each part of the garden has its own plants. The stations grow their own trees.
public sealed partial class Orchard
{
    const float JourneyLength = (End - Start) * PixelsPerUnit;

    readonly List<(float from, float to)> bareStretches = new();

    /// Keeps random plants away from this stretch.
    void KeepBare(float from, float to) => bareStretches.Add((from, to));

    void Scenery()
    {
        FarScenery.Distance(JourneyLength, townX: null, sunset: 150);
        FarAway();
        MiddleDistance();
        Cellars();
        GroveLights();
        LightOfPlaces();
        Earth();
        Foreground();
        FarScenery.Pollen(Start - 60, End + 60, 20, 80);
        EngineObject.Copy(Effects.Fireflies(End - Start, 50, number: 180)).At((Start + End) / 2, 5, -1);
    }

    // Things that the gardener forgot, far away behind a meadow of small trees. Somebody lives in each of them now.
    static void FarAway()
    {
        var homes = new Plane("Far homes", 260);
        homes.AddMist("#f3a48e", 480, 780, 0.05f, 0.5f);
        homes.Put("sky/4-can-town", FarScenery.PixelSeenAt(homes, 60), 690, 0.74f);
        foreach (var (art, x, size) in new[] { ("boot", 340f, 0.56f), ("hive", 640, 0.55f), ("spade", 850, 0.56f) })
            homes.Put("far/" + art, FarScenery.PixelSeenAt(homes, x), 790, size);

        var far = new Plane("Far trees", 200);
        far.AddMist("#ffb48c", 500, 830, 0.05f, 0.4f);
        FarScenery.PlantTrees(far, 5, 400, 800, 0.24f, 0.42f, JourneyLength, "trees/far-1", "trees/far-2");
        FarScenery.ExtendWithColour(far, "#e0938e", 1100, journey: JourneyLength);
        FarScenery.Repeat(far, "sky/6-meadow", 745, JourneyLength);
        FarScenery.Repeat(new Plane("Far mist", 150), "sky/mist", 740, JourneyLength);
    }

    // Things behind the path: x, height of the foot, and size.
    static readonly (string art, float x, float y, float size)[] middleDistance =
    [
        ("trees/far-2", -82, -2, 0.8f), ("trees/far-1", 140, -7, 0.5f), ("trees/far-2", 200, -2, 0.8f), ("trees/far-1", 305, -2, 0.75f),
        ("far/toadstools", 425, -2, 0.7f), ("far/toadstools", 496, -3, 0.85f),
        ("far/sunflowers", 545, -3, 0.62f), ("far/sunflowers", 592, -3, 0.5f),
        ("far/brambles", 640, -6, 0.75f), ("far/brambles", 706, -7, 0.9f),
        ("trees/far-1", 762, -7, 0.8f), ("far/sunflowers", 800, 8, 0.72f), ("trees/far-2", 872, 6, 0.95f), ("trees/far-1", 960, 6, 1),
    ];

    static void MiddleDistance()
    {
        var middle = new Plane("Middle trees", 45);
        middle.AddMist("#f09a98", 430, 850, 0.08f, 0.78f);
        foreach (var (i, (art, x, y, size)) in middleDistance.Index())
            middle.Put(art, FarScenery.PixelSeenAt(middle, x), Y(y), size, flip: art != "far/sunflowers" && i % 3 == 1);
        FarScenery.Repeat(new Plane("Mist", 30), "sky/mist", 790, JourneyLength, 0.55f);
    }

    void Earth()
    {
        var terrain = new Terrain(GroundKit.Orchard, deepest: 1300);
        terrain.Lay(ground, pixel => PlantsAt((pixel - X(0)) / PixelsPerUnit));
        foreach (var (art, x) in flowers.Where(flower => !IsBare(flower.x))) terrain.Plants.Put("plants/" + art, X(x), Y(FloorAt(x)) + 4).With<Sway>();
    }

    static readonly (string art, float x, float y)[] dwellings =
        [("parlour", 113, 0), ("larder", 183, -1), ("parlour", 217, 20), ("larder", 218, 5), ("parlour", 310, -2), ("larder", 392, 2.5f),
            ("parlour", 791, 19), ("larder", 793, 2),
            ("glow-worms", 86, -9), ("glow-worms", 196, 5), ("glow-worms", 330, 1), ("parlour", 720, -3), ("glow-worms", 822, 23), ("larder", 912, 26)];

    // Roots and carrots under the turf.
    static readonly (string art, float x, float size)[] artUnderTurf =
        [("roots", 34, 0.42f), ("carrots", 50, 0.44f), ("carrots", 104.5f, 0.4f), ("roots", 118.5f, 0.3f), ("roots", 173, 0.32f),
            ("carrots", 301, 0.44f), ("roots", 347, 0.4f), ("roots", 540, 0.42f), ("roots", 612, 0.4f), ("roots", 719.5f, 0.3f),
                ("carrots", 784, 0.44f), ("roots", 804, 0.42f)];

    // Puts roots and carrots under the turf, and small lit rooms where a cliff shows much earth.
    void Cellars()
    {
        Plane roots = new("Roots", 0.47f, true), cellars = new("Cellars", 0.44f, true);
        foreach (var (art, x, size) in artUnderTurf)
        {
            roots.Put("ground/" + art, X(x), Y(FloorAt(x) - (art == "roots" ? 2 : 4.5f)), size, flip: x % 2 == 0);
            ground.KeepClear(X(x), Y(FloorAt(x) - 7));
        }
        foreach (var (art, x, y) in dwellings)
        {
            cellars.Put("things/glow", X(x), Y(y), 1.5f, own: FarScenery.Shine(0.2f));
            cellars.Put("ground/" + art, X(x), Y(y), 0.46f);
            ground.KeepClear(X(x), Y(y));
        }
        // The mole in the parlours reads a story in parts: each parlour shows the next part.
        foreach (var (part, (_, x, y)) in dwellings.Where(each => each.art == "parlour").OrderBy(each => each.x).Index())
            cellars.Put($"ground/serial-{part + 1}", X(x), Y(y), 0.46f);
    }

    // Moonlight between the trunks, and toadstools that glow: they give the dark a shape before a lantern is lit.
    void GroveLights()
    {
        Plane lights = new("Grove lights", -1.4f, true), toadstools = new("Grove toadstools", 4.3f, true);
        toadstools.AddMist("#3c58b0", Y(24), Y(2), 0.55f, 0.9f);
        foreach (var (x, size) in new[] { (437f, 0.5f), (457, 0.62f), (478, 0.46f), (495, 0.56f) })
            toadstools.Put("far/toadstools", X(x), Y(1), size, flip: size > 0.5f);
        lights.AddMist("#58e0d8", 0, 1, 0.4f, 0.4f);
        var shine = FarScenery.Shine(0.3f);
        foreach (var (i, x) in new[] { 427f, 444, 448, 464, 481, 484, 497 }.Index())
        {
            float foot = FloorAt(x) - 7 - i * 2 % 3;
            lights.Put("sky/mote", X(x), Y(foot + 1.5f), 3, own: shine).Tuned<SpriteRenderer>(s => s.color = Color.Hex("#30c8ff"));
            lights.Put("plants/mushrooms", X(x), Y(foot), i % 3 == 2 ? 0.2f : 0.3f, flip: i % 2 == 0);
            ground.KeepClear(X(x), Y(foot));
        }
        foreach (var (x, size) in new[] { (436f, 0.9f), (457, 1.3f), (480, 0.8f), (494, 1) })
            lights.Put("sky/moonbeam", X(x), Y(2), size, angle: -16, own: shine).Transform.LocalScale = new(2 * size, 2, 1);
    }

    // Cool mist rises from the gap, and the cliff lies in the last sun.
    static void LightOfPlaces()
    {
        Veil("Mist in the gap", 4.5f, 92, 200, 19, "#6cc4d4", 0.8f);
        Veil("Cool air", -1.2f, 92, 200, 46, "#285a9c", 0.15f);
        Veil("Last sun", 4.5f, 184, 266, 64, "#ffa238", 0.5f);
        Veil("Warm air", -1.2f, 184, 266, 70, "#ff5a2a", 0.13f);
    }

    bool IsBare(float x) => bareStretches.Exists(stretch => x >= stretch.from && x <= stretch.to);

    string[] PlantsAt(float x) => x switch
    {
        _ when IsBare(x) => [],
        > 340 and < 406 or > 786 and < 854 => ["plants/clover", "plants/grass"],                           // nothing tall where heroes fight
        > 406 and < 506 => ["plants/mushrooms", "plants/fern", "plants/fern", "plants/clover"],            // the dark grove
        > 520 and < 604 => ["plants/daisies", "plants/daisies", "plants/clover", "plants/grass"],          // the dip with three lanterns
        > 620 and < 712 => [],                                                                             // the brambles
        _ => ["plants/clover", "plants/grass", "plants/daisies", "plants/fern", "plants/grass", "plants/mushrooms", "plants/daisies"],
    };

    static readonly (string art, float x)[] flowers =
    [
        ("dandelion", -4), ("bellflower", 28), ("dandelion", 80), ("fiddlehead", 103), ("bellflower", 187), ("dandelion", 226), ("bellflower", 280),
        ("fiddlehead", 298),
        ("bellflower", 336), ("fiddlehead", 427), ("fiddlehead", 481), ("dandelion", 532), ("bellflower", 546), ("dandelion", 574),
        ("fiddlehead", 736), ("bellflower", 766), ("dandelion", 864),
    ];

    // Each plant: units from the middle of the clump, size, and units from the ground up to its top.
    static readonly (string art, float away, float size, float top)[][] clumps =
    [
        [("umbels", 4, 0.4f, 2), ("blades", -1, 0.3f, -1.5f)],
        [("umbels", -3, 0.42f, 2), ("umbels", 6, 0.3f, -1)],
        [("blades", 0, 0.4f, 2), ("blades", -1, 0.28f, -2), ("blades", 6, 0.26f, -2.5f)],
    ];

    // Clumps along the lower edge of the screen, too low to hide anybody.
    void Foreground()
    {
        const float around = 30;                // units to either side: a clump stands on the lowest ground there, or it would hang in the air beside a cliff
        const float tall = 50;                  // units: height of the drawings of umbels and of blades
        var near = new Plane("Foreground", -20, true);
        var chance = new Random(2);
        for (float x = Start - 50; x < End + 40; x += 36 + 26 * chance.NextSingle())
        {
            float lowest = new[] { -1, -0.5f, 0, 0.5f, 1 }.Min(side => FloorAt(x + side * around));
            int side = chance.Next(2) * 2 - 1;
            foreach (var (art, away, size, top) in clumps[chance.Next(clumps.Length)])
                near.Put("plants/front-" + art, X(x + side * away), Y(lowest + top - 2 * chance.NextSingle() - tall * size), size,
                    flip: (away < 0) == (side > 0))
                    .With<Sway>(s => (s.degrees, s.seconds) = (1.5f, 5));
        }
    }
}
