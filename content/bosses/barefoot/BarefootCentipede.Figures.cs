using static EnemyAttackSetType;
using static EnemySizeType;

namespace Brondelix.Content.Puppets;

public partial class BarefootCentipede
{
    const float ShakeWidth = 34;                         // units of roof that shake under the foot: a little more than a third of the roof

    public override SceneObject Make()
    {
        var he = Foe.Body<EnemyGroundStateMachine_Boss_Centipede_TailV2>(Name, big, life: 24, width: 5, height: 5, speed: 50)
            .WithLooks(walk: 50, MakeGraph(Repertoire.Of(Name)))
            .WithAttackBox(new(13, 9), default).Attacks(Normal, Stamp(), Stamp(), Stamp()).AttacksAfter(0.1f, 0.2f).ShowsOnBossBar("centipede", "Bosses/Centipede", "Bosses/BarefootText");
        SetUpFlyingPart(he, 0, 10);
        he.With<EasierAfterLosses>().With<HintOnBlockedHits>(h => h.hintID = Hints.StuckFoot)
            .Child("Body", o => o.At(0, 11).OnLayer(Layers.EnemyDamageReceiver).With<RigidBody>(b => b.Kind = BodyKind.Kinematic)
                .With<BoxCollider>(b => (b.size, b.IsTrigger) = (new(16, 22), true))
            .With<RingsHollow>(r => (r.boss, r.replyClip) = (he.Get<AI2DController>(), "Glance")));
        var (controller, fight) = (he.Get<AI2DController>(), he.Get<EnemyFight>());
        controller.canDie = false;                       // he sits down instead
        (fight.hasLightHitAnim, fight.canAnimationBeInterruptedByHit) = (false, false);
        BoxCollider sole = FollowFoot(controller, (BoxCollider)controller.damageReceiverCollider),
            blister = FollowFoot(controller, new SceneObject("Blister").OnLayer(Layers.EnemyDamageReceiver).Add<BoxCollider>(b => b.IsTrigger = true));
        FollowFoot(controller, (BoxCollider)fight.attackColliders.attackCol).size = new(ShakeWidth, 9);
        he.Child("Shadow", o => o.At(0, 0.2f, -0.9f).With<FootShadow>(s => (s.boss, s.foot) = (controller, sole.Transform))
            .Child("Mark", mark => mark.At(2, 0).Scaled(ShakeWidth / 25.4f, 0.6f).Drawn("creatures/centipede/big-mark")));
        MarkWeakSpot(controller, sole.Transform, new(0, 1), "AfterAttack_Idle").hintID = Hints.StuckFoot;    // the arrow points at his leg: beside the foot, it might seem to point at his face
        MarkWeakSpot(controller, blister.Transform, new(0, 1), "Tired").Tuned(p => (p.hintID, p.blowsToLearn) = (Hints.StuckFoot, int.MaxValue)); // shown each time, or players may strike too late
        return he.Tuned<EnemyGroundStateMachine_Boss_Centipede_TailV2>(m =>
        {
            (m.tailAttack.hintID, m.tailAttack.getsStuckAfterHits) = (Hints.DodgeFoot, true);
            (m.rootBone, m.lastBone) = (new SceneObject("Root", m.Transform).Transform, new SceneObject("Top", m.Transform).At(0, 16).Transform);
            (m.fightGeneral.allColliderReceiver, m.tired.weakness, m.tired.maxLifeDuringTired, m.tired.heart) = ([sole], blister, 12, Heart(controller));
            m.fightTail.allBossSteps = [Step(1, 0.75f, 0.25f, 0), Step(1.2f, 0.5f, 0.25f, 0.25f), Step(1.4f, 0.45f, 0.3f, 0.25f)];
            (m.spitPoison.prefabEnemy, m.spitPoison.numberOfPoisonToSpawn, m.spitPoison.delayedSpit) = (Shots.Gooseberry(), 10, true);
            (m.spitPoison.timeBetweenEachSpawn, m.spitPoison.sameTimesEnemies, m.spitPoison.distanceSpawn) = (0.25f, 1, 16);
            m.spitPoison.tailFirstBone = new SceneObject("Behind his head", m.Transform).At(0, 19).Transform;
            (m.spawnLavaMonstersTail.prefabEnemy, m.spawnLavaMonstersTail.numberToSpawn, m.spawnLavaMonstersTail.maxLavaMonsterCountInMap) =
                (Creatures.Of("EmberSlug"), 5, 0);
        });
    }

