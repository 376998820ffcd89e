using static EnemyAttackSetType;
using static Brondelix.Content.Puppets.SmearShape;

namespace Brondelix.Content.Puppets;

/// The Potman on his hands: he stands on his fist and his jug, and uses his feet, `Foot` and `Clog`, as hands.
// The warning sign hangs low above his head, or it would be off screen.
public sealed partial class PotmanOnHands()
    : Potware(new(NearHand: Foot, FarHand: Clog, NearFoot: Fist, FarFoot: Jug, HipHeight: 930, NearFootX: -190, FarFootX: 210), signAbove: 40)
{
    const float KickWindUp = 0.8f, LeapWindUp = 0.9f; // seconds of warning before each attack
    const float LeapHeight = 190;                     // drawing units that he leaps up: no higher, so that his face stays on screen

    static readonly Pose stand = new() { Lean = 4, Nod = -4, NearArm = (-50, -40, 40), FarArm = (62, -40, -40) };
    static readonly Pose open = stand with { Lean = -6, Nod = -10, NearArm = (-96, 10, 0), FarArm = (96, 10, 0), Eyes = Angry, Mouth = Grin };
    static readonly Pose clapped = stand with { Lean = 4, Nod = 6, NearArm = (64, 10, 20), FarArm = (20, -30, -40), Eyes = Angry, Mouth = Teeth };
    static readonly Pose kicking =
        stand with { X = -30, Lean = -14, Nod = 4, FarFoot = (330, 200, 60), PlantX = 620, Planted = 300, Eyes = Angry, Mouth = Shout };
    static readonly Pose ducked =
        stand with { Y = -170, Lean = 10, Nod = 16, NearArm = (-100, 0, 40), FarArm = (100, 0, -40), Open = 1, Eyes = Angry, Mouth = Teeth };

    protected override float CrouchDepth => 80;
    protected override Pose Stand => stand;
    protected override Pose Threat => open;
    protected override Pose Floored => stand with { Spin = -87 };
    protected override Pose Flailing(float side) =>
        Hurt with { NearArm = (170 + 20 * side, 20), FarArm = (150 - 20 * side, 10), NearFoot = (-20, 60 + 30 * side), FarFoot = (20, 60 - 30 * side) };

    static Motion Walk => Waddle("Walk", 1, 200, stand);

    protected override Motion[] OwnMotions =>
    [
        Breathing("Idle", 2.2f, stand, stand with { Y = -20, Nod = 4, NearArm = (-40, -40, 40), FarArm = (54, -40, -40) }).Blink(1.2f),
        Walk,
        WalkingBackwards(Walk, pose => pose with { Eyes = Angry }),
        Waddle("Run", 0.7f, 230, stand with { Lean = 9, Eyes = Angry }),

        // he looks at his feet: something is wrong with them
        new Motion("Joke", 3).WithSnappiness(1.6f).At(0, stand).At(0.6f, stand with { Lean = 16, Nod = 40, LookUp = -1, FarFoot = (60, 120, 20) })
            .At(1.4f, stand with { Lean = 16, Nod = 40, LookUp = -1, FarFoot = (60, 120, -20), Mouth = Oh })
            .At(1.8f, stand with { Nod = 0, NearArm = (-20, 60, 160), Look = -1 }).At(2.4f, stand with { NearArm = (-20, 60, 160), Look = -1, Eyes = Shut })
            .At(3, stand),
        Voiced("Taunt", 1.4f, Cry.Jeer, 0.2f).WithSnappiness(2).Call(0.5f, "Sound", "Potman_Clap").Call(0.9f, "Sound", "Potman_Clap")
            .At(0, stand).At(0.3f, open).At(0.5f, clapped).At(0.7f, open).At(0.9f, clapped).At(1.4f, stand),
        new Motion("Turn", 0.5f).WithSnappiness(3).Flip(0.25f).Call(0.25f, "Sound", "Potman_Step").At(0, stand).At(0.249f, Sideways).At(0.25f, Sideways).At(0.5f, stand),

        // the clogs clap twice, then a pot flies
        Attack(KickWindUp, 1.7f).Call(0.28f, "Sound", "Potman_Clap").Call(0.56f, "Sound", "Potman_Clap").Call(KickWindUp, "SpawnProjectiles")
            .Call(KickWindUp, "Sound", "Potman_Swing")
            .At(0, open with { Sign = Alarm })
            .At(0.14f, open with { Sign = Alarm })
            .At(0.28f, clapped with { Sign = Alarm })
            .At(0.42f, open with { Sign = Alarm })
            .At(0.56f, clapped with { Sign = Alarm })
            .At(0.7f, stand with { X = 20, Lean = 12, FarFoot = (-120, 60, -30), Eyes = Angry })
            .At(KickWindUp, kicking)
            .At(1.1f, kicking with { FarFoot = (300, 160, 40) })
            .At(1.4f, stand with { Squash = 0.03f })
            .At(1.7f, stand),

        // he crouches, then leaps
        Attack(LeapWindUp, 2.4f, "Lunge").Call(LeapWindUp + 0.62f, "SpawnProjectiles").Call(LeapWindUp + 0.6f, "Sound", "Potman_Bell")
            .Call(LeapWindUp + 0.6f, "SpawnGroundFX", "Land").Hitting(LeapWindUp + 0.56f, new(Spray, 0, 120, 700, 240, 0, 0.2f))
            .Travel(0, 0, 0).Travel(LeapWindUp, 0, 0).Travel(LeapWindUp + 0.3f, 380, LeapHeight).Travel(LeapWindUp + 0.6f, 760, 0).Travel(2.4f, 760, 0)
            .At(0, stand with { Sign = Alarm })
            .At(0.5f, ducked with { Sign = Alarm })
            .At(LeapWindUp - 0.02f, ducked with { Y = -200, Squash = 0.04f })
            .At(LeapWindUp + 0.1f,
                stand with { Y = 20, Squash = -0.05f, NearFoot = (20, 90), FarFoot = (-20, 90), NearArm = (-140, 20), FarArm = (140, 20), Eyes = Angry, Mouth = Shout })
            .At(LeapWindUp + 0.3f,
                stand with { Y = -30, NearFoot = (-60, 240, -30), FarFoot = (60, 240, 30), NearArm = (-150, 30), FarArm = (150, 30), Eyes = Angry, Mouth = Shout })
            .At(LeapWindUp + 0.5f,
                stand with { NearFoot = (40, 100), FarFoot = (-40, 100), NearArm = (-160, 30), FarArm = (160, 30), Eyes = Angry, Mouth = Shout })
            .At(LeapWindUp + 0.66f, ducked with { PlantX = 0, Planted = 30, Squash = 0.06f })
            .At(2.4f, stand),

        // he sits down and sees stars: somebody has kicked his pot back at him
        new Motion("Stunned", 1.4f, loops: true)
            .Cycle(phase =>
                Seated with { Lean = 6 * MathF.Sin(phase * MathF.Tau), Nod = 14 * MathF.Cos(phase * MathF.Tau), Eyes = Wince, Mouth = Oh, Sign = Dizzy }),
        new Motion("LightHit", 0.3f).WithSnappiness(2.4f).Call(0, "Sound", "Potman_Chink")
            .At(0, stand with { X = 14, Lean = 12, Nod = 14, Squash = 0.03f, Eyes = Wince, Mouth = Shout }).At(0.3f, stand with { Eyes = Angry }),
    ];

    static Pose Seated => stand with { Y = -420, NearFoot = (-330, -40, -60), FarFoot = (330, -30, 60), NearArm = (-30, 0), FarArm = (30, 0) };
    static Pose Sideways => stand with { Y = 20, Lean = 0, Nod = 0, Look = -1, Turn = 84, NearFoot = (120, 0), FarFoot = (-120, 0) };

    public override float Height => 1250;

    public override SceneObject Make()
    {
        var shape = MakeShape(height: 33, hurtFrom: 10, speed: 14, walk: 7, next: nameof(PotmanOnHead), life: 54)
            .WithAttackBox(new(16, 8), new(0, 4))
            .Attacks(Special, Hop())
            .Attacks(Distance, WithShot(Blow("Kick", damage: 0, push: 0, every: 8, further: 20), PotmanShots.KickedPot)).AttacksAfter(0.7f, 1.4f)
            .Tuned<EnemyFight>(f => f.receiveDamageRatio = 1.25f);                // he takes more damage than usual, because heroes have to jump for each blow
        shape.With<HintOnBlockedHits>(h => h.hintID = Hints.SoftBelly)
            .Child("Legs", o => o.At(0, 5).OnLayer(Layers.EnemyDamageReceiver).With<RigidBody>(b => b.Kind = BodyKind.Kinematic)
                .With<BoxCollider>(b => (b.size, b.IsTrigger) = (new(13, 9), true))
            .With<RingsHollow>(r => r.boss = shape.Get<AI2DController>()));
        shape.Get<AI2DController>().graphics.With<HopsOntoHeroes>(h => (h.attack, h.crouchTime, h.length) = ("Hop", LeapWindUp - 0.04f, 760 * Scale));
        return shape;
    }

    // The hop strikes as he lands.
    static EnemyAttack Hop()
    {
        var hop = WithShot(Blow("Hop", damage: 12, push: 420, every: 3, further: 20), PotmanShots.Dust);
        (hop.stoppedByGroundOrWall, hop.goToFallingAnimIfNotGroundedAtRatio) = (false, 1);
        return hop;
    }
}
