namespace Brondelix.Engine;

/// Writes files so that a crash on the way leaves the old one whole.
public static class WholeFile
{
    const string Unfinished = ".new";

    static readonly EnumerationOptions here = new() { AttributesToSkip = FileAttributes.ReparsePoint }, below = new() { AttributesToSkip = FileAttributes.ReparsePoint, RecurseSubdirectories = true };

    /// What a disk may do to anybody: be full, be locked, be gone.
    public static bool IsDiskTrouble(Exception error) => error is IOException or UnauthorizedAccessException or ArgumentOutOfRangeException;     // the last: larger than allowed

    public static void Write(string path, Action<Stream> write)
    {
        string fresh = $"{path}.{Environment.ProcessId}{Unfinished}";       // another copy of the game has its own
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        try
        {
            using (var file = File.Create(fresh))
            {
                write(file);
                file.Flush(true);
            }
            File.Move(fresh, path, true);
        }
        finally { File.Delete(fresh); }
    }

    /// Deletes what games that were killed left half written in a folder, and below it if that is the game's too. Nothing behind links, and nobody else's files.
    public static void Sweep(string folder, bool andBelow = false)
    {
        if (!Directory.Exists(folder)) return;
        try
        {
            foreach (string left in Directory.GetFiles(folder, "*" + Unfinished, andBelow ? below : here))
                if (int.TryParse(Path.GetExtension(left[..^Unfinished.Length]).TrimStart('.'), System.Globalization.NumberStyles.None, null, out _)) File.Delete(left);
        }
        catch (Exception error) when (IsDiskTrouble(error)) { Log.Info("Some files are left: {0}", error.Message); }
    }

    /// False, with a line in the log, when the disk wouldn't.
    public static bool TryWrite(string path, Action<Stream> write)
    {
        try
        {
            Write(path, write);
            return true;
        }
        catch (Exception error) when (IsDiskTrouble(error))
        {
            Log.Warning("{0} can't be written: {1}", path, error.Message);
            return false;
        }
    }
}
