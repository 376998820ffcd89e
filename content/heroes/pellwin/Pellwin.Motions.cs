/*
 * Describes the hero's movements as poses set at moments in seconds, from which Motion makes the
 * animation. Each pose starts from Stand, directly or through ToolLifted, so a number altered in
 * Stand shows up wherever a later pose does not set its own. Walking and running come from a Gait
 * instead: MakeCycle takes a base pose and a function that adjusts the pose for a given phase of
 * the cycle. Moves builds its motions afresh whenever it is read, while the two gaits are shared
 * static values.
 */
namespace Brondelix.Content.Puppets;

public partial class Pellwin
{
    /// <summary>
    /// The resting pose, with the staff on the ground. Planted and PlantX belong together: PlantX
    /// says where the foot of the staff stands, and ToolLifted clears Planted but keeps the 142.
    /// That is why Landing can set only Planted = 1 at 0.3 seconds and still put the staff at 142,
    /// whereas its pose at 0.08 and the first pose of Jump name 150 themselves.
    /// </summary>
    static Pose Stand => new()
    {
        Y = -3,
        Lean = -2,
        Nod = 4,
        NearArm = (-14, 94),
        FarArm = (48, 46),
        NearFoot = (-16, 0),
        FarFoot = (26, 0),
        Tool = 0,
        Planted = 1,
        PlantX = 142,
    };

    // while he carries the staff, he holds it nearly upright in front of him
    static Pose ToolLifted => Stand with { Planted = 0, Tool = 12, Cloth = "behind", NearArm = (-10, 40), FarArm = (50, 60) };

    /// <summary>
    /// Ground is the share of the cycle that a foot stays down. At 0.6 it is above one half, so two
    /// feet moving half a cycle apart are down together for a tenth of the cycle at each change of
    /// step. Stroll repeats the 150 and the 0.6 for the staff, so change them in both places.
    /// </summary>
    static readonly Gait walk = new(StepLength: 150, Ground: 0.6f, Lift: 26, ToeOff: 40, HeelDown: 18, ForwardShift: 4);
    /// <summary>
    /// With Ground at 0.38, two feet moving half a cycle apart leave gaps with neither foot down,
    /// 0.12 of the cycle each, which makes this a run and not a fast walk.
    /// </summary>
    static readonly Gait run = new(StepLength: 250, Ground: 0.38f, Lift: 70, ToeOff: 60, HeelDown: 18, ForwardShift: 8);

    /// <summary>
    /// The stance has the staff off the ground, and Hit ends in this same pose. Idle differs: it
    /// rests in Stand, with the staff planted.
    /// </summary>
    protected override Pose Stance => ToolLifted;

    // on a dandelion clock, he sits upright as on a bench, and steers with his staff
    protected override Pose FlyingPose =>
        ToolLifted with { Y = -212, Lean = 4, Nod = 4, NearArm = (-14, 70), FarArm = (56, 50), NearFoot = (84, -140, 6), FarFoot = (94, -126), Tool = -10 };

