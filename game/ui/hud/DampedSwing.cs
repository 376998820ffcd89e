/// The swing of something that hangs and was kicked. It soon comes to rest.
public struct DampedSwing
{
    const float AngularFrequency = 13, Damping = 4; // radians per second; damping per second
    const float Length = 1.5f;                      // seconds until it is at rest

    float kickedAt;
    bool wasKicked;

    /// Seconds since the kick.
    public readonly float Age => wasKicked ? Clock.Now - kickedAt : float.PositiveInfinity;

    /// How far it swings: 1 at the kick, then to and fro, down to 0.
    public readonly float Offset => Age < Length ? MathF.Exp(-Damping * Age) * MathF.Cos(AngularFrequency * Age) : 0;

    public void Kick() => (kickedAt, wasKicked) = (Clock.Now, true);
}
