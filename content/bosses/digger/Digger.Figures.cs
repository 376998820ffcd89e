using static EnemyAttackSetType;
using static StateNames;

namespace Brondelix.Content.Puppets;

public partial class Digger
{
    const string Yawn = "Yawn", CapUp = "CapUp", Sobs = "Sobs";
    const float WalkSpeed = 14, RunSpeed = 20;      // units a second
    const float FightDistance = 13;                 // units from a hero at which he stops
    const float TwoThirds = 0.667f, OneThird = 0.334f;

    // Until the Digger gets dizzy, his thick fur blocks all blows: they only go plonk.
    public override SceneObject Make()
    {
        var digger = Foe.Body<EnemyGroundStateMachine>(Name, EnemySizeType.big, life: 180, width: 13, height: 25, speed: WalkSpeed).WithLooks(walk: 8, MakeGraph())
            .ShowsOnBossBar("digger", "Bosses/Digger").NeverCalm().WithClipAttackBox()
            .Attacks(Normal, Blow("Swipe", damage: 12, push: 600)).Attacks(Special, Blow("Roar", damage: 18, push: 800))
            .Attacks(Up, Blow("Rush", damage: 14, push: 800)).Attacks(Down, Blow("Shake", damage: 8, push: 700))
            .Attacks(Distance,
                new EnemyAttack { Name = "Pillow", duration = 1, damageValue = 6, projectile = Shots.Of(Shots.Pillow), projectilesInfos = [new()] })
            .Tuned<AI2DController>(StandFirm).Tuned<EnemyFight>(f =>
            {
                (f.blockEveryThing, f.canBeGrabbed, f.minAttackCooldown) = (true, false, -1);
                (f.blocksBeforeCounterAttack, f.counterAttackClipStart) = (4, 0.2f); // strikes back at heroes who hammer on his fur
            }).With<HintOnBlockedHits>(h => h.hintID = Hints.Fur)
            .Tuned<EnemyGroundStateMachine>(m =>
            {
                m.overrideFirstState = AfterAttack;
                (m.dead.applyDeathMovement, m.dead.staysLying, m.dead.overrideDeathFx) = (false, true, FoeEffects.DiggerBeaten);
            });
        // he feels a wall with his paws long before he runs into it
        (digger.Transform.Find("WallFront").LocalPosition, digger.Transform.Find("WallBack").LocalPosition) = (new(FightDistance, 7, 0), new(-FightDistance, 7, 0));
        digger.Get<AI2DController>().graphics.With<ShakesTheRoof>();
        MarkWeakSpot(digger.Get<AI2DController>(), digger.Transform, new(0, 27), "Stunned").hintID = Hints.Fur;
        return AddStates(digger).With<HuntsByEar>(h => h.noiseFx = FoeEffects.Noise).With<AngeredByEarlyBlows>(c => c.steam = FoeEffects.DiggerBeaten).With<EasierAfterLosses>()
            .With<PillowFight>(p => p.sneezeState = Sneeze).With<TrickSequence>(t => (t.firstTrickDelay, t.acts) = (1.5f,
        [
            new() { tricks = [BearHug, Shake, BearHug, Shake, StateTrick(Taunt)], pause = 0.2f },
            new() { life = TwoThirds, tricks = [BearHug, Shake, Throw, BearHug, Shake, StateTrick(Taunt)], pause = 0.2f },
            new() { life = OneThird, tricks = [StateTrick(RollingAttack), BearHug, Shake, StateTrick(RollingAttack), BearHug, Shake, Throw], pause = 0.2f },
        ]));
    }

    static TrickSequence.Trick StateTrick(string state) => new() { state = state };
    static TrickSequence.Trick BearHug => new() { state = BearAttack, reach = FightDistance + 4 };
    static TrickSequence.Trick Shake => new() { state = SpecialAttack, set = Down, reach = FightDistance - 1, isSkippedWhenFar = true };
    static TrickSequence.Trick Throw => new() { state = SpecialAttack, set = Distance };

    static SceneObject AddStates(SceneObject digger) => digger
        .WithState<SimpleGoToPlayerStateHolder>(AfterAttack,
            h => (h.additionnalTags, h.state.checkForAttacks, h.state.xOffset) = ([FightGoNearPlayer], false, FightDistance), under: FightGeneral)
        .WithState<BearAttackStateHolder>(BearAttack, h =>
        {
            (h.state.attackSetIn, h.state.attackSetOut, h.state.runSpeedRatio) = (Normal, Special, 8 / WalkSpeed);
            (h.state.animStateStun, h.state.outOfStunAnim, h.state.stunDuration) = ("Stunned", CapUp, 3.4f);
        }, under: FightGeneral)
        .WithState<TauntStateHolder>(Taunt, h => SetMotion(h.state, Yawn), under: FightGeneral)
        .WithState<TauntStateHolder>(Sneeze, h => SetMotion(h.state, Sneeze), under: FightGeneral)
        .WithState<SimpleAttackStateHolder>(SpecialAttack, _ => { }, under: FightGeneral)
        .WithState<ShakeDownStateHolder>(ShakeDown, _ => { }, under: FightGeneral)
        .WithState<RollingAttackStateHolder>(RollingAttack, h =>
        {
            (h.state.attackSetIn, h.state.preparationDuration, h.state.runSpeedRatio) = (Up, ChargeWindUp, RunSpeed / WalkSpeed);
            (h.state.animPreparation, h.state.animRolling, h.state.fxOnHitWall) = ("EnterChargeLoop", "ChargeAttackLoop", FightEffects.Knock);
            (h.state.forceOnHitWall, h.state.rollingDuration) = (0, 3);
        }, under: Base)
        .WithState<RollingStunStateHolder>(RollingStun, h => (h.state.animStateStun, h.state.outOfStunAnim, h.state.stunDuration) = ("Stunned", CapUp, 2),
            under: Base);

    static void SetMotion(TauntState state, string motion) =>
        (state.animToGo, state.animOut, state.skipOut, state.stateToGoAfter) = (motion, "Idle", true, AfterAttack);

    // No blow moves him, and he notices heroes anywhere in the room.
    static void StandFirm(AI2DController c)
    {
        (c.minimumYForceForJumpHitAnim, c.minimumXForceForHitAnim, c.receiveForceFromHitsRatio) = (5000, 5000, 0);
        (c.maxDistanceVisibility, c.overrideDistanceEnemiesStartAttack) = (200, 200);
        (c.spawnWithRandomizedScale, c.randomSpeedMaxChangeRatio, c.canBeStunned) = (false, 0, false);
    }

    static AnimatorGraph MakeGraph()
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
