/// The box for dialogs: it types one line after the other, and continues by itself or when any player presses a button.
public partial class StoryTextUI : Behaviour
{
    static readonly int[] confirmActions = [ActionId.MenuValidate, ActionId.MenuCancel, ActionId.Jump, ActionId.Attack, ActionId.Grab, ActionId.Heavy_Attack];

    // Overridden in content/menus/hud/StoryHud.cs.
    public float fadeDuration = 0.5f;               // seconds
    public Animator continueIndicatorRef;
    public string continueIndicatorAnimState = "Display";
    [AudioEvent] public string nextDialogValidSoundEvent = "_Evt_Dial_Butt_Skip";

    DialogData[] dialogList;
    int currentTextIndex;
    bool needValidationForNextDialog = true;
    float dialogDuration = 2;                       // seconds that a line stays after it has been typed out, if nobody has to confirm it
    Transform soundTarget;
    Cutscene playedCutscene;
    bool needToUnpauseCutscene;
    bool dialogInProgress, inPause;
    float lastAlpha;
    CanvasGroup canvasGroup, continueCanvasGroup;
    Routine displayDialogCoroutine, fadeCoroutine;

    /// On until the box has faded out.
    public bool DialogInProgress => dialogInProgress || fadeCoroutine.IsRunning;

    /// Null after the last line, and once the dialog's cutscene is over.
    DialogData CurrentLine => dialogList is not null && currentTextIndex < dialogList.Length ? dialogList[currentTextIndex] : null;

    public override void OnWake()
    {
        (canvasGroup, continueCanvasGroup) = (Get<CanvasGroup>(), continueIndicatorRef.Get<CanvasGroup>());
        if (portraitRef != null) portraitImage = portraitRef.Get<Image>();
        testTextTyper.Stepped += HandleCharacterPrinted;
        testTextTyper.Completed += HandlePrintCompleted;
    }

    public override void OnEnabled()
    {
        if (dialogInProgress) canvasGroup.alpha = 0;
    }

    /// Starts a dialog. Missing lines are skipped.
    public void Init(DialogData[] textList, bool needConfirmation, float newDialogDuration, Transform target, bool unpause, SceneObject cutscene)
    {
        var lines = Array.FindAll(textList, static line => line is not null);
        if (textList.Length > 0)
        {
            var told = cutscene != null ? cutscene.Get<Cutscene>() : null;
            if (playedCutscene != told) ResumeCutscene();               // the new dialog cuts the old one short, so the old cutscene needn't wait for it any more
            needToUnpauseCutscene = unpause;
            if (told != null) Hold(told);
        }
        if (lines.Length == 0)
        {
            ResumeCutscene();
            return;
        }

        (dialogList, currentTextIndex, needValidationForNextDialog, dialogDuration, soundTarget) = (lines, 0, needConfirmation, newDialogDuration, target);
        LeavePause();
        if (testTextTyper.IsTyping) testTextTyper.Clear();
        portraitRef.SetActive(false);
        FadeTo(1);
        displayDialogCoroutine.Stop();
        dialogInProgress = true;
        displayDialogCoroutine = Run(ShowLines());
    }

    IEnumerator<Wait> ShowLines()
    {
        while (CurrentLine is { } line)
        {
            InitCurrentDialog(line);
            Run(ShowPortrait(line));
            yield return Wait.NextFrame;
            yield return Wait.For(needValidationForNextDialog ? WaitForConfirmation() : WaitUntilRead());
            yield return Wait.NextFrame;
            currentTextIndex++;
        }
        End();
        ResumeCutscene();
    }

    IEnumerator<Wait> WaitForConfirmation()
    {
        while (true)
        {
            if (!inPause && AnybodyConfirms())
            {
                if (dialogDone) break;
                testTextTyper.lettersPerStep = characterDisplaySkipCount;
            }
            yield return Wait.NextFrame;
        }
        Audio.Fire(nextDialogValidSoundEvent);
    }

    IEnumerator<Wait> WaitUntilRead()
    {
        while (!dialogDone) yield return Wait.NextFrame;
        yield return Wait.Seconds(dialogDuration);
    }

    static bool AnybodyConfirms() =>
        CinematicManager.IsSkippingCine() || Input.Touches is [{ Phase: TouchPhase.Began }, ..] || Array.Exists(confirmActions, static action => Input.AnyPressed(action));

    public void StopDialog()
    {
        if (!dialogInProgress) return;
        displayDialogCoroutine.Stop();
        LeavePause();
        End();
        ResumeCutscene();
    }

    void End()
    {
        dialogInProgress = false;
        FadeTo(0);
        Audio.Fire(GlobalGameParam.singleton.dialog_StopDialogOnLastOne);
    }

    // ---- the pause

    public void PauseDialog()
    {
        if (inPause) return;
        testTextTyper.Pause();
        (inPause, lastAlpha, canvasGroup.alpha) = (true, canvasGroup.alpha, 0);
    }

    public void UnPauseDialog()
    {
        if (inPause) canvasGroup.alpha = lastAlpha;
        LeavePause();
    }

    void LeavePause()
    {
        inPause = false;
        testTextTyper.Resume();
    }

    void FadeTo(float alpha)
    {
        fadeCoroutine.Stop();
        fadeCoroutine = Run(Fade(canvasGroup.alpha, alpha));
    }

    IEnumerator<Wait> Fade(float from, float to)
    {
        for (float time = 0; time < fadeDuration;)
        {
            yield return Wait.NextFrame;
            if (inPause) continue;
            time += Clock.Delta;
            canvasGroup.alpha = Blend(from, to, time / fadeDuration);
        }
        canvasGroup.alpha = to;
    }

    // ---- the cutscene that waits for the dialog

    void Hold(Cutscene cutscene)
    {
        if (playedCutscene != null) playedCutscene.Finished -= OnCutsceneEnd;
        playedCutscene = cutscene;
        if (cutscene != null) cutscene.Finished += OnCutsceneEnd;
    }

    void ResumeCutscene()
    {
        if (needToUnpauseCutscene && playedCutscene != null) playedCutscene.Resume();
    }

    public void OnCutsceneEnd(object sender, EventArgs unused)
    {
        Hold(null);
        (soundTarget, dialogList) = (null, null);
        if (needToUnpauseCutscene) StopDialog();                        // players have skipped the cutscene that was waiting for this dialog, so the dialog ends, too
    }
}
