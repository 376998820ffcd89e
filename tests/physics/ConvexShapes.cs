/// The geometry behind all physics queries, compared with slow and simple versions.
public class ConvexShapes
{
    /// <summary>
    /// The fixed seed makes a failing shape come up again on the next run.
    /// </summary>
    readonly Random random = new(1);

    float Any(float from, float to) => from + random.NextSingle() * (to - from);

    /// Makes a random circle, capsule, triangle or box.
    (Vector2[] points, float radius) Shape()
    {
        Vector2 at = new(Any(-8, 8), Any(-8, 8));
        float angle = Any(0, 360);
        // The two half axes are perpendicular and 0.8 to 4.8 long, so a box side measures 1.6 to
        // 9.6.
        Vector2 x = Angles.ToDirection(angle) * Any(0.8f, 4.8f), y = Angles.ToDirection(angle + 90) * Any(0.8f, 4.8f);
        return random.Next(4) switch
        {
            0 => ([at], Any(0.8f, 3)),
            1 => ([at - x, at + x], Any(0.8f, 3)),
            2 => ([at - x - y, at + x - y, at + y], 0),
            _ => ([at - x - y, at + x - y, at + x + y, at - x + y], 0),
        };
    }

    /// <summary>
    /// Measures between the bare points, without radii. It gives 0 for any overlap, never a depth.
    /// </summary>
    static float SlowDistance(Vector2[] a, Vector2[] b)
    {
        // When one shape lies wholly inside the other no edges cross, so a single corner is
        // tested. Points and segments have no inside.
        if (a.Length > 2 && Convex.Surrounds(a, b[0]) || b.Length > 2 && Convex.Surrounds(b, a[0])) return 0;
        float best = float.MaxValue;
        for (int i = 0; i < a.Length; i++)
            for (int j = 0; j < b.Length; j++)
            {
                // The index wraps to close the outline. A circle becomes an edge of length zero,
                // and a capsule's segment is visited twice, which does no harm.
                Vector2 a0 = a[i], a1 = a[(i + 1) % a.Length], b0 = b[j], b1 = b[(j + 1) % b.Length];
                // Each edge must have the other's ends on opposite sides. A mere touch gives 0
                // here and is left to the distances below.
                if (Convex.Cross(a1 - a0, b0 - a0) * Convex.Cross(a1 - a0, b1 - a0) < 0 && Convex.Cross(b1 - b0, a0 - b0) * Convex.Cross(b1 - b0, a1 - b0) < 0) return 0;
                // Segments that don't cross are nearest at one of their four ends.
                best = Math.Min(best, Math.Min(Math.Min(ToSegment(a0, b0, b1), ToSegment(a1, b0, b1)), Math.Min(ToSegment(b0, a0, a1), ToSegment(b1, a0, a1))));
            }
        return best;
    }

    static float ToSegment(Vector2 point, Vector2 from, Vector2 to)
    {
        var along = to - from;
        // For (6, 3) against (0, 0) to (4, 0) the share is 24 / 16, clamped to 1, so the end point
        // counts. Without the test for zero length, a circle would divide 0 by 0.
        float share = along == default ? 0 : Math.Clamp(Vector2.Dot(point - from, along) / along.LengthSquared(), 0, 1);
        return Vector2.Distance(point, from + along * share);
    }

    static Vector2[] Shifted(Vector2[] points, Vector2 by) => points.Select(point => point + by).ToArray();

    [Fact]
    public void Distances_and_depths()
    {
        int overlapping = 0;
        for (int i = 0; i < 20000; i++)
        {
            var ((a, radiusA), (b, radiusB)) = (Shape(), Shape());
            float distance = Convex.SignedDistance(a, radiusA, b, radiusB, out var onA, out var onB, out var normal);
            float wanted = SlowDistance(a, b) - radiusA - radiusB;
            Assert.Equal(distance, Vector2.Dot(onB - onA, normal), 0.001f);
            // Only a gap can be compared directly, because the slow version knows no depth.
            if (wanted > 0) Assert.Equal(wanted, distance, 0.001f);
            else
            {
                overlapping++;
                Assert.True(distance < 0.001f);
                Assert.True(SlowDistance(a, Shifted(b, normal * (0.005f - distance))) - radiusA - radiusB > 0);     // moved this far along the normal, the shapes are just apart
                // Moved 0.005 too little, they must still touch, so the depth isn't overstated
                // either.
                Assert.True(SlowDistance(a, Shifted(b, normal * (-0.005f - distance))) - radiusA - radiusB < 0.001f);
            }
        }
        // Makes sure that both branches were tried often.
        Assert.InRange(overlapping, 3000, 12000);
    }

    [Fact]
    public void Casts()
    {
        int met = 0;
        for (int i = 0; i < 3000; i++)
        {
            var ((a, radiusA), (b, radiusB)) = (Shape(), Shape());
            var direction = Angles.ToDirection(Any(0, 360));
            bool isHit = Convex.Cast(a, radiusA, direction, 24, b, radiusB, out float distance, out _, out _);
            float closest = float.MaxValue, at = 0;
            // The loop adds one more 0.05 after the step that found the overlap, which is taken
            // off again below.
            for (; at <= 24 && closest > 0; at += 0.05f) closest = Math.Min(closest, SlowDistance(Shifted(a, direction * at), b) - radiusA - radiusB);
            if (MathF.Abs(closest) < 0.01f) continue;            // the shapes barely touch or barely miss, and rounding decides which
            Assert.Equal(closest < 0, isHit);
            if (!isHit) continue;
            met++;
            // Shapes that overlap at the start leave the loop at 0.05, which gives the expected 0.
            Assert.Equal(Math.Max(0, at - 0.05f), distance, 0.15f);
        }
        Assert.InRange(met, 500, 2500);
    }
}
