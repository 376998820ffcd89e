namespace Brondelix.Content;

/// The fourth level: 99 boots, and the centipede who wears them. This part lays out the land and the paths; the other parts build the stations.
public sealed partial class LongHedge() : Level("HedgeBoss")
{
    public override LevelCard Card => new(4, "The Long Hedge | La Longue Haie | Длинная изгородь | 長い生けがき | 긴 울타리 | 长长的树篱 | 長長的樹籬",
        new(Small: 50, Large: 20, WebPips: 0, Keys: 5, PlaybillColor: PickupCatalogue.Red), LanternCount: 1, TargetTime: "03:00", Music: "Hedge", AmbientSound: Sounding.Dusk.InTheOpen);

    const float Start = -110, End = 316;
    const float ZoomShare = 0.1f;               // share by which the camera moves closer along the way, to show the boots

    Ground ground;
    PipTrail pips;                              // numbers the pips in the order in which the stations place them

    protected override void Make()
    {
        Managers.Make();
        (ground, pips) = (Land(land, straight: true), new(Card.Pickups));
        ground.AddColliders().With<GroundFXInfo>(g => g.type = "Stone");
        Fence(-140, FloorAt(-140) - 0.4f);
        Fence(End + 14, FloorAt(End + 14) - 0.4f);

        Heroes.Start((Start, 1), [.. safePlaces.Select(x => (x, FloorAt(x) + 1))]).ShowsLantern();
        LevelCamera.Place(Start, 1 + LevelCamera.HeightOverHeroes, Scene, path);
        CameraMarks.Shift(10, 0, 320, new(0, 0, -ZoomShare * Plane.CameraZ));
        Boots();
        SomethingRustles();
        BoxHedge();
        Step();
        CentipedesGate();
        Garden();
        Scenery();
    }

    // Gives everything an edge of moonlight.
    protected override void MakePlanes()
    {
        base.MakePlanes();
        foreach (var plane in new[] { back, things, front }) plane.AddRimLight("#d8ccff", 0.4f, -2, 2);
    }

    /// Returns how high the land is at an x, in units.
    float FloorAt(float x) => (Horizon - ground.HeightAt(X(x))) / PixelsPerUnit;

    static readonly (float x, float y)[][] land =
    [
        [(-180, 2), (-130, 2), (-112, 0), (120, 0)], [(120, 8), (150, 8)],
        [(150, 0), (238, 0)], [(238, -5), (250, -5)], [(250, 0), (400, 0)],             // the centipede's garden, with its ditch
    ];

    static readonly (float x, float y)[] path = [(-130, 0), (116, 0), (120, 8), (150, 8), (154, 0), (End, 0)];

    static readonly float[] safePlaces = [-86, -34, 4, 46, 86, 112, 134, 170, 214, 306];
}
