/*
 * Builds the motions for seizing, carrying, throwing and slamming someone, and for being carried
 * or held. Carry and Struggle are iterators that Of spreads into a hero's motion list, so their
 * shared poses are worked out when the list is built. Both make a few base poses from the stance
 * or the hurt pose, then vary them by copying. Carry leads from reaching to laden, the pose from
 * which the idle, throw, release and slam set out. Struggle does the same around squeezed, from
 * which the hero wriggles or breaks free.
 */
namespace Brondelix.Content.Puppets;

// Taking hold and being held. Orchard folk carry things on their heads.
static partial class SharedMotions
{
    /// <summary>
    /// Here low is the lowest Y that Of finds in the hero's landing. Fractions of it set the
    /// crouches, so a change to that landing alters these motions too.
    /// </summary>
    static IEnumerable<Motion> Carry(Pose stance, Motion run, float low)
    {
        // Grab reaches this pose at 0.1 s and GrabSuccess starts from it, so the lift can take
        // over from the grab without a jump.
        var reaching =
            stance with { X = 30, Y = low * 0.6f, Lean = 28, Bend = 4, Twist = 3, Stretch = 0.08f, Nod = 0, HeadForward = -14, NearArm = (70, 10), FarArm = (80, 6), NearFoot = (-80, 0, -40), FarFoot = (100, 0), Eyes = "eye-angry" };
        // Arms overhead with Load at 1. GrabRun borrows the arms from here, so a new arm angle
        // changes the standing and the running carry together.
        var laden =
            stance with { Y = -14, Lean = 0, Bend = 0, Stretch = -0.05f, HeadStretch = -0.08f, Nod = 0, LookUp = 0.6f, NearArm = (-140, -26), FarArm = (136, 26), NearFoot = (-56, 0, stance.NearFoot.Pitch), FarFoot = (60, 0, stance.NearFoot.Pitch), Load = 1, Mouth = "mouth-4" };
        // Built on reaching, which doesn't set Load, so Load = 1 has to be given again for the
        // burden to stay with him at the moment of the throw.
        var hurled =
            reaching with { X = 40, Y = -10, Lean = 26, Bend = 12, Stretch = 0.14f, Nod = 14, NearArm = (-274, 0), FarArm = (110, 0), NearFoot = (-100, 30, -70), Load = 1, Mouth = "mouth-5" };

        // GrabON fires at 0.1, on the very key where the arms are fully out; move the two
        // together. EndOfGrabAnim comes 0.04 s before the motion ends.
        yield return new Motion("Grab", 0.4f).WithSnappiness(4).Call(0.02f, "Sound", "PC_Grab").Call(0.1f, "GrabON").Call(0.36f, "EndOfGrabAnim")
            .At(0, stance with { X = -14, Lean = -4, NearArm = (-50, 50), FarArm = (-10, 60) })
            .At(0.1f, reaching)
            .At(0.2f, reaching with { NearArm = (50, 80), FarArm = (50, 70), Mouth = "mouth-3" })
            .At(0.4f, stance);
        // He sinks to low, shoots up past the laden height, sinks again to half of low and settles
        // in laden, which the other carrying motions expect.
        yield return new Motion("GrabSuccess", 0.42f).WithSnappiness(4).Call(0.12f, "Sound", "PC_Grab_Lift")
            .At(0, reaching).At(0.1f, reaching with { Y = low, Stretch = -0.12f, NearArm = (50, 50), FarArm = (60, 40), Eyes = "eye-hurt", Mouth = "mouth-4" })
            .At(0.23f, laden with { Y = 10, Lean = -10, Stretch = 0.14f, HeadStretch = 0.05f })
            .At(0.32f, laden with { Y = low * 0.5f, Stretch = -0.16f, HeadStretch = -0.16f }).At(0.42f, laden);
        // At phase 0 the swing is 0, which gives laden's own Y, Lean and Nod, so the end of
        // GrabSuccess runs on into this loop.
        yield return new Motion("GrabIdle", 0.9f, loops: true).Cycle(phase =>
        {
            float swing = MathF.Sin(phase * MathF.Tau);
            // The absolute value makes him dip on both sides: at phase 0.25 and again at 0.75, Y
            // is -14 - 5 = -19, while X goes from 8 to -8.
            return laden with { X = 8 * swing, Y = -14 - 5 * MathF.Abs(swing), Lean = -4 * swing, Nod = 3 * swing };
        });
        // GrabOFF at 0.17 follows just after the hurled key at 0.15. The near arm passes from -130
        // through -274 to -310, so the closing stance goes through WithFullTurnsOf(hurled) instead
        // of being used plain.
        yield return new Motion("Grab_Project", 0.45f).WithSnappiness(4).Call(0.06f, "Sound", "PC_Grab_Throw").Call(0.17f, "GrabOFF").Call(0.42f, "EndOfGrab")
            .Smearing(0.13f, new(SmearShape.Arc, 30, 420, 600, 520, 44))
            .At(0, laden)
            .At(0.09f,
                laden with { X = -30, Y = low * 0.5f, Lean = -24, Bend = -10, Nod = -26, NearArm = (-130, -30), FarArm = (170, 30), Eyes = "eye-angry" })
            .At(0.15f, hurled).At(0.26f, hurled with { Y = low * 0.4f, Lean = 32, Stretch = 0, NearArm = (-310, 10), FarArm = (50, 10), Mouth = "mouth-2" })
            .At(0.45f, stance.WithFullTurnsOf(hurled));
        // The gentle way out of laden: the arms drop to his sides by 0.12 s, and no GrabOFF is
        // called here, unlike in the throw and the slam.
        yield return new Motion("Grab_Loose", 0.28f).WithSnappiness(3).Call(0.25f, "EndOfGrab")
            .At(0, laden)
            .At(0.12f, stance with { Y = -20, Lean = 14, Nod = 16, NearArm = (-10, 10), FarArm = (10, 10), Eyes = "eye-closed", Mouth = "mouth-3" })
            .At(0.28f, stance);
        // Length and walking speed come from the hero's run, and phase times run.Length gives the
        // second to sample. Legs and height thus stay those of the run, while arms, head and Load
        // are replaced.
        yield return new Motion("GrabRun", run.Length, loops: true).Striding(run.WalkingSpeed).Cycle(phase =>
            run.PoseAt(phase * run.Length) with { Bend = -8, Nod = 4, HeadStretch = -0.08f, NearArm = laden.NearArm, FarArm = laden.FarArm, Load = 1, Eyes = "eye-angry", Mouth = "mouth-4" });

        // lifts what he holds, and slams it on the ground
        var slammed = reaching with { Y = low * 1.1f, Lean = 50, Bend = 20, Stretch = -0.12f, Nod = 40, NearArm = (-310, 0), FarArm = (50, 0), Mouth = "mouth-5" };
        // Footstep, camera shake, effect and GrabOFF share 0.4 s with the slammed key, so a change
        // of timing must move all five. EndOfGrab follows at 0.76, shortly before the end.
        yield return new Motion("GrabKill", 0.8f).WithSnappiness(4).Call(0.4f, "FootStep_Land_Hvy").Call(0.4f, "ShakeCamera", "1")
            .Call(0.4f, "SpawnFX", HeroEffects.GreatBlow).Call(0.4f, "GrabOFF").Call(0.76f, "EndOfGrab")
            .Smearing(0.36f, new(SmearShape.Arc, 90, 330, 620, 760))
            .At(0, laden).At(0.12f, laden with { Y = low * 0.7f, Stretch = -0.16f })
            .At(0.3f, laden.Raised(110) with { Lean = -20, Stretch = 0.14f, Nod = -20, Eyes = "eye-angry" })
            .At(0.4f, slammed).At(0.55f, slammed with { Stretch = 0, Nod = 24, Mouth = "mouth-2" }).At(0.8f, stance.WithFullTurnsOf(slammed));
    }

