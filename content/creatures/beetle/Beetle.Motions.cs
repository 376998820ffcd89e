using static Brondelix.Content.Puppets.SmearShape;

namespace Brondelix.Content.Puppets;

// The beetle has a heavy head and short legs, so it walks as if it fell forwards.
public partial class Beetle
{
    const float WindUpTime = 0.85f;

    static readonly Pose stand = new() { Y = -6, Lean = 6, Nod = 4, NearArm = (-14, 18), FarArm = (16, 12), NearFoot = (-30, 0), FarFoot = (40, 0) };
    static readonly Pose lowered =
        stand with { X = -16, Y = -20, Lean = 34, Bend = 6, Nod = 44, LookUp = 1, NearArm = (-60, 60), FarArm = (-30, 60), FarFoot = (44, 0), Open = 0.2f, Eyes = Angry, Mouth = Teeth, Sign = Alarm };
    static readonly Pose ramming =
        stand with { X = 20, Y = 6, Lean = 52, Stretch = 0.1f, Nod = 42, NearArm = (-84, -10), FarArm = (-64, -10), Open = 1, Eyes = Wince, Mouth = Shout };
    static readonly Pose guarding =
        stand with { X = -8, Y = -18, Lean = 16, Nod = 14, NearArm = (40, 70), FarArm = (70, 20), NearFoot = (-50, 0), FarFoot = (50, 0), Eyes = Angry };
    static readonly Pose flying =
        stand with { Lean = 2, Nod = -18, LookUp = 1, NearArm = (-50, 0), FarArm = (70, 0), NearFoot = (-26, 0, -44), FarFoot = (34, 0, -44), Open = 1, Eyes = Wince, Mouth = Teeth };

    static readonly Gait walk = new(StepLength: 104, Ground: 0.46f, Lift: 26, ToeOff: 30, HeelDown: 14),
        run = new(StepLength: 104, Ground: 0.27f, Lift: 44, ToeOff: 44, HeelDown: 10, ForwardShift: -6);

    protected override Pose Stand => stand;
    protected override Pose Threat =>
        stand with { Y = -12, Lean = -4, Nod = -12, NearArm = (-70, -80), FarArm = (90, 70), NearFoot = (-44, 0), FarFoot = (52, 0), Open = 0.7f, Eyes = Angry, Mouth = Shout };
    protected override Pose Floored =>
        stand with { Y = -10, Nod = 20, NearArm = (40, 20), FarArm = (80, 10), NearFoot = (20, 20, 20), FarFoot = (70, 30, 30), Spin = -84 };
    protected override Pose Asleep =>
        stand with { X = -20, Y = -62, Lean = -8, Bend = 10, Nod = 26, NearArm = (10, 50), FarArm = (24, 20), NearFoot = (26, 0, 50), FarFoot = (84, 0, 56) };

    // hands hanging, head ahead of the feet
    static Motion Trudge => MakeWideGait(walk, "Walk", 0.4f, stand with { Y = -16, Lean = 12, NearArm = (-6, 14), FarArm = (10, 10) }, bob: 5, arms: 30);

    static Motion MakeWideGait(Gait gait, string name, float seconds, Pose body, float bob, float arms) =>
        gait.MakeCycle(name, seconds, body, bob, arms, (pose, phase) => pose with
        {
            Lean = body.Lean + 5 * MathF.Sin(phase * MathF.Tau),
            Nod = body.Nod + 6 - 6 * gait.Bounce(phase - 0.15f),
            NearFoot = pose.NearFoot with { X = pose.NearFoot.X - 22 },
            FarFoot = pose.FarFoot with { X = pose.FarFoot.X + 32 },
        }).WithSnappiness(1.8f);

