using static EnemyAttackSetType;
using static StateNames;

namespace Brondelix.Content.Puppets;

public partial class Moth
{
    const string Vanishes = "Vanish", Appears = "Appear", Snaps = "Snap", Fading = "Fade", Resting = "Rest", Guess = "Guess", HatThrow = SpecialAttack;
    const float PoseTime = 2.4f;                    // seconds for which he stands among his painted doubles
    const float DazzleTime = 4;                     // seconds that a torch dazzles him: heroes must run to him in that time
    const float FightDistance = 12;                 // units from a hero at which he stops

    /// Seconds between two acts of his show.
    public const float RestTime = 8;

    const float TwoThirds = 0.667f, OneThird = 0.334f;

    // Blows hurt him only while he bows. At other times, they just ruffle his feathers.
    public override SceneObject Make()
    {
        var moth = Foe.Body<EnemyGroundStateMachine>(Name, EnemySizeType.big, life: 180, width: 6, height: 19, speed: 16).WithLooks(walk: 10, MakeGraph())
            .ShowsOnBossBar("moth", "Bosses/Moth").NeverCalm().WithClipAttackBox()
            .Attacks(Normal, Blow("Stamp", damage: 0, push: 0)).Attacks(Special, Blow("Burst", damage: 14, push: 800))
            .Attacks(Distance,
                new EnemyAttack { Name = "Hat", duration = 1, damageValue = 8, ForceApplied = new(500, 0), projectile = Shots.Of(Shots.Hat), projectilesInfos = [new()] })
            .Tuned<EnemyFight>(f =>
            {
                (f.blockEveryThing, f.canBeGrabbed, f.minAttackCooldown) = (true, false, -1);
                (f.blocksBeforeCounterAttack, f.counterAttackClipStart, f.counterAttackType) = (4, 0.42f, Special); // throws off heroes who hammer on him
                (f.projectileSpawnOffset, f.upOffsetForProjectileTarget) = (new(0, -13, 0), 0.5f);                  // so low that heroes have to jump over it
            }).With<HintOnBlockedHits>(h => (h.hintID, h.repeatAfter) = (Hints.Bow, 15))
            .Tuned<AI2DController>(c =>
            {
                (c.minimumYForceForJumpHitAnim, c.minimumXForceForHitAnim, c.receiveForceFromHitsRatio) = (5000, 5000, 0);
                (c.maxDistanceVisibility, c.overrideDistanceEnemiesStartAttack) = (200, 200);
                (c.spawnWithRandomizedScale, c.randomSpeedMaxChangeRatio, c.canBeStunned) = (false, 0, false);
            })
            .Tuned<EnemyGroundStateMachine>(m =>
            {
                m.overrideFirstState = AfterAttack;
                (m.dead.applyDeathMovement, m.dead.fadeStart, m.dead.overrideDeathFx) = (false, 0.97f, FoeEffects.MothDust);
            });
        moth.Get<AI2DController>().graphics.With<CallsHands>(c => c.stagehands = ["fry", "guard"]);
        MarkWeakSpot(moth.Get<AI2DController>(), moth.Transform, new(0, 24), "Stunned").hintID = Hints.Bow;
        moth.With<HandsBowAlong>(h => h.bowStates = [RollingStun, Sneeze]).With<TurnsHeroesToHim>();
        return AddStates(moth).With<EasierAfterLosses>(e => e.lossesBeforeEasing = 8).With<AngeredByEarlyBlows>(c => (c.toleratedBlows, c.timeLostPerBlow, c.minOpenTime, c.steam) = (3, 0.8f, 0.3f, FoeEffects.DiggerBeaten))
            .Child("Sight", o => o.At(0, 10).OnLayer(Layers.LevelDesign).Tagged("ScanPower")
                .With<BoxCollider>(c => (c.size, c.IsTrigger) = (new(4, 16), true)).With<Scannable>(VanishInLight))
            .With<Doubles>(d => (d.original, d.caughtState, d.vanishFx, d.hintID) = (d.Transform.Find("Sight").Object.Get<Scannable>(), Sneeze, FoeEffects.MothDust, Hints.Lamps))
            .With<TrickSequence>(t => t.acts =
        [
            new() { tricks = [StateTrick(HatThrow), StateTrick(RollingStun), StateTrick(HatThrow), StateTrick(RollingStun), StateTrick(Taunt)], pause = 0.1f },
            new() { life = TwoThirds, tricks = [StateTrick(TeleportToPlayer), StateTrick(RollingStun), StateTrick(TeleportToPlayer), StateTrick(RollingStun), StateTrick(Taunt)], pause = 0.1f },
            new() { life = OneThird, tricks = [StateTrick(TeleportRandom), StateTrick(Hide), StateTrick(HatThrow), StateTrick(RollingStun), StateTrick(TeleportToPlayer), StateTrick(RollingStun)], pause = 0.1f },
        ]);
    }

