using Tavik.Visual;

namespace Brondelix.Content;

/// The orchard at dusk, with a camera that wanders through it: a scene to look at, in which nobody can play.
public sealed class OrchardShow : ContentPart
{
    public override void Add(Pack pack) => pack.Scene("OrchardShow", Make);

    public static void Make()
    {
        Distance();
        Trees();
        Crown();
        Play();
        Foreground();
        Air();
        SetUpCamera();
    }

    // The view wanders one screen to the right. Planes farther back move less on screen, so they need fewer drawings.
    const float JourneyLength = 1920, EdgeWidth = 600;

    static void Distance()
    {
        FarScenery.Distance(JourneyLength + EdgeWidth);
        var trees = new Plane("Far trees", 200);
        trees.AddMist("#ffb48c", 500, 830, 0.05f, 0.4f);
        trees.Put("trees/far-1", 400, 800, 0.48f);
        trees.Put("trees/far-2", 1500, 800, 0.46f, flip: true);
        trees.Put("trees/far-1", 1370, 810, 0.34f);
        trees.Put("trees/far-2", 600, 790, 0.28f, flip: true);
        trees.Put("trees/far-1", 2140, 810, 0.44f, flip: true);
        trees.Put("trees/far-2", 1960, 800, 0.3f);
        trees.Put("trees/far-1", -180, 800, 0.4f, flip: true);
        foreach (var (x, y, size) in new[] { (470f, 600f, 0.16f), (330f, 610f, 0.18f), (1450f, 590f, 0.18f), (2070f, 600f, 0.18f) })
            trees.Put("things/lantern", x, y, size);
        FarScenery.Repeat(trees, "sky/6-meadow", 745, JourneyLength + EdgeWidth);
        trees.AddLight(470, 612, 70, "#ffb347", 0.7f);
        trees.AddLight(330, 622, 80, "#ffb347", 0.7f);
        trees.AddLight(1450, 604, 80, "#ffb347", 0.7f);
        trees.AddLight(2070, 612, 80, "#ffb347", 0.7f);

        FarScenery.Repeat(new Plane("Far mist", 150), "sky/mist", 740, JourneyLength + EdgeWidth);
    }

    static void Trees()
    {
        // These trees stand far behind the heroes, and slide past more slowly than the ground.
        var middle = new Plane("Middle trees", 60);
        middle.AddMist("#e07f94", 300, 900, 0.18f, 0.55f);
        middle.AddRimLight("#ffb98c", 0.5f, -3, -2);
        middle.Put("trees/near-2", 2290, 880, 0.46f);
        middle.Put("trees/near-1", 2840, 880, 0.46f);
        middle.Put("trees/near-1", -420, 880, 0.46f, flip: true);
        middle.AddLight(2840, 360, 280, "#ffb347", 0.5f);

        // These trees stand close behind the heroes, and their boughs reach in among them.
        var trees = new Plane("Near trees", 3);
        trees.AddMist("#e07f94", 450, 900, 0, 0.35f);
        trees.AddRimLight("#ffb98c", 0.5f, -3, -2);
        trees.Put("trees/near-1", 110, 900, flip: true);
        trees.Put("trees/near-2", 1800, 860);
        trees.Put("trees/near-1", 3560, 900, flip: true);
        trees.AddLight(330, 640, 260, "#ff9a3c", 0.7f);
        trees.AddLight(110, 330, 300, "#ffb347", 0.5f);
        trees.AddLight(3560, 330, 300, "#ffb347", 0.5f);
    }

    static void Crown()
    {
        var crown = new Plane("Crown", 2.2f);
        crown.AddRimLight("#ffb07a", 0.8f, 1, 3);
        crown.AddMist("#18134a", 0, 230, 0.8f, 0);
        crown.Put("trees/canopy", 960, -160, 0.6f);
        Sprig(crown, 560, 70, 0.5f);
        Sprig(crown, 1270, 60, 0.45f, true);
        crown.Put("trees/canopy", 230, -50, 0.62f);
        crown.Put("trees/canopy", 1640, -60, 0.66f, flip: true);
        Sprig(crown, 370, 130, 0.5f, true);
        foreach (var (x, y, size) in new[] { (-520f, -70f, 0.66f), (2330f, -110f, 0.6f), (2960f, -50f, 0.68f), (3600f, -90f, 0.62f) })
            crown.Put("trees/canopy", x, y, size, flip: x > 2500);
        Sprig(crown, 2080, 90, 0.45f);
        Sprig(crown, 2760, 130, 0.5f, true);
        crown.AddLight(740, 330, 640, "#ff7a9a", 0.35f);
        crown.AddLight(520, 200, 240, "#ff7a32", 0.8f, covers: true);
        crown.AddLight(1390, 250, 240, "#ff7a32", 0.8f, covers: true);
        crown.AddLight(2640, 250, 240, "#ff7a32", 0.8f, covers: true);

        var lanterns = new Plane("Lanterns", 1.8f);
        Lantern(lanterns, 520, 120, 0.5f);
        Lantern(lanterns, 1390, 170, 0.5f);
        Lantern(lanterns, 2640, 150, 0.5f);
        FarScenery.Repeat(new Plane("Mist", 1.5f), "sky/mist", 770, JourneyLength + EdgeWidth, 0.55f);
    }

