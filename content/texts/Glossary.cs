namespace Brondelix.Content;

/// A list of texts. Derive from this class anywhere in `content/`, and its texts are in the game.
public abstract class Glossary
{
    /// Each line is a term and its texts in the order of `Languages.All`, with a bar between them.
    protected abstract string Lines { get; }

    public static IEnumerable<(string term, string[] texts)> All() => Subclasses.All<Glossary>()
        .SelectMany(glossary => glossary.Lines.Split('\n', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries))
        .Select(Read);

    static (string, string[]) Read(string line)
    {
        var cells = line.Replace("\\n", "\n").Split('|', StringSplitOptions.TrimEntries);
        if (cells.Length != Languages.All.Count + 1)
            throw new ContentException($"The term \"{cells[0]}\" has {cells.Length - 1} texts: give it one for each of the {Languages.All.Count} languages");
        return (cells[0], cells[1..]);
    }
}
