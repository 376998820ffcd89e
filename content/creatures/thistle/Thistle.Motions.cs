using static Brondelix.Content.Puppets.SmearShape;

namespace Brondelix.Content.Puppets;

// She makes every move for an audience. In her poses, Tail sways her hair, Open makes it bristle, and Billow wilts it.
public partial class Thistle
{
    const float WindUpTime = 0.6f, ThornInterval = 0.24f; // seconds to the first thorn, and from one to the next
    const float ElbowWindUp = 0.4f;

    static readonly Pose stand = new() { Lean = -4, Nod = -2, NearArm = (-46, 84), FarArm = (50, 50), NearFoot = (-60, 0), FarFoot = (30, 0), Cloth = Thorn };
    static readonly Pose aiming =
        stand with { X = -24, Y = -8, Lean = -22, Bend = -8, Twist = 2, Nod = -10, NearArm = (92, 4), FarArm = (262, -16), FarFoot = (40, 34), Tool = -28, Tail = 14, Open = 1, Eyes = Angry, Mouth = Teeth };
    static readonly Pose throwing =
        stand with { X = 20, Y = -6, Lean = 20, Bend = 8, Twist = -2, Nod = 6, NearArm = (-60, 30), FarArm = (84, 0), NearFoot = (-90, 30), FarFoot = (40, 0), Tool = 90, Tail = -14, Open = 0.4f, Cloth = null, Eyes = Angry, Mouth = Shout };
    static readonly Pose fleeing =
        stand with { Lean = 16, Nod = -14, NearArm = (-130, -30), FarArm = (140, 30), Tail = 24, Cloth = null, Eyes = Wince, Mouth = Shout };

    static readonly Gait mince = new(StepLength: 110, Ground: 0.5f, Lift: 34, ToeOff: 0, HeelDown: 0, ForwardShift: -24),
        bolt = new(StepLength: 130, Ground: 0.24f, Lift: 60, ToeOff: 0, HeelDown: 0, ForwardShift: -30);

    protected override float CrouchDepth => 16;
    protected override Pose Stand => stand;
    protected override Pose Threat => stand with { Lean = -10, Nod = -14, NearArm = (-120, -30), FarArm = (130, 30), Open = 1, Eyes = Angry, Mouth = Shout };
    protected override Pose Floored =>
        stand with { Y = -120, Nod = 14, NearArm = (110, 90), FarArm = (80, 10), NearFoot = (0, -90), FarFoot = (50, -80), Cloth = null, Spin = -80 };

    protected override Pose WithoutLostParts(Pose pose, float share) => pose with { Billow = 0.6f * share };

    static Motion Mince =>
        mince.MakeCycle("Walk", 0.44f, stand, bob: 7, arms: 8,
            (pose, phase) => pose with { Lean = 5 * MathF.Sin(phase * MathF.Tau), Nod = -10, Tail = 10 * mince.Bounce(phase - 0.2f) });