    static void Sprig(Plane plane, float x, float y, float size, bool flip = false) =>
        plane.Put("trees/sprig", x, y, size, flip).With<Sway>(s => (s.degrees, s.seconds) = (4, 6));

    static void Lantern(Plane plane, float x, float y, float size)
    {
        plane.Put("things/glow", x, y + 140 * size, size * 2);
        plane.Put("things/lantern", x, y, size).With<Sway>();
    }

    static readonly Ground[] grounds =
    [
        new([(-700, 850), (-300, 866), (-20, 856), (420, 842), (770, 862)]),
        new([(1100, 858), (1300, 859), (1520, 858)], [(1520, 734), (1640, 732), (1940, 736), (2200, 720), (2420, 726)],
            [(2420, 850), (2640, 858), (2900, 850)]),
        new([(3180, 820), (3420, 806), (3700, 830), (4100, 820), (4700, 830)]),
    ];

    static void Play()
    {
        var hollow = new Plane("Hollow", 4);
        hollow.AddMist("#241640", 880, 1080, 0.62f, 0.5f);
        foreach (float x in new[] { 0f, 2090f })
        {
            hollow.Fill("ground/fill", hollow.Area($"M{x + 690} 916L{x + 820} 902 {x + 1000} 902 {x + 1180} 912V1500H{x + 690}"));
            hollow.Band("ground/top", $"M{x + 690} 916C{x + 820} 900 {x + 1000} 902 {x + 1180} 912", 0.3f);
            hollow.AddLight(x + 930, 1060, 300, "#ff3040", 0.6f);
        }

        var back = new Plane("Play, back", 1);
        AddWarmLight(back);
        back.Put("things/bough", 190, 520);
        back.Put("things/bough", 1790, 470, flip: true);
        back.Put("things/bough", 3640, 500);
        back.Put("things/glow", 330, 640, 0.8f);
        back.Put("things/lantern", 330, 572, 0.42f).With<Sway>();
        foreach (float x in new[] { 0f, 2100f })
        {
            back.Put("things/pulley", x + 940, 10);
            back.Band("things/rope", $"M{x + 940} 60V436", 0.35f);
            back.Band("things/rope", $"M{x + 872} 612 {x + 940} 430", 0.3f);
            back.Band("things/rope", $"M{x + 940} 430 {x + 1008} 612", 0.3f);
            back.Put("things/swing", x + 940, 612);
            back.Put("things/thorns", x + 920, 1046);
        }

        var terrain = new Terrain(GroundKit.Orchard);
        foreach (var ground in grounds) terrain.Lay(ground, x => x < 3180 ? [] : ["plants/clover", "plants/grass", "plants/daisies", "plants/grass"]);
        foreach (var plane in new[] { terrain.Turf, terrain.Plants }) AddWarmLight(plane);

        var plants = terrain.Plants;
        plants.Put("plants/dandelion", 560, 856).With<Sway>();
        plants.Put("plants/mushrooms", 1180, 862, 0.42f);
        plants.Put("plants/bellflower", 1870, 742, flip: true).With<Sway>();
        plants.Put("plants/fern", 1440, 862, 0.42f);
        plants.Put("ground/stone-1", 1420, 866, 0.45f);
        plants.Put("plants/daisies", 2090, 732, 0.45f).With<Sway>();
        plants.Put("plants/fiddlehead", 2300, 726, 0.5f).With<Sway>();
        plants.Put("plants/fern", 2510, 856, 0.45f, flip: true);
        plants.Put("plants/mushrooms", 2780, 858, 0.45f, flip: true);
        plants.Put("plants/dandelion", 3330, 814).With<Sway>();
        plants.Put("plants/bellflower", 3560, 820).With<Sway>();

        var folk = new Plane("Folk", 0);
        AddWarmLight(folk);
        folk.Put("things/shadow", 250, 850, 0.6f);
        folk.Put("things/shadow", 424, 848);
        folk.Put("things/shadow", 690, 862, 0.3f, alpha: 0.6f);
        folk.Put("things/shadow", 1690, 740, 0.55f);
        folk.Put("things/shadow", 1340, 862, 0.8f);
        folk.PutFigure("creatures/snail", "stance", 1330, 862, 0.29f, flip: true);
        folk.PutCharacter("Beetle", "Idle", 1690, 738, flip: true);
        folk.PutFigure("creatures/wasp", "stance", 1600, 420, 0.24f, flip: true).With<Sway>(s => (s.bobHeight, s.seconds, s.degrees) = (0.5f, 2, 2));
        folk.Put("things/puff", 640, 850);
        folk.Put("things/shadow", 2640, 860, 0.55f);
        folk.PutCharacter("Beetle", "Idle", 2640, 858);
        folk.PutFigure("creatures/wasp", "stance", 3330, 470, 0.24f, flip: true).With<Sway>(s => (s.bobHeight, s.seconds, s.degrees) = (0.5f, 2.3f, 2));
        folk.PutCharacter("Borrak", "Idle", 250, 850);
        folk.PutCharacter("Pellwin", "Idle", 424, 846);
        folk.PutCharacter("Rasko", "Glide", 730, 730).With<Sway>(s => (s.bobHeight, s.seconds, s.degrees) = (0.4f, 2.4f, 4));
        folk.PutCharacter("Yestin", "Glide", 1110, 450).With<Sway>(s => (s.bobHeight, s.seconds, s.degrees) = (0.4f, 3, 3));
        Managers.Make();

        Prizes();
    }

