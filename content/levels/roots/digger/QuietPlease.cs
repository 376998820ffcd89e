using static SpecialRules.RuleType;

namespace Brondelix.Content;

/// The last level under the roots: as small as seedlings, heroes creep past a sleeper who hears well. This part lays out the land and the paths,
/// and makes heroes small; the other parts build the stations.
public sealed partial class QuietPlease() : Level("DigBoss")
{
    public override LevelCard Card => new(11, "Quiet, Please | Silence, s'il vous plaît | Тише, пожалуйста | おしずかに | 조용히 해 주세요 | 请安静 | 請安靜",
        new(Small: 50, Large: 20, WebPips: 0, Keys: 5, PlaybillColor: PickupCatalogue.Gold), LanternCount: 2, TargetTime: "03:30", Music: "Digger", AmbientSound: new Sounding.Cave());

    const float Start = -18;
    const float SaucerX = 34, DoorX = 44;       // x of berries that make heroes sneeze themselves small, and of the small door behind them
    const float RailY = 30;                     // units from the bedroom's floor up to the curtain rail
    const float ZoomShare = 0.34f;              // share by which the camera moves closer while heroes are small

    Ground ground;
    PipTrail pips;                                      // numbers the pips in the order in which the stations place them
    ToggleActivable diggerUpToggle;                     // on once the Digger is awake, and all heroes are big again
    Switch diggerAppears;                               // changes his room as the camera cuts to him, because the cut hides the change, or as the fight begins again without that scene
    Switch isDiggerListening;                           // on while the Digger listens
    readonly List<SceneObject> shownWhileAsleep = [];   // things that are there only until the Digger gets up

    // Heroes are big before the small door, small after it, and big again at the end. So the level needs both sizes of them.
    public override void Describe(LevelDescriptor level) => level.playerType = Levels.PreloadsOf(Scene).playerType = PlayerSubType.Both;

    protected override void Make()
    {
        Managers.Make();
        (ground, pips) = (Land(land, straight: true), new(Card.Pickups));
        ground.AddColliders().Tagged(GroundTags.NotWall).With<GroundFXInfo>(g => g.type = "Wood");
        Solid("End", Start - 40, 200, 3, 700).Tagged(GroundTags.NotWall);
        Solid("End", 330, 200, 3, 700).Tagged(GroundTags.NotWall);

        Heroes.Start((Start, 1), safePlaces).ShowsLantern();
        LevelCamera.Place(Start, 1 + LevelCamera.HeightOverHeroes, Scene, path);
        diggerUpToggle = Place("He is up").Add<ToggleActivable>();
        isDiggerListening = When();
        ShrinkHeroes();
        Doorstep();
        InTheWall();
        Cushions();
        Gap();
        OverTheDigger();
        Bedroom();
        Scenery();
        diggerAppears.ThenOff(Place("Asleep").Add<EnableActivable>(e => (e.references, e.startActive) = ([.. shownWhileAsleep], true)));
    }

    // Small heroes can only run, jump and hum, and their steps and jumps make no sound.
    void ShrinkHeroes()
    {
        var small = Place("Seedlings").With<SpecialRuleHolder>(h => (h.rule, h.parameters) = (PlayerSubtype, RuleValues.Of(PlayerSubType.Child)))
            .With<SpecialRuleHolder>(h =>
                (h.rule, h.parameters) =
                    (SpecialRules.RuleType.AbilitySet,
                        RuleValues.Without(AbilityType.DoubleJump, AbilityType.Attack, AbilityType.HeavyAttack, AbilityType.SpecialAttack,
                            AbilityType.Dash, AbilityType.AirDash, AbilityType.Grab)))
            .With<SpecialRuleHolder>(h =>
                (h.rule, h.parameters) = (SpecialRules.RuleType.NoAnimSoundsSpecialRule, RuleValues.Of(NoAnimSoundsSpecialRule.SoundType.Players)));
        var near = CameraMarks.Shift(170, 20, 700, new(0, -3.5f, -ZoomShare * Plane.CameraZ));
        When(HeroPassed(SaucerX)).Unless(diggerUpToggle.IsOn()).Then(small.SwitchedOn(), after: 0.4f).Then(near.Object.SwitchedOn());
    }

    /// Returns how high the land is at an x, in units.
    float FloorAt(float x) => (Horizon - ground.HeightAt(X(x))) / PixelsPerUnit;

    static readonly (float x, float y)[][] land =
    [
        [(-90, 3), (-40, 0), (90, 0)], [(90, 6), (112, 6)], [(112, 12), (134, 12)], [(134, 18), (168, 18)],         // books
        [(168, 4), (182, 4)],                                                                                       // a gap
        [(182, 18), (190, 18)], [(190, 24), (198, 24)], [(198, RailY), (208, RailY)],
        [(208, 0), (304, 0)],                                                                                        // the Digger's bedroom
        [(304, RailY), (380, RailY)],
    ];

    static readonly (float x, float y)[] path = [(-30, 0), (90, 0), (94, 6), (112, 6), (116, 12), (134, 12), (138, 18), (182, 18), (200, RailY), (304, RailY)];

    static readonly (float x, float y)[] safePlaces =
        [(8, 1), (30, 1), (60, 1), (84, 1), (106, 7), (130, 13), (140, 19), (162, 19), (186, 19), (203, RailY + 1), (256, 1)];
}
