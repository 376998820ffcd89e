namespace Brondelix.Content;

/// The third level of the glasshouse: air carries heroes up. Glass steps lead to the roof, heroes fly over it on dandelion clocks,
/// and a gutter leads to the door.
/// This part lays out the land and the paths; the other parts build the stations.
public sealed partial class WetPanes() : Level("Panes")
{
    public override LevelCard Card => new(7, "Wet Panes | Les Vitres mouillées | Мокрые стёкла | ぬれたガラス | 젖은 유리창 | 雨后玻璃窗 | 雨後玻璃窗",
        new(Small: 75, Large: 25, WebPips: 10, Keys: 6, PlaybillColor: PickupCatalogue.Gold, PiggyPots: 1), LanternCount: 3, TargetTime: "02:50", Music: "Panes", AmbientSound: Sounding.Dusk.InTheOpen);

    const float Start = -36, End = 1146;

    Ground ground;
    PipTrail pips;                              // numbers the pips in the order in which the stations lay them

    protected override void Make()
    {
        Managers.Make();
        (ground, pips) = (Land(land), new(Card.Pickups));
        ground.AddColliders().Tagged(GroundTags.NotWall).With<GroundFXInfo>(g => g.type = "Stone");
        Fence(-72, FloorAt(-72) - 0.4f);
        Fence(End + 36, FloorAt(End + 36) - 0.4f);

        Heroes.Start((Start, 1), safePlaces).ShowsLantern();
        LevelCamera.Place(Start, 1 + LevelCamera.HeightOverHeroes, Scene, path);
        TheFan();
        Bathroom();
        Baskets();
        InTheSteam();
        TheCrank();
        Clocks();
        Gutter();
        RoofDoor();
        Scenery();
    }

    /// Height of the land at this x.
    float FloorAt(float x) => (Horizon - ground.HeightAt(X(x))) / PixelsPerUnit;

    static readonly (float x, float y)[][] land =
    [
        [(-100, 2), (-20, 0), (84, 0)], [(84, 46), (170, 46)], [(170, 90), (196, 90)], [(196, 70), (318, 70)],
        [(318, 128), (344, 128)], [(344, 98), (358, 98)], [(358, 128), (376, 128)], [(376, 112), (390, 112)], [(390, 128), (404, 128)],
        [(404, 98), (418, 98)], [(418, 128), (470, 128)],
        [(470, 172), (560, 172)], [(560, 150), (670, 150)], [(670, 200), (730, 206), (790, 200)],
        [(790, 150), (813, 150)], [(813, 132), (827, 132)], [(827, 150), (853, 150)], [(853, 132), (867, 132)], [(867, 150), (890, 150)],
        [(890, 196), (970, 190), (1040, 172), (1210, 172)],
    ];

    static readonly (float x, float y)[] path =
    [
        (-60, 0), (72, 0), (84, 46), (166, 46), (176, 90), (196, 90), (268, 92), (292, 128), (466, 128), (474, 172), (560, 172),
        (640, 186), (670, 208), (730, 214), (790, 208), (802, 176), (880, 176), (892, 204), (970, 196), (1040, 174), (End, 172),
    ];

    // Heroes come back at the last one before the middle of the screen. Two lie beside the lantern at x = 324, because the camera lags behind heroes
    // who come up to it: with only one, they would come back down below.
    static readonly (float x, float y)[] safePlaces =
    [
        (10, 1), (50, 1), (94, 47), (150, 47), (184, 91), (320, 130), (328, 129), (367, 129), (397, 129), (430, 129), (480, 173), (540, 173), (600, 151), (655, 151),
        (690, 203), (730, 207), (770, 203), (840, 151), (880, 151), (910, 196), (960, 192), (1030, 175), (1076, 173), (1130, 173),
    ];
}
