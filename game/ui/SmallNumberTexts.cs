/// Small counts as ready-made texts, so that writing them in every frame makes no garbage.
public static class SmallNumberTexts
{
    static readonly string[] small = [.. Enumerable.Range(0, 10).Select(static each => each.ToString())];

    public static string Digits(this int count) => (uint)count < small.Length ? small[count] : count.ToString();
}
