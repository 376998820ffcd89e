// Lets players choose between two saves. The other one is kept in a file of its own.
public partial class SaveManager
{
    const string UnchosenMark = "other";        // marks the file that keeps the other save
    const float DialogWait = 4;                 // seconds

    bool choseOtherSave;                        // whether the last answer was the second save

    /// If there is no dialog to ask with, the first save is used.
    IEnumerator<Wait> Ask(SaveQuestion question, SavedData first, SavedData second)
    {
        choseOtherSave = false;
        var dialog = Scenes.FindFirst<SaveConflictHandler>();
        for (float left = DialogWait; dialog == null && left > 0; left -= Clock.Delta)
        {
            yield return Wait.NextFrame;
            dialog = Scenes.FindFirst<SaveConflictHandler>();
        }
        if (dialog == null) yield break;

        if (Languages.Find(first.optionsGameValues.textLanguage) is { } language) Languages.Current = language;     // asks in the save's language: no options are loaded yet at the start
        bool pauses = !PauseManager.IsPaused;
        if (pauses) PauseManager.PauseGame();
        dialog.StartResolveConflict(question, first, second);
        yield return Wait.Until(() => dialog.choosenSave != SaveConflictHandler.NoChoice);
        choseOtherSave = dialog.choosenSave == SaveConflictHandler.Cloud;
        if (pauses) PauseManager.ResumeGame(true);
    }

    // A new installation has found a save: either it was copied there, or the stored settings were lost. Asks whether to continue it.
    IEnumerator<Wait> OfferFoundSave()
    {
        hasUnclaimedSave = false;
        var found = InspectFiles();
        if (found.Best.Main is { } save)
        {
            yield return Wait.For(Ask(SaveQuestion.OfFoundSave, save, null));
            if (choseOtherSave)
            {
                TidyFiles(found);
                TryRepair(() => NormalFiles.BackUpSave(UnchosenMark));
            }
        }
        LoadFiles();
    }
}
