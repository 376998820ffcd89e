namespace Brondelix.Desktop;

/// A hand on the volume: it is down when a moment comes that would be too loud, and goes up again slowly. Cut off or bent, such a moment would rasp.
sealed class Limiter
{
    const float Most = 0.67f;                // -3.5 dB: between two samples of a hiss a sound card goes 2 dB higher
    const float Rise = 0.1f;                 // seconds
    const int Stretch = 96 * 2;              // 2 ms of both sides: the volume glides over each, and each is heard when the next is known

    static readonly float back = MathF.Exp(-Stretch / 2 / (Rise * SoundMix.Rate));

    readonly float[] waiting = new float[Stretch * 2];
    int at;
    float loudest, from = 1, to = 1, allowed = 1;

    /// What comes out is what went in 4 ms ago.
    public void Hold(Span<float> sound)
    {
        foreach (ref float sample in sound)
        {
            loudest = Math.Max(loudest, MathF.Abs(sample));
            (sample, waiting[at]) = (waiting[at] * float.Lerp(from, to, at % Stretch / (float)Stretch), sample);
            at = (at + 1) % waiting.Length;
            if (at % Stretch == 0) Turn();
        }
    }

    // On to the stretch that has waited longest. At its end the volume suits the one behind it too.
    void Turn()
    {
        float next = Most / Math.Max(loudest, Most);
        (from, to) = (to, Math.Min(1 - (1 - to) * back, Math.Min(allowed, next)));
        (allowed, loudest) = (next, 0);
    }
}