    // Makes a box follow the one foot that can be hurt.
    static BoxCollider FollowFoot(AI2DController he, BoxCollider box)
    {
        box.Transform.SetParent(he.graphics.Transform);
        box.Object.With<BoneFollower>(f =>
            (f.customAnimator, f.boneName, f.followBoneRotation, f.followBoneScaleXY, f.followZPosition) =
                (he.graphics.Get<CustomAnimator>(), "big-foot", false, false, false));
        (box.size, box.offset) = (new(11, 9), new(2, -1.5f));
        return box;
    }

    // A heart over the boss's head, shown while he gets back some life.
    static SceneObject Heart(AI2DController he)
    {
        const float over = 9, beat = 0.6f;              // units above his head; seconds for one beat
        var heart = new SceneObject("Feels better", he.Transform).Off().Child("Heart", o => o.At(0, over, -1).Drawn("icons/heart"));
        heart.With<BoneFollower>(f => (f.customAnimator, f.boneName, f.followBoneRotation, f.followBoneScaleXY, f.followZPosition) =
            (he.graphics.Get<CustomAnimator>(), "head", false, false, false));
        return heart.With<ClipPlayer>(p => p.clip = new ObjectClip("Beats", beat, loops: true).Scale("Heart", (0, 2.6f, 2.6f), (0.15f, 3.2f, 3.2f), (beat, 2.6f, 2.6f)));
    }

    static EnemyAttack Stamp() => Blow("Stamp", damage: 12, push: 400, every: 0);

    // He never spits peas twice in a row. While his slugs are still about, he stamps instead of calling more.
    static CentipedeStepV2 Step(float speed, float stamps, float peas, float slugs) => new()
    {
        generalSpeed = speed,
        attacksAndRatio =
        [
            new() { type = CentipedeBossAttackTypeV2.SpawnLavaMonsters, ratio = slugs, waitTimeAfterAttack = 1 },
            new() { type = CentipedeBossAttackTypeV2.NormalAttack, ratio = stamps, waitTimeAfterAttack = 1 },
            new() { type = CentipedeBossAttackTypeV2.SpitPoison, ratio = peas, waitTimeAfterAttack = 1, forceOtherAttackAfterThisOne = true },
        ],
    };

    static AnimatorGraph MakeGraph(Repertoire motions)
    {
        var graph = new AnimatorGraph { Name = "Barefoot" }.Floats("AttackSet_Index", "AttackIndex").Trigger("Hit").Trigger("PerformAttack");
        var layer = graph.Layer("Base");
        Clip Of(string motion) => motions.Clip(motion);
        AnimatorState Thirds(string name, string motion, string next)
        {
            var state = layer.State(name, tag: "Attack").Mix("AttackIndex", [.. thirdNames.Select((third, i) => ((float)i, Of($"{motion} {third}")))]);
            state.To(next).AtEnd();
            return state;
        }

        layer.State("Idle", Of("Idle"));
        Thirds("Attack", "Stamp", "AfterAttack_Idle");
        Thirds("AfterAttack_Idle", "Stuck", "PullOut");
        Thirds("PullOut", "Lift", "Idle");
        layer.State("Tired", Of("Tired"));
        foreach (string once in new[] { "SpitPoison", "SpawnLavaMonsters", "WeaknessBroken", "TiredLoop_ToIdle", "Glance" })
            layer.State(once, Of(once)).To("Idle").AtEnd();
        return graph;
    }
}
