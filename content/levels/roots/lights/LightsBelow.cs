using static SpecialRules.RuleType;

namespace Brondelix.Content;

/// The first level under the roots. A thread ties each hero to his light, which shoots, and slings him up to high places.
/// This part lays out the land and the paths; the other parts build the stations.
public sealed partial class LightsBelow() : Level("Lights")
{
    public override LevelCard Card => new(9, "Lights Below | Lumières d'en bas | Огни внизу | 地下のあかり | 땅속 불빛 | 地下灯火 | 地下燈火",
        new(Small: 75, Large: 25, WebPips: 10, Keys: 6, PlaybillColor: PickupCatalogue.Green, PiggyPots: 1), LanternCount: 3, TargetTime: "02:50", Music: "Lights", AmbientSound: new Sounding.Cave());

    const float Start = -22, End = 1186;
    const float CloakroomX = 12;                // x of the cloakroom, where the heroes' lights are hung on threads
    const float StoneX = 512;                   // x of the stone between clear and black water: so far from the first boat that heroes can't reach it without the second one
    const float LakeY = -46;                    // units: height of the lake's surface
    const float ThreadLength = 17;              // units from a hero's feet up to his light

    Ground ground;
    PipTrail pips;                              // numbers the pips in the order in which the stations place them

    protected override void Make()
    {
        Managers.Make();
        SetHeroRules();
        (ground, pips) = (Land(land), new(Card.Pickups));
        ground.AddColliders().Tagged(GroundTags.NotWall).With<GroundFXInfo>(g => g.type = "Grass"); // wet walls are too smooth to climb
        foreach (float x in new[] { Start - 34, End + 18 }) Solid("End", x, 200, 3, 700).Tagged(GroundTags.NotWall);

        Heroes.Start((Start, 1), [.. safePlaces.Select(x => (x, FloorAt(x) + 1))]).ShowsLantern();
        LevelCamera.Place(Start, 1 + LevelCamera.HeightOverHeroes, Scene, path);
        TheCloakroom();
        FirstWeb();
        SpidersLadder();
        WarmAir();
        SleepersStreet();
        PodBoats();
        BehindTheScenery();
        OnePodForAll();
        FourSleepingBells();
        Scenery();
    }

    // With his light on a thread, a hero could glide for ever, so he has no second jump to start a glide with. He shoots instead of striking.
    static void SetHeroRules()
    {
        Place("Friends return hanging").With<SpecialRuleHolder>(h => h.rule = CanSpawnInTheAir);
        var threads = Place("Lights on threads").With<SpecialRuleHolder>(h => h.rule = SoulMode).With<SpecialRuleHolder>(h => (h.rule, h.parameters) =
            (SpecialRules.RuleType.AbilitySet,
                RuleValues.Without(AbilityType.DoubleJump, AbilityType.Attack, AbilityType.HeavyAttack, AbilityType.SpecialAttack,
                    AbilityType.PowerUp)));
        WhenLightsHungUp().Then(threads.SwitchedOn(), stays: true);
    }

    // Turns on after Mr Worm has asked for coats. Heroes who start farther on needn't wait for that.
    static Switch WhenLightsHungUp() => WhenAny(HeroPassed(60), HeldFor(When(HeroPassed(CloakroomX)), 1.4f));

    /// Returns how high the land is at an x, in units.
    float FloorAt(float x) => (Horizon - ground.HeightAt(X(x))) / PixelsPerUnit;

    static readonly (float x, float y)[][] land =
    [
        [(-90, 6), (-30, 0), (46, 0)],
        [(46, -26), (106, -26)],                                                // a pond
        [(106, 20), (140, 20)],
        [(140, -8), (176, -8)],                                                 // another pond
        [(176, 66), (214, 66)],
        [(214, 44), (290, 44)],                                                 // warm bells
        [(290, 74), (432, 72)],                                                 // the street
        [(432, 24), (StoneX, 24)],                                              // clear water, a stone, and black water
        [(StoneX, 41), (StoneX + 6, 41)],
        [(StoneX + 6, 24), (566, 24)],
        [(566, 48), (612, 48)],
        [(612, -70), (1100, -70)],                                              // the lake
        [(1100, 6), (1150, 8), (1220, 8)],
    ];

    static readonly (float x, float y)[] path =
    [
        (-40, 0), (46, 0), (76, 6), (106, 20), (140, 22), (160, 44), (180, 66), (214, 66), (250, 62), (290, 74), (432, 72), (500, 64), (566, 48),
        (604, 48), (690, -30), (800, -10), (1000, -20), (1100, 6), (End, 8),
    ];

    static readonly float[] safePlaces = [30, 120, 196, 232, 300, 360, 420, 569, 574, 1112, 1160];
}
