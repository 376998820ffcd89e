namespace Brondelix.Content;

/// The planes of a scene's ground, with everything that grows on it or is buried in it according to the kit of its world.
public sealed class Terrain
{
    const float SurfaceY = LevelPart.Horizon + 30;      // where the earth begins to darken, in pixels from the top of the screen

    readonly GroundKit kit;
    int groundCount;                                    // number of grounds so far; it varies the plants, so that no two grounds have the same

    public readonly Plane Earth, Loam, Buried, Turf, Plants, Blades;

    /// `deepest` is where the earth is darkest, in pixels from the top of the screen. `planeAt` can supply other planes for each name and depth.
    public Terrain(GroundKit kit, float deepest = 1090, Func<string, float, Plane> planeAt = null)
    {
        this.kit = kit;
        planeAt ??= (name, z) => new(name, z, true, kit.World);
        (Earth, Loam, Buried, Turf) = (planeAt("Earth", 0.7f), planeAt("Loam", 0.6f), planeAt("Buried", 0.53f), planeAt("Turf", 0.4f));
        Plants = planeAt("Plants", 1.3f);               // behind the light that shines behind each hero
        if (kit.RimColor is { } rim) Plants.AddRimLight(rim, 0.5f, -2, -2);
        Earth.AddMist(kit.DepthColor, SurfaceY, deepest, 0.35f, 0.85f);
        if (kit.ShadeColor is { } shade) Buried.AddMist(shade, 0, 1, 0.42f, 0.42f);
        if (kit.RimColor is { } light) Turf.AddRimLight(light, 0.5f, -2, -2);
        Blades = planeAt("Blades", -0.8f);
    }

    /// Draws a ground and everything on it. Without `plantsAt`, the kit's plants grow everywhere.
    public void Lay(Ground ground, Func<float, string[]> plantsAt = null)
    {
        foreach (var plane in new[] { Earth, Loam, Buried, Turf, Plants, Blades }) plane.RestartDepth();
        ground.PaintEarth(Earth, Loam);
        ground.Bury(Loam, 8 + groundCount, 520, 0.5f, WithFolder(kit.Jokes));
        ground.Bury(Buried, 4 + groundCount, 330, 0.46f, WithFolder(kit.DeepThings));
        ground.PaintTurf(Turf);
        string[] plants = Array.ConvertAll(kit.Plants, plant => "plants/" + plant);
        ground.Scatter(Plants, 3 + groundCount, 260, plantsAt ?? (_ => plants));
        ground.PaintGrass(Blades);
        groundCount++;
    }

    static (string, float)[] WithFolder((string art, float deep)[] things) => Array.ConvertAll(things, thing => ("ground/" + thing.art, thing.deep));
}
