using static EnemyAttackSetType;
using static StateNames;

namespace Brondelix.Content.Puppets;

public partial class Moth
{
    const string Vanishes = "Vanish", Appears = "Appear", Snaps = "Snap", Fading = "Fade", Resting = "Rest", Guess = "Guess", Hat = SpecialAttack;
    const float Poses = 2.4f;                       // seconds for which he stands among his painted doubles
    const float Dazzled = 4;                        // seconds that a torch dazzles him: heroes must run to him in that time
    const float Near = 12;                          // units from a hero at which he stops

    /// Seconds between two acts of his show.
    public const float Rests = 8;

    const float TwoThirds = 0.667f, OneThird = 0.334f;

    // Until he bows, blows only ruffle his feathers.
    public override SceneObject Make()
    {
        var moth = Foe.Body<EnemyGroundStateMachine>(Name, EnemySizeType.big, life: 180, width: 6, height: 19, speed: 16).Dressed(walk: 10, Acts())
            .Introduced("moth", "Bosses/Moth").NeverCalm().StrikesAsSeen()
            .Attacks(Normal, Blow("Stamp", damage: 0, push: 0)).Attacks(Special, Blow("Burst", damage: 14, push: 800))
            .Attacks(Distance,
                new EnemyAttack { Name = "Hat", duration = 1, damageValue = 8, ForceApplied = new(500, 0), projectile = Shots.Of(Shots.Hat), projectilesInfos = [new()] })
            .Tuned<EnemyFight>(f =>
            {
                (f.blockEveryThing, f.canBeGrabbed, f.minAttackCooldown) = (true, false, -1);
                (f.strikesBackAfter, f.strikesBackFrom, f.counterAttackType) = (4, 0.42f, Special);         // throws off heroes who hammer on him
                (f.projectileSpawnOffset, f.upOffsetForProjectileTarget) = (new(0, -13, 0), 0.5f);          // so low that heroes have to jump over it
            }).With<HintWhenBlocked>(h => (h.hintID, h.tellsAgain) = (Hints.Bow, 15))
            .Tuned<AI2DController>(c =>
            {
                (c.minimumYForceForJumpHitAnim, c.minimumXForceForHitAnim, c.receiveForceFromHitsRatio) = (5000, 5000, 0);
                (c.maxDistanceVisibility, c.overrideDistanceEnemiesStartAttack) = (200, 200);
                (c.spawnWithRandomizedScale, c.randomSpeedMaxChangeRatio, c.canBeStunned) = (false, 0, false);
            })
            .Tuned<EnemyGroundStateMachine>(m =>
            {
                m.overrideFirstState = AfterAttack;
                (m.dead.applyDeathMovement, m.dead.fadesFrom, m.dead.overrideDeathFx) = (false, 0.97f, FoeEffects.MothDust);
            });
        moth.Get<AI2DController>().graphics.With<CallsHands>(c => c.hands = ["fry", "guard"]);
        PointAt(moth.Get<AI2DController>(), moth.Transform, new(0, 24), "Stunned").hintID = Hints.Bow;
        moth.With<HandsBowAlong>(h => h.bows = [RollingStun, Sneeze]).With<TurnsHeads>();
        return Tricks(moth).With<GetsCross>(c => (c.bears, c.shorter, c.least, c.steam) = (3, 0.8f, 0.3f, FoeEffects.Cross))
            .Child("Sight", o => o.At(0, 10).OnLayer(Layers.LevelDesign).Tagged("ScanPower")
                .With<BoxCollider>(c => (c.size, c.IsTrigger) = (new(4, 16), true)).With<Scannable>(WipedAway))
            .With<Doubles>(d => (d.himself, d.caught, d.gone, d.hintID) = (d.Transform.Find("Sight").Object.Get<Scannable>(), Sneeze, FoeEffects.MothDust, Hints.Lamps))
            .With<BossTurns>(t => t.acts =
        [
            new() { turns = [To(Hat), To(RollingStun), To(Hat), To(RollingStun), To(Taunt)], pause = 0.1f },
            new() { life = TwoThirds, turns = [To(TeleportToPlayer), To(RollingStun), To(TeleportToPlayer), To(RollingStun), To(Taunt)], pause = 0.1f },
            new() { life = OneThird, turns = [To(TeleportRandom), To(Hide), To(Hat), To(RollingStun), To(TeleportToPlayer), To(RollingStun)], pause = 0.1f },
        ]);
    }

