namespace Brondelix.Content;

/// The first level: a struck lantern opens the way. This part lays out the land and the paths; the other parts build the stations.
public sealed partial class Orchard() : Level("Orchard")
{
    public override LevelCard Card => new(1, "Lantern Orchard | Le Verger aux lanternes | Сад фонарей | ランタン園 | 등불 과수원 | 灯笼果园 | 燈籠果園",
        new(Small: 80, Large: 14, WebPips: 10, Keys: 6, PlaybillColor: PickupCatalogue.Green, PiggyPots: 1), LanternCount: 3, TargetTime: "02:40", Music: "Orchard", AmbientSound: Sounding.Dusk.UnderTrees);

    const float Start = -22, End = 950;

    protected override bool IsDark => true;

    Ground ground;
    PipTrail pips;                              // numbers the pips in the order in which the stations place them

    protected override void Make()
    {
        Managers.Make();
        FirstWorld.SetHeroRules((620, AbilityType.Dash), (776, AbilityType.SpecialAttack));
        (ground, pips) = (Land(land), new(Card.Pickups));
        ground.AddColliders().With<GroundFXInfo>(g => g.type = "Grass");
        Fence(-60, FloorAt(-60) - 0.4f);
        Fence(End - 4, FloorAt(End - 4) - 0.4f);

        Heroes.Start((Start, 1), [.. safePlaces.Select(x => (x, FloorAt(x) + 1))]).ShowsLantern();
        LevelCamera.Place(Start, 1 + LevelCamera.HeightOverHeroes, Scene, path);
        foreach (var (x, y, width) in pits) CameraMarks.FramePit(x, y, width);
        Outward();
        Upward();
        Scenery();
    }

    /// Returns how high the land is at an x, in units.
    float FloorAt(float x) => (Horizon - ground.HeightAt(X(x))) / PixelsPerUnit;

    static readonly (float x, float y)[][] land =
    [
        [(-120, 4), (-52, 2), (-26, 0), (4, 0), (24, 5), (38, 4.5f), (52, 1), (60, 1)],
        [(60, -6), (74, -6)],                                                               // the hollow
        [(74, 1), (86, 2), (98, 2)], [(98, 8), (111, 8)], [(111, 14.5f), (126, 14.5f)],
        [(126, -3), (146, -5), (166, -3)],                                                  // the gap
        [(166, 14.5f), (180, 13.5f), (204, 13.5f)],
        [(204, 36), (218, 37), (230, 36)],                                                          // the cliff
        [(230, 2), (250, -1), (274, 0), (294, 2)],                                                  // the valley to glide over
        [(294, 11), (310, 12), (322, 12), (340, 13), (406, 13)],                                    // the porch
        [(406, 3), (430, 2), (470, 3), (506, 3)],                                                   // the dark grove
        [(506, 11), (520, 11)], [(520, 3), (560, 2), (604, 3)], [(604, 12), (609, 13), (620, 13)],  // the dip with three lanterns
        [(620, -9), (712, -9)], [(712, 13), (728, 13)],                                             // the brambles
        [(728, -7), (776, -7)],                                                                     // under the swings
        [(776, 34), (800, 34), (860, 35), (900, 36), (End + 90, 36)],                               // the high porch and the Great Tree
    ];

    static readonly (float x, float y)[] path =
    [
        (-40, 0), (60, 3), (111, 12), (170, 15), (199, 15), (204, 38), (230, 38), (294, 12), (406, 13), (420, 3), (500, 3),
        (513, 11), (560, 3), (612, 13), (720, 13), (776, 34), (895, 36), (896, 98),
    ];

    // Low floors, for the camera: x of the middle, height and width. Some are set lower, to keep things in the earth in sight.
    static readonly (float x, float y, float width)[] pits = [(67, -6, 50), (146, -5, 50), (262, -1, 70), (458, -3, 96), (562, -2, 90), (696, -9, 160)];

    static readonly float[] safePlaces = [30, 84, 118, 174, 209, 304, 334, 364, 412, 452, 513, 552, 592, 616, 715, 779, 810, 866];
}
