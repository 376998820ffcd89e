namespace Brondelix.Engine;

/// Distances and casts for convex shapes with round corners: a point, a segment or a polygon whose points run
/// counter-clockwise, each grown by a radius. Everything is in world space.
internal static class Convex
{
    const float ContactDistance = 0.004f; // a cast stops this far from a surface
    const int MostRounds = 32;

    // A point of shape a, a point of shape b, and the way from one to the other.
    // All such ways together are called the difference of the shapes. If it contains zero, the shapes overlap.
    readonly struct SupportPoint(Vector2 onA, Vector2 onB)
    {
        public readonly Vector2 OnA = onA, OnB = onB, Difference = onB - onA;
    }

    public static float Cross(Vector2 a, Vector2 b) => a.X * b.Y - a.Y * b.X;

    public static Vector2 Middle(ReadOnlySpan<Vector2> points)
    {
        var sum = Vector2.Zero;
        foreach (var point in points) sum += point - points[0];
        return points[0] + sum / points.Length;
    }

    static Vector2 Farthest(ReadOnlySpan<Vector2> points, Vector2 direction)
    {
        var best = points[0];
        float reach = Vector2.Dot(best, direction);
        for (int i = 1; i < points.Length; i++)
        {
            float each = Vector2.Dot(points[i], direction);
            if (each > reach) (reach, best) = (each, points[i]);
        }
        return best;
    }

    /// Returns the distance between two shapes, or 0 if they overlap. First moves `a` by `shift`.
    /// Ignores the radius that makes the shapes larger and their corners round.
    public static float Distance(ReadOnlySpan<Vector2> a, ReadOnlySpan<Vector2> b, Vector2 shift, out Vector2 onA, out Vector2 onB)
    {
        // Looks for the point nearest to the origin in the difference of the two shapes (see `SupportPoint`).
        // In each round, the segment p-q, or the point p, gets closer to the origin.
        SupportPoint p = new(a[0] + shift, b[0]), q = default;
        bool isSegment = false;
        float share = 0;                                  // share of q in the closest point
        onA = p.OnA;
        onB = p.OnB;
        float best = p.Difference.LengthSquared();
        for (int round = 0; round < MostRounds; round++)
        {
            var closest = isSegment ? (1 - share) * p.Difference + share * q.Difference : p.Difference;
            float squared = closest.LengthSquared();
            if (squared < 1e-12f)
            {
                onA = onB = isSegment ? (1 - share) * p.OnA + share * q.OnA : p.OnA;
                return 0;
            }
            var toOrigin = -closest;
            if (isSegment)
            {
                var along = q.Difference - p.Difference;
                toOrigin = new(-along.Y, along.X);
                if (Vector2.Dot(toOrigin, p.Difference) > 0) toOrigin = -toOrigin;
            }
            var r = new SupportPoint(Farthest(a, -toOrigin) + shift, Farthest(b, toOrigin));
            if (Vector2.Dot(r.Difference - closest, -closest) <= 1e-6f * squared + 1e-10f) break; // can't get any nearer

            if (!isSegment)
            {
                q = r;
                share = NearestShare(p.Difference, q.Difference);
            }
            else
            {
                if (HoldsOrigin(p.Difference, q.Difference, r.Difference))
                {
                    onA = onB = (p.OnA + q.OnA + r.OnA) / 3;
                    return 0;
                }
                float fromP = NearestShare(p.Difference, r.Difference), fromQ = NearestShare(q.Difference, r.Difference);
                bool keepsP = ((1 - fromP) * p.Difference + fromP * r.Difference).LengthSquared() <= ((1 - fromQ) * q.Difference + fromQ * r.Difference).LengthSquared();
                if (!keepsP) p = q;
                q = r;
                share = keepsP ? fromP : fromQ;
            }
            isSegment = share is > 0 and < 1;
            if (share >= 1) p = q;
            float now = (isSegment ? (1 - share) * p.Difference + share * q.Difference : p.Difference).LengthSquared();
            if (now > best) break;
            best = now;
            onA = isSegment ? (1 - share) * p.OnA + share * q.OnA : p.OnA;
            onB = isSegment ? (1 - share) * p.OnB + share * q.OnB : p.OnB;
        }
        return Vector2.Distance(onA, onB);
    }

    static float NearestShare(Vector2 from, Vector2 to)
    {
        var along = to - from;
        float squared = along.LengthSquared();
        return squared < 1e-14f ? 0 : Math.Clamp(-Vector2.Dot(from, along) / squared, 0, 1);
    }

