using System.Runtime.CompilerServices;

namespace Brondelix.Engine;

internal enum FigureForm
{
    Circle,        // one point with a radius
    Capsule,       // a segment with a radius
    Convex,        // a polygon of few points
    Line,          // segments in a row
    Outline,       // a closed row of segments, filled
}

/// The geometry of a collider: convex pieces with round corners, in the space of its body and in the world.
/// A closed outline has one more piece at the end: the whole area inside it.
internal sealed class ColliderFigure
{
    public const int MaxConvexPoints = 8;
    const float SmallestSize = 0.02f;    // smallest radius or distance that the solver can handle

    public FigureForm Form { get; private set; }
    public float Radius { get; private set; }

    /// The points run counter-clockwise if the figure is filled. A closed outline repeats its first point.
    public Vector2[] BodyPoints { get; private set; } = [];
    public Vector2[] World { get; private set; } = [];

    public int PieceCount { get; private set; }
    public Extent[] Extents { get; private set; } = [];

    public Extent Extent { get; private set; }

    /// Width at the narrowest place. For polygons, it is an estimate that is too low.
    public float Thickness { get; private set; }

    public bool IsInterior(int piece) => Form == FigureForm.Outline && piece == PieceCount - 1;

    public ReadOnlySpan<Vector2> Piece(int piece) => Form switch
    {
        FigureForm.Line => World.AsSpan(piece, 2),
        FigureForm.Outline => piece == PieceCount - 1 ? World.AsSpan(1) : World.AsSpan(piece, 2),
        _ => World,
    };

    public void BecomeCircle(Vector2 center, float radius)
    {
        Resize(FigureForm.Circle, 1, 1);
        BodyPoints[0] = center;
        Radius = Math.Max(radius, SmallestSize);
        Thickness = Radius * 2;
    }

    public void BecomeCapsule(Vector2 center, Vector2 halfCore, float radius)
    {
        if (halfCore.LengthSquared() < 1e-4f)
        {
            BecomeCircle(center, radius);
            return;
        }
        Resize(FigureForm.Capsule, 2, 1);
        BodyPoints[0] = center - halfCore;
        BodyPoints[1] = center + halfCore;
        Radius = Math.Max(radius, SmallestSize);
        Thickness = Radius * 2;
    }

    // Whether the scale flattens the figure to nothing in some direction. What is left is a line or a dot.
    bool TryBecomeSegment(ReadOnlySpan<Vector2> points, Vector2 offset, in Matrix3x2 toBody)
    {
        if (MathF.Abs(toBody.GetDeterminant()) > 1e-4f) return false;
        Vector2 min = new(float.MaxValue), max = new(float.MinValue);
        foreach (var point in points)
        {
            var at = Vector2.Transform(point + offset, toBody);
            min = Vector2.Min(min, at);
            max = Vector2.Max(max, at);
        }
        BecomeCapsule((min + max) / 2, (max - min) / 2, SmallestSize);
        return true;
    }

    public void BecomeLine(ReadOnlySpan<Vector2> points, Vector2 offset, in Matrix3x2 toBody)
    {
        if (TryBecomeSegment(points, offset, toBody)) return;
        Resize(FigureForm.Line, points.Length, points.Length - 1);
        for (int i = 0; i < points.Length; i++) BodyPoints[i] = Vector2.Transform(points[i] + offset, toBody);
        Thickness = 0;
    }

    public void BecomePolygon(ReadOnlySpan<Vector2> points, bool isConvex, Vector2 offset, in Matrix3x2 toBody)
    {
        if (TryBecomeSegment(points, offset, toBody)) return;
        float area = 0;
        for (int i = 0; i < points.Length; i++) area += Convex.Cross(points[i], points[(i + 1) % points.Length]);
        bool isReversed = area * toBody.GetDeterminant() < 0;
        if (isConvex) Resize(FigureForm.Convex, points.Length, 1);
        else
        {
            Resize(FigureForm.Outline, points.Length + 1, points.Length + 1);
            BodyPoints[^1] = Vector2.Transform((isReversed ? points[^1] : points[0]) + offset, toBody);
        }
        for (int i = 0; i < points.Length; i++)
            BodyPoints[i] = Vector2.Transform(points[isReversed ? points.Length - 1 - i : i] + offset, toBody);
        Thickness = EstimateThickness(BodyPoints);
    }

