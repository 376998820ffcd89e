namespace Brondelix.Content;

/// Curves that shake things.
public static class Tremble
{
    /// Swings to and fro, each time by another distance. The curve ends where it begins, and can be repeated.
    public static Curve Of(int swings, float reach, int seed, float seconds = 1)
    {
        var chance = new Random(seed);
        float[] sizes = [.. Enumerable.Range(0, 2 * swings).Select(i => (i % 2 == 0 ? reach : -reach) * (0.6f + 0.4f * chance.NextSingle()))];
        return new([.. sizes.Append(sizes[0]).Select((size, i) => new CurveKey(seconds * i / sizes.Length, size))]);
    }
}
