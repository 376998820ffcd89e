namespace Brondelix.Content.Puppets;

public partial class Rasko
{
    static Pose Stand => new()
    {
        Lean = 14,
        Bend = 12,
        Nod = 5,
        NearArm = (-58, 28),
        FarArm = (22, 72),
        NearFoot = (34, 0),
        FarFoot = (-78, 0, -38),
        Tool = 38,
        Planted = 1,
        PlantX = -200,
    };

    // while the pole isn't on the ground, it lies back along his arm
    static Pose ToolLifted => Stand with { Planted = 0, Tool = -78, Grip = -80 };

    static readonly Gait walk = new(StepLength: 130, Ground: 0.56f, Lift: 34, ToeOff: 48, HeelDown: 18, ForwardShift: -6);
    static readonly Gait run = new(StepLength: 200, Ground: 0.34f, Lift: 84, ToeOff: 75, HeelDown: 14, ForwardShift: -4);

    protected override Pose Stance => ToolLifted;

    // surfs on the dandelion clock, one foot ahead
    protected override Pose FlyingPose =>
        ToolLifted with { X = -6, Y = -60, Lean = 20, Nod = -4, NearArm = (-96, 30), FarArm = (92, 20), NearFoot = (-66, 0, -16), FarFoot = (76, 0), Tool = -64, Mouth = "mouth-2" };

