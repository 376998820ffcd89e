/// The banner at the lower edge of the screen that shows one hint at a time.
public partial class HintTextUI : Behaviour
{
    const float FadeInTime = 0.05f, FadeOutTime = 0.2f;         // seconds
    public const float ReadingTime = 2.5f;                      // seconds until a hint counts as read
    const float Patience = 6;                                   // seconds to wait for the end of a speech. After that, a hint with a duration is dropped, because players have moved on by then

    static readonly int idleAnimID = Animator.Hash("Idle"), openAnimID = Animator.Hash("Open");

    public Animator animator;

    bool hintInProgress, inPause;
    float lastAlpha;
    CanvasGroup canvasGroup;
    Hint requested, interrupted;                                // the hint asked for; the hint to show again, after a menu has covered the whole screen
    float requestedDuration, shownFor;                          // seconds to show the hint; seconds for which it has been shown, without pauses
    bool isUrgent;                                              // doesn't wait for the end of a speech
    Routine layoutCoroutine;

    public Hint lastHint { get; private set; }

    /// The hint that is being laid out, which takes some frames, or else the last one shown.
    public Hint NewestHint => IsAppearing ? requested : lastHint;

    public bool IsAppearing => layoutCoroutine.IsRunning;
    public bool HintInProgress => hintInProgress;

    /// Whether the hint has been shown long enough to be read.
    public bool IsRead => hintInProgress && shownFor >= ReadingTime;

    public CanvasGroup CanvasGroup => canvasGroup != null ? canvasGroup : canvasGroup = Get<CanvasGroup>();

    public override void OnWake()
    {
        if (hintText != null) (maxWidthText, builtTextIndent) = (hintText.Box.Width, textSeparator.Width);
        else Log.Error("Missing Text component on {0}", Object);
        EventManager.AddListener(CustomMessage.StartLoadingAll, DestroyPrefabs);
    }

    public override void OnEnabled()
    {
        if (interrupted is not null) Run(ShowAgainAfterMenu(interrupted));
    }

    // Shows the hint again after the menu is closed: the player hadn't read it to the end.
    IEnumerator<Wait> ShowAgainAfterMenu(Hint hint)
    {
        do yield return Wait.NextFrame;         // at least one frame: when players return from a menu to the pause, the HUD appears just before the game is paused again
        while (PauseManager.IsPaused);
        if (interrupted == hint) ShowAgain();
    }

    void ShowAgain() => ApplyHint(requested, requestedDuration, reader, Get<Notice>().Is(out var notice) ? notice.subject : null, isForAll, isUrgent);

    public override void OnDisabled()
    {
        if (hintInProgress) interrupted = inPause ? requested : null;           // if players open several menus in one pause, the hint from before the first one is kept
        StopRoutines();
        (CanvasGroup.alpha, inPause, hintInProgress) = (0, false, false);
    }

    public override void OnDestroyed() => EventManager.RemoveListener(CustomMessage.StartLoadingAll, DestroyPrefabs);

    /// Shows the buttons of `reader`, or of the first player if `reader` is null. With `isForAll`, the buttons of each kind of device are shown in turn.
    /// Without a duration, the hint stays until it is removed. An urgent hint is shown at once; any other waits until nobody speaks.
    public void ApplyHint(Hint hint, float duration, InputPlayer reader = null, Transform about = null, bool isForAll = false, bool isUrgent = false)
    {
        Object.Active = true;
        StopRoutines();
        if (isForAll && reader is null) reader = PlayerNetSpawner.ActiveHardwareController.Find(static slot => !slot.isAI)?.Player;
        if (Get<Notice>().Is(out var notice)) notice.subject = about;
        (requested, requestedDuration, interrupted, hintInProgress) = (hint, duration, null, false);
        (this.reader, this.isForAll, this.isUrgent) = (reader, isForAll, isUrgent);
        layoutCoroutine = Run(LayOut(hint, duration));
    }

    void Show(Hint hint, float duration)
    {
        FitBackground();
        TavikAnimation.CrossFadeAlphaCanvasGroup(this, CanvasGroup, 1, FadeInTime);
        if (animator != null) animator.Play(hint == lastHint ? idleAnimID : openAnimID);
        (hintInProgress, lastHint, shownFor) = (true, hint, 0);
        if (duration > 0) TavikUtility.RunAfterWithCoroutine(this, RemoveHint, duration);
        if (isForAll && hint.displayInput) Run(SwitchReaders());        // even if all players have the same buttons: a friend with others may still join
    }

    // ---- hints make way for speech

    bool MustWait => !isUrgent && PlayerUI.Current.Is(out var hud) && hud.DialogActive;

    // A hint that hasn't been read to the end is shown again.
    void InterruptHint()
    {
        bool isDone = IsRead && requestedDuration > 0;
        RemoveHint();
        if (!isDone) ShowAgain();
    }

    IEnumerator<Wait> WaitForDialog()
    {
        if (!MustWait) yield break;
        TavikAnimation.CrossFadeAlphaCanvasGroup(this, CanvasGroup, 0, FadeOutTime);
        for (float waited = 0; MustWait; waited += Clock.Delta)
        {
            if (waited > Patience && requestedDuration > 0) RemoveHint();
            yield return Wait.NextFrame;
        }
    }

    /// Also removes a hint that is still being laid out.
    public void RemoveHint()
    {
        StopRoutines();
        (hintInProgress, interrupted) = (false, null);
        if (inPause) CanvasGroup.alpha = lastAlpha = 0;
        else if (Object.ActiveInHierarchy) TavikAnimation.CrossFadeAlphaCanvasGroup(this, CanvasGroup, 0, FadeOutTime);
    }

    public void PauseHint()
    {
        if (inPause) return;
        (inPause, lastAlpha) = (true, CanvasGroup.alpha);
        if (lastAlpha != 0 && Object.ActiveInHierarchy) Run(HideNextFrame());
    }

    // A fade still takes one step after the pause has begun, so the banner is hidden a frame later.
    IEnumerator<Wait> HideNextFrame()
    {
        yield return Wait.NextFrame;
        if (inPause) CanvasGroup.alpha = 0;
    }

    public void UnPauseHint()
    {
        if (inPause) (inPause, CanvasGroup.alpha) = (false, lastAlpha);
    }
}
