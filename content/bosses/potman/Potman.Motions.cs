using static Brondelix.Content.Puppets.SmearShape;

namespace Brondelix.Content.Puppets;

// The Potman's motions. He is made of pots that ring. Somebody small lives inside him, and ducks before each blow.
public partial class Potman
{
    const float Up = 0.9f, PourWindUp = 0.7f, SwingWindUp = 0.7f; // seconds of warning: before his fist comes down; before he pours; before he swings his fist
    const float TurnTime = 0.6f;

    static readonly Pose stand = new() { Lean = 7, Nod = -4, NearArm = (-65, -22, 65), FarArm = (61, -35, -50) };
    static readonly Pose raised = stand with { X = -30, Lean = -12, Nod = 6, NearArm = (176, 34), FarArm = (96, 0, -70), Open = 1, Eyes = Angry, Mouth = Shout };
    static readonly Pose stamped =
        stand with { X = 30, Y = -14, Lean = 15, Nod = 20, NearArm = (76, 92, -76), FarArm = (120, 0, -40), PlantX = 380, Planted = 30, Eyes = Angry, Mouth = Teeth };
    static readonly Pose tipping = stand with { Lean = 0, Nod = 4, FarArm = (96, 20, 10), Eyes = Angry, Mouth = Oh };
    static readonly Pose pouring = stand with { X = 20, Lean = 12, Nod = 16, FarArm = (92, 60, -80), PlantX = 760, Planted = 10, Eyes = Angry, Mouth = Grin };
    static readonly Pose woundUp =
        stand with { X = -50, Lean = -20, Nod = -18, NearArm = (-96, 40, 20), FarArm = (40, -20, -40), Open = 1, Eyes = Angry, Mouth = Teeth };
    static readonly Pose swung = stand with { X = 40, Lean = 18, Nod = 12, NearArm = (72, 130, 20), FarArm = (130, -20, -40), Eyes = Angry, Mouth = Shout };
    static readonly Pose bellyOut =
        stand with { X = 46, Y = -10, Lean = -16, Nod = -26, NearArm = (-150, -30, 60), FarArm = (-100, -60, 60), Open = 1, Eyes = Shut, Mouth = Teeth };

    protected override float CrouchDepth => 60;
    protected override Pose Stand => stand;
    protected override Pose Threat => raised;
    protected override Pose Floored => stand with { Spin = -87 };
    protected override Pose Flailing(float side) =>
        Hurt with { NearArm = (170 + 20 * side, 20), FarArm = (150 - 20 * side, 10), NearFoot = (-20, 60 + 30 * side), FarFoot = (20, 60 - 30 * side) };

    static Motion Walk => Waddle("Walk", 1.1f, 170, stand);

