/// The three files of a save. They are written in an order that leaves a complete copy at every moment.
sealed class SaveFiles(ISaver saver, SavePaths names)
{
    readonly SavePaths paths = names.In(saver.RootSavePath);

    bool HasCompleteTemp => saver.SaveFileExists(paths.pathTempComplete) && saver.SaveFileExists(paths.pathTemp);

    public bool HasSave => saver.SaveFileExists(paths.pathSave);
    public DateTime LastWritten => File.GetLastWriteTime(HasSave ? paths.pathSave : paths.pathTemp);

    /// The save exists, but another program is using it right now.
    public bool IsInUse
    {
        get
        {
            try
            {
                if (HasSave) File.OpenRead(paths.pathSave).Dispose();
                return false;
            }
            catch (Exception error) when (AtomicFile.IsDiskError(error)) { return HasSave; }
        }
    }

    public void Write(SaveDataContainer data)
    {
        if (HasCompleteTemp) PromoteTemp();             // after a failed write, the temporary file is the only complete one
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

    /// What was found in the files. `IsDamaged`: the save file is broken, and not just by an interrupted write.
    public readonly record struct Contents(SaveCopy Best, bool IsTemp, bool IsDamaged);

    /// Reads the files without changing them.
    public Contents Inspect()
    {
        var save = saver.LoadFromFile(paths.pathSave, new());
        if (save.IsWhole || save.IsOutOfReach) return new(save, false, false);
        var temp = HasCompleteTemp ? saver.LoadFromFile(paths.pathTemp, new()) : SaveCopy.None;
        bool isTemp = temp.IsWhole || save.Main is null && temp.Main is not null;
        return new(isTemp ? temp : save, isTemp, HasSave && !(temp.IsWhole && IsInterrupted(save, temp)));
    }

    // If the game was killed while writing, the save file is just the beginning of the complete copy.
    static bool IsInterrupted(SaveCopy save, SaveCopy complete) => complete.Text.AsSpan().StartsWith(save.Text);

    /// Makes the best copy the save file, and moves damaged files out of the way of the next save.
    public void TidyFiles(Contents found)
    {
        if (found.IsDamaged) BackUp(paths.pathSave, "damaged", staysToo: !found.IsTemp && found.Best.Main is not null);
        if (HasCompleteTemp && !found.Best.IsWhole) BackUp(paths.pathTemp, "damaged", staysToo: found.IsTemp);
        if (found.IsTemp)
        {
            TavikDebug.DebugLog("!!!! found temp file");
            PromoteTemp();
        }
        DeleteTemp();
    }

    public void BackUpSave(string why) => BackUp(paths.pathSave, why);

    /// Keeps a save that doesn't come from these files, such as one from the cloud.
    public void BackUp(Action<Stream> write, string why) => AtomicFile.Write(BackupName(paths.pathSave, why), write);

    public void DeleteSave() => saver.DeleteSaveFile(paths.pathSave);

    public void DeleteTemp()
    {
        saver.DeleteSaveFile(paths.pathTempComplete);
        saver.DeleteSaveFile(paths.pathTemp);
    }

    // Moving the file needs no room on the disk, and can't stop halfway.
    void PromoteTemp() => File.Move(paths.pathTemp, paths.pathSave, true);

    // With `staysToo` the file is copied, not moved: it is still the best save there is until the next one is written.
    static void BackUp(string file, string why, bool staysToo = false)
    {
        string aside = BackupName(file, why);
        if (staysToo) File.Copy(file, aside);
        else File.Move(file, aside);
        TavikDebug.DebugLogWarning($"The {why} save is kept as {aside}");
    }

    static string BackupName(string file, string why) => Enumerable.Range(1, int.MaxValue).Select(number => $"{file}.{why}-{number}").First(static name => !Path.Exists(name));
}
