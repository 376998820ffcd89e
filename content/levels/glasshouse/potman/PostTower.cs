namespace Brondelix.Content;

/// The eighth level: a tower that sorts mail, and anybody who comes by; a dark cupboard; and six old pots on a bench.
/// This part lays out the land and the paths; the other parts build the stations.
public sealed partial class PostTower() : Level("PotBoss")
{
    public override LevelCard Card => new(8, "The Potman | L'Homme aux pots | Горшечник | 植木ばち男 | 화분 사나이 | 花盆人 | 花盆人",
        new(Small: 50, Large: 20, WebPips: 0, Keys: 5, PlaybillColor: PickupCatalogue.Red), LanternCount: 1, TargetTime: "03:20", Music: "Potman", AmbientSound: Sounding.AfterRain.UnderGlass);

    const float Start = -24, WallX = 120, End = 370;
    const float FirstShelfHeight = 42, SecondShelfHeight = 84, BenchHeight = 126; // units: heights of the two shelves and of the bench

    Ground ground;
    PipTrail pips;                              // numbers the pips in the order in which the stations place them

    protected override void Make()
    {
        Managers.Make();
        (ground, pips) = (Land(land, straight: true), new(Card.Pickups));
        ground.AddColliders().With<GroundFXInfo>(g => g.type = "Wood");
        Boards.Glass(Left, 0, BenchHeight);
        Boards.Glass(WallX, 0, BenchHeight + 70, width: 4);
        Solid("End", End + 30, BenchHeight + 100, 3, 200).Tagged(GroundTags.NotWall);

        Heroes.Start((Start, 1), safePlaces).ShowsLantern();
        LevelCamera.Place(Start, 1 + LevelCamera.HeightOverHeroes, Scene, path);
        PostOffice();
        Shelves();
        Cupboard();
        Bench();
        Scenery();
    }

    static readonly (float x, float y)[][] land = [[(-110, 2), (-60, 0), (WallX, 0)], [(WallX, BenchHeight), (450, BenchHeight)]];

    static readonly (float x, float y)[] path = [(-50, 0), (110, 0), (100, FirstShelfHeight), (26, FirstShelfHeight), (30, SecondShelfHeight), (102, SecondShelfHeight), (128, BenchHeight), (End, BenchHeight)];

    // The first one of each shelf is there twice, or heroes who are beaten where they come up would go back down.
    static readonly (float x, float y)[] safePlaces =
    [
        (20, 1), (60, 1), (100, 1),
        (88, FirstShelfHeight + 0.9f), (88, FirstShelfHeight + 1), (60, FirstShelfHeight + 1), (34, FirstShelfHeight + 1),
        (38, SecondShelfHeight + 0.9f), (38, SecondShelfHeight + 1), (70, SecondShelfHeight + 1), (92, SecondShelfHeight + 1),
        (136, BenchHeight + 1), (213, BenchHeight + 1), (260, BenchHeight + 1), (350, BenchHeight + 1),
    ];
}