    static bool HoldsOrigin(Vector2 a, Vector2 b, Vector2 c)
    {
        float ab = Cross(b - a, -a), bc = Cross(c - b, -b), ca = Cross(a - c, -c);
        return ab >= 0 && bc >= 0 && ca >= 0 || ab <= 0 && bc <= 0 && ca <= 0;
    }

    public static bool Overlap(ReadOnlySpan<Vector2> a, float radiusA, ReadOnlySpan<Vector2> b, float radiusB) =>
        Distance(a, b, default, out _, out _) <= radiusA + radiusB;

    /// Distance between two shapes. Below zero, it is how deep they are in each other. The normal points from a to b.
    public static float SignedDistance(ReadOnlySpan<Vector2> a, float radiusA, ReadOnlySpan<Vector2> b, float radiusB, out Vector2 onA, out Vector2 onB, out Vector2 normal)
    {
        float apart = Distance(a, b, default, out onA, out onB);
        if (apart > 1e-4f)
        {
            normal = (onB - onA) / apart;
            onA += normal * radiusA;
            onB -= normal * radiusB;
            return apart - radiusA - radiusB;
        }
        // The shapes overlap. In 2D, the shortest way to separate them is always at a right angle to a side of one of them.
        float depth = float.NegativeInfinity;
        normal = Vector2.UnitY;
        var deepest = onA;
        FindLeastDepth(a, b, false, ref depth, ref normal, ref deepest);
        FindLeastDepth(b, a, true, ref depth, ref normal, ref deepest);
        if (float.IsNegativeInfinity(depth)) depth = 0;
        onB = deepest - normal * radiusB;
        onA = deepest + normal * (radiusA - depth);
        return depth - radiusA - radiusB;
    }

    static void FindLeastDepth(ReadOnlySpan<Vector2> sides, ReadOnlySpan<Vector2> other, bool swapped, ref float depth, ref Vector2 normal, ref Vector2 deepest)
    {
        if (sides.Length < 2) return;
        for (int i = 0; i < sides.Length; i++)
        {
            var side = sides[(i + 1) % sides.Length] - sides[i];
            float length = side.Length();
            if (length < 1e-6f) continue;
            var outward = new Vector2(side.Y, -side.X) / length;
            var point = Farthest(other, -outward);
            float apart = Vector2.Dot(outward, point - sides[i]);
            if (apart <= depth) continue;
            depth = apart;
            normal = swapped ? -outward : outward;
            deepest = swapped ? point - outward * apart : point;
        }
    }

    /// Moves `a` along a unit direction until it hits `b`. If they overlap from the start, the distance is 0 and the normal leads out of `b`.
    /// Shapes that touch count as overlapping. Shapes that are almost touching, but don't approach each other, count as no hit.
    public static bool Cast(ReadOnlySpan<Vector2> a, float radiusA, Vector2 direction, float length, ReadOnlySpan<Vector2> b, float radiusB, out float distance, out Vector2 point, out Vector2 normal)
    {
        if (Sweep(a, radiusA, default, direction, length, b, radiusB, out distance, out point, out normal)) return true;
        if (distance >= 0) return false;
        SignedDistance(a, radiusA, b, radiusB, out _, out point, out var into);
        normal = -into;
        distance = 0;
        return true;
    }

    /// Like `Cast`, but from a shifted start. If the shapes overlap there, it returns false with a distance below zero.
    public static bool Sweep(ReadOnlySpan<Vector2> a, float radiusA, Vector2 start, Vector2 direction, float length, ReadOnlySpan<Vector2> b, float radiusB, out float distance, out Vector2 point, out Vector2 normal)
    {
        float radius = radiusA + radiusB;
        distance = 0;
        point = default;
        normal = -direction;
        for (int round = 0; round < MostRounds; round++)
        {
            float apart = Distance(a, b, start + direction * distance, out var onA, out var onB), gap = apart - radius;
            if (round == 0 && gap <= 0)
            {
                distance = -1;
                return false;
            }
            if (apart > 1e-5f) normal = (onA - onB) / apart;
            float speed = -Vector2.Dot(direction, normal);
            if (gap < ContactDistance)
            {
                point = onB + normal * radiusB;
                return speed > 1e-4f;
            }
            if (speed <= 1e-6f) return false;
            distance += (gap - ContactDistance / 2) / speed;
            if (distance > length) return false;
        }
        return true;
    }

