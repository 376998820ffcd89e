using static EnemyAttackSetType;
using static EnemySizeType;

namespace Brondelix.Content.Puppets;

/// The tail with which Long Fingers takes things: ring after ring, and a pair of tongs at its end. The tongs point along the object's x axis.
/// In a pose, `X` slides it forward, `Tool` curls its tip, `Billow` makes waves in it, and `Open` opens the tongs.
public sealed partial class LongTongs : Boss
{
    const int RingsBehind = 38, RingsBefore = 24;        // rings on either side of its root: it reaches across the whole loft
    const float LinkLength = 96, RingScale = 1.7f;       // drawing units from ring to ring; scale of the drawings of rings and tongs

    public const float Size = 34;                        // units from its root to its tongs

    readonly Joint[] rings = new Joint[RingsBehind + RingsBefore];
    readonly Joint tip;

    public LongTongs() : base("thief")
    {
        AddBody("torso", height: 0, chest: new(84, 60), order: 0);
        for (int i = 0; i < rings.Length; i++)
        {
            string drawing = i < rings.Length - 3 ? "tail-1" : "tail-" + (4 - (rings.Length - 1 - i));
            rings[i] = Add($"ring-{i + 1}", Find(WholeFigureBone), default, CutoutOf(drawing).Pivot);
            AddPart(drawing, rings[i], rings[i].Origin, 0, 20 - 0.1f * i, rings[i].Name);
        }
        tip = Add("tip", Find(WholeFigureBone), default);
        AddRule(Wave);
        AddTong("tong-far", -1, 21);
        AddTong("tong", 1, 29);
        MarkBone("SpawnFX", tip, new(0, -150));
        Head = Add("head", tip, new(0, -100));           // above this point, signs show when he is dizzy, asleep or about to strike
        Face = Add("face", Head, default);
        AddRule(_ => Head.Follow());
        PlaceSigns(crown: default, above: 240);
    }

    void AddTong(string drawing, int side, float order)
    {
        var tong = Hinge(drawing, tip, new(-14 * side, 0), order, pose => side * (6 + 40 * pose.Open));
        AddRule(_ => tong.Scale = new Vector2(side, 1) * RingScale);
    }

    // Bends the tail in a wave that runs to the tongs: each ring follows a little later than the one before.
    void Wave(Pose pose)
    {
        var at = Hips.Spot - new Vector2(RingsBehind * LinkLength, 0);
        for (int i = 0; i <= rings.Length; i++)
        {
            var joint = i < rings.Length ? rings[i] : tip;
            float far = MathF.Max(0, i - RingsBehind) / (float)RingsBefore,
                turn = (3 + 16 * pose.Billow) * pose.Wave(0.8f, i * 0.08f) * MathF.Max(0.2f, far) + pose.Tool * far * far;
            (joint.Spot, joint.Turn, joint.Scale) = (at, turn - 90, new(i < rings.Length ? RingScale : 1));
            at += LinkLength * Angles.ToDirection(turn);
        }
    }

    public override string DrawingOf(Part part, Pose pose) => part.Name == "torso" ? null : base.DrawingOf(part, pose);

    public override float DrawingScale => 1 / 70f;
    public override float SpaceNeeded => 6000;
    public override float Height => 300;
    public override string[] AttachmentBones => ["SpawnFX"];

    public override Springiness Springiness { get; } = new(Body: new(2.8f, 0.5f), Head: new(2.6f, 0.45f), Arms: new(3), Hands: new(2.4f, 0.4f), Tool: new(5, 0.5f));

    public override SceneObject Make()
    {
        var tongs = Foe.Body<EnemyGroundStateMachine_Boss_Centipede_Tail>(Name, big, life: 120, width: 4, height: 4, speed: 50)
            .WithLooks(walk: 50, CentipedeTail.MakeGraph(Repertoire.Of(Name)))
            .WithAttackBox(new(9, 6), new(Size + 2, 0)).Attacks(Normal, Blow("Snap", damage: 12, push: 460, every: 0))
            .Attacks(Special, Blow("Fall", damage: 14, push: 560, every: 0)).Attacks(OtherSide, Blow("Snap", damage: 12, push: 460, every: 0))
            .AttacksAfter(0.1f, 0.2f).ShowsOnBossBar("thief", "Bosses/LongFingers");
        Centipede.SetUpFlyingPart(tongs, Size, soft: 18);
        Centipede.StrikeWithPicture(tongs, "SpawnFX", Size + 4);
        tongs.Tuned<EnemyFight>(f => f.isAlwaysVulnerable = true);
        return tongs.Tuned<EnemyGroundStateMachine_Boss_Centipede_Tail>(m =>
        {
            (m.rootBone, m.lastBone) = (new SceneObject("Root", m.Transform).Transform, new SceneObject("Tip", m.Transform).At(Size, 0).Transform);
            m.fightTail.allBossSteps = Steps;
            (m.beforeAttackTail.distanceRatio, m.beforeAttackTail.minimumTImeToAttack, m.beforeAttackTail.maxTImeToAttack) = (1.22f, 1, 2);
            var grab = m.grabPlayerTailAttackState;
            (grab.damagePerSecondToPlayer, grab.neededInputCount, grab.loosenInterval) = (5, 12, 0.8f);
            (grab.lookForPlayerDistanceY, grab.yplayerOffset, grab.yOffsetRatio) = (9, 1.5f, 1);
            (m.spawnEnemiesTail.prefabEnemy, m.spawnEnemiesTail.numberOfEnemiesToSpawn) = (Creatures.Of("Wasp"), 2);
            (m.spitPoison.prefabEnemy, m.spitPoison.numberOfPoisonToSpawn) = (Shots.Marble(), 6);
            (m.waitingForDeath.actionNeededDuringKilling, m.waitingForDeath.maxTimeToReact, m.waitingForDeath.timeToLaunchInputNeeded) =
                (ActionId.Grab, 6, 0.8f);
        });
    }

    // He strikes and grabs. Below two thirds of his life he also throws a jar of wasps, below one third marbles.
    static CentipedeStep[] Steps =>
    [
        new() { triggeredAtLifeRatio = 1, attacksAndRatio = [WeightedAttack(CentipedeBossAttackType.NormalAttack, 0.7f), WeightedAttack(CentipedeBossAttackType.GrabPlayer, 0.3f)] },
        new() { triggeredAtLifeRatio = 0.66f, generalSpeed = 1.15f, attacksAndRatio = [WeightedAttack(CentipedeBossAttackType.NormalAttack, 0.5f), WeightedAttack(CentipedeBossAttackType.GrabPlayer, 0.3f), WeightedAttack(CentipedeBossAttackType.SpawnLittleEnemies, 0.2f)] },
        new() { triggeredAtLifeRatio = 0.33f, generalSpeed = 1.3f, attacksAndRatio = [WeightedAttack(CentipedeBossAttackType.NormalAttack, 0.4f), WeightedAttack(CentipedeBossAttackType.GrabPlayer, 0.3f), WeightedAttack(CentipedeBossAttackType.SpawnLittleEnemies, 0.1f), WeightedAttack(CentipedeBossAttackType.SpitPoison, 0.2f)] },
    ];

    static CentipedeAttackAndRatio WeightedAttack(CentipedeBossAttackType attack, float share) =>
        new() { type = attack, ratio = share, waitTimeAfterAttack = 1.2f, forceOtherAttackAfterThisOne = attack != CentipedeBossAttackType.NormalAttack };
}
