/*
 * Holds his rest pose and the motions for standing, walking, leaping, falling, being hit and
 * celebrating. Stand is the root: the keys are copies of it with some fields replaced, so an edit
 * to Stand shifts them all. Walk and Run are computed instead: their gait makes the cycle, and
 * Heave gets pose and phase, spreads the feet through WithFeetApart and adds the sway. A keyed
 * motion that plays once has its last key at its full length, while the looping ones stop short of
 * it and leave the remainder for the way back to the first key.
 */
namespace Brondelix.Content.Puppets;

public partial class Borrak
{
    /// <summary>
    /// Built anew at each read, and `with` changes a copy, so no key can spoil the base for
    /// another. Being a property, it also doesn't depend on the order in which static fields are
    /// set. A tuple given for an arm or foot replaces the whole value: `NearFoot = (0, 0, 10)`
    /// drops the -72 from here. WithFeetApart uses a nested `with` instead and moves X alone, which
    /// would take these feet from -72 to -118 and from 84 to 130.
    /// </summary>
    static Pose Stand => new()
    {
        Y = -6,
        Lean = 8,
        Nod = 2,
        NearArm = (-38, 46),
        FarArm = (40, 2),
        NearFoot = (-72, 0),
        FarFoot = (84, 0),
    };

    /// <summary>
    /// A gait has only the figures for the steps. The body pose, the length of the cycle, the bob
    /// and the arm swing are given in Moves, where MakeCycle joins the two, so a change of pace may
    /// need edits in both places.
    /// </summary>
    static readonly Gait walk = new(StepLength: 110, Ground: 0.62f, Lift: 20, ToeOff: 30, HeelDown: 20, ForwardShift: 6);
    /// <summary>
    /// Steps are 150 long against 110, and Moves gives their cycle 0.64 seconds against 1.0. Step
    /// length over cycle length is thus about 234 against 110, a little more than twice the pace.
    /// Ground is the one figure that goes down from walk to run; the other five rise.
    /// </summary>
    static readonly Gait run = new(StepLength: 150, Ground: 0.46f, Lift: 24, ToeOff: 36, HeelDown: 24, ForwardShift: 8);

    // feet are as far apart as his hips are wide
    static Pose WithFeetApart(Pose pose) => pose with
    {
        NearFoot = pose.NearFoot with { X = pose.NearFoot.X - 46 },
        FarFoot = pose.FarFoot with { X = pose.FarFoot.X + 46 },
    };

    /// <summary>
    /// The same pose that IdleWaiting, Landing, Hit and EndOfFight end on, so he comes out of them
    /// already at rest.
    /// </summary>
    protected override Pose Stance => Stand;

    // on a dandelion clock, he holds on with all his might
    protected override Pose FlyingPose =>
        Stand with { Y = -70, Lean = 26, Nod = 4, NearArm = (-16, 40), FarArm = (54, -10), NearFoot = (-60, -10, -16), FarFoot = (84, -14, -10), NearHand = "hand-fist", FarHand = "hand-fist", Eyes = "eye-hurt", Mouth = "mouth-4" };

