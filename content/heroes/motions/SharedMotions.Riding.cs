/*
 * Builds the leap onto a beast and the loop of riding it. Both rest on one pose, astride: Mounting
 * ends in it, and Riding starts from it at phase 0, so the ride can follow the leap without a
 * jerk.
 */
namespace Brondelix.Content.Puppets;

// Leaping onto a beast, and riding it. In the rider's pose, his hips are as high as when he stands.
static partial class SharedMotions
{
    /// <summary>
    /// Public names, so that other code can ask for these two motions without repeating the
    /// strings.
    /// </summary>
    public const string Riding = "Ride", Mounting = "StartControlling";

    static IEnumerable<Motion> Ride(Pose stance, float low)
    {
        // X, Y, Look and Eyes are set outright, so that nothing of the hero's own stance shifts
        // him on the beast or shows in his gaze.
        var astride = stance with
        {
            X = 0,
            Y = 0,
            Lean = 16,
            Bend = 4,
            Nod = 2,
            NearArm = (48, 40),
            FarArm = (70, 20),
            NearFoot = (86, 60, -10),
            FarFoot = (70, 66, -10),
            Tool = 40,
            Look = 0,
            Eyes = null,
            Mouth = "mouth-2",
        };
        yield return new Motion(Riding, 0.72f, loops: true).WithSnappiness(2).Moving(0, 1100, 0).Cycle(phase =>
        {
            // Two bounces in each loop of 0.72 s, one every 0.36 s.
            float bounce = MathF.Sin(2 * phase * MathF.Tau);
            // At a bounce of 1, Lean is 20 and Nod -3: the head tips against the body. The numbers
            // 16, 2, 48 and 70 repeat those of astride and must change along with them.
            return astride with { Lean = 16 + 4 * bounce, Nod = 2 - 5 * bounce, NearArm = (48 + 10 * bounce, 40), FarArm = (70 + 6 * bounce, 20) };
        });
        // Crouch, leap, then legs apart at 70 and -70 above the beast before he sits down.
        yield return new Motion(Mounting, 0.28f).WithSnappiness(5).Moving(0, 900, 900).Moving(0.28f, 900, -900)
            .At(0, stance with { Y = 0.7f * low, Lean = 20, NearArm = (-80, 20), FarArm = (-50, 20) })
            .At(0.05f,
                stance with { Y = 10, Lean = 10, Stretch = 0.12f, Nod = -10, NearArm = (120, 20), FarArm = (140, 10), NearFoot = (-50, 30, -60), FarFoot = (10, 30, -50), Mouth = "mouth-2" })
            .At(0.18f, astride.Raised(30) with { Lean = 4, NearArm = (110, 30), FarArm = (130, 20), NearFoot = (70, 90, 0), FarFoot = (-70, 80, -40) })
            .At(0.28f, astride);
    }
}
