/*
 * Gives the inflated form its motions and the states that play them. Three fixed poses are the
 * base: adrift for rest, with startled and kicking as variations on it. Falling and TransformOut
 * are computed from the phase, the others are keyed. In AddStates the short states lead back to
 * Falling, under the same names as their motions here.
 */
namespace Brondelix.Content.Puppets;

public sealed partial class Balloon
{
    /// <summary>
    /// Must stay above startled and kicking: static fields are set in the order they are written,
    /// and both copy this one.
    /// </summary>
    static readonly Pose adrift = new() { Lean = -13, Nod = -7, NearArm = (18, 0), FarArm = (4, 0), NearFoot = (0, 0, -20), FarFoot = (0, 0, 26), Mouth = "mouth-3" };
    static readonly Pose startled =
        adrift with { Lean = 8, Stretch = 0.12f, Nod = -14, NearArm = (-60, 0), FarArm = (62, 0), NearFoot = (0, 0, -54), FarFoot = (0, 0, 76), Hat = -16, Eyes = "eye-hurt", Mouth = "mouth-5", Cloth = Hic };
    static readonly Pose kicking =
        adrift with { Lean = -24, Nod = -4, NearArm = (8, 0), FarArm = (26, 0), NearFoot = (0, 0, 98), FarFoot = (0, 0, -30), Eyes = "eye-angry", Mouth = "mouth-4", Cloth = Kicks };

    /// <summary>
    /// Poses built on startled carry its Cloth along, so TransformOut clears it with null. Its
    /// shaking fits about six swings of X and three and a half of Lean into 0.34 seconds, while
    /// Small grows steadily to 0.35.
    /// </summary>
    public override IEnumerable<Motion> Motions =>
    [
        new Motion("Falling", 3, loops: true).Blink(1.2f, 2.6f).Moving(0, 200, 200).Cycle(phase =>
        {
            // Two waves a quarter of a cycle apart: at phase 0 Y is at its peak of 10 with Lean
            // -6; at 0.25 Y is 0 and Lean 2. Phase 1 equals phase 0, so the loop has no seam.
            float sway = MathF.Sin(phase * MathF.Tau), late = MathF.Cos(phase * MathF.Tau);
            return adrift with
            {
                Y = 10 * late, Lean = -6 + 8 * sway, Nod = -4 + 6 * late, NearArm = (18 + 14 * late, 0), FarArm = (4 - 14 * late, 0),
                NearFoot = (0, 0, -20 + 16 * late), FarFoot = (0, 0, 26 + 16 * late),
            };
        }),

        // he treads air, which lifts him faster
        new Motion("Kick", 0.5f).WithSnappiness(2.4f).Moving(0, 200, 700).Moving(0.4f, 200, 200).Call(0, "SpawnFX", "DoubleJump").Call(0, "Sound", "PC_Jump_Double")
            .At(0, adrift with { Y = -20, Stretch = -0.1f, NearFoot = (0, 0, 40), FarFoot = (0, 0, 10), Eyes = "eye-closed" })
            .At(0.05f, kicking with { Y = 14, Stretch = 0.1f })
            .At(0.2f, kicking with { Lean = -34 })
            .At(0.34f, adrift with { Lean = -20, Stretch = -0.04f, Cloth = null })
            .At(0.5f, adrift),

        // he hiccups: the player sees it coming, he doesn't
        new Motion("Hiccup", 0.8f).WithSnappiness(2.6f).Moving(0, 0, 200).Moving(0.18f, 0, -600).Call(0.16f, "Sound", "Borrak_Hiccup")
            .At(0, adrift with { Stretch = -0.03f, Mouth = "mouth-hic", Eyes = "eye-open" })
            .At(0.16f, adrift with { Lean = -16, Stretch = -0.06f, Nod = 6, Mouth = "mouth-hic", Eyes = "eye-closed" })
            .At(0.19f, startled)
            .At(0.36f, startled with { Stretch = 0.04f })
            .At(0.56f, adrift with { Stretch = -0.05f, NearArm = (-20, 0), FarArm = (30, 0), Eyes = "eye-hurt", Mouth = "mouth-4" })
            .At(0.8f, adrift),

        // the rest of the fizz rushes out
        new Motion("TransformOut", 0.34f).WithSnappiness(3).Moving(0, 0, 900).Call(0, "Sound", "Balloon_Out").Cycle(phase =>
            startled with { Cloth = null, X = 14 * MathF.Sin(phase * 40), Lean = 50 * MathF.Sin(phase * 22), Squash = -0.1f * phase, Small = 0.35f * phase, Mouth = "mouth-3", Sign = AlmostBurntOut }),

        new Motion("Death", 0.4f).WithSnappiness(3).At(0, startled with { Sign = AlmostBurntOut }).At(0.4f, adrift with { Small = 0.4f, Eyes = "eye-closed", Sign = AlmostBurntOut }),
    ];

    public override void AddStates(FormAnimator show)
    {
        // A state here, hiding the pose of the same name. It is made first, since the states below
        // need its name as their target.
        var adrift = show.State("Falling");
        show.State("TransformIn", "Transformation", adrift.name);          // he is already inflated, so the game goes straight on to "Falling"
        foreach (string brief in new[] { "Kick", "Hiccup" }) show.State(brief).To(adrift.name).AtEnd();
    }
}
