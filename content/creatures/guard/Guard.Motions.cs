using static Brondelix.Content.Puppets.SmearShape;

namespace Brondelix.Content.Puppets;

// He does everything by the book. In his poses, Tool tilts the bottle cap that is his shield; Hat and PlantX send it flying,
// and Grip makes it smaller as it flies away.
public partial class Guard
{
    const float WindUpTime = 0.5f;

    static readonly Pose stand = new() { Y = -4, Nod = -6, NearArm = (-24, 110), FarArm = (62, 20), NearFoot = (-34, 0), FarFoot = (34, 0), Tool = 2 };
    static readonly Pose covered =
        stand with { X = -6, Y = -30, Lean = 14, Nod = 6, HeadForward = -14, HeadStretch = -0.06f, NearArm = (50, 40), FarArm = (84, 20), NearFoot = (-60, 0, -20), FarFoot = (44, 0), Tool = -8, Tail = -10, Eyes = Angry, Mouth = Teeth };
    static readonly Pose drawnBack =
        stand with { X = -44, Y = -20, Lean = -18, Twist = 2, Nod = 4, NearArm = (-110, -50), FarArm = (112, 0), PlantX = 70, NearFoot = (-70, 0), FarFoot = (30, 30, 24), Tool = -24, Tail = -20, Eyes = Angry, Mouth = Teeth, Sign = Alarm };
    static readonly Pose bashing =
        stand with { X = 36, Y = -20, Lean = 30, Twist = -2, Nod = -8, NearArm = (-70, 30), FarArm = (88, 0), NearFoot = (-50, 4, -56), FarFoot = (84, 0), Tool = 10, PlantX = 20, Tail = -20, Eyes = Angry, Mouth = Shout };
    static readonly Pose saluting =
        stand with { Y = 0, Lean = -5, Stretch = 0.07f, Nod = -14, NearArm = (128, 62), NearFoot = (-18, 0), FarFoot = (22, 0), Tail = -14, Eyes = Shut };
    static readonly Pose bowed =
        stand with { X = -20, Y = -26, Lean = 58, Nod = 26, NearArm = (-50, 20), FarArm = (150, 10), NearFoot = (-30, 0), FarFoot = (34, 0), Tool = 74, Tail = -34, Eyes = Shut };
    static readonly Pose bare =
        stand with { Y = -14, Lean = -8, Nod = 0, Look = -0.8f, NearArm = (-130, -40), FarArm = (130, 40), NearFoot = (-20, 0), FarFoot = (24, 0), Grip = 1, Mouth = Teeth };

    static readonly Gait march = new(StepLength: 96, Ground: 0.46f, Lift: 44, ToeOff: 20, HeelDown: 30),
        trot = new(StepLength: 96, Ground: 0.3f, Lift: 42, ToeOff: 40, HeelDown: 10);

    protected override Pose Stand => stand;
    protected override Pose Threat => saluting with { Eyes = Angry, Mouth = Shout };
    protected override Pose Floored =>
        stand with { Y = 14, Nod = -10, NearArm = (100, 20), FarArm = (70, 10), NearFoot = (60, 40, 20), FarFoot = (90, 50, 30), Tail = 96, Spin = -80 };
    protected override Pose Asleep => stand with { Y = -16, Lean = 16, Nod = 34, NearArm = (0, 6), FarArm = (50, 30), Tool = -8 };

    protected override Pose Flailing(float side) => base.Flailing(side) with { FarArm = (84 + 16 * side, 10), Tool = 16 + 8 * side, Hat = 0 };

    protected override Pose WithoutLostParts(Pose pose, float share) => pose with { PlantX = 420 * share, Hat = 160 * share, Tool = 500 * share, Grip = share * share };

    static Motion Stepping(Gait gait, string name, float seconds, Pose body, float arms) =>
        gait.MakeCycle(name, seconds, body, bob: 5, arms, (pose, phase) => pose with
        {
            FarArm = body.FarArm,
            Tool = body.Tool + 4 * MathF.Sin(phase * MathF.Tau),
            Tail = 16 * MathF.Sin(phase * MathF.Tau),
            Nod = body.Nod - 4 * gait.Bounce(phase - 0.1f),
            NearFoot = pose.NearFoot with { X = pose.NearFoot.X - 16 },
            FarFoot = pose.FarFoot with { X = pose.FarFoot.X + 22 },
        }).WithSnappiness(1.5f);

    static Motion March => Stepping(march, "Walk", 0.42f, stand with { Y = -10, NearArm = (-10, 20), FarArm = (76, 26) }, arms: 56);

