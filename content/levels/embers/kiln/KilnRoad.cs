namespace Brondelix.Content;

/// The thirteenth level: heroes go to the left with the big Potman, and run back over the roofs. Its land and paths are here; the other parts have
/// its stations, one after the other.
public sealed partial class KilnRoad() : Level("Kiln")
{
    public override LevelCard Card => new(13, "Kiln Road | La Route des fours | Дорога печей | 石がまの道 | 가마 길 | 窑炉路 | 窯爐路",
        new(Small: 75, Large: 25, WebPips: 10, Keys: 6, PlaybillColor: PickupCatalogue.Red, PiggyPots: 1), LanternCount: 4, TargetTime: "04:30", Music: "Kiln", AmbientSound: Sounding.Dusk.InTheOpen);

    const float Start = 686, End = 980;
    const float RoofHeight = 50;                // units: heroes can't jump up here from the road, and the road's zones don't notice them here
    const float RoadHeight = 38;                // units above the road up to which its zones notice heroes

    PipTrail pips;                              // numbers the pips in the order in which the stations place them

    protected override void Make()
    {
        Managers.Make();
        pips = new(Card.Pickups);
        var ground = Land(land);
        ground.AddColliders().With<GroundFXInfo>(g => g.type = "Stone");
        Fence(-44, 3);
        Fence(1004, RoofHeight);
        Heroes.Start((Start, 1), safePlaces);
        LevelCamera.Place(Start, 1 + LevelCamera.HeightOverHeroes, Scene, path);
        Roofs();
        PotmanCompanion();
        Heap();
        FirstDoor();
        ChargerLane();
        Tea();
        SecondDoor();
        TheBridge();
        DarkRoad();
        TheDraught();
        followingEmbers.ignoredColliders = [.. pots];
        ThirdDoor();
        Chase();
        Shoes();
        Scenery(ground);
    }

    /// A zone from the ground up that heroes on the roofs don't touch.
    static SceneObject OnRoad(string name, float x, float width) => Zone(name, x, RoadHeight / 2, width, RoadHeight);

    static SpecialRuleHolder Rule(SpecialRules.RuleType rule, SpecialRules.SpecialRuleParameters values = null) =>
        Place("Rule " + rule).Add<SpecialRuleHolder>(h => (h.rule, h.parameters) = (rule, values ?? new()));

    static readonly (float x, float y)[][] land =
    [
        [(-110, 4), (-30, 0), (260, 0)], [(260, -16), (300, -16)], [(300, 0), (700, 0)], [(700, RoofHeight), (1100, RoofHeight)],
    ];

    // The tops of the roofs: their ends and their height, from left to right.
    static readonly (float from, float to, float y)[] roofTops =
        [(-40, 0, 50), (16, 92, 50), (106, 178, 50), (194, 262, 54), (280, 350, 50), (366, 432, 46), (448, 520, 50), (538, 602, 54), (618, 700, 50)];

    // Out along the road, and back over the roofs.
    static readonly (float x, float y)[] path =
    [
        .. Enumerable.Range(0, 35).Select(i => (700 - 20f * i, 0f)), (8, 12), (8, 25), (8, 38),.. roofTops[1..]
        .SelectMany(board => new[] { (board.from + 6, board.y), ((board.from + board.to) / 2, board.y), (board.to - 6, board.y) }),
        .. Enumerable.Range(0, 15).Select(i => (710 + 20f * i, RoofHeight)),
    ];

    // Those on the roofs are a little higher up, or heroes on the road might be nearer to one of them than to any on the road.
    static readonly (float x, float y)[] safePlaces =
    [
        .. new[] { 660f, 596, 560, 530, 480, 420, 360, 328, 250, 210, 170, 120, 46 }.Select(x => (x, 1f)),
        .. roofTops[1..].SelectMany(board => new[] { (board.from + 12, board.y + 5), (board.to - 24, board.y + 5) }),
        .. new[] { 722f, 760, 814, 836, 878, 916, 940, 972 }.Select(x => (x, RoofHeight + 1)),
    ];
}
