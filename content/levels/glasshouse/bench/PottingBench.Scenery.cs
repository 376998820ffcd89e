using Tavik.Visual;

namespace Brondelix.Content;

// Scenery: sun over the bench, its warm inside, and the things kept under it.
public sealed partial class PottingBench
{
    void Scenery()
    {
        SecondWorld.Outside((Start, 0), (End, TopStorey), town: 130);
        foreach (float x in new[] { -30f, 150, 330 }) SecondWorld.RaindropRace(x, 150);
        SecondWorld.WetFloor(-70, 30, TopStorey);
        SecondWorld.WetFloor(398, 440, MiddleStorey);
        SecondWorld.WetFloor(46, 98, 0);
        SecondWorld.WetFloor(380, End + 20, 0);
        SecondWorld.Girders(-140, 540, TopStorey + 38);
        OverTheBench();
        BackWall();
        UnderTheBench();
        new Terrain(GroundKit.Glasshouse).Lay(ground);
        Foreground();
    }

    static void OverTheBench()
    {
        Plane shelves = new("Shelves", 18, true, "potting"), plants = new("Plants", 10, true, "potting");
        shelves.AddMist("#c8f0dc", 0, 1, 0.55f, 0.55f);         // nobody can stand on any of these shelves, so they recede
        plants.AddMist("#aee6cc", 300, 900, 0.1f, 0.2f);
        plants.AddRimLight("#fffbe0", 0.5f, 3, 3);
        foreach (float x in new[] { -76f, -22, 60, 206, 262, 352 }) shelves.Put("shelf", X(x), Y(TopStorey + 10), 0.62f);
        foreach (var (art, x, size, flip) in new[]
        {
            ("lily", -50f, 0.66f, true), ("palm", 14, 0.62f, false), ("lily", 108, 0.62f, false), ("palm", 208, 0.62f, true),
            ("lily", 276, 0.62f, true), ("palm", 326, 0.7f, false), ("palm", 400, 0.66f, true),
        }) plants.Put(art, X(x), Y(TopStorey - 2), size, flip).With<Sway>(s => (s.degrees, s.seconds) = (1, 5)).With<RestsUnseen>();
    }

    // The back wall of the middle storey. The sun comes in between its boards, and where one is missing.
    static void BackWall()
    {
        const float drawn = 96, larger = 1.12f, from = 64, to = 444, wide = (to - from) / 4;        // units; `larger` is a scale
        Plane wall = new("Back wall", 8, true, "bench"), shelves = new("Tins", 6, true, "bench"), light = new("Rays", 4, true, "potting");
        shelves.AddMist("#5c3a44", 0, 1, 0.5f, 0.5f);
        var shine = FarScenery.Shine(0.34f);
        foreach (int side in new[] { 0, 1, 2, 3 })
        {
            float x = from + side * wide;
            wall.Put("things/bench-back", X(x), Y(118), larger).Transform.LocalScale *= new Vector3(wide / drawn / larger, 1, 1);
            light.Put("ray", X(x + 14), Y(112), 1.1f, own: shine);
            if (x + 76 < to) shelves.Put("things/tins", X(x + 52), Y(MiddleStorey + 17 + 4 * (side % 2)), 0.5f);
        }
        wall.AddLight(X(from + 20), Y(100), 900, "#ffd27a", 0.5f);
        wall.AddLight(X(from + 130), Y(100), 900, "#ffd27a", 0.5f);
        wall.AddLight(X(from + 236), Y(100), 900, "#ffd27a", 0.5f);
        wall.AddLight(X(from + 344), Y(100), 900, "#ffd27a", 0.5f);
    }

    // Things that nobody has needed for years.
    static void UnderTheBench()
    {
        Plane shade = new("Shade", 12, true, "potting"), plants = new("Plants below", 7, true, "potting");
        shade.AddMist("#b8e8d8", 0, 1, 0.55f, 0.55f);
        plants.AddMist("#1f6a64", 0, 1, 0.22f, 0.22f);
        plants.AddRimLight("#fffbe0", 0.4f, 3, 3);
        foreach (float x in new[] { 60f, 168, 250, 388 }) shade.Put("shelf", X(x), Y(14), 0.8f);
        foreach (var (art, x, size, flip) in new[]
        {
            ("palm", 80f, 0.8f, false), ("lily", 172, 0.8f, true), ("palm", 256, 0.9f, true), ("lily", 298, 0.7f, false), ("palm", 396, 0.8f, false),
            ("lily", 436, 0.8f, true),
        }) plants.Put(art, X(x), Y(-1), size, flip);
    }

    static void Foreground()
    {
        var near = new Plane("Leaves before", -18, true, "potting");
        var chance = new Random(3);
        foreach (float y in new[] { 0, TopStorey })
            for (float x = Start - 30; x < End + 20; x += 60 + 40 * chance.NextSingle())
                near.Put(chance.Next(3) == 0 ? "front-pot" : "front-leaf", X(x), Y(y - 15.5f), 0.5f, chance.Next(2) == 0);
    }
}
