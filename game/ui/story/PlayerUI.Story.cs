// Dialogs, and the arrow that shows where the way goes on.
public partial class PlayerUI
{
    public SceneObject storyTextPrefab;
    public Transform storyTextFolder;
    public ContinueArrowUI continueArrow;

    [NotStored] public StoryTextUI storyText;

    public bool DialogActive => storyText != null && storyText.DialogInProgress;

    void StartStory()
    {
        StartSaveIcon();
        if (storyTextPrefab != null) storyText = Copy(storyTextPrefab, storyTextFolder).Get<StoryTextUI>();
        if (storyText != null) storyText.Object.Active = false;
        StartHints();
    }

    /// Hides and stops the name card, dialogs, hints and the arrow for a pause.
    public void PauseStory()
    {
        if (panelNameCanvasGroup != null) panelNameCanvasGroup.alpha = 0;
        if (DialogActive) storyText.PauseDialog();
        if (hintText != null) hintText.PauseHint();
        PauseContinueArrow(unPause: false);
    }

    public void UnPauseStory()
    {
        if (panelNameCanvasGroup != null) panelNameCanvasGroup.alpha = 1;
        if (DialogActive) storyText.UnPauseDialog();
        if (hintText != null) hintText.UnPauseHint();
        PauseContinueArrow(unPause: true);
    }

    // ---- dialogs

    public void SetNewDialog(DialogData[] textList, bool needConfirmation, float dialogDuration, Transform target, bool unpause, SceneObject cutscene)
    {
        if (storyText == null) return;
        storyText.Object.Active = true;
        storyText.Init(textList, needConfirmation, dialogDuration, target, unpause, cutscene);
    }

    public void EndOfDialog()
    {
        if (DialogActive) storyText.StopDialog();
    }

    // ---- the arrow

    public void DisplayContinueArrow(ContinueArrowUI.arrowDirection direction, float offset)
    {
        if (!alwaysHideUI && continueArrow != null) continueArrow.DisplayContinueArrow(direction, offset);
    }

    public void HideContinueArrow(bool forceStop)
    {
        if (continueArrow != null) continueArrow.HideContinueArrow(forceStop);
    }

    public void PauseContinueArrow(bool unPause)
    {
        if (continueArrow == null) return;
        if (unPause) continueArrow.UnPause();
        else continueArrow.Pause();
    }
}
