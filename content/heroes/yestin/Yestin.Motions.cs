/*
 * Sets Yestin's rest pose, her two gaits, her seat in flight and the motions for moving about,
 * being hit and ending a fight. Stand is the root: the other poses name only what differs, so an
 * edit to it shifts them all, her blows and dodges included. Each motion has a name, a length and
 * keys in rising time. One that plays once has its last key exactly at its length. One that loops
 * stops earlier, as Idle does at 2.2 of 2.8 seconds, and the time left over is for coming back to
 * the first key.
 */
namespace Brondelix.Content.Puppets;

public partial class Yestin
{
    /// <summary>
    /// A property rather than a field for a reason that matters: static poses such as aloof and
    /// drawnBack read it while the class is being set up, and C# does not fix the order of static
    /// fields between the separate declarations of a partial class. As a field, it might not be set
    /// yet when they copy it. What is not named here, such as Turn, Open, Cloth and Eyes, keeps the
    /// default of Pose, so a pose made from Stand starts with no turn unless it asks for one.
    /// </summary>
    static Pose Stand => new()
    {
        Lean = -14,
        Bend = 2,
        Nod = 6,
        NearArm = (-40, 12),
        FarArm = (62, 50),
        NearFoot = (-50, 0, -54),
        FarFoot = (44, 24, -38),
        Tool = 28,
    };

    /// <summary>
    /// Each foot is down for 0.58 of the cycle, more than half, so the steps overlap: 2 x 0.58 - 1
    /// leaves 0.16 of the cycle with both feet on the ground, about 0.14 of the walk's 0.86
    /// seconds. The callback in Moves replaces Tool in every frame with a sway between 14 and 34,
    /// starting near 29.4 at phase 0. Its middle, 24, repeats the value of the base pose, so change
    /// the two together.
    /// </summary>
    static readonly Gait walk = new(StepLength: 120, Ground: 0.58f, Lift: 40, ToeOff: 64, HeelDown: -42, ForwardShift: -36);
    /// <summary>
    /// With 0.3 on the ground for each foot, 1 - 2 x 0.3 leaves 0.4 of the cycle in the air, about
    /// a quarter of a second in a run of 0.62: hence the leaps. The callback in Moves uses this
    /// gait's Bounce for head and fan, but reads it 0.1 and 0.15 of a cycle late, so they follow
    /// the body instead of moving with it. Early in the cycle that makes the phase negative, so
    /// Bounce has to accept values below 0. The 4 and 60 repeat the base pose.
    /// </summary>
    static readonly Gait run = new(StepLength: 200, Ground: 0.3f, Lift: 96, ToeOff: 72, HeelDown: -36, ForwardShift: -24);

    /// <summary>
    /// The motions below start from Stand itself, not from Stance, so returning another pose here
    /// would leave them as they are. FlyingPose also starts from Stand but sets nearly everything
    /// again; of the values named in Stand only Bend = 2 comes through, and both feet point forward
    /// for the seat.
    /// </summary>
    protected override Pose Stance => Stand;

    // on a dandelion clock, she sits side-saddle and fans up the wind that she needs
    protected override Pose FlyingPose =>
        Stand with { Y = -232, Lean = -4, Nod = 4, NearArm = (-36, 20), FarArm = (134, 30), NearFoot = (112, -108, -32), FarFoot = (100, -92, -30), Tool = 6, Eyes = "eye-happy", Mouth = "mouth-1" };

