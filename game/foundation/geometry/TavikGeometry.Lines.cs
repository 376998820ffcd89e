namespace Tavik.Helpers;

// Segments, rectangles, and the point of a segment nearest to another point.
public static partial class TavikGeometry
{
    /// Whether M lies in the rectangle with the sides AB and AC, edges included.
    public static bool isInsideSquareV2(Vector2 A, Vector2 B, Vector2 C, Vector2 M)
    {
        Vector2 ab = B - A, ac = C - A;
        return Vector2.Dot(ab, M - A) >= 0 && Vector2.Dot(ab, M - B) <= 0 && Vector2.Dot(ac, M - A) >= 0 && Vector2.Dot(ac, M - C) <= 0;
    }

    /// Whether M lies in the rectangle whose corners A, B and C follow one another.
    public static bool isInsideSquare(Vector2 A, Vector2 B, Vector2 C, Vector2 M)
    {
        Vector2 ab = B - A, bc = C - B;
        float alongAB = Vector2.Dot(ab, M - A), alongBC = Vector2.Dot(bc, M - B);
        return alongAB >= 0 && alongAB <= ab.LengthSquared() && alongBC >= 0 && alongBC <= bc.LengthSquared();
    }

    /// Whether the point lies in the upright rectangle between these two opposite corners, edges included.
    public static bool isInsideBoundingSquare(Vector2 cornerA, Vector2 cornerB, Vector2 point) =>
        PointXInsideSegment(cornerA, cornerB, point) && PointYInsideSegment(cornerA, cornerB, point);

    /// Returns 0 for a point inside.
    public static float DistancePointToRectangle(Vector2 point, Vector2 bottomLeftRect, Vector2 size) =>
        Vector2.Distance(point, Vector2.Clamp(point, bottomLeftRect, bottomLeftRect + size));

    public static Vector3 ClosestPointOnSegment(Vector2 startOfSegment, Vector2 endOfSegment, Vector2 target) =>
        GetClosestPointOnLineSegment(startOfSegment, endOfSegment, target).WithZ(0);

    public static Vector2 GetClosestPointOnLineSegment(Vector2 A, Vector2 B, Vector2 P)
    {
        var way = B - A;
        float length = way.LengthSquared();
        return length == 0 ? A : Blend(A, B, Vector2.Dot(P - A, way) / length);
    }

    /// Returns the point of the segment straight above or below the target, or its nearer end if there is none.
    public static Vector2 GetXProjectedOnSegment(Vector2 startOfSegment, Vector2 endOfSegment, Vector2 target)
    {
        var (left, right) = startOfSegment.X <= endOfSegment.X ? (startOfSegment, endOfSegment) : (endOfSegment, startOfSegment);
        if (target.X <= left.X) return left;
        if (target.X >= right.X) return right;
        return new(target.X, left.Y + (target.X - left.X) * (right.Y - left.Y) / (right.X - left.X));
    }

    /// Returns the point of the segment that is at the target's height. If there is none, returns the end of the segment that is nearer to this height.
    public static Vector2 GetYProjectedOnSegment(Vector2 startOfSegment, Vector2 endOfSegment, Vector2 target)
    {
        var (low, high) = startOfSegment.Y <= endOfSegment.Y ? (startOfSegment, endOfSegment) : (endOfSegment, startOfSegment);
        if (target.Y <= low.Y) return low;
        if (target.Y >= high.Y) return high;
        return new(low.X + (target.Y - low.Y) * (high.X - low.X) / (high.Y - low.Y), target.Y);
    }

    public static bool PointXInsideSegment(Vector2 startOfSegment, Vector2 endOfSegment, Vector2 target) =>
        target.X >= float.Min(startOfSegment.X, endOfSegment.X) && target.X <= float.Max(startOfSegment.X, endOfSegment.X);

    public static bool PointYInsideSegment(Vector2 startOfSegment, Vector2 endOfSegment, Vector2 target) =>
        target.Y >= float.Min(startOfSegment.Y, endOfSegment.Y) && target.Y <= float.Max(startOfSegment.Y, endOfSegment.Y);

    /// Whether the two segments cross. Not reliable for upright segments: a crossing above or below them may count too.
    /// If the segments cross at an end of the first one, `intersectionPoint` is set, but the result is false.
    public static bool IsSegmentIntersect(Vector2 lineA1, Vector2 lineA2, Vector2 lineB3, Vector2 lineB4, ref Vector2 intersectionPoint)
    {
        Vector2 a = lineA1 - lineA2, b = lineB3 - lineB4;
        float den = a.X * b.Y - a.Y * b.X;
        if (den == 0) return false;
        float crossA = lineA1.X * lineA2.Y - lineA1.Y * lineA2.X, crossB = lineB3.X * lineB4.Y - lineB3.Y * lineB4.X;
        var point = new Vector2(crossA * b.X - a.X * crossB, crossA * b.Y - a.Y * crossB) / den;
        if (!PointXInsideSegment(lineA1, lineA2, point) || !PointXInsideSegment(lineB3, lineB4, point)) return false;
        intersectionPoint = point;
        return !Same(point, lineA1) && !Same(point, lineA2);
    }
}