    // Area divided by half the perimeter. For a long plank, this is nearly its thickness; for a square, half the length of a side.
    static float EstimateThickness(ReadOnlySpan<Vector2> points)
    {
        float twiceArea = 0, girth = 0;
        for (int i = 0; i < points.Length; i++)
        {
            Vector2 a = points[i] - points[0], b = points[(i + 1) % points.Length] - points[0];
            twiceArea += Convex.Cross(a, b);
            girth += Vector2.Distance(a, b);
        }
        return twiceArea / girth;
    }

    /// Removes points that lie on their neighbours: the side between them has no length, which the solver can't handle.
    public static Vector2[] WithoutRepeats(Vector2[] points, bool isClosed)
    {
        var kept = new List<Vector2>(points.Length);
        foreach (var point in points)
            if (kept.Count == 0 || Vector2.Distance(kept[^1], point) > SmallestSize) kept.Add(point);
        while (isClosed && kept.Count > 1 && Vector2.Distance(kept[0], kept[^1]) <= SmallestSize) kept.RemoveAt(kept.Count - 1);
        return kept.Count == points.Length ? points : kept.ToArray();
    }

    /// Whether a polygon can be a single convex piece.
    public static bool IsConvex(ReadOnlySpan<Vector2> points)
    {
        if (points.Length > MaxConvexPoints) return false;
        float turn = 0, side = 0;
        for (int i = 0; i < points.Length; i++)
        {
            Vector2 a = points[i], b = points[(i + 1) % points.Length], c = points[(i + 2) % points.Length];
            float cross = Convex.Cross(b - a, c - b);
            if (MathF.Abs(cross) < 1e-5f) return false;            // the three points lie on a line, but the solver needs a corner at each point
            if (side != 0 && cross * side < 0) return false;
            side = cross;
            turn += Angles.ShortestTurn(Angles.OfDirection(b - a), Angles.OfDirection(c - b));
        }
        return MathF.Abs(turn) < 400;                              // a convex outline turns by 360 degrees in all, but a star drawn in one stroke by 720
    }

    void Resize(FigureForm form, int points, int pieces)
    {
        Form = form;
        Radius = 0;
        if (BodyPoints.Length != points) (BodyPoints, World) = (new Vector2[points], new Vector2[points]);
        PieceCount = pieces;
        if (Extents.Length != pieces) Extents = new Extent[pieces];
    }

    /// Moves the figure to where its body is.
    public void Place(Vector2 position, float angle)
    {
        if (angle == 0)
        {
            for (int i = 0; i < BodyPoints.Length; i++) World[i] = BodyPoints[i] + position;
        }
        else
        {
            var (sin, cos) = MathF.SinCos(angle * Angles.ToRadians);
            for (int i = 0; i < BodyPoints.Length; i++)
            {
                var point = BodyPoints[i];
                World[i] = new(cos * point.X - sin * point.Y + position.X, sin * point.X + cos * point.Y + position.Y);
            }
        }
        Extent = Extents[0] = Extent.Around(Piece(0), Radius);
        for (int i = 1; i < PieceCount; i++)
        {
            Extents[i] = Extent.Around(Piece(i), Radius);
            Extent = Extent.Join(Extent, Extents[i]);
        }
    }

