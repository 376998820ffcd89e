using static Brondelix.Content.Puppets.SmearShape;

namespace Brondelix.Content.Puppets;

// He fences by the book, but makes every movement a little too large. In his poses, Tool turns the foil: 0 is upright, 90 straight ahead.
public partial class WaspSergeant
{
    const float SwoopWindUp = 0.8f, ThrustTime = 0.34f; // seconds

    static readonly Pose stand = new() { Lean = -4, Nod = -2, NearArm = (-40, 100), FarArm = (50, 30), NearFoot = (-14, 0), FarFoot = (30, 0), Tool = 34 };
    static readonly Pose saluting =
        stand with { Y = 20, Lean = -12, Nod = -12, FarArm = (100, 80), Tool = 0, NearFoot = (-6, 0), FarFoot = (6, 0), Open = 1, Eyes = Shut };
    static readonly Pose swooping =
        stand with { Y = 10, Lean = 50, Nod = 4, NearArm = (-80, -10), FarArm = (94, 0), Tool = 92, NearFoot = (-110, 0, -20), FarFoot = (-70, 0, -20), Tail = -30, Open = 0.6f, Eyes = Angry, Mouth = Shout };
    static readonly Pose guarding =
        stand with { Y = -90, Lean = 2, Nod = 0, NearArm = (-150, -70), FarArm = (56, 50), Tool = 80, NearFoot = (-50, 0), FarFoot = (60, 0), Eyes = Angry, Mouth = Teeth };
    static readonly Pose lunging =
        guarding with { X = 50, Y = -120, Lean = 24, Nod = -6, NearArm = (-110, -10), FarArm = (92, 0), Tool = 90, NearFoot = (-110, 0), FarFoot = (90, 0, 20), Tail = -16, Open = 1, Mouth = Shout };

    protected override float CrouchDepth => 20;
    protected override Pose Stand => stand;
    protected override Pose Threat => saluting with { Lean = -8, FarArm = (120, 40), Tool = 20, Eyes = Angry, Mouth = Shout };
    protected override Pose Floored => stand with { Y = -170, Nod = -20, NearArm = (120, 100), FarArm = (100, 10), Tool = 150, Hat = 50, Spin = -80 };

    protected override Pose WithoutLostParts(Pose pose, float share) => pose with { Hat = 70 * share, Tool = pose.Tool + 400 * share };

