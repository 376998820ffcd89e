namespace Brondelix.Engine;

/// Random numbers. The whole game shares one generator; code that must be able to get the same numbers again makes its own from a seed.
public sealed class Dice
{
    public static readonly Dice Shared = new();

    /// Save this value and restore it, and the same numbers follow.
    [Stored] public ulong State;

    public Dice() => State = (ulong)System.Random.Shared.NextInt64();

    public Dice(int seed) => Seed(seed);

    public void Seed(int seed) => State = (ulong)seed;

    /// From 0 up to, but not including, 1.
    public double Double() => (Next() >> 11) * (1.0 / (1UL << 53));

    /// Both ends are included, and may come in any order.
    public float Float(float from = 0, float to = 1)
    {
        double share = (Next() >> 11) * (1.0 / ((1UL << 53) - 1));
        return (float)(from + ((double)to - from) * share);
    }

    /// The ends may come in any order. The upper end is excluded, but if both ends are the same number, that number is returned.
    public int Int(int from, int to)
    {
        if (from == to) return from;
        if (from > to) (from, to) = (to, from);
        return (int)(from + (long)(((UInt128)Next() * (ulong)((long)to - from)) >> 64));
    }

    public bool Chance(float share) => Double() < share;

    // SplitMix64: one word of state, and neighbouring seeds give unrelated numbers.
    ulong Next()
    {
        ulong z = State += 0x9E3779B97F4A7C15;
        z = (z ^ z >> 30) * 0xBF58476D1CE4E5B9;
        z = (z ^ z >> 27) * 0x94D049BB133111EB;
        return z ^ z >> 31;
    }
}