    /// Whether a ray hits the shape, and where. If it begins inside, it hits at once.
    public static bool RayCast(Vector2 from, Vector2 direction, float length, ReadOnlySpan<Vector2> shape, float radius, out float distance, out Vector2 normal)
    {
        distance = 0;
        normal = -direction;
        if (shape.Length == 1) return RayToCircle(from, direction, length, shape[0], radius, out distance, out normal);
        if (shape.Length == 2)
            return radius > 0 ? RayToCapsule(from, direction, length, shape[0], shape[1], radius, out distance, out normal)
                : RayToSegment(from, direction, length, shape[0], shape[1], out distance, out normal);

        float enter = 0, leave = length;
        int side = -1;
        for (int i = 0; i < shape.Length; i++)
        {
            var edge = shape[(i + 1) % shape.Length] - shape[i];
            var outward = new Vector2(edge.Y, -edge.X);
            float above = Vector2.Dot(outward, shape[i] - from), speed = Vector2.Dot(outward, direction);
            if (speed == 0)
            {
                if (above < 0) return false;
                continue;
            }
            float at = above / speed;
            if (speed > 0) leave = Math.Min(leave, at);
            else if (at > enter) (enter, side) = (at, i);
            if (leave < enter) return false;
        }
        distance = enter;
        if (side >= 0)
        {
            var edge = shape[(side + 1) % shape.Length] - shape[side];
            normal = Vector2.Normalize(new(edge.Y, -edge.X));
        }
        else
        {
            SignedDistance([from], 0, shape, 0, out _, out _, out var into);
            normal = -into;
        }
        return true;
    }

    static bool RayToCircle(Vector2 from, Vector2 direction, float length, Vector2 center, float radius, out float distance, out Vector2 normal)
    {
        var offset = from - center;
        float along = Vector2.Dot(offset, direction);
        distance = 0;
        normal = offset.LengthSquared() > 1e-10f ? Vector2.Normalize(offset) : -direction;
        if (offset.LengthSquared() <= radius * radius) return true;
        float reach = radius * radius - (offset - direction * along).LengthSquared();
        if (along > 0 || reach < 0) return false;
        distance = -along - MathF.Sqrt(reach);
        normal = Vector2.Normalize(offset + direction * distance);
        return distance <= length;
    }

    static bool RayToCapsule(Vector2 from, Vector2 direction, float length, Vector2 a, Vector2 b, float radius, out float distance, out Vector2 normal)
    {
        distance = SignedDistance([from], 0, [a, b], radius, out _, out _, out normal);
        normal = -normal;
        if (distance <= 0)
        {
            distance = 0;
            return true;
        }
        var side = Vector2.Normalize(b - a) * radius;
        side = new(-side.Y, side.X);
        distance = float.MaxValue;
        KeepNearer(RayToCircle(from, direction, length, a, radius, out float at, out var outward), at, outward, ref distance, ref normal);
        KeepNearer(RayToCircle(from, direction, length, b, radius, out at, out outward), at, outward, ref distance, ref normal);
        KeepNearer(RayToSegment(from, direction, length, a + side, b + side, out at, out outward), at, outward, ref distance, ref normal);
        KeepNearer(RayToSegment(from, direction, length, a - side, b - side, out at, out outward), at, outward, ref distance, ref normal);
        return distance < float.MaxValue;
    }

    static void KeepNearer(bool isHit, float at, Vector2 outward, ref float distance, ref Vector2 normal)
    {
        if (isHit && at < distance) (distance, normal) = (at, outward);
    }

    static bool RayToSegment(Vector2 from, Vector2 direction, float length, Vector2 a, Vector2 b, out float distance, out Vector2 normal)
    {
        var edge = b - a;
        float slant = Cross(direction, edge);
        distance = 0;
        normal = -direction;
        if (MathF.Abs(slant) < 1e-9f) return false;
        distance = Cross(a - from, edge) / slant;
        float share = Cross(a - from, direction) / slant;
        if (distance < 0 || distance > length || share < 0 || share > 1) return false;
        normal = Vector2.Normalize(new(edge.Y, -edge.X));
        if (Vector2.Dot(normal, direction) > 0) normal = -normal;
        return true;
    }

    /// Whether the outline encloses the point. The outline may have any form and run in either direction.
    public static bool Surrounds(ReadOnlySpan<Vector2> outline, Vector2 point)
    {
        bool inside = false;
        var before = outline[^1];
        foreach (var at in outline)
        {
            if (at.Y > point.Y != before.Y > point.Y && point.X < (before.X - at.X) * (point.Y - at.Y) / (before.Y - at.Y) + at.X) inside = !inside;
            before = at;
        }
        return inside;
    }
}
