namespace Tavik.Visual;

/// Three smooth noises, one for each axis, each from about -1 to 1.
struct Wobble(Vector3 start)
{
    public const float FractalScale = 1 / 0.75f; // two levels of noise add up to 0.75 at most; this factor brings their sum back to 1
    const float EarliestStart = -10000;

    // `time` isn't added to `start`, because a float as large as `start` is too coarse for the time of a single frame.
    readonly Vector3 start = start;
    double time;

    public static Wobble Random() => new(new(Dice.Shared.Float(EarliestStart, 0), Dice.Shared.Float(EarliestStart, 0), Dice.Shared.Float(EarliestStart, 0)));

    /// Returns the noises for this frame or physics step. Call it only once in each, because each call moves the wobble on in time.
    public Vector3 Next(float frequency, int levels)
    {
        time += Clock.Delta * frequency;
        return new Vector3(Fractal(start.X + time, levels), Fractal(start.Y + time, levels), Fractal(start.Z + time, levels)) * FractalScale;
    }

    /// Returns how far a wobbling object has drifted from its place. `scale` is the strength of the drift on each axis.
    public Vector3 Next(BrownianMotion.PositionMoveParams move, Vector3 scale) => Next(move._positionFrequency, move._positionFractalLevel) * scale * move._positionAmplitude;

    /// Returns how far it has swayed.
    public Quaternion Next(BrownianMotion.RotationMoveParams rotate) =>
        Angles.ToRotation(Next(rotate._rotationFrequency, rotate._rotationFractalLevel) * rotate._rotationScale * rotate._rotationAmplitude);

    static float Fractal(double x, int levels)
    {
        float sum = 0, weight = 0.5f;
        for (int level = 0; level < levels; level++, x *= 2, weight /= 2) sum += weight * Noise.At(x);
        return sum;
    }
}
