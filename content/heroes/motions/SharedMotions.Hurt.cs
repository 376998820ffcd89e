/*
 * Builds the motions for blows, falls, flights through the air and death, along with a shrug and a
 * call to the next player. Of passes in the stance and the hurt pose, which it takes from the
 * hero's own Hit motion. Fall, Tumble and DieOrCallNextHero copy and bend these into base poses
 * and key their motions between them. OnHisBack serves both Fall and Tumble, so a hero who is
 * flung off ends in the pose in which he then drops. Spin and Turn are counted on past a full
 * circle instead of being set back to 0.
 */
namespace Brondelix.Content.Puppets;

// Being hit, thrown about and beaten.
static partial class SharedMotions
{
    /// <summary>
    /// Raised is applied after the copy, so that the foot and body values set here can't overwrite
    /// its result.
    /// </summary>
    static Pose OnHisBack(Pose hurt) =>
        (hurt with { Lean = -56, Bend = -10, NearFoot = (70, 50, 30), FarFoot = (100, 70, 30), NearArm = (-120, 20), FarArm = (150, 10) })
        .Raised(20);

    /// <summary>
    /// Of derives tempo from the length of the hero's landing: 1 at 0.45 s, and more for a slower
    /// hero. It stretches LandingHit but not the other two motions here.
    /// </summary>
    static IEnumerable<Motion> Fall(Pose stance, Pose hurt, float low, float tempo)
    {
        // The loop FallingHit sways around this pose, and LandingHit begins with it, so the fall
        // leads into the landing with just the feet brought lower.
        var thrown = OnHisBack(hurt);
        yield return Sway("FallingHit", 0.4f, thrown, 8).Moving(0, -1000, -500);

        // he lands on his bottom, then gets up again
        var seated =
            hurt with { X = -20, Y = low * 1.35f, Lean = -26, Bend = 8, Stretch = -0.14f, Nod = 4, NearArm = (-60, 10), FarArm = (30, 30), NearFoot = (84, 0, 24), FarFoot = (104, 0, 24) };
        // The key at 0.07 isn't scaled, because the impact is equally sudden for any hero. The
        // keys stay in order while 0.3 * tempo is above 0.07, which means a landing longer than
        // about 0.105 s.
        yield return new Motion("LandingHit", 0.8f * tempo).WithSnappiness(1.8f).Moving(0, -300, -900).Moving(0.04f, 0, 0)
            .At(0, thrown with { NearFoot = (70, 20, 30), FarFoot = (100, 30, 30) })
            .At(0.07f, seated)
            .At(0.3f * tempo, seated with { Lean = -14, Stretch = -0.04f, Nod = 18, Look = -0.5f })
            .At(0.55f * tempo, stance with { Y = low * 0.8f, Lean = 30, Bend = 14, Nod = 20, NearArm = (-20, 30), FarArm = (40, 30), Eyes = "eye-closed" })
            .At(0.8f * tempo, stance);

        // flat against a wall, for the blink of an eye
        yield return new Motion("WallHit", 0.45f).WithSnappiness(2.4f).Moving(0, 900, 0).Moving(0.03f, 0, 0)
            .At(0, hurt with { X = 10, Y = 4, Lean = 4, Bend = 0, Stretch = 0.14f, Nod = -4, Look = -1, NearArm = (100, 20), FarArm = (130, 10), NearFoot = (10, 10, 40), FarFoot = (30, 30, 50) })
            .At(0.12f,
                hurt with { X = 6, Y = -6, Lean = 2, Bend = 0, Stretch = 0.1f, Nod = -8, Look = -1, NearArm = (90, 20), FarArm = (120, 10), NearFoot = (10, 0, 20), FarFoot = (30, 10, 40) })
            .At(0.28f, hurt with { X = -16, Y = low * 0.6f, Lean = -18, Bend = 4, Stretch = -0.08f, Nod = 4, NearArm = (-40, 20), FarArm = (50, 20) })
            .At(0.45f, stance);
    }

