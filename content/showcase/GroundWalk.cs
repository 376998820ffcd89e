namespace Brondelix.Content;

/// The ground of all four worlds, one after the other: the same line of points in each, with a slope, a pit, an overhang and islands.
public sealed class GroundWalk() : Showground("GroundWalk")
{
    const float Length = 250, Gap = 8;                  // units that each world is long; units from one to the next

    static readonly (string name, GroundKit kit)[] worlds =
        [("Orchard", GroundKit.Orchard), ("Glasshouse", GroundKit.Glasshouse), ("Roots", GroundKit.Roots), ("Embers", GroundKit.Embers)];

    static readonly (float x, float y)[] land =
    [
        (0, 0), (34, 0), (46, 12), (60, 12), (76, 4), (94, 4),                          // up at 45 degrees
        (94, -12), (112, -12), (112, 4),                                                // the pit
        (160, 4), (160, 20), (142, 20), (142, 28), (186, 28), (186, 0), (Length, 0),    // the overhang
    ];

    static readonly (float x, float y)[][] islands =
    [
        [(118, 20), (132, 20), (132, 13), (118, 13), (118, 20)],
        [(193, 25), (198, 25), (198, 19), (193, 19), (193, 25)],
        [(205, 20), (216, 20), (226, 26), (240, 26), (236, 18), (222, 12), (209, 13), (205, 20)],
    ];

    static readonly (float x, float y)[] slab = [(64, 33), (92, 33), (92, 25), (64, 25), (64, 33)];        // its underside is a floor, too

    protected override void Make()
    {
        Managers.Make();
        foreach (var (i, (name, kit)) in worlds.Index())
        {
            float start = i * (Length + Gap);
            Backdrop(i, kit, start);
            Land(kit, From(land));
            foreach (var island in islands) Land(kit, From(island));
            LandBothWaysUp(kit, From(slab));
            Bough(kit, start + 103, -3, 8);
            Bough(kit, start + 103, 12, 10);
            Station(start + 8, 0, name, "a line of points");

            (float x, float y)[] From((float x, float y)[] line) => Array.ConvertAll(line, point => (start + point.x, point.y));
        }
        for (int i = 1; i < worlds.Length; i++)
        {
            Bough(worlds[i].kit, i * (Length + Gap) - Gap / 2, 0, Gap);
            Solid("Under the bridge", i * (Length + Gap) - Gap / 2, -1, Gap, 1);
        }
        float end = worlds.Length * (Length + Gap) - Gap;
        foreach (float x in new[] { 1, end - 1 }) Solid("End", x, 200, 3, 600).Tagged(GroundTags.NotWall);
        AddGuide();
        LevelCamera.Place(0, LevelCamera.HeightOverHeroes, "Orchard", (46, 0), (end - 46, 0));
    }

    // The backdrop of each world, in pixels of the screen. A drawing whose x is 0 or less is repeated to the right until the backdrop is full.
    static readonly Dictionary<string, (string art, float x, float y, float size)[]> views = new()
    {
        ["orchard"] =
            [("sky/sun", 1500, 520, 1), ("sky/2-clouds", 0, 0, 1), ("sky/3-hills-far", 0, 470, 1), ("sky/4-can-town", 1900, 655, 0.66f),
                ("sky/5-hills-near", 0, 600, 1),
            ("trees/far-1", 700, 840, 0.5f), ("trees/far-2", 2500, 850, 0.56f), ("sky/6-meadow", 0, 745, 1)],
        ["glasshouse"] =
            [("sky/2-clouds", 0, 20, 1), ("sky/rainbow", 1700, 100, 0.9f), ("sky/sun", 1350, 200, 1), ("sky/3-garden", 0, 380, 1),
                ("sky/3-garden", -900, 830, 1), ("glass/vault", 0, -440, 1.4f), ("sky/4-jar-town", 1720, 815, 0.56f),
            ("trees/far-1", 500, 860, 0.62f), ("trees/far-2", 1250, 850, 0.46f), ("trees/far-1", 2450, 850, 0.6f),
            ("trees/far-lily", 2160, 880, 0.8f), ("glass/pillar", 2688, 1000, 1.1f)],
        ["roots"] =
            [("sky/3-roots-far", 0, -430, 1.6f), ("sky/2-great-seed", 1500, 330, 1.2f), ("sky/5-lake", 0, 640, 1), ("sky/shimmer", 1500, 650, 1.25f),
                ("trees/far-1", 1860, 665, 0.4f),
            ("trees/far-2", 1080, 665, 0.36f), ("sky/4-watch", 1680, 668, 0.3f), ("trees/near-1", 330, 950, 1.1f), ("trees/near-2", 2950, 950, 1.1f)],
        ["embers"] =
            [("sky/stars", 0, 0, 1), ("sky/2-great-kiln", 1560, 450, 0.62f), ("sky/haze", 0, 320, 1), ("sky/3-heaps", 0, 430, 1),
                ("sky/4-pot-town", 900, 770, 0.66f), ("sky/4-pot-town", 2600, 790, 0.6f),
            ("sky/haze", 0, 480, 1), ("sky/3-heaps", 0, 600, 0.8f)],
    };

    static readonly string[] skies = ["sky/1-sky", "sky/1-sky", "sky/1-deep", "sky/1-night"];

    // The backdrops of the worlds hang side by side, like framed paintings.
    static void Backdrop(int number, GroundKit kit, float start)
    {
        const float picture = 1920;
        var air = new Plane(kit.World, 40 - number * 0.2f, world: kit.World);
        float left = FarScenery.PixelSeenAt(air, start - Gap / 2), right = FarScenery.PixelSeenAt(air, start + Length + Gap / 2);
        if (number == worlds.Length - 1) right += 250;          // the last backdrop is wider, because none hangs to its right
        air.Put(skies[number], left, -500, (right - left) / picture);
        foreach (var (art, x, y, size) in views[kit.World])
            for (float at = x; at < right - left; at += picture * size)
            {
                air.Put(art, left + at, y, size);
                if (x > 0) break;
            }
        var frame = new Plane("Frame", 39);
        foreach (float x in new[] { start - Gap / 2, start + Length + Gap / 2 })
            frame.Put("sky/sheet", FarScenery.PixelSeenAt(frame, x), 400, 1).Scaled(0.9f, 80).Tuned<SpriteRenderer>(s => s.color = Color.Hex("#4a2a3a"));
    }
}
