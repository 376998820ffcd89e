/*
 * Yields three loops from one stance. Victory and Defeat are keyed by hand, while Pleased lays a
 * bob and a happy face over the hero's own idle motion. Fractions of low set the crouches, so he
 * bends here in proportion to his landing.
 */
namespace Brondelix.Content.Puppets;

// After a level: the winner jumps for joy, the hero in last place sulks, and the others are pleased.
static partial class SharedMotions
{
    /// <summary>
    /// Both looping motions with keys leave their end open: the first pose comes round again after
    /// the last key.
    /// </summary>
    static IEnumerable<Motion> Podium(Pose stance, Motion idle, float low)
    {
        // Victory builds on this pose, while Pleased takes just its Look, Eyes and Mouth.
        var glad = stance with { Look = -0.7f, Eyes = "eye-happy", Mouth = "mouth-2" };
        var gathering = glad with { Y = 0.5f * low, Lean = 12, Bend = 8, Stretch = -0.1f, Nod = 6, NearArm = (-50, 70), FarArm = (50, 80) };
        // Tool is scaled down to 0.4 of its angle in the stance, so 50 becomes 20.
        var cheering = glad with { Y = 8, Lean = -6, Bend = -6, Stretch = 0.1f, Nod = -14, NearArm = (-112, -14), FarArm = (122, 20), Tool = 0.4f * stance.Tool };
        // The leap is drawn by the poses: raised 20 at 0.32, 64 at 0.52, and Y 0 again at 0.74.
        // The Moving times 0.3 and 0.7 frame that leap, so shift both together.
        yield return new Motion("Victory", 1, loops: true).Moving(0, 100, 0).Moving(0.3f, 100, 700).Moving(0.7f, 100, -700).Moving(0.8f, 100, 0)
            .At(0, glad with { NearArm = (-80, 30), FarArm = (84, 50) })
            .At(0.18f, gathering)
            .At(0.32f, cheering.Raised(20))
            .At(0.52f, (cheering with { Stretch = 0.02f, NearArm = (-120, -20), FarArm = (130, 26) }).Raised(64))
            .At(0.74f, cheering with { Y = 0 })
            .At(0.84f, gathering with { Y = 0.3f * low, NearArm = (-100, 10), FarArm = (100, 30) });

        yield return new Motion("Pleased", idle.Length, loops: true).Moving(0, 150, 0).Cycle(phase =>
        {
            // Three beats fit in one idle loop. The factor must stay a whole number, or the pose
            // would jump where the loop closes.
            float beat = MathF.Sin(3 * phase * MathF.Tau);
            var pose = idle.PoseAt(phase * idle.Length);
            // Y goes from 10 below the idle to level with it, so the bob doesn't lift him. Nod is
            // replaced, not added, and runs from -9 to 1.
            return pose with { Y = pose.Y - 5 - 5 * beat, Nod = 5 * beat - 4, Look = glad.Look, Eyes = glad.Eyes, Mouth = glad.Mouth };
        });

        var sulking =
            stance with { Y = 0.35f * low, Lean = 14, Bend = 20, Stretch = -0.06f, Nod = 28, Look = -0.5f, NearArm = (-4, 6), FarArm = (8, 6), Eyes = "eye-closed", Mouth = "mouth-4" };
        // The sigh lifts him from 0.35 to 0.1 of low by 1.2 s, and he then sinks to 0.45, lower
        // than he began.
        yield return new Motion("Defeat", 3, loops: true).Moving(0, 30, 0)
            .At(0, sulking)
            .At(1.2f, sulking with { Y = 0.1f * low, Lean = 6, Bend = 8, Stretch = 0.03f, Nod = 6, Mouth = "mouth-3" })        // a sigh
            .At(1.8f, sulking with { Y = 0.45f * low, Bend = 24, Nod = 34 });
    }
}
