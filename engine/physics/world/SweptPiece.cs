namespace Brondelix.Engine;

/// A convex piece of a collider, and how it moved during the last step.
internal readonly ref struct SweptPiece(ColliderFigure figure, int piece, StepMotion stride)
{
    const int MostRounds = 32;
    const float DepthTolerance = 0.25f;  // accepted error in the depth that `ShareUntilDepth` looks for, as a share of that depth
    const float Clearance = 0.01f;       // units that the middle of a stopped piece keeps from the wall

    readonly ReadOnlySpan<Vector2> points = figure.Piece(piece);
    readonly float radius = figure.Radius;
    readonly StepMotion motion = stride;

    /// Returns after which share of the step this piece has sunk into the other one by `depth`; 1 for never.
    /// If the two overlapped when the step began, `depth` is how much deeper they must get.
    /// The normal points at the other piece. Each round of the loop skips time in which the two pieces can't get that deep yet.
    public float ShareUntilDepth(in SweptPiece other, float depth, out Vector2 normal, out bool beganInside)
    {
        Span<Vector2> own = stackalloc Vector2[ColliderFigure.MaxConvexPoints], others = stackalloc Vector2[ColliderFigure.MaxConvexPoints];
        float swing = motion.LongestArc(points) + other.motion.LongestArc(other.points), share = 0, deepest = 0;
        (normal, beganInside) = (default, false);
        for (int round = 0; round < MostRounds; round++)
        {
            float distance = Convex.SignedDistance(
                motion.Rewind(points, share, own), radius, other.motion.Rewind(other.points, share, others), other.radius, out _, out _, out normal);
            if (round == 0) (beganInside, deepest) = (distance <= 0, Math.Min(distance, 0) - depth);
            float left = distance - deepest, closing = Vector2.Dot(motion.Move - other.motion.Move, normal) + swing;
            if (closing * (1 - share) <= left + depth * DepthTolerance) return 1;
            if (left < depth * DepthTolerance) break;
            share += left / closing;
        }
        return share;
    }

    /// The share of the step after which this piece's middle reached a wall that stands still; 1 for never. The solver pushes a shape out on the side
    /// where its middle is, so the middle must never change sides, however hard the shape is squeezed.
    public float ShareUntilCrossing(in SweptPiece wall)
    {
        if (radius > 0) return Math.Min(ShareUntilCrossing(points[0], wall), ShareUntilCrossing(points[^1], wall));
        return points.Length > 2 ? ShareUntilCrossing(Convex.Middle(points), wall) : 1;
    }

    float ShareUntilCrossing(Vector2 point, in SweptPiece wall)
    {
        var from = motion.Rewind([point], 0, stackalloc Vector2[1])[0];
        float length = Vector2.Distance(from, point);
        if (length == 0 || !Convex.RayCast(from, (point - from) / length, length, wall.points, wall.radius, out float distance, out var normal) || distance == 0) return 1;
        return Math.Max(0, distance / length + Clearance / Math.Min(Vector2.Dot(point - from, normal), -1e-6f));
    }
}
