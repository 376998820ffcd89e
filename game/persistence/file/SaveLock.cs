/// Of two copies of the game only the first may save: the other knows nothing of what that one has saved since.
sealed class SaveLock(string folder) : IDisposable
{
    FileStream held;

    /// For the rest of this run.
    public bool IsAnothers { get; private set; }

    /// A disk that refuses now may be asked again.
    public bool TryTake()
    {
        if (held is not null || IsAnothers) return !IsAnothers;
        string file = Path.Combine(folder, "save.lock");
        try { held = new(file, FileMode.OpenOrCreate, FileAccess.Read, FileShare.None); }
        catch (Exception error) when (WholeFile.IsDiskTrouble(error))
        {
            IsAnothers = error is IOException && File.Exists(file);
            TavikDebug.DebugLogWarning("The game can't save: " + error.Message);
        }
        return held is not null;
    }

    public void Dispose() => held?.Dispose();
}
