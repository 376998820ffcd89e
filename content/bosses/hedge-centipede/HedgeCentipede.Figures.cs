using static EnemyAttackSetType;
using static EnemySizeType;

namespace Brondelix.Content.Puppets;

public partial class HedgeCentipede
{
    public override SceneObject Make()
    {
        var head = Foe.Body<EnemyGroundStateMachine_Boss_Centipede>(Name, big, life: 90, width: 5, height: 15, speed: 16).WithLooks(walk: 10)
            .WithAttackBox(new(16, 9), new(5.5f, 4.5f)).Attacks(Normal, Blow("Bite", damage: 12, push: 500, every: 2.4f, further: 2))
            .Attacks(Special, Stamp()).AttacksAfter(0.6f, 1.4f).KeepsAttackingWhenHit()
            .ShowsOnBossBar("centipede", "Bosses/Centipede");
        SetUpBurrowingPart(head);
        head.With<HintOnBlockedHits>(h => (h.hintID, h.graceHits) = (Hints.SoftBack, 0));     // no `graceHits`: blows that hurt his face mustn't delay the hint about his back
        head.Tuned<EnemyFight>(f =>
            (f.hitsBeforeAnswer, f.answersOnlyFrontHits, f.randomlyDefend, f.hasLightHitAnim, f.canAnimationBeInterruptedByHit,
                f.ratioRandomSpecialMoveIfInAttack) =
                (3, true, 0.001f, false, false, 0))
            .Tuned<AI2DController>(c => (c.canSpawnEnemies, c.spawnOnlyOnce, c.SpawningCooldown) = (true, false, 16))
            .Tuned<EnemyGroundStateMachine_Boss_Centipede>(m =>
            {
                (m.defend.initialDefendTime, m.defend.defendTimeAddPerParredHit, m.defend.openFromAbove) = (2, 0, true);
                m.dead.applyDeathMovement = false;
                (m.spawnEnemies.enemiesToSpawn, m.spawnEnemies.spawningTarget) =
                    ([FoeToSpawn("Fry"), FoeToSpawn("FryStriped"), FoeToSpawn("FryDotted"), FoeToSpawn("Fry")], new SceneObject("Whistled for", m.Transform)
                        .At(9, 1).Transform);
                SetDrops(m.dead, chance: 1);
            });
        return head.WithState<SimpleGoToPlayerStateHolder>(StateNames.FightGoNearPlayer,
            h => (h.additionnalTags, h.state.xOffset) = ([StateNames.AfterAttack], 1.5f), under: StateNames.FightGeneral);
    }

    static EnemyToSpawnPublic FoeToSpawn(string name) =>
        new() { gameObject = Creatures.Reference(name), minimumEnemiesSpawned = 1, maximumEnemiesSpawned = 1, timeBetweenEachEnemiesSpawn = 1 };

    static EnemyAttack Stamp()
    {
        var stamp = Blow("Stamp", damage: 10, push: 300, every: 6, further: 20);
        (stamp.projectile, stamp.projectilesInfos) = (Shots.Of(Shots.TurfWave), [new(), new() { angleOffset = 180 }]);
        return stamp;
    }

    /// The state in which he shows that a blow has glanced off.
    public const string BlowGlancesOff = "Glances off";

    /// The animator graph of his face while it looks on and his tail fights.
    public static AnimatorGraph MakeWatchingGraph()
    {
        var graph = new AnimatorGraph { Name = "Watching" };
        var layer = graph.Layer("Base");
        foreach (var (state, motion) in new[]
        {
            ("Idle", "Idle"), ("Attack", "Taunt"), ("Spawn Enemies", "Spawn"), ("Player Hit", "Joke"), ("Hit", "Hit"), ("BigHit", "BreakDefend"),
        })
        {
            var shown = layer.State(state, Repertoire.Of(nameof(HedgeCentipede)).Clip(motion));
            if (state != "Idle") shown.To("Idle").AtEnd();
        }
        layer.State(BlowGlancesOff, Repertoire.Of(nameof(HedgeCentipede)).Clip("HitDefend")).To("Idle").AtEnd();
        layer.State("Tired", Repertoire.Of(nameof(HedgeCentipede)).Clip("Stunned"));
        return graph;
    }
}