    protected override Motion[] OwnMotions =>
    [
        Breathing("Idle", 2.8f, stand, stand with { Y = -8, Lean = 5, Nod = 1, FarArm = (55, -35, -46) }).Blink(1.6f),
        Walk,
        WalkingBackwards(Walk, pose => pose with { Eyes = Angry }),
        Waddle("Run", 0.8f, 200, stand with { Lean = 11, Eyes = Angry }),

        // he looks round for a draught, and the eyes inside his belly look the other way
        new Motion("Joke", 3.6f).WithSnappiness(1.6f)
            .At(0, stand).At(0.6f, stand with { Lean = 2, Nod = -12, Look = -1, Mouth = Oh })
            .At(1.3f, stand with { Lean = 2, Nod = -12, Look = -1, Mouth = Oh })
            .At(1.7f, stand with { Lean = 10, Look = 1 })
            .At(2.3f, stand with { Lean = 10, Look = 1 })
            .At(2.7f, stand with { Open = 1, Eyes = Shut })
            .At(3.2f, stand with { Eyes = Glad })
            .At(3.6f, stand),

        // he knocks on his own belly, and the eyes inside it hide
        Voiced("Taunt", 1.6f, Cry.Jeer, 0.2f).WithSnappiness(2).Call(0.55f, "Sound", "Potman_Ring").Call(0.95f, "Sound", "Potman_Ring")
            .At(0, stand).At(0.35f, stand with { NearArm = (-120, -20, 90), Eyes = Angry })
            .At(0.55f, stand with { NearArm = (10, -50, 60), Open = 1, Eyes = Angry, Mouth = Grin })
            .At(0.75f, stand with { NearArm = (-60, -20, 90), Open = 1, Eyes = Angry, Mouth = Grin })
            .At(0.95f, stand with { NearArm = (10, -50, 60), Open = 1, Eyes = Angry, Mouth = Grin }).At(1.6f, stand),

        new Motion("Turn", TurnTime).WithSnappiness(3).Flip(0.3f).Call(0.3f, "Sound", "Potman_Step")
            .At(0, stand).At(0.299f, Sideways).At(0.3f, Sideways).At(TurnTime, stand),

        // he raises his fist and strikes the ground: dust runs off to the left and to the right
        Attack(Up, 2.2f, "Elbows").Hitting(Up, new(Streak, 380, 300, 460, 420, -90, 0.2f)).Call(Up + 0.05f, "SpawnProjectiles")
            .Call(Up + 0.04f, "Sound", "Potman_Bell").Call(Up + 0.04f, "SpawnGroundFX", "Land")
            .At(0, stand with { Eyes = Angry, Sign = Alarm })
            .At(0.4f, raised with { Sign = Alarm })
            .At(Up - 0.08f, raised with { X = -50, Lean = -17, NearArm = (182, 46) })
            .At(Up + 0.03f, stamped with { Squash = 0.05f })
            .At(1.5f, stamped).At(1.8f, stand with { NearArm = (40, 60, -20), Eyes = Angry }).At(2.2f, stand),

        // the jug gurgles, and tips
        Attack(PourWindUp, 1.8f).Call(0.1f, "Sound", "Potman_Gurgle").Call(PourWindUp + 0.16f, "SpawnProjectiles").Call(PourWindUp + 0.1f, "Sound", "Potman_Pour")
            .At(0, tipping with { Sign = Alarm })
            .At(0.15f, tipping with { FarArm = (96, 20, 30), Sign = Alarm })
            .At(0.3f, tipping with { FarArm = (99, 24, -10), Sign = Alarm })
            .At(0.45f, tipping with { FarArm = (96, 20, 30), Sign = Alarm })
            .At(PourWindUp, tipping with { FarArm = (110, 30, 30) })
            .At(PourWindUp + 0.14f, pouring).At(1.35f, pouring).At(1.8f, stand),

        // leans back, and swings his fist round
        Attack(SwingWindUp, 1.7f, "Lunge").Hitting(SwingWindUp, new(Streak, 360, 230, 900, 420, 0, 0.22f)).Call(SwingWindUp + 0.02f, "Sound", "Potman_Swing")
            .At(0, stand with { Eyes = Angry, Sign = Alarm })
            .At(0.4f, woundUp with { Sign = Alarm })
            .At(SwingWindUp - 0.06f, woundUp with { X = -70, Lean = -25 })
            .At(SwingWindUp + 0.08f, swung)
            .At(1.1f, swung with { NearArm = (96, 90, 30) })
            .At(1.7f, stand),

        // he waves with his whole arm
        new Motion("Wave", 1.6f, loops: true).WithSnappiness(2)
            .Cycle(phase =>
                stand with { Lean = 4 * MathF.Sin(phase * MathF.Tau), NearArm = (160 + 24 * MathF.Sin(2 * phase * MathF.Tau), 20), Look = -0.4f, Eyes = Glad, Mouth = Grin }),

        new Motion("Defend", 1, loops: true).WithSnappiness(2).Cycle(phase => bellyOut with { Lean = -16 + 2 * MathF.Sin(phase * MathF.Tau), Look = 0.4f }),
        new Motion("HitDefend", 0.34f).WithSnappiness(3).Call(0, "Sound", "Potman_Ring").At(0, bellyOut with { X = 20, Squash = 0.05f, Mouth = Grin })
            .At(0.12f, bellyOut with { X = 60, Squash = -0.03f, Mouth = Grin }).At(0.34f, bellyOut),
        new Motion("LightHit", 0.3f).WithSnappiness(2.4f).Call(0, "Sound", "Potman_Chink")
            .At(0, stand with { X = 14, Lean = 12, Nod = 14, Squash = 0.03f, Eyes = Wince, Mouth = Shout }).At(0.3f, stand with { Eyes = Angry }),
    ];

    static Pose Sideways => stand with { Y = 20, Lean = 0, Nod = 0, Look = -1, Turn = 84, NearArm = (-20, -30, 20), FarArm = (20, -30, -20) };
}
