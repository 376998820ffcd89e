namespace Brondelix.Content;

/// The first level: over a hill and a hollow, up the steps, on a ferry across the gap, up between a log and the cliff,
/// and from its top a long glide to the lit door of the last tree.
public sealed class Orchard() : LevelPart("Orchard")
{
    const float Start = -22, Door = 318, End = 346;
    const float Journey = (End - Start) * Unit;

    protected override void Make()
    {
        Managers.Make();
        FirstWorld.Rules();
        Background();
        Trees();
        Walk();
        Hollow();
        Gap();
        Chimney();
        Home();
        Pips();
        Evening.Pollen(Start - 60, End + 60, 20, 80);
        EngineObject.Copy(Effects.Fireflies(End - Start, 50, number: 70)).At((Start + End) / 2, 5, -1);

        var start = World(Start, 1);
        Heroes.Start(start, [.. safePlaces.Select(point => World(point.x, point.y))]);
        Heroes.Lantern(1, World(212, 36.7f));
        LevelCamera.Place(start.X, start.Y + LevelCamera.HeadRoom, "Orchard", [.. path.Select(point => World(point.x, point.y))]);
    }

    static readonly (float x, float y)[][] land =
    [
        [(-120, 4), (-52, 2), (-26, 0), (4, 0), (24, 5), (38, 4.5f), (52, 1), (60, 1)],
        [(60, -6), (74, -6)],                                                               // the hollow
        [(74, 1), (86, 2), (98, 2)], [(98, 8), (111, 8)], [(111, 14.5f), (126, 14.5f)],
        [(126, -3), (146, -5), (166, -3)],                                                  // the gap
        [(166, 14.5f), (180, 13.5f), (204, 13.5f)],
        [(204, 36), (218, 37), (230, 36)],                                                  // the cliff
        [(230, 2), (250, -1), (274, 0), (294, 2)],                                          // the valley to glide over
        [(294, 11), (310, 12), (322, 12), (340, 13), (440, 20)],
    ];

    static readonly (float x, float y)[] path = [(-40, 0), (60, 3), (111, 12), (170, 15), (199, 15), (204, 38), (230, 38), (294, 12), (340, 12)];

    static readonly (float x, float y)[] safePlaces = [(30, 6), (84, 3), (118, 15), (174, 15), (216, 38), (304, 13)];

    static void Background()
    {
        Evening.Distance(Journey, 1260);
        var far = new Plane("Far trees", 200);
        far.Mist("#ffb48c", 500, 830, 0.05f, 0.4f);
        Evening.Grow(far, 5, 330, 800, 0.28f, 0.5f, Journey, "trees/far-1", "trees/far-2");
        Evening.Repeat(far, "sky/6-meadow", 745, Journey);
        Evening.Repeat(new Plane("Far mist", 150), "sky/mist", 740, Journey);

        var middle = new Plane("Middle trees", 45);
        middle.Mist("#e07f94", 300, 900, 0.18f, 0.55f);
        foreach (var (art, x, size) in new[] { ("far-2", -60f, 0.8f), ("far-1", 2250f, 0.9f), ("far-2", 3700f, 0.8f), ("far-1", 4700f, 0.75f) }) middle.Put("trees/" + art, x, 900, size);
        Evening.Repeat(new Plane("Mist", 30), "sky/mist", 790, Journey, 0.55f);
    }

    void Trees()
    {
        Grow(-46, 1.5f, flip: true).Bough(17, 1).Lantern(18, 2);
        Grow(36, 4.5f, twisted: true).Bough(13, -1).Lantern(-15).Lantern(14, 3);
        Grow(93, 2).Bough(13, -1).Lantern(-16, 2);
        Grow(119, 14.5f, twisted: true, flip: true);
        Grow(181, 13.5f).Lantern(-14, 3);
        Grow(219, 37, twisted: true).Lantern(14, 2);
        Grow(Door, 12, flip: true, storeys: 3).Lantern(-15, 2).Lantern(13, 4);
    }

