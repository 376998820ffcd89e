using static SpecialRules.RuleType;

namespace Brondelix.Content;

/// The second level under the roots: bells reverse gravity. Heroes go right on the lower storey and come back on the upper one, to a supper
/// that is laid on the ceiling.
/// This part lays out the land and the paths; the other parts build the stations.
public sealed partial class SupperUpsideDown() : Level("Supper")
{
    public override LevelCard Card => new(10, "Supper Upside Down | Le Souper à l'envers | Ужин вверх дном | さかさまの夕食 | 거꾸로 저녁 식사 | 颠倒的晚餐 | 顛倒的晚餐",
        new(Small: 75, Large: 25, WebPips: 10, Keys: 6, PlaybillColor: PickupCatalogue.Green, PiggyPots: 1), LanternCount: 3, TargetTime: "03:10", Music: "Supper", AmbientSound: new Sounding.Cave());

    const float Start = -22, DoorX = -14;
    const float LowerFloorY = 0, LowerCeilingY = 36, UpperFloorY = 48, UpperCeilingY = 84; // floors and ceilings of both storeys
    const float HalfRoomHeight = 18;
    const float DiningRoomX = 116;              // left of this x, the camera rises while heroes walk on the ceiling, where the supper is laid
    const float Left = -60, ShaftX = 500, Right = 540;

    MushroomBells bells;
    SwitchCondition isUpstairs;                 // on once anybody has been upstairs
    Plane rooms;                                // the furniture of the rooms
    PipTrail pips;                              // numbers the pips in the order in which the stations place them

    protected override void Make()
    {
        Managers.Make();
        Place("Fades").With<SpecialRuleHolder>(h => h.rule = AlwaysFadeToBlackOnRevive);
        (pips, rooms) = (new(Card.Pickups), new("Rooms", 1.2f, true, "supper"));
        Earth();
        foreach (float x in new[] { Left, Right + 2 }) Solid("End", x, 100, 3, 400).Tagged(GroundTags.NotWall);

        Heroes.Start((Start, 1), safePlaces).ShowsLantern();
        // Heroes come back at the safe place they touched last, because the nearest one may be on another floor.
        // -1: heroes who haven't touched any yet, because they began at a lantern, come back as in other levels.
        Scenes.FindFirst<RespawnPath>().Tuned(p => (p.respawnMode, p.targetPlayerPathIndex) = (RespawnMode.Triggers, -1));
        LevelCamera.Place(Start, LowerFloorY + HalfRoomHeight, Scene, (Left, LowerFloorY + HalfRoomHeight), (ShaftX + 20, LowerFloorY + HalfRoomHeight), (ShaftX + 20, UpperFloorY + HalfRoomHeight), (Left, UpperFloorY + HalfRoomHeight)).Tuned<PlayerCamera>(c => c.singlePlayerCloseUp = 0);
        foreach (var (left, right, floor, hung) in new[] { (Left - 40, ShaftX, LowerFloorY, 0), (DiningRoomX, ShaftX, UpperFloorY, 0), (Left - 40, DiningRoomX, UpperFloorY, 7f) })
            Zone("Room", (left + right) / 2, floor + HalfRoomHeight, right - left, 2 * HalfRoomHeight + 1).With<CameraHeightZone>(r => r.ceilingOffset = hung);
        isUpstairs = Reached(Zone("Upstairs", (Left + ShaftX) / 2, (UpperFloorY + UpperCeilingY) / 2, ShaftX - Left, UpperCeilingY - UpperFloorY - 4));

        bells = new();
        Doormat();
        FirstRing();
        HolesOnBothSides();
        Pantry();
        Larders();
        TheShaft();
        Landing();
        BerryGarden();
        Skittles();
        Stove();
        TheSupper();
        Scenery();
    }

    // Earth with four sides to walk on, all of them covered with moss.
    void Earth()
    {
        var kit = GroundKit.Roots;
        Land(kit, (-120, 3), (-90, 3), (-30, LowerFloorY), (124, LowerFloorY), (124, -14), (140, -14), (140, LowerFloorY), (HoleFrom, LowerFloorY), (HoleFrom, -24), (HoleTo, -24),
            (HoleTo, LowerFloorY), (Right, LowerFloorY), (Right, 100), (640, 100));
        LandBothWaysUp(kit, (-100, UpperFloorY), (ShaftX, UpperFloorY), (ShaftX, LowerCeilingY + 4), (526, LowerCeilingY + 4), (526, LowerCeilingY), (ChimneyTo, LowerCeilingY),
            (ChimneyTo, LowerCeilingY + 6), (ChimneyFrom, LowerCeilingY + 6), (ChimneyFrom, LowerCeilingY), (-100, LowerCeilingY), (-100, UpperFloorY));
        LandBothWaysUp(kit, (514, 64), (545, 64), (545, 60), (514, 60), (514, 64));
        LandBothWaysUp(kit, (Right + 5, UpperCeilingY), (-120, UpperCeilingY));
    }

    static readonly (float x, float y)[] safePlaces =
    [
        (30, 1), (60, 1), (84, 1), (116, 1), (145, 1), (158, 1), (196, 1), (226, 1), (250, 1), (292, 1), (332, 1), (380, 1), (440, 1), (506, 1),
        (484, 49), (420, 49), (340, 49), (290, 49), (206, 49), (156, 49), (124, 49), (72, 49), (20, 49),
    ];
}
