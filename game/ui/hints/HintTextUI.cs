/// The banner at the lower edge of the screen that shows one hint at a time.
public partial class HintTextUI : Behaviour
{
    const float FadeInTime = 0.05f, FadeOutTime = 0.2f;         // seconds
    public const float ReadingTime = 2.5f;                      // seconds
    const float Patience = 6;                                   // seconds that one waits for the end of a speech: then players are somewhere else

    static readonly int idleAnimID = Animator.Hash("Idle"), openAnimID = Animator.Hash("Open");

    public Animator animator;

    bool hintInProgress, inPause;
    float lastAlpha;
    CanvasGroup canvasGroup;
    Hint requested, interrupted;                                // the second comes again: a menu took the whole screen from it
    float requestedFor, stood;                                  // seconds; the second of the one that is shown, pauses left out
    bool isUrgent;                                              // it doesn't wait for the end of a speech
    Routine layoutCoroutine;

    public Hint lastHint { get; private set; }

    /// The one that is being laid out, which takes some frames; else the one shown last.
    public Hint NewestHint => IsComing ? requested : lastHint;

    public bool IsComing => layoutCoroutine.IsRunning;
    public bool HintInProgress => hintInProgress;

    /// It has stood long enough.
    public bool IsRead => hintInProgress && stood >= ReadingTime;

    public CanvasGroup CanvasGroup => canvasGroup != null ? canvasGroup : canvasGroup = Get<CanvasGroup>();

    public override void OnWake()
    {
        if (hintText != null) (maxWidthText, builtGap) = (hintText.Box.Width, textSeparator.Width);
        else Log.Error("Missing Text component on {0}", Object);
        EventManager.AddListener(CustomMessage.StartLoadingAll, DestroyCustomObjects);
    }

    public override void OnEnabled()
    {
        if (interrupted is not null) Run(ComeBack(interrupted));
    }

    // Whoever opened the menu hasn't read it to its end.
    IEnumerator<Wait> ComeBack(Hint hint)
    {
        while (PauseManager.IsPaused) yield return Wait.NextFrame;
        if (interrupted == hint) TellAnew();
    }

    void TellAnew() => ApplyHint(requested, requestedFor, reader, Get<Notice>().Is(out var notice) ? notice.about : null, isForAll, isUrgent);

    public override void OnDisabled()
    {
        interrupted = inPause && hintInProgress ? requested : null;
        StopRoutines();
        (CanvasGroup.alpha, inPause, hintInProgress) = (0, false, false);
    }

    public override void OnDestroyed() => EventManager.RemoveListener(CustomMessage.StartLoadingAll, DestroyCustomObjects);

    /// Without a duration it stays until it is removed. Its buttons are those of the reader, or of the first who plays; one that is for all shows in turn those of whoever
    /// plays with a device of another kind. It waits until nobody speaks, unless it is urgent.
    public void ApplyHint(Hint hint, float duration, InputPlayer reader = null, Transform about = null, bool isForAll = false, bool isUrgent = false)
    {
        Object.Active = true;
        StopRoutines();
        if (isForAll && reader is null) reader = PlayerNetSpawner.ActiveHardwareController.Find(static slot => !slot.isAI)?.Player;
        if (Get<Notice>().Is(out var notice)) notice.about = about;
        (requested, requestedFor, interrupted, hintInProgress) = (hint, duration, null, false);
        (this.reader, this.isForAll, this.isUrgent) = (reader, isForAll, isUrgent);
        layoutCoroutine = Run(LayOut(hint, duration));
    }

    void Show(Hint hint, float duration)
    {
        FitBackground();
        TavikAnimation.CrossFadeAlphaCanvasGroup(this, CanvasGroup, 1, FadeInTime);
        if (animator != null) animator.Play(hint == lastHint ? idleAnimID : openAnimID);
        (hintInProgress, lastHint, stood) = (true, hint, 0);
        if (duration > 0) TavikUtility.RunAfterWithCoroutine(this, RemoveHint, duration);
        if (IsReadInTurns) Run(TakeTurns());
    }

    // ---- speech has the lower edge for itself

    bool MustWait => !isUrgent && PlayerUI.Current.Is(out var hud) && hud.DialogActive;

    // Who hasn't read it to its end sees it again.
    void GiveWay()
    {
        bool isDone = IsRead && requestedFor > 0;
        RemoveHint();
        if (!isDone) TellAnew();
    }

    IEnumerator<Wait> LetThemSpeak()
    {
        if (!MustWait) yield break;
        TavikAnimation.CrossFadeAlphaCanvasGroup(this, CanvasGroup, 0, FadeOutTime);
        for (float waited = 0; MustWait; waited += Clock.Delta)
        {
            if (waited > Patience && requestedFor > 0) RemoveHint();
            yield return Wait.NextFrame;
        }
    }

    /// Also one that is still on its way.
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

    // A fade has one more step in the frame in which the time stops.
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
