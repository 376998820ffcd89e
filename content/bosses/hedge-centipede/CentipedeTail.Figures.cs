using static EnemyAttackSetType;
using static EnemySizeType;

namespace Brondelix.Content.Puppets;

public partial class CentipedeTail
{
    const float SoftLength = 26;                         // units at the tip of the tail that feel blows
    const float Hard = 60;                               // units behind the soft tip that are hard: blows glance off them

    public override SceneObject Make()
    {
        var tail = Foe.Body<EnemyGroundStateMachine_Boss_Centipede_Tail>(Name, big, life: 120, width: 5, height: 5, speed: 50)
            .WithLooks(walk: 50, MakeGraph(Repertoire.Of(Name)))
            .WithAttackBox(new(13, 6), new(Size + 4, 0)).Attacks(Normal, Blow("Strike", damage: 14, push: 500, every: 0))
            .Attacks(Special, Blow("Fall", damage: 18, push: 600, every: 0)).Attacks(OtherSide, Blow("Strike", damage: 14, push: 500, every: 0))
            .AttacksAfter(0.1f, 0.2f).ShowsOnBossBar("centipede", "Bosses/Centipede");
        SetUpFlyingPart(tail, Size, SoftLength);
        tail.With<HintOnBlockedHits>(h => h.hintID = Hints.StuckTail)
            .Child("Feet", o => o.At(Size + 3 - SoftLength - Hard / 2, 0).OnLayer(Layers.EnemyDamageReceiver).With<RigidBody>(b => b.Kind = BodyKind.Kinematic)
                .With<BoxCollider>(c => (c.size, c.IsTrigger) = (new(Hard, 9), true))
                .With<RingsHollow>(r => r.boss = tail.Get<AI2DController>()).With<HintOnBlockedHits>(h => h.hintID = Hints.LureTail));
        var looks = tail.Get<AI2DController>().graphics.Scaled(-1, 1);
        StrikeWithPicture(tail, "hips", struck.X * DrawingScale);      // not the tip, because it curls to the side
        var inFront = looks.Transform.Find("hook-front").Object.Off();
        inFront.GetBelow<SpriteRenderer>(true).sortingOffset = 0.3f;
        var tip = new SceneObject("Tip", tail.Transform).At(Size, 0).Transform;
        float lunge = -struck.X / Drawing.UnitsPerWorldUnit;
        var soft = new SceneObject("Soft", tail.Transform).At(Size + lunge - 16, 0).Transform;          // behind the part that sticks in the ground
        MarkWeakSpot(tail.Get<AI2DController>(), soft, new(0, 4), "AfterAttack_Idle", "MegaStuck")
            .Tuned(p => (p.hangingTipOffset, p.hintID) = (new(4, -3), Hints.StuckTail));
        return tail.With<EasierAfterLosses>().Tuned<EnemyGroundStateMachine_Boss_Centipede_Tail>(m =>
        {
            (m.rootBone, m.lastBone) = (new SceneObject("Root", m.Transform).Transform, tip);
            m.fightTail.allBossSteps = Steps;
            m.beforeAttackTail.distanceRatio = 1.16f;
            (m.tailAttack.lungeLength, m.tailAttack.getsStuckAfterHits) = (lunge, true);
            (m.beforeAttackTail.minimumTImeToAttack, m.beforeAttackTail.maxTImeToAttack) = (0.9f, 1.6f);
            var grab = m.grabPlayerTailAttackState;
            (grab.damagePerSecondToPlayer, grab.neededInputCount, grab.loosenInterval, grab.skeletonRenderSeparator) = (4, 12, 0.5f, inFront);
            (grab.lookForPlayerDistanceY, grab.yplayerOffset, grab.yOffsetRatio) = (9, 1.5f, 1);
            (m.spawnEnemiesTail.prefabEnemy, m.spawnEnemiesTail.numberOfEnemiesToSpawn) = (Creatures.Of("Fry"), 4);
            (m.spitPoison.prefabEnemy, m.spitPoison.numberOfPoisonToSpawn) = (Shots.Gooseberry(), 8);
            (m.waitingForDeath.actionNeededDuringKilling, m.waitingForDeath.maxTimeToReact, m.waitingForDeath.timeToLaunchInputNeeded) =
                (ActionId.Grab, 6, 0.8f);
        });
    }

