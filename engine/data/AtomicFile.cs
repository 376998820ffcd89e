namespace Brondelix.Engine;

/// Writes files so that a crash halfway leaves the old file intact.
public static class AtomicFile
{
    const string UnfinishedExtension = ".new";

    static readonly EnumerationOptions thisFolderOnly = new() { AttributesToSkip = FileAttributes.ReparsePoint }, withSubfolders = new() { AttributesToSkip = FileAttributes.ReparsePoint, RecurseSubdirectories = true };

    /// Errors that any disk may cause: it is full, locked or gone.
    public static bool IsDiskError(Exception error) => error is IOException or UnauthorizedAccessException or ArgumentOutOfRangeException;       // the last one: the file is larger than allowed

    public static void Write(string path, Action<Stream> write)
    {
        string fresh = $"{path}.{Environment.ProcessId}{UnfinishedExtension}"; // has the process's number, so that two running copies of the game never write the same file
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

    /// Deletes the half-written files that are left when the game is killed: those in this folder and, if asked, in its subfolders.
    /// Leaves links and other programs' files alone.
    public static void DeleteLeftovers(string folder, bool andBelow = false)
    {
        if (!Directory.Exists(folder)) return;
        try
        {
            foreach (string left in Directory.GetFiles(folder, "*" + UnfinishedExtension, andBelow ? withSubfolders : thisFolderOnly))
                if (int.TryParse(Path.GetExtension(left[..^UnfinishedExtension.Length]).TrimStart('.'), System.Globalization.NumberStyles.None, null, out _)) File.Delete(left);
        }
        catch (Exception error) when (IsDiskError(error)) { Log.Info("Unfinished files of an earlier run can't be deleted: {0}", error.Message); }
    }

    /// Returns false, and logs why, if the disk refuses.
    public static bool TryWrite(string path, Action<Stream> write)
    {
        try
        {
            Write(path, write);
            return true;
        }
        catch (Exception error) when (IsDiskError(error))
        {
            Log.Warning("{0} can't be written: {1}", path, error.Message);
            return false;
        }
    }
}
