namespace Brondelix.Desktop;

/// Turns the volume down in time for a moment that would be too loud, and slowly up again.
/// Without this, the loudest peaks would be cut off, which sounds like a rasp.
sealed class Limiter
{
    const float Ceiling = 0.6f;              // share of full volume (0.6 is -4.4 dB). The rest is spare room: between two samples, a sound card's output can rise up to 3 dB higher
    const float ReleaseTime = 0.1f;          // seconds that the volume takes to come up again
    const int BlockLength = 96 * 2;          // 2 ms: 96 samples each for left and right. If a block is too loud, the volume already sinks during the block before it

    static readonly float back = MathF.Exp(-BlockLength / 2 / (ReleaseTime * SoundMix.SampleRate));

    readonly float[] waiting = new float[BlockLength * 2];
    int at;
    float loudest, from = 1, to = 1, allowedVolume = 1;

    /// Replaces the sound by what went in 4 ms ago, turned down where needed.
    public void Hold(Span<float> sound)
    {
        foreach (ref float sample in sound)
        {
            loudest = Math.Max(loudest, MathF.Abs(sample));
            (sample, waiting[at]) = (waiting[at] * float.Lerp(from, to, at % BlockLength / (float)BlockLength), sample);
            at = (at + 1) % waiting.Length;
            if (at % BlockLength == 0) BeginNextBlock();
        }
    }

    // Begins the block that is heard next. By its end, the volume is low enough for the block after it, too.
    void BeginNextBlock()
    {
        float next = Ceiling / Math.Max(loudest, Ceiling);
        (from, to) = (to, Math.Min(1 - (1 - to) * back, Math.Min(allowedVolume, next)));
        (allowedVolume, loudest) = (next, 0);
    }
}
