using static Brondelix.Content.Puppets.SmearShape;

namespace Brondelix.Content.Puppets;

// Rasko strikes in straight lines, with all his weight. When `Tool` is -90, the pole's foot points forward; at -180, it points up.
public partial class Rasko
{
    static readonly Pose keen = ToolLifted with { Eyes = "eye-angry", Grip = 0, Tool = -90 };
    static readonly Pose coiled =
        keen with { X = -44, Y = -34, Lean = -12, Bend = -8, Twist = -2, Stretch = -0.08f, Nod = 6, NearArm = (-84, 70), FarArm = (70, 30), NearFoot = (44, 0, 12), FarFoot = (-76, 0) };
    static readonly Pose lunged =
        keen with { X = 44, Y = -38, Lean = 30, Bend = 4, Twist = 3.4f, Stretch = 0.1f, Nod = -6, HeadForward = -16, NearArm = (76, 4), FarArm = (-84, 20), NearFoot = (110, 0), FarFoot = (-84, 0, -56), Mouth = "mouth-5" };
    static readonly Pose squat =
        keen with { Y = -66, Lean = 32, Bend = 16, Stretch = -0.16f, Nod = 16, NearArm = (-30, 20), FarArm = (-50, 30), NearFoot = (56, 0), FarFoot = (-60, 0, -24) };
    static readonly Pose tucked =
        keen with { Lean = 30, Bend = 26, Stretch = -0.12f, Nod = 40, NearArm = (-30, 60), FarArm = (40, 90), NearFoot = (40, 100, -20), FarFoot = (10, 90, -30), Grip = -80 };
    static readonly Pose arrow =
        keen with { X = 20, Y = 0, Lean = 68, Bend = 6, Twist = 3, Stretch = 0.22f, Nod = 14, NearArm = (84, 4), FarArm = (-80, 10), NearFoot = (-124, 110, -90), FarFoot = (-140, 150, -96), Mouth = "mouth-5" };

    static readonly Pose lowProd = lunged with { Y = -52, Lean = 38, NearArm = (64, 4), Tool = -80 };
    static readonly Pose highProd = lunged with { Y = -14, Lean = 16, Nod = -18, NearArm = (82, 6), FarArm = (-60, 60), Tool = -104, FarFoot = (-70, 20, -70) };
    static readonly Pose swept =
        lunged with { X = 20, Y = -58, Lean = 22, Twist = 1, NearArm = (-70, 0), FarArm = (90, 10), Tool = 70, Turn = 360, Mouth = "mouth-2" };
    static readonly Pose kick =
        keen with { X = 20, Lean = -42, Bend = 14, Nod = -4, NearArm = (-80, 10), FarArm = (-40, 40), NearFoot = (170, 150, 74), FarFoot = (10, 70, -40), Tool = 70, Open = -0.5f, Mouth = "mouth-5" };
    static readonly Pose flipped =
        keen with { X = 16, Y = 20, Lean = -16, Bend = -12, Twist = 3, Stretch = 0.16f, Nod = -34, HeadForward = -20, NearArm = (112, 10), FarArm = (-50, 20), NearFoot = (40, 0, -50), FarFoot = (-56, 20, -70), Tool = -160, Open = 0.3f, Mouth = "mouth-2" };

