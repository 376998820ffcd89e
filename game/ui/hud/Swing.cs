/// Something that hangs and was kicked: it swings out within a second.
public struct Swing
{
    const float Beat = 13, Damping = 4;         // radians a second; a second
    const float Length = 1.5f;                  // seconds until it is at rest

    float kickedAt;
    bool wasKicked;

    /// Seconds since the kick.
    public readonly float Age => wasKicked ? Clock.Now - kickedAt : float.PositiveInfinity;

    /// From 1 at the kick, to and fro, to 0.
    public readonly float Reach => Age < Length ? MathF.Exp(-Damping * Age) * MathF.Cos(Beat * Age) : 0;

    public void Kick() => (kickedAt, wasKicked) = (Clock.Now, true);
}
