namespace Brondelix.Engine;

/// A body's motion during the last step: a straight line to `Center`, where its centre of mass is now, and an even turn in radians.
internal readonly record struct StepMotion(Vector2 Center, Vector2 Move, float Turn)
{
    /// The first part of this motion.
    public StepMotion FirstPart(float share) => new(Center - Move * (1 - share), Move * share, Turn * share);

    /// Returns where the points of the body were after this share of the motion.
    public ReadOnlySpan<Vector2> Rewind(ReadOnlySpan<Vector2> now, float share, Span<Vector2> then)
    {
        var (sin, cos) = Turn == 0 ? (0, 1) : MathF.SinCos(Turn * (share - 1));
        var center = Center - Move * (1 - share);
        for (int i = 0; i < now.Length; i++)
        {
            var arm = now[i] - Center;
            then[i] = center + new Vector2(cos * arm.X - sin * arm.Y, sin * arm.X + cos * arm.Y);
        }
        return then[..now.Length];
    }

    /// The longest way that the turn alone carried one of the points.
    public float LongestArc(ReadOnlySpan<Vector2> points)
    {
        if (Turn == 0) return 0;
        float reach = 0;
        foreach (var point in points) reach = Math.Max(reach, Vector2.DistanceSquared(point, Center));
        return MathF.Sqrt(reach) * MathF.Abs(Turn);
    }

    /// The box around everything that this piece of the body passed through.
    public Extent SweptExtent(ColliderFigure figure, int piece) =>
        Extent.Join(figure.Extents[piece], figure.Extents[piece].Shifted(-Move)).Grown(LongestArc(figure.Piece(piece)));
}
