namespace Brondelix.Content;

/// The third level: every bough gives way to weight. This part lays out the land and the paths; the other parts build the stations.
public sealed partial class CrookedBough() : Level("Bough")
{
    public override LevelCard Card => new(3, "Crooked Bough | La Branche tordue | Кривая ветка | まがった大えだ | 구부러진 나뭇가지 | 弯弯的树枝 | 彎彎的樹枝",
        new(Small: 80, Large: 14, WebPips: 10, Keys: 6, PlaybillColor: PickupCatalogue.Gold, PiggyPots: 1), LanternCount: 3, TargetTime: "02:00", Music: "Bough", AmbientSound: Sounding.Dusk.UnderTrees);

    const float Start = -18, End = 990;
    const float MossY = -16;                    // units: height of the moss, where heroes who fall land unhurt

    Ground ground;
    PipTrail pips;                              // numbers the pips in the order in which the stations place them

    public override void Describe(LevelDescriptor level) => level.loadingData = new() { newParams = new(null, "", LoadingAnimation.Stage) };

    protected override void Make()
    {
        Managers.Make();
        FirstWorld.SetHeroRules();
        (ground, pips) = (Land(land), new(Card.Pickups));
        ground.AddColliders().With<GroundFXInfo>(g => g.type = "Grass");
        Fence(-52, FloorAt(-52) - 0.4f);
        Fence(End + 52, FloorAt(End + 52) - 0.4f);

        Heroes.Start((Start, 1), safePlaces).ShowsLantern();
        LevelCamera.Place(Start, 1 + LevelCamera.HeightOverHeroes, Scene, path);
        Root();
        ThreeInARow();
        BrittleTwigs();
        Handles();
        FirstBud();
        TheGuard();
        PoleStand();
        Poppies();
        HungryLantern();
        TheSeesaw();
        GiantBreaks();
        TheMoss();
        Scenery();
    }

    /// Returns how high the land is at an x, in units.
    float FloorAt(float x) => (Horizon - ground.HeightAt(X(x))) / PixelsPerUnit;

    static readonly (float x, float y)[][] land =
    [
        [(-90, 2), (-20, 0), (40, 0)], [(40, -2), (76, -2)],
        [(76, MossY), (380, MossY)], [(380, 20), (420, 20)],                                // the moss ends at walls with springy caps: nobody can run through all of it
        [(420, MossY), (620, MossY)], [(620, 20), (650, 20)],
        [(650, MossY), (748, MossY)], [(748, SeesawY), (780, SeesawY)],
        [(780, MossY), (960, MossY)],
        [(960, 22), (1110, 22)],
    ];

    static readonly (float x, float y)[] path =
    [
        (-40, 0), (40, 0), (92, 6), (126, 11), (160, 16), (193, 18), (259, 20), (305, 18), (354, 26), (406, 20), (555, 20), (635, 20), (668, 22),
        (694, 26), (720, 22), (764, 40), (850, 40), (950, 24), (End, 22),
    ];

    // Places where beaten heroes come back. Most are on ground that doesn't give way.
    static readonly (float x, float y)[] safePlaces =
        [(20, 1), (60, -1), (188, 19), (305, 19), (400, 21), (482, 21), (555, 21), (629, 21), (668, 23), (694, 27), (720, 23), (764, 41), (810, 42),
            (858, 40.5f), (968, 23), (984, 23)];
}
