namespace Brondelix.Content;

/// The second level of the glasshouse: look up, as tongs come down on heroes. Its land and paths are here; the other parts have its stations, one after the other.
public sealed partial class Rafters() : Level("Bench-2")
{
    public override LevelCard Card => new(6, PottingBench.TranslatedNames,
        new(Small: 75, Large: 25, WebPips: 10, Keys: 6, PlaybillColor: PickupCatalogue.Green, PiggyPots: 1), LanternCount: 2, TargetTime: "03:00", Music: "LongFingers",
            AmbientSound: Sounding.AfterRain.UnderGlass);

    const float Start = -40, End = 868;
    const float HayHeight = 42, RidgeHeight = 70, LowHeight = 30; // units: heights that several stretches of the way have

    Ground ground;
    PipTrail pips;                                  // numbers the pips in the order in which the stations place them

    protected override void Make()
    {
        Managers.Make();
        (ground, pips) = (Land(land, straight: true), new(Card.Pickups));
        ground.AddColliders().With<GroundFXInfo>(g => g.type = "Wood");
        foreach (float x in new[] { -68f, End + 22 }) Solid("End", x, FloorAt(x) + 100, 4, 240).Tagged(GroundTags.NotWall);

        Heroes.Start((Start, 1), [.. safePlaces.Select(x => (x, FloorAt(x) + 1))]).ShowsLantern();
        LevelCamera.Place(Start, 1 + LevelCamera.HeightOverHeroes, Scene, path);
        Hatch();
        ThreeRafters();
        HerFan();
        UpperRafters();
        Shelves();
        OnTheRidge();
        WetCanvas();
        PotRow();
        Den();
        FanReturned();
        LostAndFound();
        Scenery();
    }

    /// Height of the land at this x.
    float FloorAt(float x) => (Horizon - ground.HeightAt(X(x))) / PixelsPerUnit;

    static readonly (float x, float y)[][] land =
    [
        [(-100, 2), (-20, 0), (52, 0)], [(52, 14), (88, 14)], [(88, 28), (124, 28)], [(124, 42), (160, 42)], [(160, 56), (200, 56)],
        [(200, RidgeHeight), (250, RidgeHeight)],
        [(250, HayHeight), (414, HayHeight)],
        [(414, RidgeHeight), (470, RidgeHeight), (500, 62), (560, 36), (600, LowHeight), (960, LowHeight)],
    ];

    static readonly (float x, float y)[] path =
        [(-60, 0), (52, 0), (54, 14), (88, 14), (90, 28), (124, 28), (126, 42), (160, 42), (162, 56), (200, 56), (202, RidgeHeight), (470, RidgeHeight),
            (500, 62), (560, 36), (600, LowHeight), (End, LowHeight)];

    static readonly float[] safePlaces = [-10, 30, 70, 92, 97, 118, 142, 180, 226, 244, 418, 458, 610, 660, 700, 754, 812, 850];
}
