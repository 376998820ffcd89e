namespace Brondelix.Content;

/// Guesses which name was meant when a written one doesn't exist.
static class Spelling
{
    /// ": did you mean ...?", or nothing if no name is similar.
    public static string Hint(string name, IEnumerable<string> known) =>
        known.Select(each => (each, slips: EditDistance(name.ToLowerInvariant(), each.ToLowerInvariant()))).Where(near => near.slips <= 1 + name.Length / 4)
            .OrderBy(near => near.slips).FirstOrDefault().each is { } meant
            ? $": did you mean \"{meant}\"?" : "";

    /// The number of letters to add, leave out or change to turn one word into the other.
    static int EditDistance(string from, string to)
    {
        int[] row = [.. Enumerable.Range(0, to.Length + 1)];
        foreach (var (i, letter) in from.Index())
        {
            int diagonal = row[0];
            row[0] = i + 1;
            for (int j = 1; j <= to.Length; j++)
                (diagonal, row[j]) = (row[j], Math.Min(Math.Min(row[j], row[j - 1]) + 1, diagonal + (letter == to[j - 1] ? 0 : 1)));
        }
        return row[^1];
    }
}