    /// Lets light wipe away a painted double. The Moth himself doesn't vanish: light dazzles him.
    public static void VanishInLight(Scannable s) => (s.startHiden, s.hideWhenReceivingScan) = (false, true);

    static TrickSequence.Trick StateTrick(string state) => new() { state = state };

    static SceneObject AddStates(SceneObject moth) => moth
        .WithState<SimpleGoToPlayerStateHolder>(AfterAttack,
            h => (h.additionnalTags, h.state.checkForAttacks, h.state.xOffset) = ([FightGoNearPlayer], false, FightDistance), under: FightGeneral)
        .WithState<ShootThenTeleportStateHolder>(HatThrow, h =>
        {
            (h.state.projectileDistance, h.state.goBackOffset) = (40, new(0, 15));
            (h.state.playOnTeleport, h.state.playOnTeleportBack, h.state.fxOnTeleport) = (Vanishes, Appears, FoeEffects.MothDust);
            (h.state.timeBetweenAttackAndTeleport, h.state.timeBetweenTeleportInAndOut) = (0.12f, 1.5f);
        }, under: FightGeneral)
        .WithState<TeleportToPlayerStateHolder>(TeleportToPlayer,
            h => (h.state.attackSetIn, h.state.attackSetOut, h.state.yOffsetFromGroundRepop, h.state.ratioAnimReactivateCols) =
                (Normal, Special, 0, 0.5f),
            under: FightGeneral)
        .WithState<TeleportRandomStateHolder>(TeleportRandom, h =>
        {
            (h.state.teleportInAnim, h.state.teleportOutAnim, h.state.stateToGoAtEnd) = (Fading, Appears, AfterAttack);
            (h.state.waitBeforeTeleport, h.state.timeHidden) = (0.1f, 1);
        }, under: FightGeneral)
        .WithState<TauntStateHolder>(Taunt,
            h => (h.state.animToGo, h.state.animOut, h.state.skipOut, h.state.duration, h.state.stateToGoAfter) =
                (Snaps, "Idle", true, 1.2f, AfterAttack),
            under: FightGeneral)
        .WithState<TauntStateHolder>(Hide,
            h => (h.state.animToGo, h.state.animOut, h.state.skipOut, h.state.duration, h.state.stateToGoAfter) =
                (Guess, "Idle", true, PoseTime, AfterAttack),
            under: FightGeneral)
        .WithState<TauntStateHolder>(StateNames.Interval,
            h => (h.state.animToGo, h.state.animOut, h.state.skipOut, h.state.duration, h.state.stateToGoAfter) =
                (Resting, "Idle", true, RestTime + 1, AfterAttack),
            under: FightGeneral)
        .WithState<RollingStunStateHolder>(RollingStun,
            h => (h.state.animStateStun, h.state.outOfStunAnim, h.state.stunDuration) = ("Stunned", "Landing", 2.2f), under: Base)
        .WithState<RollingStunStateHolder>(Sneeze,
            h => (h.state.animStateStun, h.state.outOfStunAnim, h.state.stunDuration) = ("Stunned", "Landing", DazzleTime), under: Base);

    static AnimatorGraph MakeGraph()
    {
        var graph = FoeAnimator.For(nameof(Moth));
        foreach (string motion in new[] { Vanishes, Appears, Snaps, Fading, Resting, Guess })
            graph.layers[0].State(motion, Repertoire.Of(nameof(Moth)).Clip(motion)).To("Idle").AtEnd();
        return graph;
    }
}
