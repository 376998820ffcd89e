using static EnemyAttackSetType;
using static Brondelix.Content.Puppets.SmearShape;

namespace Brondelix.Content.Puppets;

/// The Potman upside down: he spins like a top, with his face at the wrong end.
public sealed partial class PotmanOnHead()
    : Potware(new(NearHand: Fist, FarHand: Jug, NearFoot: Foot, FarFoot: Clog, HipHeight: 700, NearFootX: -110, FarFootX: 130), signAbove: 1060)
{
    const float SpinWindUp = 1.5f, SneezeWindUp = 0.8f; // seconds of warning: before he spins; before he sneezes
    const float GiddyTime = 4.5f;                       // seconds that he is dizzy after a spin: heroes who kept away need time to reach him

    static readonly Pose stand = new() { Y = -230, Spin = 180, NearArm = (-96, -40, 30), FarArm = (96, -40, -30), NearFoot = (0, -60), FarFoot = (0, -50) };
    static readonly Pose tucked = stand with { NearArm = (-40, -50, 40), FarArm = (40, -50, -40), Open = 1, Eyes = Angry, Mouth = Teeth };
    static readonly Pose puffed =
        stand with { Squash = -0.06f, NearArm = (-130, -10, 0), FarArm = (130, -10, 0), Eyes = Shut, Mouth = Oh, PlantX = 200, Planted = 200 };
    static readonly Pose sneezed =
        stand with { Squash = 0.1f, NearArm = (-60, 20, 0), FarArm = (60, 20, 0), Eyes = Wince, Mouth = Shout, PlantX = 200, Planted = 200 };

    protected override float CrouchDepth => 10;
    protected override Pose Stand => stand;
    protected override Pose Threat => tucked;
    protected override Pose Floored => stand with { Spin = 100 };
    protected override Pose Flailing(float side) => Hurt with { NearArm = (-96 + 30 * side, 0), FarArm = (96 + 30 * side, 0) };

    static Motion Hop => new Motion("Walk", 0.7f, loops: true).Striding(230)
        .Cycle(phase =>
            stand with { Y = stand.Y + 60 * MathF.Abs(MathF.Sin(phase * MathF.PI)), Squash = 0.05f * MathF.Cos(phase * MathF.Tau), Spin = 180 + 5 * MathF.Sin(phase * MathF.Tau) })
        .Call(0.02f, "SpawnGroundFX", "Run").Call(0.02f, "Sound", "Potman_Step");

    protected override Motion[] OwnMotions =>
    [
        new Motion("Idle", 1.8f, loops: true)
            .Cycle(phase =>
                stand with { Spin = 180 + 6 * MathF.Sin(phase * MathF.Tau), NearArm = (-96 + 14 * MathF.Cos(phase * MathF.Tau), -40, 30), FarArm = (96 + 14 * MathF.Cos(phase * MathF.Tau), -40, -30) })
            .Blink(1.1f),
        Hop,
        WalkingBackwards(Hop, pose => pose with { Eyes = Angry }),
        new Motion("Run", 0.7f, loops: true).Striding(400).Cycle(phase => Hop.PoseAt(phase * 0.7f) with { Eyes = Angry }),
        new Motion("Joke", 2.4f).WithSnappiness(1.6f)
            .At(0, stand)
            .At(0.6f, stand with { LookUp = 1, Mouth = Oh, NearFoot = (0, -80, 20), FarFoot = (0, -80, -20) })
            .At(1.4f, stand with { LookUp = 1, NearFoot = (0, -80, -20), FarFoot = (0, -80, 20), Open = 1 })
            .At(2.4f, stand),
        Voiced("Taunt", 1.2f, Cry.Jeer, 0.2f).WithSnappiness(2)
            .At(0, stand)
            .At(0.3f, puffed with { Eyes = Angry, Mouth = Grin })
            .At(0.9f, puffed with { Eyes = Angry, Mouth = Grin })
            .At(1.2f, stand),
        new Motion("Turn", 0.3f).WithSnappiness(4).Flip(0.15f).At(0, stand).At(0.149f, stand with { Turn = 84 }).At(0.15f, stand with { Turn = 84 }).At(0.3f, stand),

        // he hums, wobbles, and is off
        Voiced("EnterChargeLoop", SpinWindUp, Cry.Warning).WithSnappiness(2).Call(0.1f, "Sound", "Potman_Hum")
            .At(0, tucked with { Sign = Alarm })
            .At(0.25f, tucked with { Spin = 168, Sign = Alarm })
            .At(0.5f, tucked with { Spin = 192, Turn = 60, Sign = Alarm })
            .At(0.75f, tucked with { Spin = 170, Turn = 180, Sign = Alarm })
            .At(1, tucked with { Spin = 188, Turn = 360, Sign = Alarm }).At(1.25f, tucked with { Spin = 174, Turn = 620, Sign = Alarm })
            .At(SpinWindUp, tucked with { Spin = 180, Turn = 1080 }),
        new Motion("ChargeAttackLoop", 0.3f, loops: true).WithSnappiness(0).Striding(900).Call(0.05f, "SpawnGroundFX", "Run")
            .Cycle(phase => tucked with { Spin = 180 + 4 * MathF.Sin(phase * MathF.Tau), Turn = 360 * phase, Mouth = Shout }),
        new Motion("Stunned", 1.2f, loops: true)
            .Cycle(phase =>
                stand with { Spin = 180 + 14 * MathF.Sin(phase * MathF.Tau), NearArm = (-60, 0, 0), FarArm = (60, 0, 0), NearFoot = (0, -80, 30), FarFoot = (0, -80, -30), Eyes = Wince, Mouth = Oh, Sign = Dizzy }),
        new Motion("LightHit", 0.24f).WithSnappiness(2.4f).Call(0, "Sound", "Potman_Chink")
            .At(0, stand with { Squash = 0.08f, Eyes = Wince, Mouth = Shout, Sign = Dizzy })
            .At(0.24f, stand with { Eyes = Wince, Mouth = Oh, Sign = Dizzy }),
        Voiced("ChargeStunOut", 0.6f, Cry.Effort, 0.2f).WithSnappiness(2.4f)
            .At(0, stand with { Spin = 190, Eyes = Shut })
            .At(0.2f, stand with { Spin = 170, Eyes = Shut })
            .At(0.4f, stand with { Squash = -0.05f })
            .At(0.6f, stand with { Eyes = Angry }),

        // he holds his breath, then sneezes
        Attack(SneezeWindUp, 1.6f).Call(SneezeWindUp, "SpawnProjectiles").Call(SneezeWindUp, "Sound", "Potman_Sneeze")
            .At(0, puffed with { Squash = -0.02f, Sign = Alarm })
            .At(0.4f, puffed with { Sign = Alarm })
            .At(SneezeWindUp - 0.05f, puffed with { Squash = -0.1f })
            .At(SneezeWindUp + 0.03f, sneezed)
            .At(1.1f, sneezed with { Squash = 0.03f })
            .At(1.6f, stand),
    ];

    public override SceneObject Make()
    {
        var shape = MakeFightingShape();
        MarkWeakSpot(shape.Get<AI2DController>(), shape.Transform, new(0, 27), "ChargeAttackStunLoop", "ChargeAttackStunHit");
        return shape;
    }

    SceneObject MakeFightingShape() => MakeShape(height: 23, hurtFrom: 0, speed: 13, walk: 6, next: null)
        .WithAttackBox(new(12, 18), new(0, 9))
        .Attacks(Normal, Spin())
        .Attacks(Distance, WithShot(Blow("Sneeze", damage: 0, push: 0, every: 9, further: 30), PotmanShots.Clod, 40, 50, 60, 70, 80)).AttacksAfter(0.5f, 1.2f)
        .Tuned<AI2DController>(c => c.tryToAttackThroughWall = true)         // or the front of a drawer would shield heroes who stand on it
        .SometimesEnters<FightZoneSpecialBehaviorCondition>(StateNames.RollingAttack, often: 0.15f)  // or he would never attack while heroes wait on both sides of him
        .Tuned<FightZoneSpecialBehaviorCondition>(c => c.BonusRangeX = 90)
        .Tuned<EnemyFight>(f => (f.blockEveryThing, f.receiveDamageRatio) = (true, 1.7f)).With<HintOnBlockedHits>(h => h.hintID = Hints.Giddy)
        .WithState<RollingAttackStateHolder>(StateNames.RollingAttack, h =>
        {
            (h.state.preparationDuration, h.state.rollingDuration, h.state.runSpeedRatio) = (SpinWindUp, 4, 2.2f);
            (h.state.animPreparation, h.state.animRolling, h.state.fxOnHitWall) = ("EnterChargeLoop", "ChargeAttackLoop", FightEffects.Knock);
            (h.state.forceOnHitWall, h.state.turnsAtWalls) = (0, true);
        }, under: StateNames.Base)
        .WithState<RollingStunStateHolder>(StateNames.RollingStun,
            h => (h.state.animStateStun, h.state.outOfStunAnim, h.state.stunDuration) = ("ChargeAttackStunLoop", "ChargeStunOut", GiddyTime), under: StateNames.Base);

    static EnemyAttack Spin()
    {
        var spin = Blow("Spin", damage: 10, push: 500, every: 3, further: 90);
        (spin.overrideStateToGo, spin.onlyHitOneTimePerTarget) = (StateNames.RollingAttack, false);
        return spin;
    }
}
