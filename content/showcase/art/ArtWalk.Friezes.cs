/*
 * Builds grounds from corner lists through one helper, which also draws a plan of each outline
 * above it. Corners are relative to the block's own place. Those at y -4 put the foot of a
 * standing block below the lawn's surface, while the islands are raised instead.
 */
using Tavik.Visual;

namespace Brondelix.Content;

// Grounds that are built during play.
public sealed partial class ArtWalk
{
    Action[] FriezeStations => [Block, Islands, Notch, Overgrown];

    const float BehindLawnZ = 0.75f;

    SceneObject Block(float x, float y, int smoothing, params (float x, float y)[] corners)
    {
        // The plan takes the same corners as the ground, so the two can't drift apart.
        SizedLine(x, 27, 0.4f, true, corners);
        return GroundBands.Lawn(At("Block", x, y, BehindLawnZ), smoothing, corners);
    }

    void Block()
    {
        float x = Station(70, "A block", "built as you come");
        Block(x + 10, 0, 1, (0, -4), (0, 8), (16, 8), (30, 14), (44, 14), (44, -4));
    }

    void Islands()
    {
        float x = Station(70, "Islands", "one to jump through");
        Block(x + 8, 8, 6, (0, 0), (6, 5), (20, 5), (26, 0), (13, -5));
        // One-way is set on this island alone; the one before it keeps the default.
        Block(x + 42, 12, 1, (0, 0), (0, 4), (14, 4), (14, 0)).Get<Frieze>().enableOneWay = true;
    }

    void Notch()
    {
        float x = Station(70, "A notch", "a narrow one");
        // The gap is 7 wide at the top, from 20 to 27, and 3 wide at its floor, 7 units down.
        Block(x + 8, 0, 1, (0, -4), (0, 12), (20, 12), (22, 5), (25, 5), (27, 12), (48, 12), (48, -4));
    }

    void Overgrown()
    {
        float x = Station(80, "Overgrown", "always the same");
        // The fixed seed keeps the random sizes, flips and gaps of the plants the same each time.
        var ground = Block(x + 10, 0, 1, (0, -4), (0, 10), (24, 10), (24, 18), (50, 18), (56, 4), (56, -4)).Get<Frieze>();
        (ground.enableSubPrefabs, ground.globalSeed) = (true, 5);
        string[] plants = ["daisies", "grass", "clover", "grass", "fern", "grass", "mushrooms"];
        // Spreads the plants evenly over 0 to 1, each in the middle of its share: of seven, the
        // first is at 0.07 and the last at 0.93. Grass is listed three times, so it grows more
        // often.
        ground.horizontalPopulate = PlantSet("Meadow", [.. plants.Select((plant, i) => Plant($"orchard/plants/{plant}", (i + 0.5f) / plants.Length))]);
        ground.enableSnakeFriezes = true;
        ground.verticalSnakeFrieze = GroundBands.Bough(Template("Climber"), 0.7f, 4).Get<MeshCreator_SnakeFreize>();
        (ground.verticalSnakeFrieze.colliderSize, ground.verticalZ) = (0, -0.05f);
    }

    static FriezeSubPrefab PlantSet(string name, params PopulatedObject[] plants) => Template(name)
        .With<FriezeSubPrefab>(set => set.populatedObjects = plants).Get<FriezeSubPrefab>();

    static PopulatedObject Plant(string art, float place) => Template(art).Drawn(art).With<PopulatedObject>(p =>
    {
        (p.position, p.scale) = (new(place, 0.64f, 0.2f), new(0.8f, 0.8f, 1));
        (p.scaleRandomizer, p.randomFlipX, p.probability) = (new(0.7f, 1.1f), true, 0.8f);
        p.blendFriezeOrientation = 0.3f;        // plants stand nearly upright
        p.spriteRenderers = p.Object.GetAll<SpriteRenderer>();
    }).Get<PopulatedObject>();
}