    /// Light makes him and his painted doubles vanish.
    public static void WipedAway(Scannable s) => (s.startHiden, s.hideWhenReceivingScan) = (false, true);

    static BossTurns.Turn To(string state) => new() { state = state };

    static SceneObject Tricks(SceneObject moth) => moth
        .Can<SimpleGoToPlayerStateHolder>(AfterAttack,
            h => (h.additionnalTags, h.state.checkForAttacks, h.state.xOffset) = ([FightGoNearPlayer], false, Near), under: FightGeneral)
        .Can<ShootThenTeleportStateHolder>(Hat, h =>
        {
            (h.state.projectileDistance, h.state.goBackOffset) = (40, new(0, 15));
            (h.state.playOnTeleport, h.state.playOnTeleportBack, h.state.fxOnTeleport) = (Vanishes, Appears, FoeEffects.MothDust);
            (h.state.timeBetweenAttackAndTeleport, h.state.timeBetweenTeleportInAndOut) = (0.12f, 1.5f);
        }, under: FightGeneral)
        .Can<TeleportToPlayerStateHolder>(TeleportToPlayer,
            h => (h.state.attackSetIn, h.state.attackSetOut, h.state.yOffsetFromGroundRepop, h.state.ratioAnimReactivateCols) =
                (Normal, Special, 0, 0.5f),
            under: FightGeneral)
        .Can<TeleportRandomStateHolder>(TeleportRandom, h =>
        {
            (h.state.teleportInAnim, h.state.teleportOutAnim, h.state.stateToGoAtEnd) = (Fading, Appears, AfterAttack);
            (h.state.waitBeforeTeleport, h.state.timeHidden) = (0.1f, 1);
        }, under: FightGeneral)
        .Can<TauntStateHolder>(Taunt,
            h => (h.state.animToGo, h.state.animOut, h.state.skipOut, h.state.duration, h.state.stateToGoAfter) =
                (Snaps, "Idle", true, 1.2f, AfterAttack),
            under: FightGeneral)
        .Can<TauntStateHolder>(Hide,
            h => (h.state.animToGo, h.state.animOut, h.state.skipOut, h.state.duration, h.state.stateToGoAfter) =
                (Guess, "Idle", true, Poses, AfterAttack),
            under: FightGeneral)
        .Can<TauntStateHolder>(StateNames.Interval,
            h => (h.state.animToGo, h.state.animOut, h.state.skipOut, h.state.duration, h.state.stateToGoAfter) =
                (Resting, "Idle", true, Rests + 1, AfterAttack),
            under: FightGeneral)
        .Can<RollingStunStateHolder>(RollingStun,
            h => (h.state.animStateStun, h.state.outOfStunAnim, h.state.stunDuration) = ("Stunned", "Landing", 2.2f), under: Base)
        .Can<RollingStunStateHolder>(Sneeze,
            h => (h.state.animStateStun, h.state.outOfStunAnim, h.state.stunDuration) = ("Stunned", "Landing", Dazzled), under: Base);

    static AnimatorGraph Acts()
    {
        var graph = FoeAnimator.For(nameof(Moth));
        foreach (string motion in new[] { Vanishes, Appears, Snaps, Fading, Resting, Guess })
            graph.layers[0].State(motion, Repertoire.Of(nameof(Moth)).Clip(motion)).To("Idle").AtEnd();
        return graph;
    }
}
