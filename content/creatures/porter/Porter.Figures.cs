using static EnemyAttackSetType;
using static EnemySizeType;

namespace Brondelix.Content.Puppets;

public partial class Porter
{
    const string WildColors = "ecccc2 94708c d6b0b0 846280 8a6480 6c4a68 c99aa2 ecd0bd 9a6f80 8f5f78 f2746e 942a58 8a2652 e8646c 5c1a44 3a1638";

    // Five apples, thrown in three directions. The longer a direction, the stronger the throw.
    static EnemyBigBugSpecialAttackState.BoneToSpawnAndTrajectory[] Volley =>
    [
        new() { boneName = "Bone_Projectile", direction = new(0.3f, 0.3f), toSpawnCount = 2 },
        new() { boneName = "Bone_Projectile", direction = new(0.42f, 0.24f), toSpawnCount = 2 },
        new() { boneName = "Bone_Projectile", direction = new(0.36f, 0.4f), toSpawnCount = 1 },
    ];

    static EnemyAttack Slap => Blow("Trunk", damage: 12, push: 500, further: 2);

    public override SceneObject Make()
    {
        var porter = Foe.Body<EnemyBigBugStateMachine>(Name, big, life: 56, width: 7, height: 8.4f, speed: 9).WithLooks(walk: 6)
            .WithAttackBox(new(8, 4), new(6.5f, 2)).Attacks(Normal, Slap).Attacks(OtherSide, Slap).Attacks(Specific, new EnemyAttack { Name = "Volley" })
            .AttacksAfter(0.8f, 1.6f).KeepsAttackingWhenHit();
        PartDrawing(porter, Basket).LocalPosition -= Vector3.UnitZ * 0.002f;
        porter.Tuned<AI2DController>(StandFirm);
        return Throws(porter).Tuned<EnemyBigBugStateMachine>(m =>
        {
            (m.specialAttack.ProjectileToSpawn, m.specialAttack.bonesToSpawnOn) = (Shots.Of(Shots.TossedApple), Volley);
            SetDrops(m.dead, chance: 1);
        }).With<Armour>().With<HintOnBlockedHits>(h => (h.hintID, h.hitsUntilHint) = (Hints.Hill, 3))
            .Tuned<EnemyFight>(f => (f.blocksBeforeCounterAttack, f.hitsBeforeAnswer, f.randomlyCounterAttackOnHit) = (4, 5, 1)).Tameable(ControllableType.BigBug);
    }

    // He is so heavy that blows hardly move him.
    static void StandFirm(AI2DController c) => (c.minimumYForceForJumpHitAnim, c.minimumXForceForHitAnim, c.receiveForceFromHitsRatio) = (5000, 5000, 0.12f);

    // Returns the drawing of a part: `Load`, which he carries, or `Basket`, which holds the load.
    static Transform PartDrawing(SceneObject body, string part) => body.Get<AI2DController>().graphics.Transform.Find(part).Find("Drawing");

    static SceneObject Throws(SceneObject body) => body.Tuned<EnemyFight>(f => f.canBeGrabbed = false)
        .Tuned<EnemyFight>(f =>
            f.specialAttackSet = new() { Name = "Special", type = Special, attacks = [new() { Name = "Volley", damageValue = 6 }] });

    public override string[] AttachmentBones => [Seat, Collar];

    public override string[] Coats =>
    [
        Dyed("ffb44c e05a2c f9a246 d4542c bd472d b1412d f69942 ffca82 e97536 bd472d 639ee2 264289 243a7c 639ee2 212e65 6a1b2e"),
        Dyed("f4f6bc a8c878 e5edae 9ebe72 8ba965 819e5f dde8a8 f7f9d0 bfd68c 8ba965 c078b4 6a2c62 5e285a c078b4 4a214e 46603a"),
        Dyed("ffd364 d87a28 f7c158 cd7327 b66424 ab5c23 f3b852 ffe092 e4953a b66424 a9c766 4f6f36 476135 a9c766 3a4934 67301c"),
        Dyed("e8b67a 8f5a38 d6a46d 885536 794b30 72462e cd9a66 efcca2 aa764c 794b30 4fb8b0 1a5666 1a4c5e 4fb8b0 1a3a50 47271f"),
    ];

    static string Dyed(string tones) => HeroSkin.Dye(tones, WildColors.Split(' '));

    public override SceneObject MakeMount()
    {
        var twin = Mount.RiddenTwin<BigBugControlledStateMachine>(this, ControllableType.BigBug, life: 120, width: 6.4f, height: 8.4f, speed: 16, drag: 14)
            .WithAttackBoxAgainstFoes(new(8, 4), new(6.5f, 2)).Attacks(Normal, Blow("Trunk", damage: 12, push: 700, every: 0)).WithRider(Seat)
            .WithLantern(this, Collar, 0.7f);
        twin.Tuned<AI2DController>(StandFirm);
        PartDrawing(twin, Load).Get<SpriteRenderer>().sprite = null;
        PartDrawing(twin, Basket).Get<SpriteRenderer>().sortingOffset = 0.2f;
        return Throws(twin).Tuned<AI2DController>(c => c.jumpValues = [Jumps.Rising("Hop", force: 900, glides: false)])
            .Tuned<EnemyFight>(f =>
            {
                (f.specialAttackStateName, f.specialAttackActions) =
                    (StateNames.SpecialAttack, [new() { inputId = ActionId.Special_Attack }, new() { inputId = ActionId.Heavy_Attack }]);
            })
            .Tuned<BigBugControlledStateMachine>(m =>
                (m.specialControlledAttack.ProjectileToSpawn, m.specialControlledAttack.bonesToSpawnOn) = (Shots.Of(Shots.TossedApple), Volley));
    }
}
