namespace Brondelix.Content;

// A lawn at dusk with trees behind it, for a level that needs no land of its own.
public abstract partial class LevelPart
{
    /// The background for a way of this length in units.
    protected static void Background(float length)
    {
        float journey = length * PixelsPerUnit;
        FarScenery.Distance(journey);
        var trees = new Plane("Far trees", 200);
        trees.AddMist("#ffb48c", 500, 830, 0.05f, 0.4f);
        FarScenery.PlantTrees(trees, 5, 670, 800, 0.3f, 0.5f, journey, "trees/far-1", "trees/far-2");
        FarScenery.Repeat(trees, "sky/6-meadow", 745, journey);
        var near = new Plane("Near trees", 30);
        near.AddMist("#e07f94", 300, 900, 0.1f, 0.5f);
        near.AddRimLight("#ffb98c", 0.5f, -3, -2);
        foreach (float x in FarScenery.PlantTrees(near, 6, 1550, 900, 0.46f, 0.46f, journey, "trees/near-1", "trees/near-2"))
            foreach (var (y, size, flip) in new[] { (-400, 0.4f, false), (-310, 0.56f, true), (-200, 0.66f, false) })
                near.Put("trees/canopy", x, y, size, flip);
        FarScenery.Repeat(new Plane("Mist", 20), "sky/mist", 760, journey, 0.5f);
    }

    /// Ground to walk on, with all that grows there. Each stretch begins where the last one ended.
    protected static void Lawn((float x, float y)[][] land)
    {
        for (int i = 1; i < land.Length; i++)
            if (MathF.Abs(land[i][0].x - land[i - 1][^1].x) > 0.01f)        // not exactly, because computed places are rounded
                throw new ContentException($"In \"{Scenes.Active.Name}\", a stretch of lawn ends at {land[i - 1][^1].x}, and the next one begins at {land[i][0].x}: begin it at the same x or, for a gap, call Lawn once for each side");
        var ground = Land(land, straight: true);
        ground.AddColliders().With<GroundFXInfo>(g => g.type = "Grass");
        new Terrain(GroundKit.Lawn).Lay(ground);
    }
}