    protected override Motion[] Moves =>
    [
        new Motion("Idle", 2.4f, loops: true).Moving(0, 300, 0).Blink(0.5f, 1.9f)
            .At(0, Stand)
            .At(0.6f, Stand with { Y = -9, Lean = 17, Stretch = -0.03f, Nod = 9, FarArm = (14, 84) })
            .At(1.2f, Stand)
            .At(1.8f, Stand with { Y = -9, Lean = 17, Stretch = -0.03f, Nod = 7, FarArm = (18, 90), LookUp = 0.3f }),

        // the pole goes round in his hand, twice, and he is pleased with himself
        new Motion("IdleWaiting", 2.3f).Moving(0, 300, 0)
            .At(0, Stand)
            .At(0.2f, Stand with { Y = -16, Lean = 20, Planted = 0.4f, Tool = 20, NearArm = (-50, 50) })
            .At(0.45f,
                ToolLifted with { Y = 6, Lean = 6, Bend = 2, Nod = -4, Planted = 0, NearArm = (40, 66), FarArm = (-20, 40), Tool = 100, Eyes = "eye-happy", Mouth = "mouth-2" })
            .At(1.25f,
                ToolLifted with { Y = 2, Lean = 8, Bend = 4, Nod = -2, Planted = 0, NearArm = (46, 60), FarArm = (-24, 50), Tool = 690, Eyes = "eye-happy", Mouth = "mouth-2" })
            .At(1.42f, ToolLifted with { Y = -6, Lean = 14, Bend = 10, Nod = 6, NearArm = (-30, 30), FarArm = (10, 70), Tool = 740, Mouth = "mouth-2" })
            .At(1.65f, Stand with { Y = -14, Lean = 20, Bend = 14, Nod = 12, Tool = 758, FarArm = (30, 90), Mouth = "mouth-2" })
            .At(1.9f, Stand with { Y = 4, Lean = 12, Nod = 0, Tool = 758, Look = -0.6f, FarArm = (30, 110), Mouth = "mouth-2" })
            .At(2.3f, Stand with { Tool = 758 }),

        walk.MakeCycle("Walk", 0.62f, ToolLifted with { Y = -5, Lean = 12, Bend = 10, Nod = 5, NearArm = (-12, 34), FarArm = (6, 40), Tool = -60 }, bob: 8, arms: 32,
            (pose, phase) => pose with { Tool = -60 + 8 * MathF.Cos(phase * MathF.Tau) }),

        run.MakeCycle("Run", 0.45f, ToolLifted with { Y = 2, Lean = 24, Bend = 14, NearArm = (-14, 60), FarArm = (10, 80), Mouth = "mouth-2" }, bob: 15, arms: 56,
            (pose, phase) => pose with { Nod = 8 - 4 * run.Bounce(phase - 0.08f), Tool = -80 + 10 * MathF.Cos(phase * MathF.Tau) }),

        // heels in the ground, then off the other way before he has stopped
        new Motion("Uturn", 0.38f).Moving(0, 900, 0).Moving(0.16f, 200, 0).Moving(0.18f, 0, 0).Moving(0.38f, 700, 0).Flip(0.18f).WithSnappiness(2.5f)
            .At(0, ToolLifted with { Lean = -6, Bend = 2, Y = -26, NearArm = (0, 50), FarArm = (70, 40), NearFoot = (76, 0, 20), FarFoot = (10, 0, 4) })
            .At(0.08f,
                ToolLifted with { Lean = -22, Bend = -6, Nod = -2, Y = -44, Stretch = -0.08f, Look = -0.5f, NearArm = (50, 30), FarArm = (80, 20), NearFoot = (88, 0, 22), FarFoot = (36, 0, 10), Mouth = "mouth-4" })
            .At(0.17f,
                ToolLifted with { Lean = -28, Bend = -10, Nod = -10, Y = -46, Stretch = -0.08f, Look = -1, NearArm = (60, 20), FarArm = (60, 30), NearFoot = (84, 0, 10), FarFoot = (30, 0, 0), Mouth = "mouth-4" })
            .At(0.18f,
                ToolLifted with { Lean = 28, Bend = 10, Nod = 10, Y = -46, Stretch = -0.08f, Look = -1, NearArm = (-50, 40), FarArm = (-30, 40), NearFoot = (-30, 0, 0), FarFoot = (-84, 0, -10), Mouth = "mouth-4" })
            .At(0.38f,
                ToolLifted with { Lean = 30, Bend = 14, Y = -8, Nod = 6, NearArm = (-60, 60), FarArm = (60, 80), NearFoot = (40, 20, 0), FarFoot = (-96, 0, -50), Mouth = "mouth-2" }),

        new Motion("Jump", 0.48f).WithSnappiness(1.5f).Moving(0, 200, 0).Moving(0.06f, 200, 1500).Moving(0.48f, 200, 200)
            .At(0, ToolLifted with { Y = -46, Lean = 30, Bend = 18, Stretch = -0.16f, Nod = 14, NearArm = (-70, 20), FarArm = (-60, 20), NearFoot = (30, 0), FarFoot = (-50, 0, -20), Tool = -60 })
            .At(0.09f,
                ToolLifted with { Y = 24, Lean = 6, Bend = 2, Stretch = 0.17f, HeadStretch = 0.08f, Nod = -12, NearArm = (-40, 20), FarArm = (118, 16), NearFoot = (4, 4, -64), FarFoot = (-40, 8, -74), Mouth = "mouth-2" })
            .At(0.2f,
                ToolLifted with { Y = 10, Lean = 10, Bend = 6, Stretch = 0.1f, Nod = -8, NearArm = (-62, 30), FarArm = (122, 20), NearFoot = (54, 84, -8), FarFoot = (-76, 22, -76), Mouth = "mouth-2" })
            .At(0.48f,
                ToolLifted with { Lean = 20, Bend = 10, Nod = 4, NearArm = (-70, 40), FarArm = (90, 40), NearFoot = (44, 84, -10), FarFoot = (-60, 60, -60), Mouth = "mouth-2" }),

        // a somersault, rolled up around the pole
        new Motion("DoubleJump", 0.5f).Moving(0, 200, 1300).Moving(0.5f, 200, 200)
            .At(0, ToolLifted with { Lean = 24, Bend = 16, Stretch = -0.1f, Nod = 20, Spin = 10, NearArm = (-20, 60), FarArm = (40, 80), NearFoot = (40, 70, -20), FarFoot = (-10, 60, -30) })
            .At(0.1f,
                ToolLifted with { Lean = 34, Bend = 34, Stretch = -0.12f, Nod = 70, Spin = 90, NearArm = (20, 90), FarArm = (40, 100), NearFoot = (52, 100, -20), FarFoot = (20, 96, -30), Eyes = "eye-happy", Mouth = "mouth-2" })
            .At(0.32f,
                ToolLifted with { Lean = 34, Bend = 34, Stretch = -0.12f, Nod = 70, Spin = 340, NearArm = (20, 90), FarArm = (40, 100), NearFoot = (52, 100, -20), FarFoot = (20, 96, -30), Eyes = "eye-happy", Mouth = "mouth-2" })
            .At(0.42f,
                ToolLifted with { Lean = 8, Bend = 4, Stretch = 0.1f, Nod = -6, Spin = 364, NearArm = (-80, 20), FarArm = (110, 20), NearFoot = (50, 50, -30), FarFoot = (-70, 20, -70), Mouth = "mouth-2" })
            .At(0.5f,
                ToolLifted with { Lean = 16, Bend = 8, Nod = 2, Spin = 360, NearArm = (-74, 30), FarArm = (100, 30), NearFoot = (44, 70, -20), FarFoot = (-60, 40, -60), Mouth = "mouth-2" }),

        new Motion("Fall", 0.4f, loops: true).Moving(0, 200, -1500)
            .At(0, ToolLifted with { Lean = 8, Bend = 6, Stretch = 0.06f, Nod = 16, NearArm = (-110, 20), FarArm = (120, 20), NearFoot = (40, 34, -30), FarFoot = (-50, 56, -40), Tool = -60, Mouth = "mouth-3" })
            .At(0.2f,
                ToolLifted with { Lean = 10, Bend = 8, Stretch = 0.08f, Nod = 18, NearArm = (-96, 30), FarArm = (104, 30), NearFoot = (30, 50, -40), FarFoot = (-40, 34, -50), Tool = -70, Mouth = "mouth-3" }),

        // he hangs from his scarf
        new Motion("Glide", 1, loops: true).Moving(0, 700, -300)
            .At(0, ToolLifted with { Lean = 8, Bend = 4, Nod = 2, Cloth = "sail", NearArm = (214, -10), FarArm = (146, 10), NearFoot = (0, 30, -50), FarFoot = (-56, 44, -60), Mouth = "mouth-2", NearHand = "hand-grip", FarHand = "hand-grip" })
            .At(0.5f,
                ToolLifted with { Lean = 18, Bend = 8, Y = -8, Nod = 8, Cloth = "sail", NearArm = (210, -6), FarArm = (150, 6), NearFoot = (-30, 36, -60), FarFoot = (-90, 60, -70), Mouth = "mouth-2", NearHand = "hand-grip", FarHand = "hand-grip" }),

        new Motion("Landing", 0.36f).WithSnappiness(1.8f).Moving(0, 200, -1400).Moving(0.03f, 200, 0)
            .At(0, ToolLifted with { Y = -30, Lean = 22, Stretch = -0.06f, Nod = 16, NearArm = (-90, 30), FarArm = (90, 40), NearFoot = (40, 0), FarFoot = (-56, 0, -16) })
            .At(0.05f,
                ToolLifted with { Y = -72, Lean = 34, Bend = 20, Stretch = -0.2f, HeadStretch = -0.1f, Nod = 26, NearArm = (-80, 10), FarArm = (40, 60), NearFoot = (44, 0), FarFoot = (-60, 0, -24), Eyes = "eye-closed" })
            .At(0.17f,
                ToolLifted with { Y = 8, Lean = 12, Bend = 8, Stretch = 0.05f, Nod = -2, NearArm = (-50, 40), FarArm = (34, 70), NearFoot = (40, 0), FarFoot = (-70, 0, -36) })
            .At(0.36f, ToolLifted with { NearFoot = (36, 0) }),

        new Motion("StickOnWall", 0.8f, loops: true).Mirrored().Moving(0, 0, -400)
            .At(0, ToolLifted with { X = -22, Lean = -6, Bend = 10, Nod = -6, Look = -0.9f, NearArm = (-56, 30), FarArm = (118, 14, 20), NearFoot = (46, 36, 62), FarFoot = (44, 108, 74), Tool = -64, Mouth = "mouth-2" })
            .At(0.4f,
                ToolLifted with { X = -26, Y = -8, Lean = -8, Bend = 12, Nod = -4, Look = -0.9f, NearArm = (-50, 36), FarArm = (122, 16, 20), NearFoot = (46, 36, 62), FarFoot = (44, 108, 74), Tool = -58, Mouth = "mouth-2" }),

        new Motion("Hit", 0.4f).WithSnappiness(1.8f).Moving(0, -900, 200).Moving(0.3f, 0, 0)
            .At(0, ToolLifted with { X = -14, Lean = -20, Bend = -16, Stretch = -0.08f, Nod = -26, NearArm = (70, 30), FarArm = (96, 20), NearFoot = (50, 16, 20), FarFoot = (-40, 0, 0), Tool = -20, Eyes = "eye-hurt", Mouth = "mouth-4" })
            .At(0.08f,
                ToolLifted with { X = -30, Y = -14, Lean = -34, Bend = -20, Stretch = 0.06f, Nod = -36, NearArm = (96, 20), FarArm = (120, 10), NearFoot = (66, 40, 30), FarFoot = (-44, 0, 0), Tool = 10, Eyes = "eye-hurt", Mouth = "mouth-5" })
            .At(0.24f,
                ToolLifted with { X = -10, Y = -26, Lean = 16, Bend = 14, Stretch = -0.06f, Nod = 18, NearArm = (-30, 50), FarArm = (40, 60), NearFoot = (40, 0), FarFoot = (-70, 0, -30), Eyes = "eye-hurt", Mouth = "mouth-4" })
            .At(0.4f, ToolLifted),

        // after a fight: the pole turns over his head like a wheel, comes down, and he shakes a fist at the sky
        new Motion("EndOfFight", 1.6f).WithSnappiness(1.5f).Call(1.12f, "FootStep_Land_Lgt")
            .At(0, Stand)
            .At(0.16f, ToolLifted with { Y = -28, Lean = 20, Bend = 12, Nod = 10, NearArm = (-40, 50), FarArm = (20, 70), Tool = 20 })
            .At(0.36f,
                ToolLifted with { Y = 10, Lean = -4, Bend = -4, Stretch = 0.1f, Nod = -12, NearArm = (172, 4), FarArm = (-50, 60), Tool = 90, Grip = 0, Eyes = "eye-happy", Mouth = "mouth-2" })
            .At(0.94f,
                ToolLifted with { Y = 6, Lean = -2, Bend = -4, Stretch = 0.06f, Nod = -10, NearArm = (168, 8), FarArm = (-40, 60), Tool = 740, Grip = 0, Eyes = "eye-happy", Mouth = "mouth-2" })
            .At(1.12f, Stand with { Y = -26, Lean = 20, Bend = 14, Nod = 12, Tool = 758, FarArm = (60, 90), Eyes = "eye-happy", Mouth = "mouth-2" })
            .At(1.26f,
                Stand with { Y = 6, Lean = 4, Stretch = 0.06f, Nod = -14, Tool = 758, FarArm = (160, 14), FarHand = "hand-fist", Eyes = "eye-happy", Mouth = "mouth-2" })
            .At(1.6f, Stand with { Tool = 758 }),
    ];
}
