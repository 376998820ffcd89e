namespace Brondelix.Content.Sounding;

/// Halves the number of samples in sounds without high tones, such as most voices. They sound as good as before, and take half the memory.
static class Downsampling
{
    const int FilterReach = 24;              // samples to each side that the filter reads
    // Hz: higher tones are lost. With half the samples, each lower tone also sounds at a second, false pitch,
    // but always above 18 kHz, which is too high for anybody to hear.
    const float MaxFrequency = 6_000;
    const float UnheardShare = 1e-4f;        // share of a sound's power that may be lost: 40 dB below it, too little to hear

    static readonly float[] weights = Weights();

    /// Returns every second sample, or null if an ear would miss what is lost.
    public static float[] Halved(float[] sound, bool loops)
    {
        if (loops && sound.Length % 2 == 1) return null;             // an odd number of samples can't be halved exactly, so the loop would get out of step
        var half = new float[(sound.Length + 1) / 2];
        LoudnessMeter whole = new(), rest = new();
        double heard = 0, missed = 0;
        for (int i = 0; i < sound.Length; i++)
        {
            float dull = 0;
            for (int k = 0; k < weights.Length; k++) dull += weights[k] * At(i + k - FilterReach);
            heard += whole.Hear(sound[i]);
            missed += rest.Hear(sound[i] - dull);
            if (i % 2 == 0) half[i / 2] = dull;
        }
        return missed < heard * UnheardShare ? half : null;

        float At(int i) => (uint)i < sound.Length ? sound[i] : loops ? sound[(i + sound.Length) % sound.Length] : 0;
    }

    static float[] Weights()
    {
        float[] all = [.. Enumerable.Range(-FilterReach, 2 * FilterReach + 1).Select(i =>
        {
            float turn = MathF.Tau * MaxFrequency / Take.SampleRate * i, window = 0.5f + 0.5f * MathF.Cos(MathF.PI * i / (FilterReach + 1));
            return (i == 0 ? 1 : MathF.Sin(turn) / turn) * window;
        })];
        float sum = all.Sum();
        return Array.ConvertAll(all, weight => weight / sum);
    }
}
