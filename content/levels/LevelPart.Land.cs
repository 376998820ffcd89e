namespace Brondelix.Content;

// Makes ground from lines. For ground with a `GroundKit`, colliders, drawings and plants are added automatically.
public abstract partial class LevelPart
{
    readonly Dictionary<GroundKit, Terrain> terrains = new();

    /// Ground in stretches. Each begins where the last one ended; a difference in height becomes a wall.
    protected static Ground Land((float x, float y)[][] stretches, bool straight = false) => new([.. stretches.Select(ToPixels)]) { IsStraight = straight };

    /// Ground along one line, painted and grown over as in the kit's world. Drawn from left to right, it is land with all its slopes, walls and overhangs;
    /// drawn from right to left, it is a ceiling. A line that ends where it began is an island.
    protected Ground Land(GroundKit kit, params (float x, float y)[] line) => Lay(kit, Ground.Of(ToPixels(line)));

    /// Ground along one line that can be walked on from above and from below.
    protected Ground LandBothWaysUp(GroundKit kit, params (float x, float y)[] line) => Lay(kit, Ground.Of(ToPixels(line), bothWaysUp: true));

    static (float x, float y)[] ToPixels((float x, float y)[] line) => Array.ConvertAll(line, point => (X(point.x), Y(point.y)));

    protected Ground Lay(GroundKit kit, Ground ground)
    {
        ground.AddColliders().With<GroundFXInfo>(g => g.type = kit.StepSound);
        if (!terrains.TryGetValue(kit, out var terrain)) terrains[kit] = terrain = new(kit);
        terrain.Lay(ground);
        return ground;
    }

    /// A thin bough, plank or row of tiles from the kit's world, to jump through. Its place is the middle of its top.
    protected SceneObject Bough(GroundKit kit, float x, float y, float width)
    {
        var (folder, middle, end) = kit.Bough;
        var plane = new Plane("Bough", 0.3f, true, folder);
        plane.Band(middle, $"M{X(x - width / 2)} {Y(y)}H{X(x + width / 2)}", step: 100);
        foreach (int side in new[] { -1, 1 }) plane.Put(end, X(x + side * width / 2), Y(y), flip: side < 0);
        return Shelf("Bough", x, y, width);
    }
}
