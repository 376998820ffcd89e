using static SpecialRules.RuleType;

namespace Brondelix.Content;

/// The second level: borrowed legs. Beaten hounds carry heroes over ground that hurts their feet. This part lays out the land and the paths;
/// the other parts build the stations.
public sealed partial class Meadow() : Level("Meadow")
{
    public override LevelCard Card => new(2, "Dandelion Meadow | Le Pré aux pissenlits | Одуванчиковый луг | タンポポ原っぱ | 민들레 들판 | 蒲公英草地 | 蒲公英草地",
        new(Small: 80, Large: 14, WebPips: 10, Keys: 6, PlaybillColor: PickupCatalogue.Green, PiggyPots: 1), LanternCount: 3, TargetTime: "02:00", Music: "Meadow", AmbientSound: Sounding.Dusk.InTheOpen);

    const float Start = -18, End = 1110;                // `End` is at the mill: far enough past the last gate that heroes who gather their winnings don't finish too soon

    Ground ground;
    PipTrail pips;                              // numbers the pips in the order in which the stations place them

    public override void Describe(LevelDescriptor level) => level.loadingData = new() { newParams = new(null, "", LoadingAnimation.Stage) };

    protected override void Make()
    {
        Managers.Make();
        FirstWorld.SetHeroRules();
        SetRidingRules();
        (ground, pips) = (Land(land), new(Card.Pickups));
        ground.AddColliders().With<GroundFXInfo>(g => g.type = "Grass");
        Fence(-52, FloorAt(-52) - 0.4f);
        Fence(End + 26, FloorAt(End + 26) - 0.4f);

        Heroes.Start((Start, 1), [.. safePlaces.Select(x => (x, FloorAt(x) + 1))]).ShowsLantern();
        LevelCamera.Place(Start, 1 + LevelCamera.HeightOverHeroes, Scene, path);
        Gate();
        TheYard();
        FirstBrambles();
        ThreeHills();
        Race();
        HowlHill();
        ChargerField();
        Ditch();
        LongBrambles();
        HornBlowerOnLeaf();
        Scenery();
    }

    // While a hero rides a foe, other foes don't attack, and a heavy blow makes the ridden foe howl.
    static void SetRidingRules()
    {
        Place("Calm")
            .With<SpecialRuleHolder>(h =>
                (h.rule, h.parameters) = (EnemiesPasivity, RuleValues.Of(EnemiesPassivityRule.PasivityCondition.AtLeastOneControlled, true)));
        Place("Howls").With<SpecialRuleHolder>(h => (h.rule, h.parameters) = (OverideAbility, RuleValues.HowlInsteadOf(AbilityType.HeavyAttack)));
    }

    /// Returns how high the land is at an x, in units.
    float FloorAt(float x) => (Horizon - ground.HeightAt(X(x))) / PixelsPerUnit;

    static readonly (float x, float y)[][] land =
    [
        [(-90, 3), (-20, 0), (60, 0), (196, 1), (214, 6), (236, 8), (262, 3), (300, 2), (470, 2), (490, 9), (520, 12), (560, 12)],
        [(560, 4), (760, 4)],
        [(760, -8), (792, -8)],                                                             // the ditch
        [(792, 4), (1000, 6)], [(1000, 14), (1012, 14)], [(1012, 22), (1180, 23)],          // up to the mill
    ];

    static readonly (float x, float y)[] path =
    [
        (-40, 0), (60, 0), (196, 1), (236, 8), (300, 2), (470, 2), (520, 12), (560, 12), (566, 4), (760, 4), (792, 4), (1000, 6), (1012, 22), (End, 23),
    ];

    static readonly float[] safePlaces = [30, 72, 108, 193, 244, 292, 340, 471, 520, 570, 610, 655, 710, 752, 796, 846, 904, 968, 1020, 1052];
}
