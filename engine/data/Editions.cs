namespace Brondelix.Engine;

/// The game reads its content while it plays. So a new build leaves the folder alone out of which somebody plays, and goes beside it: `content`, `content.2`, `content.3`.
public static class Editions
{
    const string Mark = "in-use";                   // whoever plays from a folder, or writes into it, keeps this file open

    [Lasting] static readonly Dictionary<string, (string edition, FileStream mark)> held = new();
    [Lasting] static FileStream? written;           // the mark of what this program builds

    /// The newest one, which stays as it is until this program ends.
    public static string Hold(string folder)
    {
        folder = Path.TrimEndingDirectorySeparator(folder);
        lock (held)
        {
            if (held.TryGetValue(folder, out var known)) return known.edition;
            if (!File.Exists(Path.Combine(folder, Mark))) return folder;                // an installed game: nobody builds there
            while (true)
            {
                foreach (var edition in NewestFirst(folder))
                {
                    if (Open(edition, FileShare.Read) is not { } mark) continue;
                    held.Add(folder, (edition, mark));
                    return edition;
                }
                if (written is { CanRead: true }) throw new InvalidOperationException("What builds the content can't read it");
                Thread.Sleep(100);                                                      // another program writes the only one
            }
        }
    }

    public static string Newest(string folder) => NewestFirst(folder).First();

    /// One out of which nobody plays. Nobody begins to, either, before its turn is over.
    public static (string edition, IDisposable turn) Free(string folder)
    {
        for (int number = 1; ; number++)
        {
            var edition = number == 1 ? folder : $"{folder}.{number}";
            Directory.CreateDirectory(edition);
            written = Open(edition, FileShare.None);
            if (written is not null) return (edition, written);
        }
    }

    /// Once there is a newer one, all go that nobody plays from.
    public static void DropOld(string folder)
    {
        foreach (var edition in NewestFirst(folder).Skip(1).Where(edition => edition != folder))
        {
            if (Open(edition, FileShare.None) is not { } turn) continue;
            turn.Dispose();
            Directory.Delete(edition, true);
        }
    }

    static string[] NewestFirst(string folder) =>
    [
        .. Directory.GetDirectories(Path.GetDirectoryName(folder)!, Path.GetFileName(folder) + ".*").Where(edition => int.TryParse(Path.GetExtension(edition).TrimStart('.'), out _))
            .Append(folder).OrderByDescending(edition => File.GetLastWriteTimeUtc(Path.Combine(edition, Bundle.Stamp)))
    ];

    static FileStream? Open(string edition, FileShare share)
    {
        try { return File.Open(Path.Combine(edition, Mark), FileMode.OpenOrCreate, FileAccess.Read, share); }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException) { return null; }
    }
}
