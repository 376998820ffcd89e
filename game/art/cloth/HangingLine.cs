namespace Tavik.Visual;

/// The line between the two places that hold a cloth.
readonly record struct HangingLine(Vector3 From, Vector3 To)
{
    public static HangingLine Between(Transform from, Transform to) => new(from.Position, to.Position);

    public static HangingLine Blend(in HangingLine a, in HangingLine b, float share) => new(Numbers.Blend(a.From, b.From, share), Numbers.Blend(a.To, b.To, share));

    public Vector3 At(float share) => Numbers.Blend(From, To, share);

    /// Whether the line moved too far, or turned round, so that no cloth could follow.
    public bool HasLeapt(in HangingLine before, float farthest) =>
        Vector3.Distance(before.From, From) > farthest || Vector3.Distance(before.To, To) > farthest || IsTurnedRound(before);

    public Vector3 MirrorScale(in HangingLine before) => IsTurnedRound(before) ? new(-1, 1, 1) : Vector3.One;

    bool IsTurnedRound(in HangingLine before)
    {
        const float steepest = 0.01f;           // 0 is upright, 1 is level: lines below this value are too steep to tell left from right
        Vector3 was = before.To - before.From, now = To - From;
        return was.X * now.X < -steepest * was.Length() * now.Length();
    }
}
