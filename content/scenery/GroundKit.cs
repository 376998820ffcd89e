namespace Brondelix.Content;

/// How the ground of a world looks and sounds. Its drawings lie in `content/art/WORLD/ground` and `plants`, under the same names in each world.
public sealed record GroundKit(string World)
{
    public static readonly GroundKit Orchard = new("orchard")
    {
        DepthColor = "#1d1838",
        RimColor = "#ff9a5a",
        Plants = ["clover", "grass", "daisies", "fern", "grass", "mushrooms", "daisies"],
        Jokes = [("burrow", 135), ("root", 26), ("potato", 130), ("root", 26), ("shell", 130)],
        DeepThings = [("stone-1", 215), ("stone-2", 230), ("spoon", 200), ("stone-3", 215), ("stone-1", 240), ("cup", 200)],
        ShadeColor = "#4b3360",
        Bough = ("boughs", "middle", "end"),
    };

    /// The orchard's kit for very long grounds: nothing is buried deep down.
    public static readonly GroundKit Lawn = Orchard with { DeepThings = [] };

    /// Wet planks, tiles and glass.
    public static readonly GroundKit Glasshouse = new("glasshouse")
    {
        DepthColor = "#052522",
        Plants = ["cress", "fern", "lily-2", "cress", "lily-1", "fern"],
        Jokes = [("drain", 165), ("pipe", 190), ("jar", 170)],
    };

    /// Roots and moss.
    public static readonly GroundKit Roots = new("roots")
    {
        DepthColor = "#0a0e30",
        Plants = ["mushrooms-1", "blades", "bells", "mushrooms-2", "blades"],
        Jokes = [("chrysalis", 170), ("key", 160), ("shell", 180)],
    };

    /// Clay, brick and ember.
    public static readonly GroundKit Embers = new("embers")
    {
        DepthColor = "#1c0c16",
        RimColor = "#ffb070",
        StepSound = "Stone",
        Plants = ["copper-fern", "matches", "seed-heads", "lamp-flower", "seed-heads"],
        Jokes = [("burrow", 175), ("trowel", 160), ("shards", 170)],
    };

    public string DepthColor { get; init; }             // the colour far down in the earth
    public string RimColor { get; init; }               // the light on turf and plants, if any
    public string StepSound { get; init; } = "Grass";   // what it sounds like underfoot
    public string[] Plants { get; init; }
    public (string art, float deep)[] Jokes { get; init; }                      // funny things buried near the surface: their drawings, and their depth in pixels
    public (string art, float deep)[] DeepThings { get; init; } = [];           // things buried deeper, in the shade
    public string ShadeColor { get; init; }
    public (string folder, string middle, string end) Bough { get; init; } = (World, "ground/bough", "ground/bough-end");
}