    protected override Motion[] OwnMotions =>
    [
        Breathing("Idle", 1.6f, stand, stand with { Y = -8, Stretch = -0.03f, Nod = -2, Tail = 6, NearArm = (-28, 116) }).Blink(0.5f),
        March,
        WalkingBackwards(March, pose => pose with { NearArm = covered.NearArm, Nod = 6, Eyes = Angry }),
        Stepping(trot, "Run", 0.36f, stand with { Y = -12, Lean = 14, NearArm = (-20, 90), FarArm = (80, 26), Eyes = Angry }, arms: 44),

        // he nods off on duty, knocks his head on his bottle cap, wakes up and salutes
        new Motion("Joke", 2.9f).WithSnappiness(2).Call(1.5f, "Sound", "Guard_Bonk").Call(0.5f, "Sound", SoundOf(Kind, Cry.Snore))
            .At(0, stand)
            .At(0.2f, stand with { Eyes = Shut })
            .At(0.7f, Asleep with { Lean = 8, Nod = 18, Eyes = Shut, Mouth = Oh, Sign = Snore })
            .At(0.85f, Asleep with { Lean = 4, Nod = 6, Eyes = Shut, Sign = Snore })
            .At(1.35f, Asleep with { Eyes = Shut, Mouth = Oh, Sign = Snore })
            .At(1.48f, Asleep with { Lean = 28, Nod = 52, Tool = 8, Eyes = Wince, Mouth = Teeth })
            .At(1.62f, Flailing(0).Raised(50) with { Squash = -0.1f, Eyes = null }).At(1.78f, stand with { Y = -20, Squash = 0.1f, Mouth = Oh })
            .At(1.9f, saluting with { Eyes = null })
            .At(2.15f, saluting with { Look = 0.4f, Eyes = null })
            .At(2.3f, saluting with { Look = -1, Eyes = null })
            .At(2.6f, saluting with { Look = -1, Eyes = null })
            .At(2.9f, stand),

        // he knocks on his shield, a bottle cap, to taunt the heroes
        Voiced("Taunt", 1.1f, Cry.Jeer, 0.55f).WithSnappiness(3).Call(0.3f, "Sound", "Guard_Bonk").Call(0.54f, "Sound", "Guard_Bonk")
            .At(0, stand)
            .At(0.2f, Knocking(0))
            .At(0.3f, Knocking(1))
            .At(0.44f, Knocking(0))
            .At(0.54f, Knocking(1))
            .At(0.8f, stand with { Nod = -16, Eyes = Angry, Mouth = Grin })
            .At(1.1f, stand),

        // he rears back on one leg, with the cap held high; then he throws all his weight behind it
        Attack(WindUpTime, 1.25f).Call(0.56f, "SpawnGroundFX", "Land").Travel(0, 0, 0).Travel(WindUpTime - 0.03f, 0, 0).Travel(0.6f, 210, 0)
            .Travel(0.72f, 250, 0).Hitting(WindUpTime, new(Spray, 450, 210, 320, 500, 0, 0.2f))
            .At(0, covered with { Sign = Alarm }).At(0.18f, drawnBack)
            .At(0.42f, drawnBack with { X = -54, Lean = -24, FarFoot = (24, 48, 30), Tool = -30, Sign = null })
            .At(0.52f, bashing)
            .At(0.7f, bashing with { Lean = 36, Tool = 18, Tail = 14 })
            .At(0.9f, bashing with { X = 20, Lean = 18, PlantX = 0, Mouth = Teeth })
            .At(1.1f, stand)
            .At(1.25f, stand),

        // he bows when his master does
        Breathing("Bow", 1.2f, bowed, bowed with { Y = -34, Nod = 34 }),

        Breathing("Defend", 1, covered, covered with { Y = -34, Nod = 10, Tail = 0 }).Blink(0.7f),
        new Motion("HitDefend", 0.3f).WithSnappiness(3).Call(0, "SpawnGroundFX", "Run")
            .At(0, covered with { X = -30, Lean = 2, FarArm = (50, 70), Tool = -20, Squash = 0.08f, Tail = 20, Eyes = Wince })
            .At(0.14f, covered with { X = -24, Tool = 4, Eyes = Wince }).At(0.3f, covered),

        // his bottle cap is knocked aside, and he is dizzy
        Voiced("BreakDefend", 1, Cry.Ouch).WithSnappiness(2.6f)
            .At(0, Knocked).At(0.2f, Knocked with { X = -36, Tool = 66, Sign = Dizzy })
            .At(0.45f, Knocked with { Lean = -4, Nod = 14, Tool = 44, FarFoot = (34, 0), Mouth = Oh, Sign = Dizzy })
            .At(0.7f, Knocked with { Lean = -14, Nod = -16, FarFoot = (34, 0), Mouth = Oh }).At(1, stand with { Eyes = Angry }),

        // the cap spins away, and he stands there in his drawers
        Voiced("Disarmed", 2, Cry.Beaten).WithSnappiness(2.6f).Cycle(phase =>
        {
            float gone = MathF.Min(1, phase / 0.3f), shiver = MathF.Sin(phase * 90);
            var pose = phase < 0.12f ? Knocked : phase < 0.3f ? bare with { Nod = -36, LookUp = 1, Look = 0, Mouth = Oh } : phase < 0.88f
                ? bare with { Tail = 14 * shiver, Lean = -8 + 2 * shiver } : stand with { Eyes = Angry };
            return pose with { X = -24 * (1 - gone), Y = -12, NearFoot = stand.NearFoot, FarFoot = stand.FarFoot, PlantX = -300 * gone, Hat = 1100 * gone * (1 - 0.6f * gone), Tool = -700 * gone, Grip = MathF.Pow(gone, 4) };
        }),
    ];

    Pose Knocked =>
        Hurt with { X = -26, Y = -10, Lean = -20, Nod = -28, NearArm = (-90, -20), FarArm = (50, 0), PlantX = 50, FarFoot = (40, 26, 30), Tool = 52, Tail = 20 };

    static Pose Knocking(float hit) =>
        stand with { Lean = 10 * hit - 4, Twist = 3 * hit, NearArm = (10 + 64 * hit, 110 - 96 * hit), FarArm = (54, 30), Tool = 7 * hit, Tail = -12 * hit, Eyes = Angry, Mouth = Grin };
}
