namespace Brondelix.Content.Sounding;

/// Weighs a sound as an ear does, which hears little below 60 Hz, and more above 1.5 kHz.
struct Ear
{
    static readonly float deepShare = Take.FilterFactor(45), dullShare = Take.FilterFactor(1700);

    float deepPart, dullPart;

    /// Returns the power that the ear hears in a sample.
    public float Hear(float sample)
    {
        deepPart += (sample - deepPart) * deepShare;
        dullPart += (sample - dullPart) * dullShare;
        float heard = sample - deepPart + (sample - dullPart) * 0.58f;
        return heard * heard;
    }

    /// Returns the approximate loudness in LUFS. `power` is the mean power at one of two ears.
    public static float Loudness(double power) => -0.9f + 10 * (float)Math.Log10(power * 2);
}