    /// <summary>
    /// Loops that list two poses put the second at half their length, as Idle does with 1.8 of 3.6
    /// seconds, so the way back takes as long as the way there. In Uturn the poses at 0.25 and 0.26
    /// belong to Flip(0.26f): Lean goes from -8 to 8 and Tool from -40 to 40 just as the figure is
    /// mirrored, so these three must move together. In DoubleJump the Tool angle runs 60, 450, 368
    /// to carry the staff through a full turn; 368 looks like 8, but writing 90 and 8 would lose
    /// the spin.
    /// </summary>
    protected override Motion[] Moves =>
    [
        new Motion("Idle", 3.6f, loops: true).Moving(0, 60, 0).Blink(1.5f)
            .At(0, Stand)
            .At(1.8f, Stand with { Y = -9, Lean = 0, Stretch = -0.015f, Nod = 7, NearArm = (-16, 98), Tool = 1.5f }),

        // he nods off, then pretends that he was awake all the time
        new Motion("IdleWaiting", 3.8f).Moving(0, 60, 0)
            .At(0, Stand)
            .At(0.7f, Stand with { Y = -8, Lean = 4, Nod = 14, Eyes = "eye-closed" })
            .At(1.7f, Stand with { Y = -20, Lean = 10, Bend = 6, Nod = 30, Tool = 4, Eyes = "eye-closed", Mouth = "mouth-3" })
            .At(2.1f, Stand with { Y = -24, Lean = 12, Bend = 8, Nod = 36, Tool = 5, Eyes = "eye-closed", Mouth = "mouth-3" })
            .At(2.25f, Stand with { Y = 4, Lean = -6, Stretch = 0.03f, Nod = -8, Tool = -3 })
            .At(2.7f, Stand with { Nod = 2, Look = 0.2f })
            .At(3.1f, Stand with { Nod = 4, Look = -1.1f, Eyes = "eye-happy" })
            .At(3.8f, Stand),

        Stroll(),

        run.MakeCycle("Run", 0.6f, ToolLifted with { Y = -12, Lean = 22, Bend = 4, NearArm = (-14, 50), FarArm = (50, 34), Tool = 62 }, bob: 10, arms: 26,
            (pose, phase) => pose with { Nod = 8, Tool = 62 + 5 * MathF.Cos(phase * MathF.Tau) }),

        new Motion("Uturn", 0.52f).WithSnappiness(2.6f).Moving(0, 700, 0).Moving(0.25f, 100, 0).Moving(0.26f, 0, 0).Moving(0.52f, 500, 0).Flip(0.26f)
            .At(0, ToolLifted with { Lean = -2, Y = -10, Tool = 20, NearFoot = (10, 0, 8), FarFoot = (96, 0, 16) })
            .At(0.14f, ToolLifted with { Lean = -14, Y = -34, Nod = 0, Look = -0.7f, Tool = -10, FarArm = (60, 70), NearFoot = (10, 0), FarFoot = (100, 0, 14) })
            .At(0.25f, ToolLifted with { Lean = -8, Y = -30, Nod = 2, Look = -1.2f, Tool = -40, FarArm = (20, 110), NearFoot = (-20, 0, -10), FarFoot = (70, 0) })
            .At(0.26f,
                ToolLifted with { Lean = 8, Y = -30, Nod = 2, Look = -1.2f, Tool = 40, NearArm = (-20, 60), FarArm = (20, 60), NearFoot = (-70, 0), FarFoot = (20, 0, -10) })
            .At(0.52f, ToolLifted with { Lean = 14, Y = -12, Nod = 6, Tool = 40, NearFoot = (-70, 0, -30), FarFoot = (80, 0, 14) }),

        new Motion("Jump", 0.6f).WithSnappiness(1.8f).Moving(0, 100, 0).Moving(0.07f, 100, 1400).Moving(0.6f, 100, 150)
            .At(0, ToolLifted with { Y = -62, Lean = 22, Bend = 8, Stretch = -0.08f, Nod = 12, Tool = 12, Planted = 1, PlantX = 150, Grip = -70, NearFoot = (-40, 0, -16), FarFoot = (40, 0) })
            .At(0.1f,
                ToolLifted with { Y = 24, Lean = 2, Stretch = 0.1f, Nod = -8, NearArm = (-40, 20), FarArm = (110, 20), Tool = -8, NearFoot = (-40, 0, -70), FarFoot = (-10, 6, -66) })
            .At(0.28f,
                ToolLifted with { Y = 16, Lean = 4, Stretch = 0.05f, Nod = -4, NearArm = (-60, 30), FarArm = (116, 20), Tool = -14, NearFoot = (-100, 20, -70), FarFoot = (60, 110, -20) })
            .At(0.6f, ToolLifted with { Y = 4, Lean = 8, Nod = 4, NearArm = (-50, 40), FarArm = (96, 30), Tool = 0, NearFoot = (-100, 40, -66), FarFoot = (60, 100, -16) }),

        // the staff turns below him, and he steps on the wind it makes
        new Motion("DoubleJump", 0.62f).WithSnappiness(2).Moving(0, 100, 1200).Moving(0.62f, 100, 150)
            .At(0, ToolLifted with { Y = -10, Lean = 10, Stretch = -0.06f, Nod = 12, NearArm = (-30, 40), FarArm = (64, 20), Tool = 60, NearFoot = (-30, 90, -30), FarFoot = (40, 110, -20) })
            .At(0.34f,
                ToolLifted with { Y = 20, Lean = 0, Stretch = 0.08f, Nod = 6, NearArm = (-70, 20), FarArm = (60, 10), Tool = 450, NearFoot = (-60, 10, -66), FarFoot = (10, 30, -60), Eyes = "eye-closed" })
            .At(0.62f,
                ToolLifted with { Y = 6, Lean = 8, Nod = 4, NearArm = (-50, 40), FarArm = (90, 30), Tool = 368, NearFoot = (-100, 40, -66), FarFoot = (50, 90, -20) }),

        new Motion("Fall", 0.9f, loops: true).Moving(0, 250, -520)
            .At(0, ToolLifted with { Lean = 2, Stretch = 0.03f, Nod = 14, NearArm = (-64, 30), FarArm = (116, 20), Tool = -6, NearFoot = (-50, 20, -60), FarFoot = (40, 60, -36), Billow = 0.25f })
            .At(0.45f,
                ToolLifted with { Lean = 6, Stretch = 0.04f, Nod = 16, NearArm = (-54, 36), FarArm = (110, 26), Tool = 2, NearFoot = (-60, 34, -60), FarFoot = (34, 44, -44), Billow = 0.35f }),

        // hanging from the lantern, as if it were a balloon
        new Motion("Glide", 2.2f, loops: true).Moving(0, 450, -500)
            .At(0, ToolLifted with { Lean = 6, Nod = 0, NearArm = (150, 10), FarArm = (150, 4), Tool = -4, Grip = -200, BothHands = 0.6f, NearFoot = (-40, 0, -60), FarFoot = (0, 20, -50), Billow = 0.5f })
            .At(1.1f,
                ToolLifted with { Y = -6, Lean = 16, Nod = 6, NearArm = (150, 10), FarArm = (154, 4), Tool = 4, Grip = -200, BothHands = 0.6f, NearFoot = (-80, 10, -66), FarFoot = (-40, 34, -56), Billow = 0.65f }),

        new Motion("Landing", 0.52f).WithSnappiness(1.8f).Moving(0, 100, -1300).Moving(0.04f, 100, 0)
            .At(0, ToolLifted with { Y = -30, Lean = 8, Nod = 12, NearArm = (-50, 40), FarArm = (100, 30), Tool = 0, NearFoot = (-40, 0, -10), FarFoot = (50, 0) })
            .At(0.08f,
                ToolLifted with { Y = -98, Lean = 24, Bend = 8, Stretch = -0.1f, HeadStretch = -0.05f, Nod = 18, NearArm = (-60, 60), FarArm = (40, 50), Tool = 6, Planted = 1, PlantX = 150, Grip = -100, NearFoot = (-60, 0, -30), FarFoot = (60, 0), Eyes = "eye-closed" })
            .At(0.3f, ToolLifted with { Y = 0, Lean = 0, Nod = 2, FarArm = (50, 50), Tool = 0, Planted = 1 })
            .At(0.52f, Stand with { Cloth = "behind" }),

        // the crook of his staff holds him, one boot helps
        new Motion("StickOnWall", 1.6f, loops: true).Mirrored().Moving(0, 0, -350)
            .At(0, ToolLifted with { X = -30, Lean = -10, Nod = -2, Look = -0.8f, NearArm = (70, 60), FarArm = (120, 10), Tool = -14, Grip = 60, NearFoot = (50, 30, 50), FarFoot = (50, 130, 66) })
            .At(0.8f,
                ToolLifted with { X = -34, Y = -8, Lean = -13, Nod = 2, Look = -0.8f, NearArm = (74, 60), FarArm = (124, 10), Tool = -17, Grip = 60, NearFoot = (50, 30, 50), FarFoot = (50, 130, 66) }),

        new Motion("Hit", 0.5f).WithSnappiness(1.8f).Moving(0, -600, 100).Moving(0.4f, 0, 0)
            .At(0, ToolLifted with { X = -12, Lean = -14, Bend = -6, Nod = -14, NearArm = (30, 60), FarArm = (80, 20), Tool = 30, FarFoot = (50, 20, 20), Eyes = "eye-hurt" })
            .At(0.1f,
                ToolLifted with { X = -24, Y = -14, Lean = -22, Bend = -8, Nod = -20, NearArm = (50, 50), FarArm = (100, 10), Tool = 50, NearFoot = (-60, 0), FarFoot = (60, 40, 24), Eyes = "eye-hurt", Mouth = "mouth-3" })
            .At(0.32f,
                ToolLifted with { X = -4, Y = -30, Lean = 10, Nod = 14, NearArm = (-10, 60), FarArm = (46, 60), Tool = 6, NearFoot = (-60, 0, -20), FarFoot = (40, 0), Eyes = "eye-hurt" })
            .At(0.5f, ToolLifted),

        // after a fight: he holds his light up, looks to see who is still there, and nods
        new Motion("EndOfFight", 1.8f).WithSnappiness(1.2f)
            .At(0, Stand)
            .At(0.2f, Stand with { Y = -20, Lean = 6, Nod = 12, Tool = 4 })
            .At(0.5f,
                ToolLifted with { Y = 12, Lean = -6, Stretch = 0.06f, Nod = -12, LookUp = 0.4f, NearArm = (-30, 30), FarArm = (158, 8), Tool = 2, Billow = 0.3f, Mouth = "mouth-2" })
            .At(0.8f,
                ToolLifted with { Y = 10, Lean = -4, Stretch = 0.05f, Nod = -8, Look = -0.9f, NearArm = (-34, 30), FarArm = (154, 12), Tool = -7, Billow = 0.2f, Mouth = "mouth-2" })
            .At(1.1f,
                ToolLifted with { Y = 10, Lean = -4, Stretch = 0.04f, Nod = -6, Look = 0.2f, NearArm = (-30, 34), FarArm = (156, 10), Tool = 6, Billow = 0.1f, Eyes = "eye-happy", Mouth = "mouth-2" })
            .At(1.4f, Stand with { Y = -16, Lean = 4, Nod = 22, Eyes = "eye-closed", Mouth = "mouth-2" })
            .At(1.8f, Stand),
    ];

