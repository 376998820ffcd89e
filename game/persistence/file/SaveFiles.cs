/// The three files of a save, and the order that leaves a whole copy among them at every moment.
sealed class SaveFiles(ISaver saver, SavePaths names)
{
    readonly SavePaths paths = names.In(saver.RootSavePath);

    bool HasCompleteTemp => saver.SaveFileExists(paths.pathTempComplete) && saver.SaveFileExists(paths.pathTemp);

    public bool HasSave => saver.SaveFileExists(paths.pathSave);
    public DateTime LastWritten => File.GetLastWriteTime(HasSave ? paths.pathSave : paths.pathTemp);

    /// The save is there, but another program has it just now.
    public bool IsHeld
    {
        get
        {
            try
            {
                if (HasSave) File.OpenRead(paths.pathSave).Dispose();
                return false;
            }
            catch (Exception error) when (WholeFile.IsDiskTrouble(error)) { return HasSave; }
        }
    }

    public void Write(SaveDataContainer data)
    {
        if (HasCompleteTemp) PromoteTemp();             // a write that failed has left it as the only whole one
        TavikDebug.LogSave("!!!! 1 : Delete temporary saves and flag");
        DeleteTemp();
        TavikDebug.LogSave("!!!! 2 : Create temporary saves");
        saver.SaveToFile(paths.pathTemp, data);
        TavikDebug.LogSave("!!!! 3 : complete flag to be sure temp save are complete");
        saver.CreateTempFlag(paths.pathTempComplete);
        TavikDebug.LogSave("!!!! 4 : Delete Old Saves");
        DeleteSave();
        TavikDebug.LogSave("!!!! 5 : create new saves");
        saver.SaveToFile(paths.pathSave, data);
        TavikDebug.LogSave("!!!! 6 : Delete temporary saves and flag");
        DeleteTemp();
    }

    /// What the files held. `IsDamaged`: there is a save file, and it isn't whole, nor was it only interrupted.
    public readonly record struct Finding(SaveCopy Best, bool IsTemp, bool IsDamaged);

    /// It only reads.
    public Finding Look()
    {
        var save = saver.LoadFromFile(paths.pathSave, new());
        if (save.IsWhole || save.IsOutOfReach) return new(save, false, false);
        var temp = HasCompleteTemp ? saver.LoadFromFile(paths.pathTemp, new()) : SaveCopy.None;
        bool isTemp = temp.IsWhole || save.Main is null && temp.Main is not null;
        return new(isTemp ? temp : save, isTemp, HasSave && !(temp.IsWhole && IsInterrupted(save, temp)));
    }

    // As a game leaves it that was killed while it wrote: it only begins like the complete one.
    static bool IsInterrupted(SaveCopy save, SaveCopy complete) => complete.Text.AsSpan().StartsWith(save.Text);

    /// Leaves the best copy as the save file, and nothing damaged in the way of the next save.
    public void Tidy(Finding found)
    {
        if (found.IsDamaged) KeepAside(paths.pathSave, "damaged", staysToo: !found.IsTemp && found.Best.Main is not null);
        if (HasCompleteTemp && !found.Best.IsWhole) KeepAside(paths.pathTemp, "damaged", staysToo: found.IsTemp);
        if (found.IsTemp)
        {
            TavikDebug.DebugLog("!!!! found temp file");
            PromoteTemp();
        }
        DeleteTemp();
    }

    public void KeepSaveAside(string why) => KeepAside(paths.pathSave, why);

    /// What comes from elsewhere.
    public void KeepAside(Action<Stream> write, string why) => WholeFile.Write(NameAside(paths.pathSave, why), write);

    public void DeleteSave() => saver.DeleteSaveFile(paths.pathSave);

    public void DeleteTemp()
    {
        saver.DeleteSaveFile(paths.pathTempComplete);
        saver.DeleteSaveFile(paths.pathTemp);
    }

    // It needs no room on the disk, and can't be half done.
    void PromoteTemp() => File.Move(paths.pathTemp, paths.pathSave, true);

    // One whose progress can still be read stays until a whole one is written.
    static void KeepAside(string file, string why, bool staysToo = false)
    {
        string aside = NameAside(file, why);
        if (staysToo) File.Copy(file, aside);
        else File.Move(file, aside);
        TavikDebug.DebugLogWarning($"The {why} save is kept as {aside}");
    }

    static string NameAside(string file, string why) => Enumerable.Range(1, int.MaxValue).Select(number => $"{file}.{why}-{number}").First(static name => !Path.Exists(name));
}
