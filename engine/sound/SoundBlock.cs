using System.Runtime.InteropServices;

namespace Brondelix.Engine;

/// 43 ms of one channel in 4.5 bits a sample. Each sample is guessed from those before it, and only the guess's error is kept.
/// No block needs another, so a song can start anywhere and needn't lie unpacked in memory.
///
/// A block holds the weights for guessing, the samples just before the block, and its slices.
/// Each slice begins with a step size. Then come the errors, counted in steps. Two errors fit into a byte.
public static class SoundBlock
{
    public const int Length = 2048;          // samples
    public const int HistoryLength = 16;     // earlier samples from which the next one is guessed
    public const int SliceLength = 32;       // samples that share a step size
    public const int WeightBits = 11;        // bits of a weight that stand behind the binary point
    public const int MostErrorSteps = 8;     // an error is kept as -8 to 7 steps

    public const int HeadBytes = 2 * HistoryLength * sizeof(short), SliceBytes = 1 + SliceLength / 2;
    public const int TotalBytes = HeadBytes + Length / SliceLength * SliceBytes;

    /// Returns how large a step is, from the number that a slice stores for it. If that number rises by 8, the step is twice as large.
    public static int DecodeStepSize(int size) => (8 + size % 8) << size / 8 >> 3;

    /// Guesses the next sample from the samples in `before`. It uses whole numbers, so that every machine gets the same result as the builder.
    public static int Predict(ReadOnlySpan<short> weights, ReadOnlySpan<short> before)
    {
        int sum = 1 << WeightBits - 1;
        for (int i = 0; i < HistoryLength; i++) sum += weights[i] * before[i];
        return sum >> WeightBits;
    }

    public static short Corrected(int guess, int steps, int step) => (short)Math.Clamp(guess + steps * step, short.MinValue, short.MaxValue);

    /// Fills `samples` with the end of the previous block, followed by this block.
    public static void Unpack(ReadOnlySpan<byte> block, Span<short> samples)
    {
        var head = MemoryMarshal.Cast<byte, short>(block[..HeadBytes]);
        var weights = head[..HistoryLength];
        head[HistoryLength..].CopyTo(samples);
        for (int first = 0; first < Length; first += SliceLength)
        {
            var slice = block.Slice(HeadBytes + first / SliceLength * SliceBytes, SliceBytes);
            int step = DecodeStepSize(slice[0]);
            for (int i = 0; i < SliceLength; i++)
            {
                int steps = (slice[1 + i / 2] >> i % 2 * 4 & 15) - MostErrorSteps;
                samples[HistoryLength + first + i] = Corrected(Predict(weights, samples[(first + i)..]), steps, step);
            }
        }
    }
}