    protected override Motion[] OwnMotions =>
    [
        Breathing("Idle", 1.6f, stand, stand with { Y = -11, Lean = 9, Stretch = -0.04f, Nod = 9, NearArm = (-18, 24), FarArm = (18, 18) }).Blink(1.2f),
        Trudge,
        WalkingBackwards(Trudge, pose => pose with { Lean = 0, Nod = 8, NearArm = (20, 80), FarArm = (50, 70), Eyes = Angry }),
        MakeWideGait(run, "Run", 0.36f, stand with { Y = -14, Lean = 24, Nod = 6, NearArm = (-20, 80), FarArm = (20, 80), Eyes = Angry }, bob: 8, arms: 55),

        // it tries to fly, rises a little, drops, and looks whether anybody saw
        new Motion("Joke", 2.6f).WithSnappiness(2).Call(0.4f, "Sound", "Beetle_Whirr").Call(1.5f, "SpawnGroundFX", "Land").Call(1.5f, "FootStep_Land_Lgt")
            .At(0, stand).At(0.25f, stand with { Y = -26, Lean = 14, Nod = -14, LookUp = 1, Open = 0.3f, Mouth = Teeth })
            .At(0.5f, flying with { Y = 8 }).At(0.8f, flying.Raised(34) with { NearArm = (-90, 0), FarArm = (110, 0) })
            .At(1.05f, flying.Raised(58) with { Nod = 10, LookUp = -1, Eyes = null, Mouth = Grin })
            .At(1.2f, flying.Raised(62) with { Open = 0, Look = -1, LookUp = 0, Nod = 0, Eyes = null, Mouth = Oh })
            .At(1.38f, flying.Raised(60) with { Open = 0, Look = -1, LookUp = 0, Nod = 0, Eyes = null, Mouth = Oh })
            .At(1.5f, stand with { Y = -40, Nod = 20, Squash = 0.24f, NearArm = (-80, 0), FarArm = (90, 0), Eyes = Wince, Mouth = Teeth })
            .At(1.75f, stand with { Y = -14, Look = 0.5f })
            .At(1.95f, stand with { Y = -14, Look = 0.5f })
            .At(2.08f, stand with { Look = -1, Nod = -4 })
            .At(2.35f, stand with { Look = -1, Nod = -4, Eyes = Shut })
            .At(2.6f, stand),

        // drums on its chest
        Voiced("Taunt", 1.1f, Cry.Jeer, 0.15f).WithSnappiness(3.5f).Cycle(phase => phase is < 0.12f or > 0.85f ? stand with { Eyes = Angry } : stand with
        {
            Y = -8 + 4 * MathF.Sin(phase * 56),
            Lean = -8,
            Nod = -18,
            Stretch = 0.06f,
            NearArm = (20 + 26 * MathF.Sin(phase * 28), 100 - 30 * MathF.Sin(phase * 28)),
            FarArm = (50 - 26 * MathF.Sin(phase * 28), 110 + 30 * MathF.Sin(phase * 28)),
            Open = 0.4f,
            Eyes = Angry,
            Mouth = Grin,
        }),

        // head down, one foot scrapes three times; it rams with its eyes shut, and needs a while to stop
        Ram(),

        Breathing("Defend", 1.2f, guarding, guarding with { Y = -22, Stretch = -0.03f }).Blink(0.8f),
        new Motion("BreakDefend", 0.9f).WithSnappiness(2)
            .At(0, Hurt with { X = -16, Lean = -20, Nod = -30, NearArm = (130, 10), FarArm = (170, 0), Open = 0.6f })
            .At(0.6f, Hurt with { X = -10, Y = -8, Lean = -8, Nod = -10, NearArm = (100, 30), FarArm = (150, 10), Mouth = Oh })
            .At(0.9f, stand with { Eyes = Angry }),

        .. Leap,

        // little life left: it hangs and pants
        Breathing("Spent", 0.6f, Hurt with { Y = -16, Lean = 30, Nod = 34, NearArm = (14, 4), FarArm = (26, 4), Mouth = Oh },
            Hurt with { Y = -24, Lean = 38, Stretch = -0.07f, Nod = 44, NearArm = (22, 0), FarArm = (34, 0) }),
    ];

    static readonly float[] scrapeTimes = [0.1f, 0.32f, 0.54f];

    Motion Ram()
    {
        var ram = Attack(WindUpTime, WindUpTime + 0.9f).Moving(0, 0, 0).Moving(WindUpTime, 0, 0).Moving(WindUpTime + 0.06f, 1800, 0).Moving(WindUpTime + 0.4f, 0, 0)
            .Travel(0, 0, 0).Travel(WindUpTime - 0.02f, 0, 0).Travel(WindUpTime + 0.26f, 400, 0).Travel(WindUpTime + 0.36f, 450, 0).Travel(WindUpTime + 0.48f, 465, 0)
            .Hitting(WindUpTime, new(Streak, -110, 210, 640, 360, 0, 0.34f))
            .Call(WindUpTime, "SpawnGroundFX", "Jump").Call(WindUpTime + 0.32f, "SpawnGroundFX", "Land")
            .At(0, stand with { Y = 2, Lean = -8, Nod = -16, Eyes = Angry, Sign = Alarm });
        foreach (float start in scrapeTimes)
            ram.Call(start + 0.06f, "Sound", "Foe_Scrape").Call(start + 0.14f, "SpawnGroundFX", "Run")
                .At(start + 0.04f, lowered with { NearFoot = (10, 20, 10) }).At(start + 0.08f, lowered with { NearFoot = (0, 0, -10) })
                .At(start + 0.16f, lowered with { Lean = 39, NearFoot = (-112, 30, -85) });
        return ram.At(WindUpTime - 0.05f, lowered with { X = -40, Y = -30, Squash = 0.12f, NearFoot = (-80, 0, -30), Open = 0.5f, Sign = null })
            .At(WindUpTime + 0.02f, ramming with { NearFoot = (-80, 30, -80), FarFoot = (70, 10, 10) })
            .At(WindUpTime + 0.1f, ramming with { Y = -4, NearFoot = (40, 10, 10), FarFoot = (-30, 40, -80) })
            .At(WindUpTime + 0.18f, ramming with { NearFoot = (-80, 40, -80), FarFoot = (70, 10, 10) })
            .At(WindUpTime + 0.26f, ramming with { Y = -4, NearFoot = (30, 0, 10), FarFoot = (-20, 40, -70) })
            .At(WindUpTime + 0.38f,
                stand with { X = 20, Y = 4, Lean = 46, Nod = 30, NearArm = (-170, 0), FarArm = (60, 0), NearFoot = (-70, 60, -90), FarFoot = (56, 0, -36), Open = 0.4f, Mouth = Oh })
            .At(WindUpTime + 0.5f,
                stand with { X = 16, Y = 4, Lean = 38, Nod = 20, NearArm = (-60, 0), FarArm = (150, 0), NearFoot = (-70, 40, -70), FarFoot = (56, 0, -30), Mouth = Oh })
            .At(WindUpTime + 0.62f, stand with { Y = -20, Lean = -4, Nod = 12, Squash = 0.08f, Eyes = Shut }).At(WindUpTime + 0.76f, stand).At(WindUpTime + 0.9f, stand);
    }
}