    /// <summary>
    /// The pose falling is the first one of the hero's Fall motion. JumpHit and AirRecovery end in
    /// it, so that Fall can take over.
    /// </summary>
    static IEnumerable<Motion> Tumble(Pose stance, Pose hurt, Pose falling, float low)
    {
        // Folded and arched are opposites, with Bend 22 against -20. The flights switch between
        // them so that the body whips through the air.
        var folded =
            hurt with { X = -20, Y = 10, Lean = 22, Bend = 22, Stretch = -0.1f, Nod = 26, NearArm = (56, 10), FarArm = (100, 10), NearFoot = (110, 90, 40), FarFoot = (130, 110, 50), Mouth = "mouth-5" };
        var arched =
            hurt with { Y = 20, Lean = -36, Bend = -20, Stretch = 0.16f, Nod = -50, NearArm = (-30, 10), FarArm = (20, 10), NearFoot = (-20, 10, -60), FarFoot = (30, 30, -50) };
        // The same pose as thrown in Fall, which lets FallingHit follow EjectHit or EjectedHit.
        var flat = OnHisBack(hurt);

        // a shove in the back: hips first, then a step to catch himself
        var shoved =
            arched with { X = 44, Y = 0, Lean = -22, Nod = -34, NearArm = (-80, 10), FarArm = (-40, 10), NearFoot = (-50, 0, -50), FarFoot = (10, 0, -40), Tool = stance.Tool, Mouth = "mouth-5" };
        // Shoved takes its Tool from the stance, since the hurt pose may hold it at another angle.
        // The push lasts until 0.35 s, when Moving sets both of its numbers to 0, and he is back
        // in the stance at 0.45.
        yield return new Motion("HitBehind", 0.45f).WithSnappiness(3).Moving(0, 1100, 0).Moving(0.35f, 0, 0)
            .At(0, shoved).At(0.08f, shoved with { X = 56, Lean = -14 })
            .At(0.24f,
                shoved with { X = 24, Y = low * 0.5f, Lean = 36, Bend = 14, Stretch = -0.08f, Nod = 30, NearArm = (30, 20), FarArm = (90, 10), NearFoot = (-80, 30, -60), FarFoot = (100, 0), Mouth = "mouth-4" })
            .At(0.45f, stance);

        // A small backward tilt of -24 eases to -16 and then gives way to falling, so this hit
        // makes no full turn, unlike EjectHit.
        yield return new Motion("JumpHit", 0.36f).WithSnappiness(3).Moving(0, -900, 300).Moving(0.36f, 0, -700)
            .At(0, folded).At(0.12f, folded with { Spin = -24 }).At(0.24f, hurt.Raised(20) with { Spin = -16 }).At(0.36f, falling);

        // thrown off his feet, with one full turn in the air
        yield return new Motion("EjectHit", 0.5f).WithSnappiness(3).Moving(0, -400, 1500).Moving(0.5f, -700, -200)
            .At(0, arched).At(0.1f, arched with { Spin = -40 }).At(0.32f, folded with { Spin = -290 }).At(0.5f, flat with { Spin = -360 });
        // Starts tilted at -40 and drops the Spin by the end, so he rocks back instead of going
        // round. A Spin of -360 in the last pose would add nearly a whole turn.
        yield return new Motion("EjectedHit", 0.3f).WithSnappiness(3).Moving(0, -900, 400).At(0, folded with { Spin = -40 })
            .At(0.12f, arched with { Spin = -40 }).At(0.3f, flat);

        // slides backward on his heels
        yield return new Motion("EjectHitX", 0.55f).WithSnappiness(3).Moving(0, -1600, 0).Moving(0.4f, 0, 0).Call(0.2f, "SpawnGroundFX", "Land")
            .At(0, folded).At(0.14f, folded with { Y = 0, NearFoot = (100, 40, 40), FarFoot = (120, 60, 40) })
            .At(0.22f,
                hurt with { X = -30, Y = low * 0.8f, Lean = 36, Bend = 14, Nod = 24, NearArm = (50, 10), FarArm = (70, 10), NearFoot = (-90, 0, -30), FarFoot = (80, 0, 20), Mouth = "mouth-4" })
            .At(0.38f, stance with { Y = low * 0.7f, Lean = 26, Nod = 4, Eyes = "eye-angry", Mouth = "mouth-4" }).At(0.55f, stance);

        // AirRecovery and Grabbed_Thrown both roll in this tucked pose, so a change to it shows in
        // both.
        var curled =
            folded with { X = 0, NearArm = (20, 90), FarArm = (40, 90), NearFoot = (40, 100, -20), FarFoot = (60, 100, -20), Eyes = "eye-angry", Mouth = "mouth-4" };
        // The Spin runs -110, -320, -360. Ending on -360 looks the same as 0 but finishes the roll
        // forward in its own direction; plain falling would make him whirl back.
        yield return new Motion("AirRecovery", 0.32f).WithSnappiness(3).Moving(0, 0, 300).Moving(0.32f, 0, -700)
            .At(0, flat).At(0.08f, curled with { Spin = -110 }).At(0.22f, curled with { Spin = -320 }).At(0.32f, falling with { Spin = -360 });

        // thrown by a friend, he rather likes it
        yield return new Motion("Grabbed_Thrown", 0.44f, loops: true).WithSnappiness(0).Moving(0, 500, 300)
            .Cycle(phase => curled with { Spin = 360 * phase, Eyes = "eye-happy", Mouth = "mouth-5" });
    }