    /// <summary>
    /// IdleWaiting, Landing and Hit end on Stand, where Idle begins, so she can go on without a
    /// jump. EndOfFight ends on Stand with Turn = 360, the same view; at 0 she would spin back.
    /// Uturn flips the figure at 0.25, so the keys at 0.24 and 0.25 mirror each other: Lean goes
    /// from -6 to 6, Tool from 40 to -40, and near and far foot trade places with x reversed, (16,
    /// 40) becoming (-16, 40). Change one and the other must follow, or she jerks at the flip. Jump
    /// waits 0.06 seconds in the crouch before the upward 1300 sets in.
    /// </summary>
    protected override Motion[] Moves =>
    [
        new Motion("Idle", 2.8f, loops: true).Moving(0, 120, 0).Blink(1.1f)
            .At(0, Stand)
            .At(0.8f, Stand with { Y = 10, Lean = -11, Nod = 2, NearArm = (-46, 20), FarArm = (68, 46), Tool = 14, FarFoot = (50, 34, -50) })
            .At(1.6f, Stand with { Y = -4, Lean = -16, Nod = 8, NearArm = (-38, 8), FarArm = (60, 54), Tool = 34, FarFoot = (40, 20, -30) })
            .At(2.2f, Stand with { Y = 7, Lean = -12, Nod = 4, NearArm = (-44, 16), FarArm = (66, 48), Tool = 18, FarFoot = (48, 30, -46) }),

        // she fans herself, bored: too warm, too early, and nobody worth looking at
        new Motion("IdleWaiting", 3).Moving(0, 120, 0).Blink(2.7f)
            .At(0, Stand)
            .At(0.4f, Stand with { Y = 6, Nod = -4, Look = -0.4f, NearArm = (-30, 30), FarArm = (76, 76), Tool = -10, Eyes = "eye-closed" })
            .At(0.7f, Stand with { Y = 4, Nod = -8, FarArm = (78, 70), Tool = 34, NearArm = (-14, 120), Eyes = "eye-closed" })
            .At(1, Stand with { Y = 6, Nod = -8, FarArm = (78, 78), Tool = -16, NearArm = (-14, 124), Eyes = "eye-closed" })
            .At(1.3f, Stand with { Y = 4, Nod = -8, FarArm = (78, 70), Tool = 34, NearArm = (-14, 120), Eyes = "eye-closed" })
            .At(1.6f, Stand with { Y = 6, Nod = -8, FarArm = (78, 78), Tool = -16, NearArm = (-14, 124), Eyes = "eye-closed" })
            .At(1.9f, Stand with { Y = 4, Nod = -8, FarArm = (78, 70), Tool = 34, NearArm = (-14, 120), Eyes = "eye-closed", Mouth = "mouth-3" })
            .At(2.3f, Stand with { Y = -4, Lean = -8, Nod = 14, Look = -1, FarArm = (60, 60), Tool = 20, NearArm = (-30, 30) })
            .At(3, Stand),

        walk.MakeCycle("Walk", 0.86f, Stand with { Y = -14, Lean = -8, Nod = 4, NearArm = (-20, 20), FarArm = (54, 56), Tool = 24 }, bob: 9, arms: 14,
            (pose, phase) => pose with { Tool = 24 + 10 * MathF.Cos(phase * MathF.Tau + 1) }),

        // she moves in great leaps, and calls it running
        run.MakeCycle("Run", 0.62f, Stand with { Y = -4, Lean = 10, Bend = -6, Nod = 4, NearArm = (-66, 24), FarArm = (76, 20), Tool = 60, Billow = 0.2f },
            bob: 22, arms: 16,
            (pose, phase) => pose with { Nod = 4 - 5 * run.Bounce(phase - 0.1f), Tool = 60 + 14 * run.Bounce(phase - 0.15f) }),

        new Motion("Uturn", 0.5f).WithSnappiness(3).Moving(0, 800, 0).Moving(0.24f, 100, 0).Moving(0.25f, 0, 0).Moving(0.5f, 500, 0).Flip(0.25f)
            .At(0, Stand with { Lean = -4, NearArm = (-20, 30), FarArm = (60, 40), NearFoot = (20, 0, -40), FarFoot = (60, 10, -30), Tool = 20 })
            .At(0.12f,
                Stand with { Y = 14, Lean = -14, Look = -0.6f, Nod = -4, NearArm = (60, 20), FarArm = (96, 20), NearFoot = (10, 0, -60), FarFoot = (44, 30, -60), Tool = 60, Billow = 0.25f, Eyes = "eye-closed" })
            .At(0.24f,
                Stand with { Y = 20, Lean = -6, Look = -1.2f, Nod = 0, NearArm = (80, 10), FarArm = (40, 20), NearFoot = (0, 0, -66), FarFoot = (16, 40, -66), Tool = 40, Billow = 0.35f, Eyes = "eye-closed" })
            .At(0.25f,
                Stand with { Y = 20, Lean = 6, Look = -1.2f, Nod = 0, NearArm = (-40, 10), FarArm = (-70, 20), NearFoot = (-16, 40, -66), FarFoot = (0, 0, -66), Tool = -40, Billow = 0.35f, Eyes = "eye-closed" })
            .At(0.5f, Stand with { Y = 4, Lean = 4, NearArm = (-60, 20), FarArm = (70, 30), NearFoot = (-50, 0, -60), FarFoot = (50, 20, -40), Tool = 50 }),

        new Motion("Jump", 0.6f).WithSnappiness(1.8f).Moving(0, 100, 0).Moving(0.06f, 100, 1300).Moving(0.6f, 100, 150)
            .At(0, Stand with { Y = -42, Lean = 8, Bend = 10, Stretch = -0.12f, Nod = 16, NearArm = (-30, 10), FarArm = (10, 40), NearFoot = (-30, 0, -30), FarFoot = (30, 0, -20), Tool = 70 })
            .At(0.1f,
                Stand with { Y = 30, Lean = -6, Stretch = 0.14f, HeadStretch = 0.06f, Nod = -14, NearArm = (-100, 10), FarArm = (120, 10), NearFoot = (-20, 0, -78), FarFoot = (10, 10, -76), Tool = 80 })
            .At(0.26f,
                Stand with { Y = 24, Lean = 0, Stretch = 0.08f, Nod = -10, NearArm = (-104, 14), FarArm = (140, 6), NearFoot = (-50, 10, -78), FarFoot = (50, 176, -64), Tool = 60, Billow = -0.1f })
            .At(0.6f,
                Stand with { Y = 14, Lean = 6, Nod = 0, NearArm = (-84, 20), FarArm = (130, 14), NearFoot = (-74, 30, -76), FarFoot = (50, 166, -60), Tool = 70, Billow = 0.2f }),

        // one beat of the fan, as if it were a wing
        new Motion("DoubleJump", 0.56f).WithSnappiness(2).Moving(0, 100, 1100).Moving(0.56f, 100, 150)
            .At(0, Stand with { Y = 10, Lean = -10, Stretch = -0.06f, Nod = -16, NearArm = (-150, 10), FarArm = (160, 10), NearFoot = (-20, 70, -60), FarFoot = (40, 110, -50), Tool = 0, Billow = 0.5f, Cloth = "wide", Eyes = "eye-closed" })
            .At(0.12f,
                Stand with { Y = 36, Lean = 2, Stretch = 0.16f, HeadStretch = 0.06f, Nod = 4, NearArm = (-24, 4), FarArm = (30, 4), NearFoot = (-14, 0, -80), FarFoot = (6, 10, -80), Tool = 150, Billow = -0.25f, Cloth = "wide", Eyes = "eye-closed" })
            .At(0.3f,
                Stand with { Y = 26, Lean = 6, Stretch = 0.06f, Nod = -4, NearArm = (-60, 10), FarArm = (80, 10), NearFoot = (-60, 20, -78), FarFoot = (36, 120, -60), Tool = 110, Billow = 0.1f, Cloth = "wide" })
            .At(0.56f,
                Stand with { Y = 14, Lean = 8, Nod = 0, NearArm = (-80, 16), FarArm = (120, 14), NearFoot = (-74, 30, -76), FarFoot = (44, 140, -60), Tool = 80, Billow = 0.15f, Cloth = "wide" }),

        new Motion("Fall", 0.8f, loops: true).Moving(0, 100, -900)
            .At(0, Stand with { Lean = -4, Stretch = 0.04f, Nod = 14, NearArm = (-120, 10), FarArm = (140, 6), NearFoot = (-40, 14, -70), FarFoot = (40, 50, -50), Tool = 30, Billow = 0.3f })
            .At(0.4f,
                Stand with { Lean = 0, Stretch = 0.05f, Nod = 18, NearArm = (-106, 16), FarArm = (126, 12), NearFoot = (-50, 26, -72), FarFoot = (34, 36, -56), Tool = 44, Billow = 0.4f }),

        new Motion("Glide", 1.8f, loops: true).Moving(0, 650, -220)
            .At(0, Stand with { Y = 16, Lean = 22, Bend = 2, Nod = 4, NearArm = (-94, -14), FarArm = (124, 22), NearFoot = (-180, 30, -76), FarFoot = (-120, 70, -80), Tool = 6, Cloth = "wide", Eyes = "eye-closed" })
            .At(0.9f,
                Stand with { Y = 26, Lean = 16, Bend = 0, Nod = -2, NearArm = (-84, -8), FarArm = (130, 16), NearFoot = (-160, 20, -80), FarFoot = (-90, 60, -78), Tool = -4, Billow = 0.12f, Cloth = "wide", Eyes = "eye-closed" }),

        new Motion("Landing", 0.5f).WithSnappiness(1.8f).Moving(0, 100, -900).Moving(0.04f, 100, 0)
            .At(0, Stand with { Y = -10, Lean = -6, Nod = 12, NearArm = (-110, 10), FarArm = (120, 10), NearFoot = (-36, 0, -60), FarFoot = (40, 0, -50), Tool = 40, Billow = 0.3f })
            .At(0.07f,
                Stand with { Y = -74, Lean = 12, Bend = 12, Stretch = -0.15f, HeadStretch = -0.07f, Nod = 22, NearArm = (-80, 10), FarArm = (100, 10), NearFoot = (-40, 0, -40), FarFoot = (44, 0, -24), Tool = 60, Billow = 0.45f, Eyes = "eye-closed" })
            .At(0.26f, Stand with { Y = 12, Lean = -14, Stretch = 0.04f, Nod = 0, NearArm = (-50, 14), FarArm = (76, 40), Tool = 10, FarFoot = (44, 10, -40) })
            .At(0.5f, Stand),

        new Motion("StickOnWall", 1.2f, loops: true).Mirrored().Moving(0, 0, -250)
            .At(0, Stand with { X = -6, Lean = -26, Bend = -4, Nod = -12, Look = -0.9f, NearArm = (96, 8, 30), FarArm = (150, 20), NearFoot = (50, 60, 10), FarFoot = (50, 140, 30), Tool = -30 })
            .At(0.6f,
                Stand with { X = -10, Y = -8, Lean = -30, Bend = -4, Nod = -8, Look = -0.9f, NearArm = (100, 8, 30), FarArm = (156, 20), NearFoot = (50, 60, 10), FarFoot = (50, 140, 30), Tool = -44 }),

        new Motion("Hit", 0.5f).WithSnappiness(2).Moving(0, -700, 200).Moving(0.4f, 0, 0)
            .At(0, Stand with { X = -10, Lean = -28, Bend = -14, Stretch = -0.06f, Nod = -34, NearArm = (60, 10), FarArm = (120, 10), NearFoot = (-30, 0, -30), FarFoot = (60, 50, -20), Tool = 100, Eyes = "eye-hurt", Mouth = "mouth-3" })
            .At(0.1f,
                Stand with { X = -24, Y = -10, Lean = -38, Bend = -16, Stretch = 0.06f, Nod = -44, NearArm = (100, 4), FarArm = (150, 4), NearFoot = (-40, 0, -30), FarFoot = (70, 80, -10), Tool = 150, Eyes = "eye-hurt", Mouth = "mouth-5" })
            .At(0.32f,
                Stand with { X = -6, Y = -20, Lean = 4, Bend = 10, Nod = 20, NearArm = (-20, 20), FarArm = (60, 60), NearFoot = (-40, 0, -40), FarFoot = (36, 0, -30), Tool = 40, Eyes = "eye-hurt", Mouth = "mouth-4" })
            .At(0.5f, Stand),

        // after a fight: she turns once around, for those in the back rows, and bows to all
        new Motion("EndOfFight", 1.8f).WithSnappiness(1.4f)
            .At(0, Stand)
            .At(0.18f, Stand with { Y = -16, Lean = 4, Nod = 8, NearArm = (-10, 40), FarArm = (20, 60), Tool = 60, Eyes = "eye-closed" })
            .At(0.36f,
                Stand with { Y = 26, Lean = 0, Stretch = 0.06f, Nod = -10, NearArm = (-130, 10), FarArm = (140, 10), Tool = 20, Billow = 0.4f, Eyes = "eye-closed", Mouth = "mouth-2" })
            .At(0.86f,
                Stand with { Y = 22, Lean = 0, Stretch = 0.04f, Nod = -8, NearArm = (-130, 10), FarArm = (140, 10), Tool = 20, Turn = 360, Billow = 0.5f, Eyes = "eye-closed", Mouth = "mouth-2" })
            .At(1.12f,
                Stand with { Y = -26, Lean = 34, Bend = 22, Nod = 26, NearArm = (-110, 10), FarArm = (70, 20), Tool = 80, Turn = 360, NearFoot = (-70, 0, -20), FarFoot = (50, 0, -10), Eyes = "eye-closed", Mouth = "mouth-2" })
            .At(1.45f,
                Stand with { Y = -24, Lean = 32, Bend = 22, Nod = 22, NearArm = (-114, 10), FarArm = (74, 20), Tool = 76, Turn = 360, NearFoot = (-70, 0, -20), FarFoot = (50, 0, -10), Eyes = "eye-closed", Mouth = "mouth-2" })
            .At(1.8f, Stand with { Turn = 360 }),
    ];
}