    protected override Motion[] OwnMotions =>
    [
        Breathing("Idle", 1.7f, stand, stand with { X = 6, Y = -5, Lean = -8, Bend = 6, Nod = 4, FarArm = (44, 62), Tool = 12, Tail = 6 }).Blink(1.1f),
        Mince,
        WalkingBackwards(Mince, pose => pose with { Lean = -12, Nod = 4, FarArm = (70, 30), Tool = 50, Eyes = Angry }),
        bolt.MakeCycle("Run", 0.33f, fleeing with { Eyes = Angry, Mouth = Teeth, NearArm = (-70, -20), FarArm = (-50, -20) }, bob: 9, arms: 20,
            (pose, phase) => pose with { Tail = 20 + 12 * bolt.Bounce(phase - 0.2f) })
            .WithSnappiness(2),

        // she pats her hair, and pricks herself
        new Motion("Joke", 2.6f).WithSnappiness(2.2f).Call(1.15f, "Sound", SoundOf(Kind, Cry.Ouch))
            .At(0, stand)
            .At(0.35f, Preening(0))
            .At(0.52f, Preening(1))
            .At(0.7f, Preening(0))
            .At(0.88f, Preening(1))
            .At(1.02f, Preening(0))
            .At(1.13f, Preening(1.5f) with { Eyes = null, Mouth = Oh })
            .At(1.26f, stand.Raised(70) with { NearArm = (-110, 0), Squash = -0.12f, Open = 1.6f, Eyes = Wince, Mouth = Shout })
            .At(1.44f, stand with { Y = -10, Squash = 0.1f, NearArm = (-50, -30, -40), Eyes = Wince, Mouth = Teeth })
            .At(1.54f, stand with { NearArm = (-70, 10, 40), Eyes = Wince, Mouth = Teeth })
            .At(1.64f, stand with { NearArm = (-50, -30, -40), Eyes = Wince, Mouth = Teeth })
            .At(1.9f, stand with { Nod = 10, NearArm = (50, 96), Look = -0.8f, Billow = 0.2f, Mouth = Oh })
            .At(2.3f, stand with { Nod = 12, NearArm = (50, 100), Look = -0.8f, Billow = 0.2f, Eyes = Angry, Mouth = Oh }).At(2.6f, stand),

        // laughs at you
        Voiced("Taunt", 1.1f, Cry.Jeer, 0.15f).WithSnappiness(2.6f).Cycle(phase => phase is < 0.1f or > 0.82f ? stand
            : stand with { Y = 4 * MathF.Sin(phase * 40), Lean = -14, Nod = -22 + 8 * MathF.Sin(phase * 40), FarArm = (86, 0), Tool = 90, Tail = 10 * MathF.Cos(phase * 40), Eyes = Glad, Mouth = Grin }),

        Volley(),

        Attack(ElbowWindUp, 1, "Elbows").Travel(0, 0, 0).Travel(ElbowWindUp - 0.02f, 0, 0).Travel(0.52f, 130, 0)
            .Hitting(ElbowWindUp, new(Spray, 270, 280, 220, 260, 0, 0.2f))
            .At(0, stand with { Cloth = null, Eyes = Angry, Sign = Alarm })
            .At(0.14f, Elbowing(-1) with { Sign = Alarm })
            .At(0.34f, Elbowing(-1.3f))
            .At(0.42f, Elbowing(1) with { Eyes = Wince, Mouth = Shout })
            .At(0.6f, Elbowing(0.8f) with { Eyes = Wince }).At(0.88f, stand).At(1, stand),

        // she flees with her skirts gathered
        Voiced("Dash", 0.5f, Cry.Effort).WithSnappiness(3).Moving(0, 1800, 0).Call(0, "SpawnGroundFX", "Jump").Call(0.4f, "SpawnGroundFX", "Land")
            .At(0, fleeing with { Y = -14, Squash = 0.14f }).At(0.1f, fleeing.Raised(50) with { Lean = 30, NearFoot = (-130, 110), FarFoot = (90, 110) })
            .At(0.3f, fleeing.Raised(40) with { Lean = 10, NearFoot = (-120, 100), FarFoot = (90, 80) })
            .At(0.4f, fleeing with { Lean = -16, Squash = 0.12f, FarFoot = (60, 0), Tail = -20 }).At(0.5f, stand),
    ];

    // She takes aim along her arm, and throws three thorns like darts.
    Motion Volley()
    {
        var volley = Attack(WindUpTime, 1.75f).At(0, stand with { FarArm = (110, 50), Open = 0.5f, Eyes = Angry, Sign = Alarm })
            .At(0.2f, aiming with { Sign = Alarm }).At(0.42f, aiming with { X = -32, Lean = -28, FarArm = (272, -16) });
        for (int i = 0; i < 3; i++)
        {
            float thrown = WindUpTime + i * ThornInterval;
            volley.At(thrown - 0.09f,
                i == 0 ? aiming with { X = -34, Lean = -30, FarArm = (276, -16) }
                    : aiming with { X = -6, Lean = -8, FarArm = (230, -24), FarFoot = (40, 0) })
                .At(thrown - 0.02f, throwing).At(thrown + 0.03f, throwing with { FarArm = (70, 0) }).Call(thrown, "SpawnProjectile", $"{i}")
                .Call(thrown - 0.04f, "Sound", "Thistle_Throw");
        }
        return volley.At(1.3f, throwing with { Lean = 8, Nod = -16, FarArm = (60, 20), NearFoot = (-50, 0), Eyes = Glad, Mouth = Grin }).At(1.56f, stand)
            .At(1.75f, stand);
    }

    static Pose Preening(float pat) =>
        stand with { Lean = -8, Nod = -12 - 4 * pat, Look = -0.6f, NearArm = (-112 - 10 * pat, -36 - 16 * pat), Tail = -8 * pat, Eyes = Shut, Mouth = Grin };

    static Pose Elbowing(float side) =>
        stand with { X = 44 * side, Y = -10, Lean = 32 * side, Twist = 3 * side, Nod = -22, NearArm = (84 * side, 140), FarArm = (-70 * side, 130), Open = 1, Cloth = null, Eyes = Angry, Mouth = Teeth };
}
