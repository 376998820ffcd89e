using System.Runtime.InteropServices;

namespace Brondelix.Engine;

/// 43 ms of one channel in 4.5 bits a sample. Each sample is guessed from those before it, and only what the guess misses is kept.
/// A block needs no other, so a song can be entered anywhere and never lies unpacked in memory.
///
/// It holds the weights of the guess, the samples before its first, and slices: the size of a step, then two misses a byte, in steps.
public static class SoundBlock
{
    public const int Length = 2048;          // samples
    public const int Before = 16;            // samples that a guess looks back on
    public const int Slice = 32;             // samples that share the size of their steps
    public const int WeightBits = 11;        // behind the point
    public const int MostSteps = 8;          // a miss is kept as -8 to 7

    public const int HeadBytes = 2 * Before * sizeof(short), SliceBytes = 1 + Slice / 2;
    public const int Bytes = HeadBytes + Length / Slice * SliceBytes;

    /// Eight sizes more are twice the step.
    public static int StepOf(int size) => (8 + size % 8) << size / 8 >> 3;

    /// The sample that follows these. In whole numbers, so that every machine hears what the builder heard.
    public static int Guess(ReadOnlySpan<short> weights, ReadOnlySpan<short> before)
    {
        int sum = 1 << WeightBits - 1;
        for (int i = 0; i < Before; i++) sum += weights[i] * before[i];
        return sum >> WeightBits;
    }

    public static short Mended(int guess, int steps, int step) => (short)Math.Clamp(guess + steps * step, short.MinValue, short.MaxValue);

    /// Gives the samples before the block, then its own.
    public static void Unpack(ReadOnlySpan<byte> block, Span<short> samples)
    {
        var head = MemoryMarshal.Cast<byte, short>(block[..HeadBytes]);
        var weights = head[..Before];
        head[Before..].CopyTo(samples);
        for (int first = 0; first < Length; first += Slice)
        {
            var slice = block.Slice(HeadBytes + first / Slice * SliceBytes, SliceBytes);
            int step = StepOf(slice[0]);
            for (int i = 0; i < Slice; i++)
            {
                int steps = (slice[1 + i / 2] >> i % 2 * 4 & 15) - MostSteps;
                samples[Before + first + i] = Mended(Guess(weights, samples[(first + i)..]), steps, step);
            }
        }
    }
}