    protected override Motion[] Blows =>
    [
        // two prods, a sweep all round, and a kick
        BlowMotion("Stand1", new(Streak, 340, 118, 520, 170, -8), coiled with { Tool = -84, Grip = -90 }, lowProd with { Open = 0.4f },
            lowProd with { X = 36 }, step: 50),
        BlowMotion("Stand2", new(Streak, 350, 290, 540, 170, 12), coiled with { Y = -50, Lean = 10, NearArm = (-70, 50), Tool = -104, Grip = -90 },
            highProd with { Open = 0.45f }, highProd with { X = 34, Y = -20 }, after: lowProd, step: 60),
        BlowMotion("Stand3", new(Ring, 40, 150, 1060, 380, 4), coiled with { Y = -50, NearArm = (-90, 0), Tool = 70, Look = -0.6f },
            swept with { Twist = 3, NearArm = (74, 0), FarArm = (-80, 10), Tool = -84, Open = 0.4f, Mouth = "mouth-5" }, swept, after: highProd, step: 70,
            swing: 0.11f),
        BlowMotion("Stand4", new(Spray, 420, 240, 480, 520, 8), squat with { X = -30, Tool = 10, NearFoot = (-70, 30, -60), FarFoot = (20, 0) },
            kick.Raised(36) with { X = 70, NearFoot = (230, 200, 80), Tool = 24, NearArm = (-40, 0), Open = -1.2f },
            kick.Raised(24) with { X = 60, Lean = -50, NearFoot = (200, 220, 90), Tool = 24, NearArm = (-40, 0), Open = -0.4f, Mouth = "mouth-2" },
            after: swept, step: 110, swing: 0.06f),

        // he pokes as he runs, and bumps into his own pole
        BlowMotion("Moving", new(Streak, 270, 180, 820, 260),
            keen with { Lean = 34, Twist = -1, NearArm = (-70, 70), FarArm = (60, 70), NearFoot = (70, 50, 10), FarFoot = (-90, 10, -60), Grip = -80 },
            arrow with { Lean = 54, Open = 0.5f },
            lunged with { X = 60, Lean = 46, Bend = 20, Stretch = -0.16f, HeadStretch = -0.1f, Nod = 24, NearArm = (10, 70), FarArm = (110, 10), FarFoot = (-70, 90, -90), Grip = -50, Eyes = "eye-hurt", Mouth = "mouth-4" },
            step: 440),

        // the pole goes under the foes, and over they go
        BlowMotion("Up", new(Arc, 110, 350, 600, -720, 14), squat with { Twist = 2, NearArm = (30, 10), Tool = -70 }, flipped,
            flipped with { Y = 10, Lean = -24, NearArm = (140, 10), Tool = -196, Open = 0 }, step: 30),

        // two kicks
        BlowMotion("Air1", new(Streak, 330, 210, 520, 240, 4), tucked with { Lean = 10, Nod = 14, Tool = 60 }, kick with { Open = -0.8f },
            kick with { Lean = -34, Open = -0.1f }),
        BlowMotion("Air2", new(Arc, 130, 260, 720, -620), tucked with { Lean = 34, FarFoot = (-90, 60, -70), Tool = 50 },
            kick with { NearFoot = (-10, 70, -40), FarFoot = (180, 170, 70), Open = -0.9f, Spin = -24 },
            kick with { NearFoot = (10, 90, -40), FarFoot = (150, 190, 80), Open = -0.1f, Spin = -74, Mouth = "mouth-2" }, after: kick),

        // he dives straight down, with his pole first
        .. Crush(tucked.Raised(50) with { Lean = -10, Nod = -10, NearArm = (-120, -20), FarArm = (130, 20), Tool = -30, Grip = 0 },
            keen.Raised(130) with { Lean = 34, Bend = 14, Stretch = 0.1f, Nod = 44, Twist = 3, NearArm = (20, 0), FarArm = (10, 10), NearFoot = (-90, 280, -110), FarFoot = (-110, 330, -130), Tool = 0, Open = 0.3f, Mouth = "mouth-5" },
            squat with { Y = -76, Twist = 3, HeadStretch = -0.12f, NearArm = (30, 20), FarArm = (-90, 10), Tool = 0, Grip = -70, Mouth = "mouth-4" },
            ToolLifted with { Y = 8, Lean = 4, NearArm = (0, 40), Tool = 4, Mouth = "mouth-2" },
            trail: new(Streak, 110, 250, 640, 320, -90), impact: new(Spray, 70, 190, 440, 1200, 90, 0.18f)),

        // he winds up, then flies through the foes
        WindUp(coiled,
            squat with { X = -56, NearArm = (-100, 50), FarArm = (70, 10), NearFoot = (70, 0, 16), FarFoot = (-110, 0, -30), Tool = 630, Grip = -80, Mouth = "mouth-4" })
            .Smearing(0.1f, new(Ring, -220, 190, 400, 400, 0, 0.3f)),
        Release(new(Streak, -60, 220, 1500, 640, 0, 0.34f), squat with { X = -50 }, arrow with { Open = 0.6f }, arrow with { Stretch = 0.1f, Open = 0.2f },
                coiled with { X = 0, Y = -56, Lean = -18, NearArm = (-80, 10), Tool = 60, NearFoot = (110, 0, 24), FarFoot = (-30, 0), Eyes = "eye-happy", Mouth = "mouth-2" })
            .Moving(0, 2600, 0).Moving(0.3f, 2200, 0).Moving(0.42f, 0, 0).Travel(0, 0, 0).Travel(0.03f, 0, 0).Travel(0.26f, 900, 0)
            .Travel(0.42f, 1020, 0).Call(0.3f, "SpawnGroundFX", "Land"),

        BlowMotion("SlideBlow", new(Streak, 340, 130, 560, 180, -4),
            surfing with { Lean = -14, NearArm = (-70, 60), Tool = -84, Planted = 0, Eyes = "eye-angry" }, lowProd with { Open = 0.5f }, lowProd),

        // he spins like a drill
        BlowMotion("AirHeavy", new(Ring, 250, 210, 260, 520, 0, 0.3f), tucked, arrow with { Open = 0.5f },
            arrow with { Stretch = 0.08f, Look = -1, NearArm = (66, 14), FarArm = (80, 10), NearFoot = (-140, 150, -96), FarFoot = (-124, 110, -90) })
            .Smearing(0.09f, new(Streak, 180, 210, 860, 260, 0, 0.3f)),

        // great sweeps: round, up, down, and over his head
        BlowMotion("StandHeavy", new(Ring, 40, 190, 1300, 440, 8, 0.2f), squat with { X = -40, NearArm = (-110, 10), Tool = 100, Look = -0.8f },
            swept with { NearArm = (80, 0), FarArm = (-80, 10), Tool = -90, Open = 0.8f, Mouth = "mouth-5" }, swept with { Turn = 720 }, swing: 0.11f),
        BlowMotion("UpHeavy", new(Arc, 90, 480, 760, -1000, 20, 0.2f), squat with { Y = -80, NearArm = (-60, 10), Tool = -20 },
            flipped.Raised(150) with { Open = 0.8f }, tucked.Raised(260) with { Spin = -340, Tool = -200, Mouth = "mouth-2" }, swing: 0.07f),
        BlowMotion("HeavyDown", new(Arc, 130, 300, 900, 800, 0, 0.2f),
            flipped.Raised(60) with { NearArm = (190, 20), Tool = -250, Open = 0, Mouth = "mouth-4" },
            lowProd with { Y = -70, Lean = 50, Nod = 20, Tool = -72, Open = 0.8f }, lowProd with { Y = -74, Lean = 54, Nod = 28, Tool = -76 },
            swing: 0.06f),
        BlowMotion("AirUp", new(Arc, 20, 400, 620, -800, 84), tucked with { Tool = -70 }, flipped with { NearFoot = (50, 70, -30) },
            flipped with { Lean = -30, NearArm = (190, 10), Tool = -250, NearFoot = (70, 90, -10), Open = 0 }),

        // he lifts up a basket, and little Raskos tumble out
        Voiced("PowerUp", 1.25f, 0.15f).Moving(0, 200, 0).Call(0.45f, "Start_PowerUp_FX").Smearing(0.24f, new(Star, 0, 560, 620, 620))
            .Smearing(0.45f, new(Spray, 420, 380, 520, 560, -14, 0.2f))
            .At(0, ToolLifted).At(0.15f, squat with { Eyes = "eye-closed" })
            .At(0.25f, shouldering with { Y = 10, Stretch = 0.12f })
            .At(0.38f, shouldering with { Y = -40, Lean = -14, Nod = -24, Stretch = -0.12f, HeadStretch = -0.08f, LookUp = 1 })
            .At(0.48f, pouring).At(0.6f, pouring with { Nod = 52, Y = -20 }).At(0.72f, pouring with { Nod = 74 }).At(0.84f, pouring with { Nod = 54, Y = -20 })
            .At(0.96f, pouring with { Nod = 72, Cloth = null })
            .At(1.08f, ToolLifted with { Y = 8, Lean = 0, Nod = -10, Look = -0.8f, Eyes = "eye-happy", Mouth = "mouth-2" }).At(1.25f, Stand),

        // Rasko's power throws small copies of him: this is how each copy tumbles
        QuickMotion("Tumble", 0.36f, loops: true).WithSnappiness(0).Moving(0, 600, 200)
            .Cycle(phase => tucked with { Spin = 360 * phase, Eyes = "eye-happy", Mouth = "mouth-2" }),
    ];

