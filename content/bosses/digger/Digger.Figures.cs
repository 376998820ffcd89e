using static EnemyAttackSetType;
using static StateNames;

namespace Brondelix.Content.Puppets;

public partial class Digger
{
    const string Yawn = "Yawn", CapUp = "CapUp", Sobs = "Sobs";
    const float Pads = 14, Runs = 20;               // units a second
    const float Arms = 13;                          // units from a hero at which he stops
    const float TwoThirds = 0.667f, OneThird = 0.334f;

    // While he is awake, he is all fur: blows only go plonk.
    public override SceneObject Make()
    {
        var digger = Foe.Body<EnemyGroundStateMachine>(Name, EnemySizeType.big, life: 180, width: 13, height: 25, speed: Pads).Dressed(walk: 8, Acts())
            .Introduced("digger", "Bosses/Digger").NeverCalm().StrikesAsSeen()
            .Attacks(Normal, Blow("Swipe", damage: 12, push: 600)).Attacks(Special, Blow("Roar", damage: 18, push: 800))
            .Attacks(Up, Blow("Rush", damage: 14, push: 800)).Attacks(Down, Blow("Shake", damage: 8, push: 700))
            .Attacks(Distance,
                new EnemyAttack { Name = "Pillow", duration = 1, damageValue = 6, projectile = Shots.Of(Shots.Pillow), projectilesInfos = [new()] })
            .Tuned<AI2DController>(Stands).Tuned<EnemyFight>(f =>
            {
                (f.blockEveryThing, f.canBeGrabbed, f.minAttackCooldown) = (true, false, -1);
                (f.strikesBackAfter, f.strikesBackFrom) = (4, 0.2f);        // strikes back at heroes who hammer on him while he is awake
            }).With<HintWhenBlocked>(h => h.hintID = Hints.Fur)
            .Tuned<EnemyGroundStateMachine>(m =>
            {
                m.overrideFirstState = AfterAttack;
                (m.dead.applyDeathMovement, m.dead.stays, m.dead.overrideDeathFx) = (false, true, FoeEffects.Cross);
            });
        // he feels a wall with his paws long before he runs into it
        (digger.Transform.Find("WallFront").LocalPosition, digger.Transform.Find("WallBack").LocalPosition) = (new(Arms, 7, 0), new(-Arms, 7, 0));
        digger.Get<AI2DController>().graphics.With<ShakesTheRoof>();
        PointAt(digger.Get<AI2DController>(), digger.Transform, new(0, 27), "Stunned").hintID = Hints.Fur;
        return Tricks(digger).With<HuntsByEar>(h => h.noise = FoeEffects.Noise).With<GetsCross>(c => c.steam = FoeEffects.Cross).With<EasesUp>()
            .With<PillowFight>(p => p.sneezes = Sneeze).With<BossTurns>(t => (t.wakesUp, t.acts) = (1.5f,
        [
            new() { turns = [Bout, Shake, Bout, Shake, To(Taunt)], pause = 0.2f },
            new() { life = TwoThirds, turns = [Bout, Shake, Throw, Bout, Shake, To(Taunt)], pause = 0.2f },
            new() { life = OneThird, turns = [To(RollingAttack), Bout, Shake, To(RollingAttack), Bout, Shake, Throw], pause = 0.2f },
        ]));
    }

    static BossTurns.Turn To(string state) => new() { state = state };
    static BossTurns.Turn Bout => new() { state = BearAttack, reach = Arms + 4 };
    static BossTurns.Turn Shake => new() { state = SpecialAttack, set = Down, reach = Arms - 1, onlyThen = true };
    static BossTurns.Turn Throw => new() { state = SpecialAttack, set = Distance };

    static SceneObject Tricks(SceneObject digger) => digger
        .Can<SimpleGoToPlayerStateHolder>(AfterAttack,
            h => (h.additionnalTags, h.state.checkForAttacks, h.state.xOffset) = ([FightGoNearPlayer], false, Arms), under: FightGeneral)
        .Can<BearAttackStateHolder>(BearAttack, h =>
        {
            (h.state.attackSetIn, h.state.attackSetOut, h.state.runSpeedRatio) = (Normal, Special, 8 / Pads);
            (h.state.animStateStun, h.state.outOfStunAnim, h.state.stunDuration) = ("Stunned", CapUp, 3.4f);
        }, under: FightGeneral)
        .Can<TauntStateHolder>(Taunt, h => Shows(h.state, Yawn), under: FightGeneral)
        .Can<TauntStateHolder>(Sneeze, h => Shows(h.state, Sneeze), under: FightGeneral)
        .Can<SimpleAttackStateHolder>(SpecialAttack, _ => { }, under: FightGeneral)
        .Can<ShakeDownStateHolder>(ShakeDown, _ => { }, under: FightGeneral)
        .Can<RollingAttackStateHolder>(RollingAttack, h =>
        {
            (h.state.attackSetIn, h.state.preparationDuration, h.state.runSpeedRatio) = (Up, Rings, Runs / Pads);
            (h.state.animPreparation, h.state.animRolling, h.state.fxOnHitWall) = ("EnterChargeLoop", "ChargeAttackLoop", FightEffects.Knock);
            (h.state.forceOnHitWall, h.state.rollingDuration) = (0, 3);
        }, under: Base)
        .Can<RollingStunStateHolder>(RollingStun, h => (h.state.animStateStun, h.state.outOfStunAnim, h.state.stunDuration) = ("Stunned", CapUp, 2),
            under: Base);

    static void Shows(TauntState state, string motion) =>
        (state.animToGo, state.animOut, state.skipOut, state.stateToGoAfter) = (motion, "Idle", true, AfterAttack);

    // No blow moves him, and he hears everything in the room.
    static void Stands(AI2DController c)
    {
        (c.minimumYForceForJumpHitAnim, c.minimumXForceForHitAnim, c.receiveForceFromHitsRatio) = (5000, 5000, 0);
        (c.maxDistanceVisibility, c.overrideDistanceEnemiesStartAttack) = (200, 200);
        (c.spawnWithRandomizedScale, c.randomSpeedMaxChangeRatio, c.canBeStunned) = (false, 0, false);
    }

    static AnimatorGraph Acts()
    {
        var graph = FoeAnimator.For(nameof(Digger));
        graph.layers[0].states.Find(state => state.name == "Attack")
            .Mix("AttackSet_Index", ((int)Down, Repertoire.Of(nameof(Digger)).Clip("Shake")));
        foreach (string motion in new[] { Yawn, Sneeze, CapUp })
            graph.layers[0].State(motion, Repertoire.Of(nameof(Digger)).Clip(motion)).To("Idle").AtEnd();
        graph.layers[0].states.Find(state => state.name == "Death").To(Sobs).AtEnd();
        graph.layers[0].State(Sobs, Repertoire.Of(nameof(Digger)).Clip(Sobs), "Death");
        return graph;
    }
}
