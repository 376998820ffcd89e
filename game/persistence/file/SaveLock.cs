/// If two copies of the game run, only one may save: the other would overwrite progress that it doesn't know of.
sealed class SaveLock : IDisposable
{
    FileStream lockFile;
    string refusal;

    /// Whether another running copy of the game had the lock at the last attempt.
    public bool IsHeldByOther { get; private set; }

    /// Can be called again and again, because the other copy may have been closed or the disk may work again.
    public bool TryTake()
    {
        if (lockFile is not null) return true;
        string file = Path.Combine(Folders.Data, "save.lock");
        try { (lockFile, IsHeldByOther) = (new(file, FileMode.OpenOrCreate, FileAccess.Read, FileShare.None), false); }
        catch (Exception error) when (AtomicFile.IsDiskError(error))
        {
            IsHeldByOther = error is IOException && File.Exists(file);
            if (refusal != error.Message) TavikDebug.DebugLogWarning("The game can't save: " + error.Message);
            refusal = error.Message;
        }
        return lockFile is not null;
    }

    public void Dispose() => lockFile?.Dispose();
}
