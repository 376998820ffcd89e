namespace Brondelix.Content.Sounding;

/// Weighs a sound as an ear does, which hears little below 60 Hz, and more above 1.5 kHz.
struct LoudnessMeter
{
    static readonly float deepBassFactor = Take.FilterFactor(45), belowTrebleFactor = Take.FilterFactor(1700);

    float deepBass, belowTreble;

    /// Returns the power that the ear hears in a sample.
    public float Hear(float sample)
    {
        deepBass += (sample - deepBass) * deepBassFactor;
        belowTreble += (sample - belowTreble) * belowTrebleFactor;
        float heard = sample - deepBass + (sample - belowTreble) * 0.58f;
        return heard * heard;
    }

    /// Returns the approximate loudness in LUFS. `power` is the mean power that each of the two ears hears.
    public static float Loudness(double power) => -0.9f + 10 * (float)Math.Log10(power * 2);
}