    /// <summary>
    /// Load is -1 in the poses of the one who is held, against 1 for the one who carries.
    /// </summary>
    static IEnumerable<Motion> Struggle(Pose stance, Pose hurt, float low)
    {
        // sits on the friend who carries him, and kicks his legs
        yield return new Motion("Grabbed", 0.6f, loops: true).Moving(0, 0, -1).Cycle(phase =>
        {
            // SinCos gives the sine first, so kick is the sine and wave the cosine: body and near
            // arm move a quarter of a loop apart from the legs.
            var (kick, wave) = MathF.SinCos(phase * MathF.Tau);
            // The feet kick in opposite directions around a lift of 50 - 0.7 * low. With a low of
            // -60 that is 92, so they swing between 58 and 126.
            return stance with { Lean = -10 + 4 * wave, Bend = 6, Nod = 12, NearArm = (-90 + 24 * wave, 20), FarArm = (96 + 24 * kick, 20), NearFoot = (110 + 20 * kick, 50 - low * 0.7f + 34 * kick, 40), FarFoot = (130 - 20 * kick, 50 - low * 0.7f - 34 * kick, 40), Load = -1, Mouth = "mouth-3" };
        });

        // in a foe's clutches
        var squeezed =
            (hurt with { X = 0, Y = 0, Lean = 0, Bend = 0, Stretch = 0.12f, HeadStretch = 0.08f, Nod = -10, NearArm = (-8, 6), FarArm = (8, 6), NearFoot = (-20, 0, -60), FarFoot = (20, 10, -50), Load = -1, Mouth = "mouth-4" })
            .Raised(16);
        // The sign of side picks the direction and its size the strength: -0.6 gives X -12 and
        // Lean -14.4, and 1 gives 20 and 24. Arms and foot lifts don't depend on it.
        Pose Wrenched(float side) =>
            squeezed with { X = 20 * side, Lean = 24 * side, Bend = 14 * side, Nod = 34 * side, Look = side - 0.4f, NearArm = (-40, 90), FarArm = (40, 90), NearFoot = (-70 * side, 60, -40), FarFoot = (-40 * side, 30, -40), Eyes = "eye-angry" };
        yield return Sway("GrabbedInputNeeded", 0.3f, squeezed, 5).WithSnappiness(3);
        // He starts partly twisted at -0.6, so the jerk shows at once, and ends in squeezed, the
        // middle of the GrabbedInputNeeded sway.
        yield return new Motion("Wriggle", 0.22f).WithSnappiness(5).Call(0, "Sound", "PC_Wriggle")
            .At(0, Wrenched(-0.6f))
            .At(0.05f, Wrenched(-1))
            .At(0.14f, Wrenched(1))
            .At(0.22f, squeezed);
        // Raised comes before the copy, which sets no Y, so the lift of 50 is kept while both feet
        // get lifts of their own.
        var free =
            stance.Raised(50) with { Lean = 0, Bend = -8, Stretch = 0.16f, Nod = -16, NearArm = (-124, 0), FarArm = (124, 0), NearFoot = (-100, 70, -50), FarFoot = (100, 70, 0), Billow = 0.5f, Eyes = "eye-angry", Mouth = "mouth-5" };
        // Sound, effect and smear at 0.16 to 0.18 fall between the tight curl at 0.15 and the
        // burst at 0.2. A squash to 0.6 of low then softens the landing.
        yield return new Motion("Liberation", 0.55f).WithSnappiness(4).Call(0.16f, "Sound", "PC_BreakFree").Call(0.18f, "SpawnFX", HeroEffects.GreatBlow)
            .Smearing(0.18f, new(SmearShape.Star, 0, 300, 860, 860))
            .At(0.1f, squeezed)
            .At(0.15f, squeezed with { Stretch = -0.2f, Nod = 26, NearArm = (20, 100), FarArm = (20, 100) })
            .At(0.2f, free)
            .At(0.33f, free.Raised(-10) with { Stretch = 0.04f })
            .At(0.43f, stance with { Y = low * 0.6f, Stretch = -0.1f }).At(0.55f, stance);
    }
}