    void Walk()
    {
        var ground = Land(land);
        ground.Carry().With<GroundFXInfo>(g => g.type = "Grass");
        Plane earth = new("Earth", 0.7f, true), loam = new("Loam", 0.6f, true), buried = new("Buried", 0.5f, true), turf = new("Turf", 0.4f, true);
        earth.Mist("#1d1838", 880, 1300, 0, 0.85f);
        buried.Mist("#4b3360", 0, 1, 0.42f, 0.42f);
        turf.Rim("#ff9a5a", 0.5f, -2, -2);
        ground.Dig(earth, loam);
        ground.Bury(loam, 8, 620, 0.5f, ("ground/burrow", 125), ("ground/root", 26));
        ground.Bury(buried, 4, 420, 0.4f, ("ground/stone-1", 260), ("ground/stone-2", 260), ("ground/stone-3", 260), ("ground/spoon", 300), ("ground/stone-3", 260));
        ground.Plant(turf);
        ground.Scatter(turf, 3, 260, "plants/clover", "plants/grass", "plants/daisies", "plants/fern", "plants/grass", "plants/mushrooms", "plants/daisies");
        foreach (var (art, x) in new[] { ("dandelion", -4f), ("bellflower", 52), ("dandelion", 84), ("fiddlehead", 122), ("bellflower", 173), ("dandelion", 226), ("dandelion", 258), ("bellflower", 276), ("fiddlehead", 298) })
            turf.Put("plants/" + art, X(x), ground.HeightAt(X(x)) + 4).With<Sway>();
        ground.Overgrow(new Plane("Blades", -0.8f, true));
        Foreground(ground);
        Fence(-60, 3);
        Fence(End, 12.5f);
    }

    /// Driven into a wall at its left, or at its right.
    void Ledge(float x, float y, int side)
    {
        const float width = 9.5f;
        Shelf("Ledge", x + side * width / 2, y, width);
        things.Put("things/ledge", X(x), Y(y), flip: side < 0);
    }

    void Hollow() => things.Put("plants/mushrooms", X(71), Y(-6), 0.5f);

    // The ferry hangs on a rope from tree to tree. Who falls off climbs out on either side.
    void Gap()
    {
        const float left = 132, y = 15, rope = 44, way = 28;
        ropes.Band("things/rope", $"M{X(117)} {Y(rope)}H{X(183)}", 0.3f);
        var ferry = Ferry(left, y, 10, new(way, 0), 2.4f);
        void Hang(SceneObject part) => part.Transform.SetParent(ferry.Transform);
        Hang(back.Band("things/rope", $"M{X(left)} {Y(rope - 1)}V{Y(y + 9)}", 0.35f));
        foreach (float side in new[] { -3.4f, 3.4f }) Hang(back.Band("things/rope", $"M{X(left)} {Y(y + 9)}L{X(left + side)} {Y(y)}", 0.3f));
        Hang(back.Put("things/pulley", X(left), Y(rope + 1)));
        Shown(ferry, "things/swing", left, y);
        Ledge(126, 5.5f, 1);
        Ledge(166, 5.5f, -1);
    }

    // A log on a rope: from it to the cliff and back one climbs by jumps.
    void Chimney()
    {
        const float x = 191, bottom = 23.5f, top = bottom + 20;
        Solid("Log", x, (bottom + top) / 2, 4, top - bottom).With<GroundFXInfo>(g => g.type = "Wood");
        ropes.Band("things/rope", $"M{X(x)} {Y(top + 14)}V{Y(top - 1)}", 0.4f);
        things.Put("things/log", X(x), Y(top));
        Ledge(204, 26, -1);
    }

    // They show the way, and how far a jump carries.
    static void Pips()
    {
        new PipTrail(Finds.In("Orchard"))
            .Arc(3, (-10, 0), (0, 0)).Arc(5, (8, 1), (28, 5), rise: 1)                      // the home hill
            .Jump(5, 56.5f, 1).Arc(2, (100, 11), (113, 17)).Large(84, 19)                   // over the hollow, up the steps
            .Arc(6, (134, 15), (159, 15)).Large(146, -1.5f)                                 // with the ferry, and below it
            .Arc(6, (198.5f, 16), (198.5f, 36)).Large(191, 47)                              // between log and cliff
            .Arc(10, (238, 43), (294, 24), rise: 2);                                        // the glide
        Put(Pickups.Key(1), 207, 40.5f);
        Put(Pickups.Playbill(1), 234, 5.5f);
    }

    void Home()
    {
        back.Put("things/glow", X(Door), Y(17), 2);
        back.Put("things/door", X(Door), Y(12));
        Heroes.Exit(World(Door, 12));
    }

    // At the lower edge of the picture for whoever passes there.
    static void Foreground(Ground ground)
    {
        const float deep = 25;                  // units under the ground
        var near = new Plane("Foreground", -20, true);
        var chance = new Random(2);
        for (float x = Start - 28; x < End + 40; x += 44 + 20 * chance.NextSingle())
            near.Put(chance.Next(2) == 0 ? "plants/front-umbels" : "plants/front-blades", X(x), ground.HeightAt(X(x)) + deep * Unit, 0.62f, chance.Next(2) == 0)
                .With<Sway>(s => (s.degrees, s.seconds) = (1.5f, 5)).With<StepAside>(s => s.faintest = 0);
    }
}
