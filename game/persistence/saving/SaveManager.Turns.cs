// The game may be open twice, and its folder may be away for a while. Only who has the turn writes; the others wait for it.
public partial class SaveManager
{
    [I2Term] public const string OtherCopyTerm = "Save/OtherCopy", SavesAgainTerm = "Save/SavesAgain";
    const float TurnPoll = 2;                   // real seconds

    SaveLock saveLock;
    bool hasTurn;                               // it has the lock, and knows what the files hold
    DateTime lastSeen;                          // of the save that the files held when this game looked last

    IEnumerator<Wait> WaitForTurn()
    {
        bool wasAnothers = saveLock.IsAnothers;
        var known = lastSeen;
        SaveFiles.Finding found;
        while (!saveLock.TryTake() || (found = LookAtFiles()).Best.IsOutOfReach) yield return Wait.RealSeconds(TurnPoll);
        bool hasNews = found.Best.Main is not null && lastSeen != known;
        Tidy(found);
        if (hasNews) yield return Wait.For(SettleWithOthers(found.Best, wasAnothers ? SaveQuestion.OfTwoGames : SaveQuestion.OfLateSave));
        background.Finish();                    // a save that was refused just now is owed too
        hasTurn = true;
        if (wasAnothers) Tell(SavesAgainTerm);
        if (hasNews && takesSecond) PlayerUI.Current.ConfirmBackToMainMenu();         // what is played belongs to the save that was given up; this saves too
        else if (isOwed) SaveNormalSave();
    }

    // Others have saved what this game never read.
    IEnumerator<Wait> SettleWithOthers(SaveCopy theirs, SaveQuestion question)
    {
        yield return Wait.While(static () => ScenesLoader.LoadingInProgress || PlayerUI.IsLoadingScreenUp);
        yield return Wait.For(Ask(question, GetSavedData(), theirs.Main));
        if (takesSecond)
        {
            Mend(() => NormalFiles.KeepAside(Capture().WriteJson, Unchosen));
            Adopt(theirs.Container);
        }
        else
        {
            Mend(() => NormalFiles.KeepAside(file => file.Write(theirs.Text), Unchosen));        // and it stays until this game's is written
            isOwed = true;
        }
    }
}
