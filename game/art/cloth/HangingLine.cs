namespace Tavik.Visual;

/// Where a cloth is held at both ends.
readonly record struct HangingLine(Vector3 From, Vector3 To)
{
    public static HangingLine Between(Transform from, Transform to) => new(from.Position, to.Position);

    public static HangingLine Blend(in HangingLine a, in HangingLine b, float share) => new(Numbers.Blend(a.From, b.From, share), Numbers.Blend(a.To, b.To, share));

    public Vector3 At(float share) => Numbers.Blend(From, To, share);

    /// Whether it got there by no way that a cloth could follow.
    public bool HasLeapt(in HangingLine before, float farthest) =>
        Vector3.Distance(before.From, From) > farthest || Vector3.Distance(before.To, To) > farthest || IsTurnedRound(before);

    public Vector3 Mirror(in HangingLine before) => IsTurnedRound(before) ? new(-1, 1, 1) : Vector3.One;

    bool IsTurnedRound(in HangingLine before)
    {
        const float steepest = 0.01f;           // a line that hangs straight down has no sides
        Vector3 was = before.To - before.From, now = To - From;
        return was.X * now.X < -steepest * was.Length() * now.Length();
    }
}