    /// <summary>
    /// Three motions that don't lead into one another: Death and CallNewPlayer leave him away from
    /// his stance, and NoAction brings him back to it.
    /// </summary>
    static IEnumerable<Motion> DieOrCallNextHero(Pose stance, Pose hurt, float low)
    {
        // turns once on his heel, sits down, and becomes a light that grumbles
        var dizzy =
            hurt with { X = 0, Y = 6, Lean = -8, Bend = 0, Stretch = 0.1f, Nod = -16, NearArm = (-70, 10), FarArm = (70, 10), NearFoot = (-20, 0, -40), FarFoot = (50, 40, -20), Tool = stance.Tool, Mouth = "mouth-3" };
        // Y goes to one and a half times low, deeper than the landing itself. Turn = 360 keeps the
        // full turn made on the way down, and the later seated poses copy it, so he doesn't spin
        // back.
        var sat =
            dizzy with { X = -20, Y = low * 1.5f, Lean = -8, Bend = 8, Stretch = -0.2f, HeadStretch = -0.12f, Nod = 6, NearArm = (-50, 10), FarArm = (40, 20), NearFoot = (110, 0, 50), FarFoot = (140, 0, 50), Turn = 360 };
        // Footstep and ground effect at 0.62 belong to the sat key. The last key stands at 1.1 s,
        // which leaves 0.4 s of stillness before the motion ends at 1.5.
        yield return new Motion("Death", 1.5f).WithSnappiness(2.5f).Moving(0, -500, 0).Moving(0.8f, 0, 0).Call(0.62f, "FootStep_Land_Lgt")
            .Call(0.62f, "SpawnGroundFX", "Land")
            .At(0, hurt with { Stretch = -0.14f })
            .At(0.1f, hurt.Raised(30) with { Stretch = 0.16f })
            .At(0.26f, dizzy with { Turn = 90 })
            .At(0.5f, dizzy with { Lean = -20, Turn = 360 })
            .At(0.62f, sat)
            .At(0.76f, sat with { Stretch = 0.02f, HeadStretch = 0, Nod = -14, Look = -0.7f })
            .At(1.1f, sat with { Lean = 2, Bend = 12, Stretch = -0.08f, HeadStretch = 0, Nod = 26, NearArm = (-30, 10), FarArm = (40, 30), Eyes = "eye-closed" });

        // a shrug and a shake of the head: he can't use this lantern or statue now
        var shrug = stance with { Stretch = -0.06f, Lean = -5, Nod = 8, NearArm = (-60, 70), FarArm = (60, 70), Eyes = "eye-closed", Mouth = "mouth-3" };
        // Look goes -1, 1, -1, 0.6, so the last shake is weaker and the head comes to rest in the
        // stance.
        yield return new Motion("NoAction", 0.7f).WithSnappiness(3.5f).At(0, stance).At(0.12f, shrug with { Look = -1 }).At(0.26f, shrug with { Look = 1, Nod = -4 })
            .At(0.4f, shrug with { Look = -1 }).At(0.52f, shrug with { Look = 0.6f, Nod = -2 }).At(0.7f, stance);

        // a wave to whoever comes next, and a hop out of the way
        var waving = stance with { Y = 4, Lean = -6, Nod = -8, Look = -1, NearArm = (-140, -10), Eyes = "eye-happy", Mouth = "mouth-2" };
        // The crouch at 0.46 gathers strength for the hop, and the ring at 0.52 marks the
        // take-off. Turn = 540 is one and a half turns, so he ends facing the other way and 70 up,
        // without coming back to the stance.
        yield return new Motion("CallNewPlayer", 0.7f).WithSnappiness(3.5f).Smearing(0.52f, new(SmearShape.Ring, 0, 200, 700, 280, 0, 0.2f))
            .At(0, stance)
            .At(0.15f, waving)
            .At(0.27f, waving with { NearArm = (-110, 10) })
            .At(0.35f, waving)
            .At(0.46f, waving with { Y = low * 0.7f, Stretch = -0.14f, NearArm = (-30, 30) })
            .At(0.7f, waving.Raised(70) with { Stretch = 0.16f, NearArm = (-20, 10), FarArm = (20, 10), Turn = 540 });
    }
}
