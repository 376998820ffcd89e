using System.Runtime.InteropServices;
using static Brondelix.Engine.SoundBlock;

namespace Brondelix.Engine;

/// Packs sounds into the blocks that `SoundBlock` unpacks.
public static class SoundPacker
{
    const double MostGain = 16;              // greatest sum of the squared weights by which samples are guessed; greater weights would make the sound hiss

    /// `sound` holds one sample of each channel in turn. Each block builds on the samples before it.
    /// For the first block, these are the last samples of the sound, so that a loop has no seam.
    public static byte[] PackBlocks(float[] sound, int channels)
    {
        int count = sound.Length / channels;
        var blocks = new byte[(count + Length - 1) / Length * channels * TotalBytes];
        Parallel.For(0, blocks.Length / TotalBytes, block =>
        {
            Span<short> samples = stackalloc short[HistoryLength + Length];
            int first = block / channels * Length - HistoryLength + count;
            for (int i = 0; i < samples.Length; i++)
                samples[i] = (short)MathF.Round(Math.Clamp(sound[(first + i) % count * channels + block % channels], -1, 1) * short.MaxValue);
            Pack(samples, blocks.AsSpan(block * TotalBytes, TotalBytes));
        });
        return blocks;
    }

    static void Pack(ReadOnlySpan<short> samples, Span<byte> block)
    {
        var head = MemoryMarshal.Cast<byte, short>(block[..HeadBytes]);
        var weights = head[..HistoryLength];
        FindWeights(samples, weights);
        samples[..HistoryLength].CopyTo(head[HistoryLength..]);

        // Each sample is guessed from the packed samples before it, not from the original ones. Otherwise, errors would add up.
        Span<short> heard = stackalloc short[HistoryLength + Length];
        samples[..HistoryLength].CopyTo(heard);
        int size = 0;
        for (int first = 0; first < Length; first += SliceLength)
        {
            var slice = block.Slice(HeadBytes + first / SliceLength * SliceBytes, SliceBytes);
            for (size = Math.Max(size - 6, 0); !TryPackSlice(size, weights, samples[first..], heard[first..], slice); size += 2) { }
        }
    }

    // Returns false when an error is too great for steps of this size.
    static bool TryPackSlice(int size, ReadOnlySpan<short> weights, ReadOnlySpan<short> samples, Span<short> heard, Span<byte> slice)
    {
        int step = DecodeStepSize(size);
        slice.Clear();
        slice[0] = (byte)size;
        for (int i = 0; i < SliceLength; i++)
        {
            int guess = Predict(weights, heard[i..]), steps = (int)MathF.Round((float)(samples[HistoryLength + i] - guess) / step);
            if (steps is < -MostErrorSteps or >= MostErrorSteps) return false;
            heard[HistoryLength + i] = Corrected(guess, steps, step);
            slice[1 + i / 2] |= (byte)(steps + MostErrorSteps << i % 2 * 4);
        }
        return true;
    }

    // The weights are used to guess each sample from the packed samples before it, which hiss a little. Large weights make this hiss louder.
    // To keep the weights small, they are worked out as if the original sound had more and more hiss in it.
    static void FindWeights(ReadOnlySpan<short> samples, Span<short> weights)
    {
        Span<double> likeness = stackalloc double[HistoryLength + 1], best = stackalloc double[HistoryLength];
        Autocorrelate(samples, likeness);
        double hiss = likeness[0] * 1e-8 + 1;
        do
        {
            likeness[0] += hiss *= 2;
            SolveForWeights(likeness, best);
        }
        while (GainOf(best) > MostGain);
        for (int i = 0; i < HistoryLength; i++) weights[HistoryLength - 1 - i] = (short)Math.Round(best[i] * (1 << WeightBits));
    }

    static double GainOf(ReadOnlySpan<double> weights)
    {
        double gain = 0;
        foreach (double weight in weights) gain += weight * weight;
        return gain;
    }

    // Measures how much the sound resembles itself 0, 1, 2 ... samples earlier. Both ends are faded, because sudden cuts there would change the result.
    static void Autocorrelate(ReadOnlySpan<short> samples, Span<double> likeness)
    {
        Span<double> faded = stackalloc double[samples.Length];
        for (int i = 0; i < faded.Length; i++)
        {
            double way = (double)i / faded.Length;
            faded[i] = samples[i] * 4 * way * (1 - way);
        }
        for (int back = 0; back < likeness.Length; back++)
        {
            double sum = 0;
            for (int i = back; i < faded.Length; i++) sum += faded[i] * faded[i - back];
            likeness[back] = sum;
        }
    }

    // Finds the best weights by Levinson's recursion. The first weight is for the latest sample.
    static void SolveForWeights(ReadOnlySpan<double> likeness, Span<double> weights)
    {
        Span<double> earlier = stackalloc double[HistoryLength];
        double missed = likeness[0];
        for (int known = 0; known < HistoryLength; known++)
        {
            double rest = likeness[known + 1];
            for (int i = 0; i < known; i++) rest -= weights[i] * likeness[known - i];
            weights.CopyTo(earlier);
            double further = weights[known] = rest / missed;
            for (int i = 0; i < known; i++) weights[i] -= further * earlier[known - 1 - i];
            missed *= 1 - further * further;
        }
    }
}
