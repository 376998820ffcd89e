// Where line segments meet, and how near they come to each other.
public partial class CameraSegmentBlocker
{
    /// Whether two segments meet. Touching at an end counts; parallel segments never meet.
    public static bool LineSegmentIntersection(Vector2 a1, Vector2 b1, Vector2 a2, Vector2 b2)
    {
        FindIntersection(a1, b1, a2, b2, out _, out bool meet, out _, out _, out _);
        return meet;
    }

    /// For parallel lines, the points are NaN.
    public static void FindIntersection(Vector2 p1, Vector2 p2, Vector2 p3, Vector2 p4,
        out bool lines_intersect, out bool segments_intersect, out Vector2 intersection, out Vector2 close_p1, out Vector2 close_p2)
    {
        Vector2 first = p2 - p1, second = p4 - p3, apart = p3 - p1;
        float across = Cross(first, second);
        lines_intersect = across != 0;
        float onFirst = lines_intersect ? Cross(apart, second) / across : float.NaN, onSecond = lines_intersect ? Cross(apart, first) / across : float.NaN;
        segments_intersect = onFirst is >= 0 and <= 1 && onSecond is >= 0 and <= 1;
        (intersection, close_p1, close_p2) = (p1 + first * onFirst, Blend(p1, p2, onFirst), Blend(p3, p4, onSecond));
    }

    static float Cross(Vector2 a, Vector2 b) => a.X * b.Y - a.Y * b.X;

    public static double FindDistanceToSegment(Vector2 pt, Vector2 p1, Vector2 p2, out Vector2 closest)
    {
        closest = TavikGeometry.GetClosestPointOnLineSegment(p1, p2, pt);
        return Vector2.Distance(pt, closest);
    }

    /// `close1` lies on the first segment, `close2` on the second.
    public static double FindDistanceBetweenSegments(Vector2 p1, Vector2 p2, Vector2 p3, Vector2 p4, out Vector2 close1, out Vector2 close2)
    {
        FindIntersection(p1, p2, p3, p4, out _, out bool cross, out close1, out _, out _);
        close2 = close1;
        if (cross) return 0;
        double nearest = double.MaxValue;
        TryEnd(p1, p3, p4, ref close1, ref close2);
        TryEnd(p2, p3, p4, ref close1, ref close2);
        TryEnd(p3, p1, p2, ref close2, ref close1);
        TryEnd(p4, p1, p2, ref close2, ref close1);
        return nearest;

        void TryEnd(Vector2 end, Vector2 from, Vector2 to, ref Vector2 own, ref Vector2 other)
        {
            double distance = FindDistanceToSegment(end, from, to, out var closest);
            if (distance < nearest) (nearest, own, other) = (distance, end, closest);
        }
    }
}
