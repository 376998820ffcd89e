namespace Brondelix.Content.Sounding;

/// What reaches an ear of a sound: little of what lies below 60 Hz, and more of what lies above 1.5 kHz.
struct Ear
{
    static readonly float deepShare = Take.Share(45), dullShare = Take.Share(1700);

    float deep, dull;

    /// The power of it.
    public float Hear(float sample)
    {
        deep += (sample - deep) * deepShare;
        dull += (sample - dull) * dullShare;
        float heard = sample - deep + (sample - dull) * 0.58f;
        return heard * heard;
    }

    /// In LUFS, nearly, of the mean power at one of both ears.
    public static float Loudness(double power) => -0.9f + 10 * (float)Math.Log10(power * 2);
}
