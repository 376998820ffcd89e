namespace Tavik.Visual;

/// Three smooth noises, one an axis, each about -1 to 1.
struct Wobble
{
    public const float FbmNorm = 1 / 0.75f;     // what two levels add up to
    const float EarliestStart = -10000;

    // Summed apart from the start: so far from 0 a float would swallow a slow frame's step.
    Vector3 start;
    double time;

    public static Wobble Random() => new() { start = new(Dice.Shared.Float(EarliestStart, 0), Dice.Shared.Float(EarliestStart, 0), Dice.Shared.Float(EarliestStart, 0)) };

    /// Goes on by this frame or step.
    public Vector3 Next(float frequency, int levels)
    {
        time += Clock.Delta * frequency;
        return new Vector3(Fractal(start.X + time, levels), Fractal(start.Y + time, levels), Fractal(start.Z + time, levels)) * FbmNorm;
    }

    static float Fractal(double x, int levels)
    {
        float sum = 0, weight = 0.5f;
        for (int level = 0; level < levels; level++, x *= 2, weight /= 2) sum += weight * Noise.At(x);
        return sum;
    }
}
