namespace Brondelix.Content;

/// The planes on which a scene's ground lies, and all that grows on it and is buried in it as the kit of its world says.
public sealed class Terrain
{
    const float Surface = LevelPart.Horizon + 30;       // where the earth begins to darken, in pixels of the picture

    readonly GroundKit kit;
    int laid;                                           // no two grounds bear the same plants

    public readonly Plane Earth, Loam, Buried, Turf, Plants, Blades;

    /// `deepest` is where the earth is darkest, in pixels of the picture. `planeAt` may bring planes of its own for each name and depth.
    public Terrain(GroundKit kit, float deepest = 1090, Func<string, float, Plane> planeAt = null)
    {
        this.kit = kit;
        planeAt ??= (name, z) => new(name, z, true, kit.World);
        (Earth, Loam, Buried, Turf) = (planeAt("Earth", 0.7f), planeAt("Loam", 0.6f), planeAt("Buried", 0.53f), planeAt("Turf", 0.4f));
        Plants = planeAt("Plants", 1.3f);               // behind the heroes' light
        if (kit.Rim is { } rim) Plants.Rim(rim, 0.5f, -2, -2);
        Earth.Mist(kit.Deep, Surface, deepest, 0.35f, 0.85f);
        if (kit.Shade is { } shade) Buried.Mist(shade, 0, 1, 0.42f, 0.42f);
        if (kit.Rim is { } light) Turf.Rim(light, 0.5f, -2, -2);
        Blades = planeAt("Blades", -0.8f);
    }

    /// All that is seen of a ground. Without `plantsAt` the kit's plants grow everywhere.
    public void Lay(Ground ground, Func<float, string[]> plantsAt = null)
    {
        foreach (var plane in new[] { Earth, Loam, Buried, Turf, Plants, Blades }) plane.BeginBeside();
        ground.Dig(Earth, Loam);
        ground.Bury(Loam, 8 + laid, 520, 0.5f, InGround(kit.Jokes));
        ground.Bury(Buried, 4 + laid, 330, 0.46f, InGround(kit.Lost));
        ground.Plant(Turf);
        string[] plants = Array.ConvertAll(kit.Plants, plant => "plants/" + plant);
        ground.Scatter(Plants, 3 + laid, 260, plantsAt ?? (_ => plants));
        ground.Overgrow(Blades);
        laid++;
    }

    static (string, float)[] InGround((string art, float deep)[] things) => Array.ConvertAll(things, thing => ("ground/" + thing.art, thing.deep));
}