    protected override Motion[] OwnMotions =>
    [
        Hover("Idle", 1.5f, 10, stand).Blink(1),
        Hover("Walk", 0.8f, 8, stand with { Lean = 12, Nod = 0, NearFoot = (-40, 0), FarFoot = (-20, 0), Tail = -10 }),
        Hover("WalkBack", 0.8f, 8, stand with { Lean = -16, FarArm = (70, 10), Tool = 60, Eyes = Angry }),
        Hover("Run", 0.6f, 6, stand with { Lean = 28, Nod = 6, FarArm = (30, 20), Tool = 10, NearFoot = (-80, 0), FarFoot = (-60, 0), Tail = -30, Eyes = Angry }),

        // he twirls his moustache with the foil, and has to sneeze
        new Motion("Joke", 2.8f).WithSnappiness(2).Call(1.6f, "Sound", "Sergeant_Sneeze")
            .At(0, stand)
            .At(0.35f, stand with { Nod = 6, FarArm = (130, 110), Tool = -60, Eyes = Shut, Mouth = Grin })
            .At(0.6f, stand with { Nod = 6, FarArm = (136, 116), Tool = -72, Open = 1, Eyes = Shut, Mouth = Grin })
            .At(0.85f, stand with { Nod = 6, FarArm = (130, 110), Tool = -60, Open = 1, Eyes = Shut, Mouth = Grin })
            .At(1.1f, stand with { Lean = -12, Nod = -14, FarArm = (90, 60), Tool = 0, Eyes = Wince, Mouth = Oh })
            .At(1.45f, stand with { Lean = -22, Nod = -30, FarArm = (90, 60), Tool = 0, Eyes = Shut, Mouth = Oh })
            .At(1.6f,
                stand with { X = -30, Lean = 34, Nod = 40, NearArm = (-120, 0), FarArm = (20, 10), Tool = 110, Hat = 56, Tail = 40, Eyes = Shut, Mouth = Shout })
            .At(1.85f, stand with { Lean = 6, Hat = 56, FarArm = (20, 10), Tool = 100, Mouth = Oh })
            .At(2.15f, stand with { NearArm = (140, 60), Hat = 50, Mouth = Teeth }).At(2.35f, stand with { NearArm = (150, 60), Hat = 0, Look = -1 }).At(2.8f, stand),

        // cuts a W for "wasp" into the air
        Voiced("Taunt", 1.2f, Cry.Jeer, 0.7f).WithSnappiness(3).Call(0.2f, "Sound", "Sergeant_Swish").Call(0.45f, "Sound", "Sergeant_Swish")
            .At(0, stand)
            .At(0.16f, stand with { FarArm = (130, 10), Tool = 30 })
            .At(0.28f, stand with { FarArm = (60, 10), Tool = 110 })
            .At(0.38f, stand with { FarArm = (110, 10), Tool = 50 })
            .At(0.48f, stand with { FarArm = (60, 10), Tool = 110 })
            .At(0.6f, stand with { FarArm = (140, 10), Tool = 20 })
            .At(0.8f, saluting with { Eyes = Glad, Mouth = Grin }).At(1.2f, stand),

        Voiced("Ready", 0.8f, Cry.Arrival).WithSnappiness(2)
            .At(0, Curled with { Small = 0.25f })
            .At(0.2f, stand with { Y = 30, NearArm = (-150, -20), FarArm = (150, 20), Tool = 0, Turn = 180, Eyes = Shut })
            .At(0.42f, saluting with { Turn = 360 })
            .At(0.6f, saluting with { Turn = 360 })
            .At(0.8f, stand with { Turn = 360 }),

        Attack(0.4f, 0.9f).Hitting(0.4f, new(Streak, 330, 250, 560, 120, 0, 0.16f))
            .At(0, guarding with { Sign = Alarm })
            .At(0.34f, guarding with { X = -20 })
            .At(0.42f, lunging)
            .At(0.6f, lunging)
            .At(0.9f, stand),

        // first the salute; then he comes down in one long bow, foil first
        Voiced("EnterSwoop", SwoopWindUp, Cry.Warning).WithSnappiness(2.4f).Call(0.3f, "Sound", "Sergeant_Swish")
            .At(0, stand with { Eyes = Angry, Sign = Alarm })
            .At(0.16f, saluting with { Sign = Alarm })
            .At(0.46f, saluting with { Sign = Alarm })
            .At(0.62f, stand with { X = -40, Y = 40, Lean = -20, Nod = -6, FarArm = (40, 90), Tool = 70, Eyes = Angry, Mouth = Teeth, Sign = Alarm })
            .At(SwoopWindUp, swooping),
        new Motion("Swoop", 1.2f).WithSnappiness(2).Moving(0, 2600, 0).Moving(0.9f, 400, 0).Call(0, "Sound", SoundOf(Kind, Cry.Effort))
            .Hitting(0.24f, new(Streak, 270, 230, 640, 240, -4, 0.7f))
            .At(0, swooping).At(0.4f, swooping with { Lean = 56 }).At(0.8f, swooping with { Lean = 40 }).At(1.1f, guarding),
        new Motion("ExitSwoop", 0.1f).At(0, guarding).At(0.1f, guarding),

        // three thrusts a second, always to the same side
        new Motion("EnterLoopAttack", 0.36f).WithSnappiness(2.4f).Call(0, "Sound", SoundOf(Kind, Cry.Jeer)).At(0, guarding with { Sign = Alarm })
            .At(0.2f, guarding with { X = -20, Tool = 60, Sign = Alarm }).At(0.36f, guarding),
        new Motion("LoopAttackLoop", ThrustTime, loops: true).WithSnappiness(4).Call(0.1f, "Sound", "Sergeant_Swish")
            .Hitting(0.12f, new(Streak, 330, 190, 600, 150, 0, 0.12f))
            .At(0, guarding).At(0.07f, guarding with { X = -16 }).At(0.13f, lunging).At(0.2f, lunging).At(0.3f, guarding),
        new Motion("ExitLoopAttack", 0.9f).WithSnappiness(2).Call(0.1f, "Sound", "Sergeant_Pant")
            .At(0, guarding)
            .At(0.2f, guarding with { Lean = 24, Nod = 26, NearArm = (0, 10), FarArm = (20, 10), Tool = 130, Eyes = Shut, Mouth = Oh })
            .At(0.6f, guarding with { Lean = 18, Nod = 18, NearArm = (0, 10), FarArm = (20, 10), Tool = 130, Eyes = Shut, Mouth = Oh })
            .At(0.9f, stand),

        new Motion("GetUp", 0.36f).WithSnappiness(2.6f).At(0, Flailing(-1) with { Spin = -66 }).At(0.18f, Curled with { Spin = 14 })
            .At(0.36f, stand with { Eyes = Angry }),
    ];
}