    // The evening sun on everything near the heroes.
    static void AddWarmLight(Plane plane)
    {
        plane.AddRimLight("#ff9a5a", 0.5f, -2, -2);
        plane.AddLight(330, 650, 240, "#ff9a40", 0.2f);
        plane.AddLight(472, 750, 130, "#ffb850", 0.2f);
    }

    static void Prizes()
    {
        var prizes = new Plane("Pick-ups", -0.7f);
        foreach (var (x, y) in new[] { (1470f, 400f), (2940f, 380f) })
        {
            prizes.Put("things/glow", x, y, 0.6f);
            prizes.Put("things/star-slice", x, y, 0.36f).With<Sway>(s => (s.degrees, s.seconds) = (6, 3));
        }
        prizes.Put("things/glow", 400, 490);
        prizes.Put("things/jam", 400, 518, 0.36f);
        foreach (var (x, y) in new[]
        {
            (885f, 556f), (940f, 540f), (995f, 556f), (1066f, 560f), (1112f, 596f), (1144f, 646f), (2000f, 660f), (2060f, 640f), (2120f, 640f),
            (2180f, 650f), (2985f, 556f), (3040f, 540f), (3095f, 556f),
        }) prizes.Put("things/pip", x, y, 0.4f).With<Sway>(s => (s.bobHeight, s.seconds) = (0.15f, 2.5f));
    }

    static void Foreground()
    {
        // Tall plants stand only where the journey begins and ends. Those in between are low, and hide nobody.
        var front = new Plane("Foreground", -20);
        foreach (var (art, x, y, size, flip) in new[]
        {
            ("plants/front-umbels", 90f, 1240f, 0.62f, false), ("plants/front-blades", -40f, 1180f, 0.5f, false),
            ("plants/front-blades", 2020f, 1170f, 0.56f, true),
            ("plants/front-blades", 2700f, 1400f, 0.5f, false), ("plants/front-umbels", 3300f, 1440f, 0.6f, true),
            ("plants/front-blades", 3900f, 1420f, 0.56f, true),
            ("plants/front-blades", 4610f, 1170f, 0.56f, true), ("plants/front-umbels", 4560f, 1270f, 0.6f, false),
        }) front.Put(art, x, y, size, flip).With<Sway>(s => (s.degrees, s.seconds) = (1.5f, 5)).With<FadesWhilePassing>();
    }

    // Pollen in the light, and glow-worms that leave trails of light.
    static void Air()
    {
        FarScenery.Pollen(-62, 158, 6, 42);
        foreach (var (x, y) in new[] { (1010f, 330f), (2450f, 560f), (3250f, 480f) })
            new Plane("Glow-worm", -1).Put("sky/mote", x, y, 0.7f, own: FarScenery.Shine(1)).With<Flutter>().With<TrailRenderer>(t =>
            {
                t.time = 1.4f;
                (t.width, t.widthAlong, t.SharedMaterial) = (0.28f, Curve.Line(0, 1, 1, 0), FarScenery.Shine(0.8f));
                t.color = Gradient.Between(Color.Hex("#fff6b0"), Color.Hex("#ffcf4e00"));
            });
    }

    static void SetUpCamera()
    {
        var rig = Place("Camera", 0, 0, Plane.CameraZ).Tagged("MainCamera").With<AudioListener>().With<PlaylistController>(music => music.playlist = "Orchard");
        LevelCamera.AddCamera(rig);
        rig.With<Glide>(g => (g.from, g.to) = (new(0, 0, Plane.CameraZ), new(JourneyLength / 20, 0, Plane.CameraZ)));
    }
}
