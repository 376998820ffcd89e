/// Of two copies of the game only one may save at a time: the other knows nothing of what that one has saved since.
sealed class SaveLock : IDisposable
{
    FileStream held;
    string refusal;

    /// As far as it was asked for last.
    public bool IsAnothers { get; private set; }

    /// It may be asked again and again: the other copy is closed one day, and a disk that refused comes back.
    public bool TryTake()
    {
        if (held is not null) return true;
        string file = Path.Combine(Folders.Data, "save.lock");
        try { (held, IsAnothers) = (new(file, FileMode.OpenOrCreate, FileAccess.Read, FileShare.None), false); }
        catch (Exception error) when (WholeFile.IsDiskTrouble(error))
        {
            IsAnothers = error is IOException && File.Exists(file);
            if (refusal != error.Message) TavikDebug.DebugLogWarning("The game can't save: " + error.Message);
            refusal = error.Message;
        }
        return held is not null;
    }

    public void Dispose() => held?.Dispose();
}
