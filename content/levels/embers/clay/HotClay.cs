namespace Brondelix.Content;

/// The twelfth level: columns of hot clay bar the way. Once cooled, they turn to stone, and heroes can walk on them.
/// The land and the paths are here. The stations are in the other parts, one after the other.
public sealed partial class HotClay() : Level("Clay")
{
    public override LevelCard Card => new(12, "Hot Clay | L'Argile brûlante | Горячая глина | あついねんど | 뜨거운 점토 | 滚烫的黏土 | 滾燙的黏土",
        new(Small: 75, Large: 25, WebPips: 10, Keys: 6, PlaybillColor: PickupCatalogue.Gold, PiggyPots: 1), LanternCount: 4, TargetTime: "03:00", Music: "Clay", AmbientSound: Sounding.Dusk.UnderTrees);

    const float Start = -30, End = 1010;
    const float KilnWallX = 774, RoofHeight = 193; // units: x of the great kiln's wall, height of its roof

    Ground ground, roofs;
    PipTrail pips;                              // numbers the pips in the order in which the stations place them

    protected override void Make()
    {
        Managers.Make();
        (ground, roofs, pips) = (Land(land, straight: true), Land(roofLand, straight: true), new(Card.Pickups));
        foreach (var each in new[] { ground, roofs }) each.AddColliders().With<GroundFXInfo>(g => g.type = "Stone");
        Fence(-62, FloorAt(-62) - 0.4f);
        Fence(End + 42, RoofHeight - 0.4f);
        Heroes.Start((Start, 2), safePlaces).ShowsLantern();
        LevelCamera.Place(Start, 2 + LevelCamera.HeightOverHeroes, Scene, path);

        WarmDoorstep();
        TheMintLeaf();
        ThreeInARow();
        SidewaysColumns();
        Soup();
        DryingYard();
        EggshellRoom();
        Tiles();
        ShutterWeight();
        KilnsFoot();
        UpTheKiln();
        ThreeTowers();
        LastRoof();
        Scenery();
    }

    /// Height of the land at this x.
    float FloorAt(float x) => (Horizon - (x < KilnWallX ? ground : roofs).HeightAt(X(x))) / PixelsPerUnit;

    static readonly (float x, float y)[][] land =
    [
        [(-70, 3), (-20, 0), (94, 0)], [(94, -12), (110, -12)], [(110, 27), (140, 27)], [(140, 15), (222, 15)], [(222, 27), (266, 27)], [(266, 67), (300, 67)],
        [(300, 55), (380, 55)], [(380, 67), (480, 67)], [(480, 55), (560, 55)], [(560, 67), (620, 67)], [(620, 55), (634, 55)],
        [(634, 44), (650, 44)], [(650, 55), (680, 55)],
        [(680, 67), (KilnWallX, 67)],
    ];

    static readonly (float x, float y)[][] roofLand =
    [
        // each gap between two towers is just as wide as its bridge, or slugs would get stuck in a crack beside it
        [(KilnWallX, RoofHeight), (808.8f, RoofHeight)], [(808.8f, 165), (819.2f, 165)], [(819.2f, RoofHeight), (840.8f, RoofHeight)], [(840.8f, 165), (851.2f, 165)],
        [(851.2f, RoofHeight), (886, RoofHeight)],
        [(886, 165), (926, 165)], [(926, RoofHeight), (1060, RoofHeight)],
    ];

    static readonly (float x, float y)[] path =
    [
        (-50, 0), (94, 0), (125, 27), (222, 27), (250, 32), (266, 67), (480, 67), (615, 67), (690, 67), (759, 67), (759, RoofHeight), (End, RoofHeight),
    ];

    // On firm ground, and never in the kiln: heroes who are beaten in there start the climb again.
    static readonly (float x, float y)[] safePlaces =
    [
        (30, 1), (80, 1), (125, 28), (226, 28), (270, 68), (390, 68), (404, 68), (460, 68), (470, 68), (566, 68), (612, 68), (686, 68), (716, 68),
        (774, RoofHeight + 1), (784, RoofHeight + 1), (830, RoofHeight + 1), (880, RoofHeight + 1), (940, RoofHeight + 1), (1000, RoofHeight + 1),
    ];

    /// A column that stays up until cold air turns it to stone, for example from a mint leaf.
    static LavaToStoneGroup WaitingColumn(float x, float y, int blocks = 1, float way = Columns.Up, float stone = 4, bool cracked = false, bool level = false) =>
        Put(Columns.Column(blocks, way, patient: true, cracked, stone, level), x, y).GetBelow<LavaToStoneGroup>(true);

    /// A bomber that takes off out of sight once a hero passes x = `watch`. Then it flies its round at the height `y`.
    static void Bomber(float x, float y, float watch)
    {
        const float climbs = 17;
        When(Reached(Zone("Watch", watch, y - 20, 8, 60))).Then(Fight.Spawner((x, y - climbs), (x, y - climbs), _ => ["Bomber"]));
    }

    static void Chain(string path) => new Plane("Chain", 0.9f, true, FourthWorld.World).Band("things/chain", path, 0.34f);
}
