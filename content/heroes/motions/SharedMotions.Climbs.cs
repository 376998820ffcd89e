/*
 * Makes the motions for climbing a ledge, hanging from a handle and vaulting over obstacles. Climb
 * yields them one by one and builds its poses by varying the given stance, so they fit the hero's
 * build. Vault makes one motion for each entry of Obstacles, whose order HeroAnimator uses as the
 * obstacle index.
 */
namespace Brondelix.Content.Puppets;

// Ledges, handles and obstacles.
static partial class SharedMotions
{
    /// The clips for obstacles of each size: how far each one carries the hero, and how high he gets on the way, in drawing units.
    public static readonly (string name, float far, float high)[] Obstacles =
        [("ObstacleLittle", 640, 150), ("ObstacleMedium", 760, 310), ("ObstacleBig", 860, 500), ("ObstacleGap", 1200, 200)];

    /// Where the corner of a ledge is, seen from the feet of a hero who hangs from it.
    public static Vector2 LedgeCorner(float height) => new(110, height * 0.58f);

    static IEnumerable<Motion> Climb(Pose stance, Motion run, float low, float height)
    {
        var corner = LedgeCorner(height);
        var hanging =
            stance with { X = -10, Lean = 4, Bend = 4, Stretch = 0.12f, Nod = -14, Twist = 2, NearArm = (96, 10), FarArm = (104, 6), NearFoot = (0, 0, -60), FarFoot = (60, 60, 50), Mouth = "mouth-4" };
        var pressing =
            hanging with { X = 10, Lean = 44, Bend = 16, Stretch = 0, Nod = 16, NearArm = (10, 10), FarArm = (20, 10), NearFoot = (-50, 0, -70), FarFoot = (80, 110, 0), Eyes = "eye-angry" };
        // Travel moves the body, At sets the poses. He hangs still until 0.13 seconds, rises
        // almost straight up, and only then moves forward, so he goes round the corner instead of
        // through it. For a height of 300 the corner is at (110, 174), and he passes (10, 108),
        // (77, 180) and (210, 180).
        yield return new Motion("GrabCornerClimb", 0.52f).WithSnappiness(4).Moving(0, 0, -200).Moving(0.16f, 200, 1100).Moving(0.36f, 500, 0)
            .Call(0.37f, "FootStep_Land_Lgt")
            .Travel(0, 0, 0).Travel(0.13f, 0, 0).Travel(0.22f, 10, corner.Y * 0.62f).Travel(0.3f, corner.X * 0.7f, corner.Y + 6)
            .Travel(0.4f, corner.X + 100, corner.Y + 6)
            .At(0.1f, hanging)
            .At(0.14f, hanging with { Y = -16 })
            .At(0.23f, pressing)
            .At(0.3f, pressing with { Y = low, NearArm = (-50, 10), FarArm = (-20, 20), NearFoot = (-60, 20, -60), FarFoot = (70, 0) })
            .At(0.38f, stance with { Y = low * 0.8f, Lean = 28, Stretch = -0.1f, Nod = 10, Mouth = "mouth-2" }).At(0.52f, stance);

        // the hand stays where it is, and the rest dangles
        yield return new Motion("GrabHandle", 1.2f, loops: true).Moving(0, 200, -100).Cycle(phase =>
        {
            // Sine and cosine are a quarter of a cycle apart, so arms and head don't move in step
            // with the feet. Both have the same value at phase 0 and 1, which closes the loop.
            var (swing, late) = MathF.SinCos(phase * MathF.Tau);
            return stance with { Lean = -8, Bend = -8, Stretch = 0.14f, Twist = -2, Nod = -30 + 3 * late, HeadForward = -34, NearArm = (-30 + 10 * late, 20), FarArm = (160, 4), NearFoot = (-10 + 40 * swing, 6, -66), FarFoot = (40 + 34 * swing, 40 + 14 * late, -50) };
        });

        var leaping =
            stance with { Lean = 16, Stretch = 0.1f, Nod = 0, NearArm = (-100, 10), FarArm = (110, 10), NearFoot = (-170, 90, -90), FarFoot = (170, 90, 20), Mouth = "mouth-2" };
        var vaulting = leaping with { Lean = -26, Bend = 30, Stretch = -0.06f, NearArm = (-20, 0), NearFoot = (150, 130, 40), FarFoot = (180, 150, 50) };
        var rolled =
            leaping with { Lean = 30, Bend = 26, Stretch = -0.12f, Nod = 50, NearArm = (20, 90), FarArm = (40, 90), NearFoot = (40, 100, -20), FarFoot = (60, 100, -20), Spin = 180, Eyes = "eye-happy" };
        // One pose for each obstacle, in the order of Obstacles. A pose too many would run past
        // the end of that list, and an obstacle without a pose would get no clip.
        Pose[] over = [leaping with { NearFoot = (-90, 110, -80), FarArm = (70, 60) }, vaulting, rolled.Raised(130), leaping];
        for (int i = 0; i < over.Length; i++) yield return Vault(Obstacles[i], run.PoseAt(0), over[i], low);
    }

    static Motion Vault((string name, float far, float high) obstacle, Pose running, Pose over, float low)
    {
        const int Steps = 10;
        // Farther and higher vaults take longer: ObstacleLittle flies for 0.22 + 0.128 + 0.0375 =
        // 0.3855 seconds, ObstacleGap for 0.51. The last 0.06 seconds lead from the landing back
        // into the run.
        float flight = 0.22f + obstacle.far / 5000 + obstacle.high / 4000, length = flight + 0.06f;
        // The spin at the top is half of the whole turn. With 180 he goes through 54 and 288 to
        // 360 and lands upright; the last pose keeps that value, or he would spin back.
        var down = running with { Y = low * 0.6f, Stretch = -0.12f, Spin = 2 * over.Spin };
        var vault = new Motion(obstacle.name, length).WithSnappiness(4).Moving(0, 1200, 900).Moving(flight, 1200, -900)
            .Call(0, "Sound", "PC_Jump").Call(0, "SpawnGroundFX", "Jump").Call(flight, "FootStep_Land_Lgt").Call(flight, "GetPreviousVel")
            .At(0, down with { Spin = 0 })
            .At(flight * 0.3f, over with { Spin = over.Spin * 0.3f })
            .At(flight * 0.7f, over with { Spin = over.Spin * 1.6f })
            .At(flight, down)
            .At(length, running with { Spin = down.Spin });
        for (int i = 0; i <= Steps; i++)
        {
            float share = i / (float)Steps;
            // Forward he moves evenly. The height is 0 at both ends and full at the middle, and
            // the exponent below 1 makes the arc steeper at its ends: at a tenth of the way,
            // ObstacleLittle is about 70 high, where a plain parabola gives 54.
            vault.Travel(flight * share, obstacle.far * share, obstacle.high * MathF.Pow(4 * share * (1 - share), 0.75f));
        }
        return vault;
    }
}