    /// Returns the area. `center` is the middle of the area, and `moment` its moment of inertia around the body's origin, for a mass of 1.
    public float MeasureArea(out Vector2 center, out float moment)
    {
        center = BodyPoints[0];
        moment = center.LengthSquared();
        float area = MathF.PI * Radius * Radius;
        if (Form is FigureForm.Circle or FigureForm.Capsule)
        {
            var core = BodyPoints[^1] - BodyPoints[0];
            center = (BodyPoints[^1] + BodyPoints[0]) / 2;
            moment = center.LengthSquared() + core.LengthSquared() / 8 + Radius * Radius / 2;
            return area + core.Length() * Radius * 2;
        }
        if (Form == FigureForm.Line) return 0;
        area = moment = 0;
        center = default;
        for (int i = 0; i < BodyPoints.Length; i++)
        {
            Vector2 a = BodyPoints[i], b = BodyPoints[(i + 1) % BodyPoints.Length];
            float cross = Convex.Cross(a, b);
            area += cross / 2;
            center += (a + b) * (cross / 6);
            moment += cross * (a.LengthSquared() + Vector2.Dot(a, b) + b.LengthSquared()) / 12;
        }
        if (area < 1e-6f) return 0;
        center /= area;
        moment /= area;
        return area;
    }

    public bool Contains(Vector2 point)
    {
        if (Form == FigureForm.Outline) return Convex.Surrounds(World.AsSpan(1), point);
        for (int i = 0; i < PieceCount; i++)
            if (Convex.Overlap([point], 0, Piece(i), Radius)) return true;
        return false;
    }

    /// Whether a convex shape and a piece of this figure share a point.
    public bool Overlaps(int piece, ReadOnlySpan<Vector2> shape, float radius) =>
        IsInterior(piece) ? Convex.Surrounds(Piece(piece), shape[0]) : Convex.Overlap(shape, radius, Piece(piece), Radius);

    /// Distance from a convex shape to this figure. The normal points into the figure.
    public float DistanceFrom(ReadOnlySpan<Vector2> shape, float radius, out Vector2 onShape, out Vector2 onFigure, out Vector2 normal)
    {
        if (Form == FigureForm.Outline) return DistanceToOutline(shape, radius, out onShape, out onFigure, out normal);
        float nearest = float.MaxValue;
        onShape = onFigure = normal = default;
        var around = Extent.Around(shape, radius);
        for (int i = 0; i < PieceCount; i++)
        {
            if (around.DistanceTo(Extents[i]) > Math.Max(0, nearest)) continue;
            float distance = Convex.SignedDistance(shape, radius, Piece(i), Radius, out var a, out var b, out var direction);
            if (distance < nearest) (nearest, onShape, onFigure, normal) = (distance, a, b, direction);
        }
        return nearest;
    }

    // If the shape overlaps the figure, this finds the side over which the shape gets out by the shortest way.
    // Fully compiled from the start: the loop runs so often that the runtime would otherwise recompile it in the middle of a frame.
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    float DistanceToOutline(ReadOnlySpan<Vector2> shape, float radius, out Vector2 onShape, out Vector2 onFigure, out Vector2 normal)
    {
        float nearest = float.MaxValue;
        onShape = onFigure = normal = default;
        bool isInside = Contains(shape[0]);
        var around = Extent.Around(shape, 0);
        for (int i = 0; i < PieceCount - 1; i++)
        {
            if (around.DistanceTo(Extents[i]) > nearest) continue;
            var side = Piece(i);
            float apart = Convex.Distance(shape, side, default, out var a, out var b);
            if (apart > nearest) continue;
            if (!isInside && apart > 1e-4f)
            {
                (nearest, onShape, onFigure, normal) = (apart, a, b, (b - a) / apart);
                continue;
            }
            // How far the whole shape must move to get out over this side.
            var along = side[1] - side[0];
            var outward = Numbers.Unit(new Vector2(along.Y, -along.X));
            var deepest = shape[0];
            foreach (var point in shape)
                if (Vector2.Dot(point - deepest, outward) < 0) deepest = point;
            float depth = Vector2.Dot(side[0] - deepest, outward);
            bool isBetter = apart < nearest - 1e-4f || normal == default || depth < Vector2.Dot(onFigure - onShape, -normal);
            if (!isBetter) continue;
            (nearest, onShape, onFigure, normal) = (apart, deepest, deepest + outward * depth, -outward);
        }
        if (!isInside && nearest > 1e-4f)
        {
            onShape += normal * radius;
            return nearest - radius;
        }
        onShape += normal * radius;
        return Vector2.Dot(onFigure - onShape, normal);
    }
}