    // the staff comes down with every second step and stays where it stands until he has caught up with it
    static Motion Stroll() => walk.MakeCycle("Walk", 1.0f, Stand with { Y = -9, Lean = 5, NearArm = (-8, 50), FarArm = (44, 60) }, bob: 5, arms: 12, (pose, phase) =>
    {
        // The staff is treated as a third foot. It has the step length and ground share of the
        // walk, so that it falls back at the pace of the standing foot and does not slide. The
        // ForwardShift of 130 keeps it ahead of him, and ToeOff and HeelDown are 0 because a staff
        // has no ankle to roll over.
        var staff = new Gait(StepLength: 150, Ground: 0.6f, Lift: 46, ToeOff: 0, HeelDown: 0, ForwardShift: 130).At(phase);
        // Planted stays 1 even while the staff swings forward; the lift goes into Grip with its
        // sign turned. The tilt follows from how far the foot of the staff is from 130: at X = 205
        // it is (130 - 205) * 0.14 = -10.5, at 130 the staff is upright, and at 55 it is 10.5. If
        // the shift of 130 changes, this 130 has to change with it, or the staff will lean to one
        // side throughout.
        return pose with { Planted = 1, PlantX = staff.X, Grip = -staff.Lift, Tool = (130 - staff.X) * 0.14f };
    });
}