    /// <summary>
    /// The keys at 0.36 and 0.37 in Uturn belong together: Flip mirrors him at 0.37, so the second
    /// key is the mirror image of the first with near and far swapped. The far foot at 90 becomes
    /// the near foot at -90, the near foot at -30 the far foot at 30, the arms trade places
    /// likewise, and Lean goes from -12 to 12. Change one key without the other and his limbs jump
    /// in the turn. Landing starts with the -1500 of Fall and has cut it to 0 by 0.03. Jump reaches
    /// its 1300 only at 0.08, after the crouch.
    /// </summary>
    protected override Motion[] Moves =>
    [
        new Motion("Idle", 2.6f, loops: true).Blink(1.7f)
            .At(0, Stand)
            .At(1.2f, Stand with { Y = -18, Lean = 10, Stretch = -0.05f, Nod = 6, NearArm = (-44, 54), FarArm = (44, 10) }),

        // an itch under the apron, and a long look at nothing
        new Motion("IdleWaiting", 3.2f).Blink(2.5f)
            .At(0, Stand)
            .At(0.5f, Stand with { X = -10, Lean = 0, Stretch = 0.04f, Nod = -10, NearArm = (10, 60), FarArm = (30, 10) })
            .At(0.8f, Stand with { X = -10, Lean = 2, Nod = -4, NearArm = (26, 84), Eyes = "eye-closed" })
            .At(1, Stand with { X = -10, Lean = 2, Nod = -6, NearArm = (8, 76), Eyes = "eye-closed" })
            .At(1.2f, Stand with { X = -10, Lean = 2, Nod = -4, NearArm = (26, 84), Eyes = "eye-closed", Mouth = "mouth-2" })
            .At(1.4f, Stand with { X = -10, Lean = 2, Nod = -6, NearArm = (8, 76), Eyes = "eye-happy", Mouth = "mouth-2" })
            .At(1.6f, Stand with { X = -10, Lean = 2, Nod = -4, NearArm = (26, 84), Eyes = "eye-happy", Mouth = "mouth-2" })
            .At(2.1f, Stand with { Nod = 4, Look = -1, NearArm = (-30, 40) })
            .At(2.7f, Stand with { Nod = 4, Look = -1 })
            .At(3.2f, Stand),

        walk.MakeCycle("Walk", 1.0f, Stand with { Y = -10, Lean = 8, NearArm = (-24, 40), FarArm = (30, 20) }, bob: 10, arms: 24, (pose, phase) => Heave(pose, phase, 5)),
        run.MakeCycle("Run", 0.64f,
            Stand with { Y = -12, Lean = 26, Bend = 4, NearArm = (-30, 60), FarArm = (40, 50), NearHand = "hand-fist", FarHand = "hand-fist", Eyes = "eye-angry" },
            bob: 15, arms: 44, (pose, phase) => Heave(pose, phase, 4)),

        new Motion("Uturn", 0.62f).WithSnappiness(3.2f).Moving(0, 600, 0).Moving(0.36f, 50, 0).Moving(0.37f, 0, 0).Moving(0.62f, 300, 0).Flip(0.37f)
            .At(0, Stand with { Lean = -4, NearArm = (10, 40), FarArm = (60, 20), NearFoot = (0, 0, 10), FarFoot = (110, 0, 24) })
            .At(0.16f,
                Stand with { Y = -26, Lean = -16, Bend = -4, Nod = -6, Stretch = -0.08f, NearArm = (50, 30), FarArm = (84, 20), NearFoot = (10, 0, 8), FarFoot = (120, 0, 26), Mouth = "mouth-4" })
            .At(0.36f,
                Stand with { Y = -30, Lean = -12, Nod = 0, Stretch = -0.1f, Look = -1, NearArm = (70, 20), FarArm = (40, 30), NearFoot = (-30, 0), FarFoot = (90, 0), Mouth = "mouth-4" })
            .At(0.37f,
                Stand with { Y = -30, Lean = 12, Nod = 0, Stretch = -0.1f, Look = -1, NearArm = (-40, 30), FarArm = (-70, 20), NearFoot = (-90, 0), FarFoot = (30, 0), Mouth = "mouth-4" })
            .At(0.62f, Stand with { Lean = 20, Nod = 6, NearArm = (-50, 60), FarArm = (50, 40), NearFoot = (-90, 0, -20), FarFoot = (100, 0, 10) }),

        new Motion("Jump", 0.6f).WithSnappiness(2).Moving(0, 50, 0).Moving(0.08f, 50, 1300).Moving(0.6f, 50, 100)
            .At(0, Stand with { Y = -44, Lean = 22, Stretch = -0.16f, HeadStretch = -0.08f, Nod = 12, NearArm = (-80, 20), FarArm = (-30, 20), Eyes = "eye-closed" })
            .At(0.12f,
                Stand with { Y = 16, Lean = -2, Stretch = 0.14f, HeadStretch = 0.06f, Nod = -14, NearArm = (-10, 10), FarArm = (60, 10), NearFoot = (-76, 0, -60), FarFoot = (50, 0, -56), Mouth = "mouth-4" })
            .At(0.3f,
                Stand with { Y = 6, Lean = 2, Stretch = 0.06f, Nod = -8, NearArm = (60, 50), FarArm = (126, 10), NearFoot = (-90, 30, -50), FarFoot = (80, 50, -10), NearHand = "hand-fist", FarHand = "hand-fist", Mouth = "mouth-4" })
            .At(0.6f,
                Stand with { Lean = 10, Nod = 4, NearArm = (90, 40), FarArm = (130, 20), NearFoot = (-80, 44, -40), FarFoot = (84, 50, -10), NearHand = "hand-fist", FarHand = "hand-fist" }),

        // he has nothing to push off from, so he pulls himself up by his own apron
        new Motion("DoubleJump", 0.6f).WithSnappiness(2.4f).Moving(0, 50, 1000).Moving(0.6f, 50, 100)
            .At(0, Stand with { Y = 0, Lean = 16, Stretch = -0.18f, HeadStretch = -0.08f, Nod = 14, NearArm = (130, 30), FarArm = (150, 20), NearFoot = (-60, 74, -10), FarFoot = (80, 74, -10), Eyes = "eye-closed", Mouth = "mouth-4" })
            .At(0.13f,
                Stand with { Y = 20, Lean = -8, Stretch = 0.16f, HeadStretch = 0.08f, Nod = -18, NearArm = (-40, 0), FarArm = (20, 0), NearFoot = (-96, -10, -64), FarFoot = (40, -10, -64), NearHand = "hand-fist", FarHand = "hand-fist", Eyes = "eye-angry", Mouth = "mouth-5" })
            .At(0.34f,
                Stand with { Y = 8, Lean = 4, Nod = -4, NearArm = (-70, 20), FarArm = (90, 10), NearFoot = (-90, 20, -50), FarFoot = (70, 40, -20), Mouth = "mouth-5" })
            .At(0.6f, Stand with { Lean = 10, Nod = 4, NearArm = (-60, 40), FarArm = (110, 20), NearFoot = (-80, 40, -40), FarFoot = (84, 50, -10) }),

        new Motion("Fall", 0.5f, loops: true).WithSnappiness(1.6f).Moving(0, 50, -1500)
            .At(0, Stand with { Lean = 14, Stretch = 0.05f, Nod = 14, NearArm = (-150, 20), FarArm = (150, 10), NearFoot = (-96, 44, -30), FarFoot = (96, 40, 10), NearHand = "hand-open", FarHand = "hand-open", Mouth = "mouth-3" })
            .At(0.25f,
                Stand with { Lean = 18, Stretch = 0.07f, Nod = 18, NearArm = (-116, 10), FarArm = (116, 20), NearFoot = (-84, 30, -20), FarFoot = (84, 54, 0), NearHand = "hand-open", FarHand = "hand-open", Mouth = "mouth-3" }),

        // he holds up his apron as a sail
        new Motion("Glide", 1.4f, loops: true).Moving(0, 500, -400)
            .At(0, Stand with { Lean = 4, Nod = 4, Cloth = "sail", NearArm = (206, -16), FarArm = (154, 16), NearFoot = (-70, 24, -40), FarFoot = (66, 30, -30), NearHand = "hand-fist", FarHand = "hand-fist", Mouth = "mouth-4" })
            .At(0.7f,
                Stand with { Y = -8, Lean = 12, Nod = 10, Cloth = "sail", NearArm = (202, -12), FarArm = (158, 12), NearFoot = (-100, 40, -50), FarFoot = (40, 46, -40), NearHand = "hand-fist", FarHand = "hand-fist", Mouth = "mouth-4" }),

        // first his body lands, then his fists do
        new Motion("Landing", 0.56f).WithSnappiness(2.2f).Moving(0, 50, -1500).Moving(0.03f, 0, 0)
            .At(0, Stand with { Y = -14, Lean = 16, Nod = 12, NearArm = (-130, 10), FarArm = (120, 10), NearHand = "hand-open", FarHand = "hand-open" })
            .At(0.07f,
                Stand with { Y = -50, Lean = 26, Stretch = -0.22f, HeadStretch = -0.16f, Nod = 26, NearArm = (-110, 0), FarArm = (60, 20), NearFoot = (-84, 0), FarFoot = (96, 0), NearHand = "hand-open", FarHand = "hand-fist", Eyes = "eye-hurt", Mouth = "mouth-4" })
            .At(0.17f,
                Stand with { Y = -48, Lean = 28, Stretch = -0.18f, HeadStretch = -0.1f, Nod = 24, NearArm = (-30, 20), FarArm = (30, 20), NearFoot = (-84, 0), FarFoot = (96, 0), NearHand = "hand-fist", FarHand = "hand-fist", Eyes = "eye-hurt", Mouth = "mouth-4" })
            .At(0.36f, Stand with { Y = 2, Lean = 4, Stretch = 0.04f, Nod = -4 })
            .At(0.56f, Stand),

        new Motion("StickOnWall", 0.9f, loops: true).Mirrored().Moving(0, 0, -500)
            .At(0, Stand with { X = -20, Lean = -4, Nod = -8, Look = -0.6f, NearArm = (70, 40), FarArm = (110, 10), NearFoot = (20, 60, 60), FarFoot = (70, 20, 70), NearHand = "hand-fist", FarHand = "hand-fist", Mouth = "mouth-4" })
            .At(0.45f,
                Stand with { X = -24, Y = -12, Lean = -6, Stretch = 0.04f, Nod = -4, Look = -0.6f, NearArm = (76, 40), FarArm = (116, 10), NearFoot = (20, 40, 60), FarFoot = (70, 34, 70), NearHand = "hand-fist", FarHand = "hand-fist", Mouth = "mouth-4" }),

        new Motion("Hit", 0.5f).WithSnappiness(2).Moving(0, -400, 0).Moving(0.4f, 0, 0)
            .At(0, Stand with { X = -6, Lean = -6, Stretch = -0.1f, HeadStretch = -0.08f, Nod = -20, NearArm = (20, 40), FarArm = (80, 10), Eyes = "eye-hurt", Mouth = "mouth-4" })
            .At(0.1f,
                Stand with { X = -18, Y = -10, Lean = -14, Nod = -28, NearArm = (40, 40), FarArm = (100, 10), FarFoot = (100, 24, 24), Eyes = "eye-hurt", Mouth = "mouth-5" })
            .At(0.34f,
                Stand with { X = 4, Y = -22, Lean = 20, Stretch = -0.06f, Nod = 16, NearArm = (-40, 40), FarArm = (30, 20), Eyes = "eye-angry", Mouth = "mouth-4" })
            .At(0.5f, Stand),

        // after a fight: he drums on his belly, and roars at how well that sounds
        new Motion("EndOfFight", 1.6f).WithSnappiness(1.5f).Call(0.28f, "FootStep_Land_Hvy").Call(0.56f, "FootStep_Land_Hvy")
            .At(0, Stand)
            .At(0.14f, Stand with { Y = 4, Lean = -6, Nod = -6, NearArm = (-70, 30), FarArm = (100, 30), Eyes = "eye-happy", Mouth = "mouth-2" })
            .At(0.28f, Stand with { Y = -20, Lean = 6, Stretch = -0.08f, Nod = 4, NearArm = (26, 84), FarArm = (36, 70), Eyes = "eye-happy", Mouth = "mouth-2" })
            .At(0.42f, Stand with { Y = 4, Lean = -6, Nod = -6, NearArm = (-70, 30), FarArm = (100, 30), Eyes = "eye-happy", Mouth = "mouth-2" })
            .At(0.56f, Stand with { Y = -24, Lean = 6, Stretch = -0.1f, Nod = 6, NearArm = (26, 84), FarArm = (36, 70), Eyes = "eye-closed", Mouth = "mouth-2" })
            .At(0.8f,
                Stand with { Y = 10, Lean = -12, Stretch = 0.12f, HeadStretch = 0.05f, Nod = -18, NearArm = (-146, 10), FarArm = (150, 12), NearHand = "hand-fist", FarHand = "hand-fist", Eyes = "eye-closed", Mouth = "mouth-4" })
            .At(1.25f,
                Stand with { Y = 6, Lean = -10, Stretch = 0.1f, HeadStretch = 0.05f, Nod = -16, NearArm = (-138, 16), FarArm = (142, 18), NearHand = "hand-fist", FarHand = "hand-fist", Eyes = "eye-closed", Mouth = "mouth-4" })
            .At(1.6f, Stand),
    ];

    // he sways over whichever foot is on the ground
    static Pose Heave(Pose pose, float phase, float degrees)
    {
        // Runs from 1 at phase 0.25 through 0 at 0.5 to -1 at 0.75, so he is furthest over each
        // side once a cycle and passes the middle at 0 and 0.5. Phase 0 and phase 1 give the same
        // value, so the loop closes without a jump.
        float side = MathF.Cos((phase - 0.25f) * MathF.Tau);
        // Lean takes the absolute value and so deepens twice a cycle, while X and Nod follow the
        // sign and swing to and fro. With Walk's Lean of 8 and 5 degrees, phase 0.25 gives Lean
        // 13, X -8 and Nod 3.2 - 5 = -1.8; phase 0.75 gives Lean 13, X 8 and Nod 8.2. `pose.Lean`
        // on the right is still the incoming 8, not the deepened 13. X and Nod replace what the
        // pose had, so setting them in Moves for Walk or Run has no effect. Stretch is only
        // multiplied, so 0 stays 0.
        return WithFeetApart(pose) with { Lean = pose.Lean + degrees * MathF.Abs(side), X = -8 * side, Nod = pose.Lean * 0.4f - degrees * side, Stretch = pose.Stretch * 1.6f };
    }
}