    static CentipedeStep[] Steps =>
    [
        new() { triggeredAtLifeRatio = 1, attacksAndRatio = [WeightedAttack(CentipedeBossAttackType.NormalAttack, 0.7f), WeightedAttack(CentipedeBossAttackType.GrabPlayer, 0.3f)] },
        new()
        {
            triggeredAtLifeRatio = 0.66f,
            generalSpeed = 1.2f,
            attacksAndRatio =
                [WeightedAttack(CentipedeBossAttackType.NormalAttack, 0.5f), WeightedAttack(CentipedeBossAttackType.GrabPlayer, 0.25f),
                    WeightedAttack(CentipedeBossAttackType.SpawnLittleEnemies, 0.25f)],
        },
        new()
        {
            triggeredAtLifeRatio = 0.33f,
            generalSpeed = 1.4f,
            attacksAndRatio =
                [WeightedAttack(CentipedeBossAttackType.NormalAttack, 0.45f), WeightedAttack(CentipedeBossAttackType.GrabPlayer, 0.25f),
                    WeightedAttack(CentipedeBossAttackType.SpitPoison, 0.3f)],
        },
    ];

    static CentipedeAttackAndRatio WeightedAttack(CentipedeBossAttackType attack, float share) =>
        new() { type = attack, ratio = share, waitTimeAfterAttack = 0.9f, strikeFollows = attack != CentipedeBossAttackType.NormalAttack };

    // The animation states that the fight asks for by name. Some of them lead on to another state when their clip ends.
    internal static AnimatorGraph MakeGraph(Repertoire motions)
    {
        var graph = new AnimatorGraph { Name = "Tail" }.Floats("AttackSet_Index", "AttackIndex").Bools("SpawnLoop").Trigger("PerformAttack").Trigger("Hit");
        var layer = graph.Layer("Base");
        AnimatorState State(string name, string motion, string tag = "", string next = null)
        {
            var state = layer.State(name, motions.Clip(motion), tag);
            if (next is not null) state.To(next).AtEnd();
            return state;
        }

        State("Idle", "Idle").To("Attack").When("PerformAttack");
        State("BeforeAttack", "Aiming", "BeforeAttack").To("Attack").When("PerformAttack");
        State("Attack", "Attack", "Attack", "AfterAttack_Idle");
        State("AfterAttack_Idle", "Stuck", "Attack", "PullOut");
        State("PullOut", "PullOut", "Attack", "Idle");
        State("StepChange", "StepChange").To("MegaAttack").When("PerformAttack");
        State("MegaAttack", "Falling down", "Attack", "MegaStuck");
        State("MegaStuck", "Dizzy", "Attack", "PullOut");
        State("GrabPlayer_BeforeAtttack", "Looking for you").To("Attack").When("PerformAttack");
        State("GrabPlayer", "Catching", next: "GrabPlayer_Idle");
        State("GrabPlayer_Idle", "Holding");
        State("PlayerLiberation", "Letting go", next: "ReturnOutOfScreen");
        State("ReturnOutOfScreen", "Away", "ReturnOutOfScreen", "Idle");
        State("BossArrive_Spawn", "Coming over");
        State("BossArrive_Spit", "Coming over");
        State("SpawnEnemies", "Shaking out", next: "ReturnOutOfScreen");
        State("SpitPoison", "Shaking out", next: "ReturnOutOfScreen");
        State("NearlyDead_GetOff", "Giving up", next: "NearlyDead_GetCloser");
        State("NearlyDead_GetCloser", "Panting");
        State("NearlyDead_Idle", "Panting");
        return graph;
    }
}
