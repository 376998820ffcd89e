namespace Brondelix.Content;

/// What all levels under the roots share: blue and quiet, without a time of day, lit by the Great Seed alone. Heroes have learned all their moves by now.
/// The waters that heroes fall into are in `Waters`.
public static class ThirdWorld
{
    public const string World = "roots";

    const float ShoreY = 640;                   // pixels from the top of the screen: the lake's far shore
    const float SeedY = 310;
    const float GlowSize = 1.3f;                // scale of the drawing of the seed's glow; everything outside this glow is dark

    /// The light under the roots, for the way from one x to another. Heroes are brightened everywhere, to stand out against the dark.
    public static void SetLight(float from, float to)
    {
        Ambience.SetForLevel(Ambience.UnderRoots);
        Place("Dark stretch").With<DarkStretch>(d => (d.from, d.to) = (from - 100, to + 100));
    }

    /// Everything far away, for a view that travels `journey` pixels. The Great Seed moves along like a moon. `seedX` and `watchX` are where the seed
    /// and the watch town stand at the start, in pixels of the screen.
    /// Returns the town.
    public static SceneObject AddBackground(float journey, float seedX = 1230, float watchX = 620)
    {
        Plane deep = new("Deep", 3500, world: World), far = new("Far roots", 2600, world: World), seed = new("Seed", 2000, world: World);
        Plane lake = new("Lake", 1700, world: World), reflection = new("Reflection", 1650, world: World), shore = new("Shore", 900, world: World);
        foreach (var plane in new[] { deep, seed, reflection }) FarScenery.KeepInView(plane, journey);
        deep.Put("sky/1-deep", seedX - GlowSize * 960, SeedY - GlowSize * 330, GlowSize);
        seed.Put("sky/2-great-seed", seedX, SeedY, 0.84f);
        FarScenery.Repeat(far, "sky/3-roots-far", 0, journey);
        FarScenery.Repeat(lake, "sky/5-lake", ShoreY, journey);
        FarScenery.ExtendWithColour(new("Deep lake", 1750), "#123a6c", 1040, journey: journey);
        reflection.Put("sky/2-great-seed", seedX, 2 * ShoreY - SeedY, 0.84f, flip: true, angle: 180, alpha: 0.26f);
        reflection.Put("sky/shimmer", seedX, ShoreY + 10, 1.25f, alpha: 0.85f);
        var watch = lake.Put("sky/4-watch", watchX, ShoreY + 28, 0.34f);
        FarScenery.PlantTrees(shore, 3, 430, ShoreY + 40, 0.26f, 0.42f, journey, "trees/far-1", "trees/far-2");
        return watch;
    }

    /// Big roots close behind the way. `groundAt` returns the height of the ground at an x.
    public static void AddRoots(float from, float to, Func<float, float> groundAt)
    {
        const float apart = 120;                // units
        var near = new Plane("Near roots", 40, world: World);
        near.AddMist("#2f98a8", 0, 1100, 0.3f, 0.45f);
        near.AddRimLight("#9ff3dc", 0.5f, -3, -2);
        var chance = new Random(9);
        for (float x = from; x < to; x += apart * (0.7f + 0.7f * chance.NextSingle()))
            near.Put("trees/near-" + chance.Next(1, 3), FarScenery.PixelSeenAt(near, x), LevelPart.Y(groundAt(x) / near.DepthScale - 6),
                1.35f + 0.25f * chance.NextSingle(), chance.Next(2) == 0);
    }

    /// The earth above the way, with root hairs hanging down. `line` is its lower edge in units, from left to right, out of heroes' reach.
    public static void AddRoof(params (float x, float y)[] line)
    {
        const float thick = 200;                // units: enough to fill the tallest window
        var roof = new Plane("Roof", 3.6f, true, World);
        roof.AddRimLight("#6fd6cc", 0.6f, 0, -3);
        string path = string.Join("L", line.Select(point => $"{LevelPart.X(point.x)} {LevelPart.Y(point.y)}"));
        roof.Fill("ground/fill", roof.Area($"M{path}V{LevelPart.Y(line[^1].y + thick)}H{LevelPart.X(line[0].x)}Z"), own: Earth);
        roof.Band("trees/ceiling", "M" + path, 0.6f, step: 60);
    }

    static Material Earth
    {
        get
        {
            var earth = new Material("Scenery") { Name = "Earth overhead" };
            earth.Set("_MistHeights", new Vector4(0, 1, 1, 1));
            earth.Set("_Mist", Color.Hex("#10133a"));
            return earth;
        }
    }
}
