namespace Brondelix.Content;

/// The fifth level: a bench of three storeys, walked as a Z, and everything on it rides. Its land and paths are here; the other parts have
/// its stations, storey by storey.
public sealed partial class PottingBench() : Level("Bench-1")
{
    /// Both levels on the bench have this name.
    public const string Names = "The Potting Bench | L'Établi de rempotage | Горшечный верстак | 植え替え台 | 화분 작업대 | 盆栽工作台 | 盆栽工作臺";

    public override LevelCard Card => new(5, Names,
        new(Small: 75, Large: 25, Web: 10, Keys: 6, Edge: Finds.Green, Pots: 1), Lanterns: 3, TargetTime: "02:45", Tune: "Bench", Bed: Sounding.AfterRain.UnderGlass);

    const float Start = -60, End = 462;
    const float Top = 120, Second = 60;             // units: heights of the upper storeys
    const float Room = 55;                          // units from a storey's floor to its ceiling

    Ground ground;
    PipTrail pips;                                  // numbers the pips in the order in which the stations lay them

    protected override void Make()
    {
        Managers.Make();
        (ground, pips) = (Land(land, straight: true), new(Card.Finds));
        ground.Carry().With<GroundFXInfo>(g => g.type = "Wood");
        Storeys();
        Fence(-84, 121.6f);
        Fence(End + 30, -0.4f);

        Heroes.Start((Start, Top + 1), safePlaces).ShowsLantern();
        LevelCamera.Place(Start, Top + 1 + LevelCamera.HeadRoom, Scene, path);
        Sill();
        Saucers();
        Row();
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
        foreach (var (from, to, y) in new[] { (30f, 398f, Top), (430, 440, Top), (62, 290, Second), (312, 440, Second) }) Boards.Lay(from, to, y);
        Boards.Joins(30, Top);
        Boards.Joins(440, Top);
        Boards.Joins(440, Second);
        Boards.Glass(443, 56, 180);
    }

    static readonly (float x, float y)[][] land = [[(-100, 122), (-40, Top), (30, Top)], [(30, 0), (540, 0)]];

    static readonly (float x, float y)[] path = [(-80, Top), (414, Top), (414, Second), (46, Second), (46, 0), (End, 0)];

    // On ground that doesn't ride.
    static readonly (float x, float y)[] safePlaces =
    [
        (-20, Top + 1), (36, Top + 1), (110, Top + 1), (204, Top + 1), (326, Top + 1), (350, Top + 1),
        (420, Second + 1), (326, Second + 1), (282, Second + 1), (168, Second + 1), (126, Second + 1), (86, Second + 1),
        (52, 1), (86, 1), (158, 1), (188, 1), (250, 1), (296, 1), (342, 1), (390, 1), (440, 1),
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
        return Put(chute, x, y).With<ClipPlayer>(p => p.clip = dropping).Put<ObjectSpawnerActivable>(s =>
        {
            (s.toSpawn, s.quantityToSpawn, s.repeat) = ([new() { prefab = pot, quantity = most }], most, !beats);
            s.timeBetweenSpawn = new(every, every);
        });
    }
}
