namespace Brondelix.Content;

/// The fifth level: three storeys of a bench, crossed in a Z, with belts that carry everything. Its land and paths are here; the other parts have
/// its stations, storey by storey.
public sealed partial class PottingBench() : Level("Bench-1")
{
    /// Both levels on the bench have this name.
    public const string TranslatedNames = "The Potting Bench | L'Établi de rempotage | Горшечный верстак | 植えかえ台 | 화분 작업대 | 盆栽工作台 | 盆栽工作臺";

    public override LevelCard Card => new(5, TranslatedNames,
        new(Small: 75, Large: 25, WebPips: 10, Keys: 6, PlaybillColor: PickupCatalogue.Green, PiggyPots: 1), LanternCount: 3, TargetTime: "02:45", Music: "Bench", AmbientSound: Sounding.AfterRain.UnderGlass);

    const float Start = -60, End = 462;
    const float TopStorey = 120, MiddleStorey = 60; // units: heights of the upper storeys
    const float RoomHeight = 55;                    // units from a storey's floor to its ceiling

    Ground ground;
    PipTrail pips;                                  // numbers the pips in the order in which the stations place them

    protected override void Make()
    {
        Managers.Make();
        (ground, pips) = (Land(land, straight: true), new(Card.Pickups));
        ground.AddColliders().With<GroundFXInfo>(g => g.type = "Wood");
        Storeys();
        Fence(-84, 121.6f);
        Fence(End + 30, -0.4f);

        Heroes.Start((Start, TopStorey + 1), safePlaces).ShowsLantern();
        LevelCamera.Place(Start, TopStorey + 1 + LevelCamera.HeightOverHeroes, Scene, path);
        Sill();
        Saucers();
        StamperRow();
        TheCrate();
        TheLever();
        Sunbeams();
        ThePorter();
        TheShaft();
        SeedCabinet();
        SortingTable();
        TwoBelts();
        TheDoor();
        Snail();
        Scenery();
    }

    static void Storeys()
    {
        foreach (var (from, to, y) in new[] { (30f, 398f, TopStorey), (430, 440, TopStorey), (62, 290, MiddleStorey), (312, 440, MiddleStorey) }) Boards.Lay(from, to, y);
        Boards.JoinFloors(30, TopStorey);
        Boards.JoinFloors(440, TopStorey);
        Boards.JoinFloors(440, MiddleStorey);
        Boards.Glass(443, 56, 180);
    }

    static readonly (float x, float y)[][] land = [[(-100, 122), (-40, TopStorey), (30, TopStorey)], [(30, 0), (540, 0)]];

    static readonly (float x, float y)[] path = [(-80, TopStorey), (414, TopStorey), (414, MiddleStorey), (46, MiddleStorey), (46, 0), (End, 0)];

    // Only on ground that doesn't move, so never on a belt. Close together, or the nearest one might lie on another storey.
    // The middle storey's first one is there twice, and the floor's lies behind the place where heroes land, or those who are beaten there would go back up.
    static readonly (float x, float y)[] safePlaces =
    [
        (-20, TopStorey + 1), (36, TopStorey + 1), (110, TopStorey + 1), (204, TopStorey + 1), (326, TopStorey + 1), (350, TopStorey + 1), (434, TopStorey + 1),
        (420, MiddleStorey + 0.9f), (420, MiddleStorey + 1), (326, MiddleStorey + 1), (282, MiddleStorey + 1), (184, MiddleStorey + 1), (168, MiddleStorey + 1), (126, MiddleStorey + 1), (86, MiddleStorey + 1),
        (36, 1), (52, 1), (86, 1), (108, Drawers.CabinetHeight + 1), (142, Drawers.CabinetHeight + 1), (158, 1), (188, 1), (250, 1), (296, 1), (342, 1), (390, 1), (440, 1),
    ];

    /// A chute that drops one pot after the other, and shakes before each.
    static ObjectSpawnerActivable Chute(float x, float y, float every, int most, SceneObject pot)
    {
        bool beats = most == 1;
        var chute = Template("Chute").Child("Shut", o => o.At(0, 0, 0.4f).Drawn("bench/things/chute"))
            .Child("Open", o => o.At(0, 0, 0.4f).Drawn("bench/things/chute-open").Off());
        var dropping = new ObjectClip("Drops", every, true).Switch("Open", (0, true), (0.4f, false)).Switch("Shut", (0, false), (0.4f, true))
            .Turn("Shut", (0, 0), (every - 0.4f, 0), (every - 0.3f, 5), (every - 0.2f, -5), (every - 0.1f, 5), (every, 0));
        if (beats) dropping.Call(0.02f, nameof(Activable.Activate));
        return Put(chute, x, y).With<ClipPlayer>(p => p.clip = dropping).Add<ObjectSpawnerActivable>(s =>
        {
            (s.toSpawn, s.quantityToSpawn, s.repeat) = ([new() { prefab = pot, quantity = most }], most, !beats);
            s.timeBetweenSpawn = new(every, every);
        });
    }
}
