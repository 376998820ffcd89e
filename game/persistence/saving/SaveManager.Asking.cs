// Where two saves could go on, players choose. The other one is kept aside.
public partial class SaveManager
{
    const string Unchosen = "other";            // how such files are called
    const float DialogWait = 4;                 // seconds

    bool takesSecond;                           // the last answer

    /// Where nobody can be asked the first goes on.
    IEnumerator<Wait> Ask(SaveQuestion question, SavedData first, SavedData second)
    {
        takesSecond = false;
        var dialog = Scenes.FindFirst<SaveConflictHandler>();
        for (float left = DialogWait; dialog == null && left > 0; left -= Clock.Delta)
        {
            yield return Wait.NextFrame;
            dialog = Scenes.FindFirst<SaveConflictHandler>();
        }
        if (dialog == null) yield break;

        if (Languages.Find(first.optionsGameValues.textLanguage) is { } language) Languages.Current = language;     // at the start no options are loaded yet
        bool pauses = !PauseManager.IsPaused;
        if (pauses) PauseManager.PauseGame();
        dialog.StartResolveConflict(question, first, second);
        yield return Wait.Until(() => dialog.choosenSave != SaveConflictHandler.NoChoice);
        takesSecond = dialog.choosenSave == SaveConflictHandler.Cloud;
        if (pauses) PauseManager.ResumeGame(true);
    }

    // A save that lies in the folder of a new installation was copied there, or has lost its settings.
    IEnumerator<Wait> OfferFoundSave()
    {
        isFoundSave = false;
        var found = LookAtFiles();
        if (found.Best.Main is { } save)
        {
            yield return Wait.For(Ask(SaveQuestion.OfFoundSave, save, null));
            if (takesSecond)
            {
                Tidy(found);
                Mend(() => NormalFiles.KeepSaveAside(Unchosen));
            }
        }
        LoadFiles();
    }
}
