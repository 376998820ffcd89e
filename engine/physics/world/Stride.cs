namespace Brondelix.Engine;

/// The way that a body went in the last step: its centre of mass moved straight to where it is now, and it turned evenly, by radians.
internal readonly record struct Stride(Vector2 Center, Vector2 Move, float Turn)
{
    /// Its first part.
    public Stride Until(float share) => new(Center - Move * (1 - share), Move * share, Turn * share);

    /// Where points of the body were after that share of the way.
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

    /// The longest way that one of the points went by the turn alone.
    public float Swing(ReadOnlySpan<Vector2> points)
    {
        if (Turn == 0) return 0;
        float reach = 0;
        foreach (var point in points) reach = Math.Max(reach, Vector2.DistanceSquared(point, Center));
        return MathF.Sqrt(reach) * MathF.Abs(Turn);
    }

    /// Around all that a piece passed through.
    public Extent Swept(Figure figure, int piece) =>
        Extent.Join(figure.Extents[piece], figure.Extents[piece].Shifted(-Move)).Grown(Swing(figure.Piece(piece)));
}
