/// Small counts as words that cost nothing, for what is written in every frame.
public static class Counts
{
    static readonly string[] small = [.. Enumerable.Range(0, 10).Select(static each => each.ToString())];

    public static string Digits(this int count) => (uint)count < small.Length ? small[count] : count.ToString();
}