    static readonly Pose shouldering =
        ToolLifted with { Lean = 0, Bend = 0, Nod = 0, NearArm = (-150, -10), FarArm = (150, 10), NearFoot = (50, 0), FarFoot = (-50, 0), Cloth = "basket", Mouth = "mouth-2" };
    static readonly Pose pouring =
        shouldering with { X = 10, Y = -6, Lean = 30, Bend = 14, Nod = 70, NearArm = (-120, 0), FarArm = (130, 0), FarFoot = (-90, 40, -70), Eyes = "eye-happy" };

    // on the pole, as on a board
    static readonly Pose surfing =
        ToolLifted with { Y = -44, Lean = 6, Bend = 14, Nod = 2, NearArm = (-84, 10), FarArm = (96, 10), NearFoot = (84, 22, 6), FarFoot = (-60, 22), Tool = -90, Open = 0.5f, Cloth = "board", Mouth = "mouth-2" };

    protected override Motion[] Dodges =>
    [
        Sliding(surfing),

        // a roll
        Voiced("Dash", 0.4f).Moving(0, 900, 0).Call(0, "SpawnGroundFX", "Jump").Smearing(0.05f, new(Ring, 10, 220, 560, 500, 0, 0.25f))
            .At(0, squat)
            .At(0.05f, tucked with { Spin = 30 })
            .At(0.17f, tucked.Raised(60) with { Spin = 190, Eyes = "eye-closed" })
            .At(0.31f, tucked.Raised(-50) with { Spin = 350 })
            .At(0.4f, squat with { Y = -30, Spin = 360, Tool = -78, Grip = -80, Mouth = "mouth-2" }),

        // he shoots ahead, a streak of scarf
        QuickMotion("AirDash", 0.35f).Moving(0, 2600, 1).Smearing(0.02f, new(Streak, -260, 230, 900, 220, 0, 0.3f))
            .At(0, tucked)
            .At(0.05f, streaking with { Stretch = 0.3f })
            .At(0.26f, streaking)
            .At(0.35f, tucked with { Lean = 16, Bend = 8, Nod = 8, NearArm = (-90, 20), FarArm = (100, 20) }),
        QuickMotion("MiniDash", 0.22f).Moving(0, 1800, 1).Smearing(0.03f, new(Streak, -160, 220, 480, 160))
            .At(0, tucked).At(0.08f, streaking with { Lean = 50, NearFoot = (70, 90, 0) })
            .At(0.22f, streaking with { Lean = 24, Stretch = 0, FarArm = (110, 20), NearFoot = (50, 60, -20), FarFoot = (-80, 60, -60) }),
    ];

    static readonly Pose streaking = arrow with { Twist = 0, Stretch = 0.14f, NearArm = (-80, 10), FarArm = (96, 8), Grip = -80, Mouth = "mouth-2" };
}
