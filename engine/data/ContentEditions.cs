namespace Brondelix.Engine;

/// Keeps several editions of the content folder: `content`, `content.2`, `content.3`.
/// The game reads its content while it runs, so a build writes to an edition that isn't in use.
public static class ContentEditions
{
    const string InUseFile = "in-use";              // kept open by every program that plays from the folder or writes into it

    [KeepOnReset] static readonly Dictionary<string, (string edition, FileStream mark)> editionsInUse = new();
    [KeepOnReset] static FileStream? buildLock;     // open while this program builds an edition, so that no other program uses it

    /// Returns the newest edition. It stays unchanged until this program ends.
    public static string Hold(string folder)
    {
        folder = Path.TrimEndingDirectorySeparator(folder);
        lock (editionsInUse)
        {
            if (editionsInUse.TryGetValue(folder, out var known)) return known.edition;
            if (!File.Exists(Path.Combine(folder, InUseFile))) return folder;           // an installed game: nobody builds there
            while (true)
            {
                foreach (var edition in NewestFirst(folder))
                {
                    if (Open(edition, FileShare.Read) is not { } mark) continue;
                    editionsInUse.Add(folder, (edition, mark));
                    return edition;
                }
                if (buildLock is { CanRead: true }) throw new InvalidOperationException("The program that is building the content can't load it yet");
                Thread.Sleep(100);                                                      // another program is still writing the only edition
            }
        }
    }

    public static string Newest(string folder) => NewestFirst(folder).First();

    /// Returns an edition that no program uses. No other program can use it until `turn` is disposed.
    public static (string edition, IDisposable turn) ClaimFree(string folder)
    {
        for (int number = 1; ; number++)
        {
            var edition = number == 1 ? folder : $"{folder}.{number}";
            Directory.CreateDirectory(edition);
            buildLock = Open(edition, FileShare.None);
            if (buildLock is not null) return (edition, buildLock);
        }
    }

    /// Deletes older editions that nobody plays from any more.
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
            .Append(folder).OrderByDescending(edition => File.GetLastWriteTimeUtc(Path.Combine(edition, Bundle.BuildStampFile)))
    ];

    static FileStream? Open(string edition, FileShare share)
    {
        try { return File.Open(Path.Combine(edition, InUseFile), FileMode.OpenOrCreate, FileAccess.Read, share); }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException) { return null; }
    }
}
