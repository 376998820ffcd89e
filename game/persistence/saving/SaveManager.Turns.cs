// The game may be open twice, and its folder may be away for a while. Only who has the turn writes; the others wait for it.
public partial class SaveManager
{
    public const string OtherCopyTerm = "Save/OtherCopy", SavesAgainTerm = "Save/SavesAgain";
    const float TurnPoll = 2;                   // real seconds

    SaveLock saveLock;
    bool hasTurn;                               // it has the lock, and knows what the files hold
    bool isOwed;                                // a save was asked for without it
    DateTime lastSeen;                          // of the save that the files held when this game looked last

    IEnumerator<Wait> WaitForTurn()
    {
        bool wasAnothers = saveLock.IsAnothers;
        while (!saveLock.TryTake()) yield return Wait.RealSeconds(TurnPoll);
        var known = lastSeen;
        var found = LookAtFiles();
        bool hasNews = found.Best.Main is not null && lastSeen != known;
        Tidy(found);
        if (hasNews) yield return Wait.For(SettleWithOthers(found.Best));
        hasTurn = true;
        if (wasAnothers) Tell(SavesAgainTerm);
        if (hasNews && takesSecond) PlayerUI.Current.ConfirmBackToMainMenu();         // what is played belongs to the save that was given up; this saves too
        else if (isOwed) SaveNormalSave();
    }

    // Others have saved what this game never read.
    IEnumerator<Wait> SettleWithOthers(SaveCopy theirs)
    {
        yield return Wait.While(static () => ScenesLoader.LoadingInProgress || PlayerUI.IsLoadingScreenUp);
        yield return Wait.For(Ask(SaveQuestion.OfTwoGames, GetSavedData(), theirs.Main));
        if (takesSecond)
        {
            Mend(() => NormalFiles.KeepAside(Capture().WriteJson, Unchosen));
            Adopt(theirs.Container);
        }
        else
        {
            Mend(() => NormalFiles.KeepSaveAside(Unchosen));
            isOwed = true;
        }
    }
}
