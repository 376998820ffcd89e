// The game may be open twice, or its folder may be missing for a while.
// Only one copy of the game may save at a time; the others wait for their turn.
public partial class SaveManager
{
    [I2Term] public const string OtherCopyTerm = "Save/OtherCopy", SavesAgainTerm = "Save/SavesAgain";
    const float LockCheckInterval = 2;          // real seconds

    SaveLock saveLock;
    bool ownsSaveFiles;                         // whether this copy of the game has the lock and has read the files
    DateTime lastSeenSaveTime;                  // time of the save that this game last saw in the files

    IEnumerator<Wait> WaitForSaveFiles()
    {
        bool wasAnothers = saveLock.IsHeldByOther;
        var known = lastSeenSaveTime;
        SaveFiles.Contents found;
        while (!saveLock.TryTake() || (found = InspectFiles()).Best.IsOutOfReach) yield return Wait.RealSeconds(LockCheckInterval);
        bool hasNews = found.Best.Main is not null && lastSeenSaveTime != known;
        TidyFiles(found);
        if (hasNews) yield return Wait.For(ResolveOtherSave(found.Best, wasAnothers ? SaveQuestion.OfTwoGames : SaveQuestion.OfEarlierSave));
        background.FinishAll();                 // a save that is still running fails because `ownsSaveFiles` is off, and sets `isSavePending`: wait for that
        ownsSaveFiles = true;
        if (wasAnothers) ShowMessage(SavesAgainTerm);
        if (hasNews && choseOtherSave) PlayerUI.Current.ConfirmBackToMainMenu();      // the running level belongs to the save that was given up; going to the menu also saves
        else if (isSavePending) SaveNormalSave();
    }

    // Somebody else has saved progress that this game hasn't read: players choose which save to keep.
    IEnumerator<Wait> ResolveOtherSave(SaveCopy theirs, SaveQuestion question)
    {
        yield return Wait.While(static () => ScenesLoader.LoadingInProgress || PlayerUI.IsLoadingScreenUp);
        yield return Wait.For(Ask(question, GetSavedData(), theirs.Main));
        if (choseOtherSave)
        {
            TryRepair(() => NormalFiles.BackUp(Capture().WriteJson, UnchosenMark));
            UseSave(theirs.Container);
        }
        else
        {
            TryRepair(() => NormalFiles.BackUp(file => file.Write(theirs.Text), UnchosenMark));  // keeps a copy of the other save, which this game's next save replaces
            isSavePending = true;
        }
    }
}
