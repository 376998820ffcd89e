/// The banner at the lower edge of the screen that shows one hint at a time.
public partial class HintTextUI : Behaviour
{
    const float FadeInTime = 0.05f, FadeOutTime = 0.2f;         // seconds

    const float EachReads = 1.3f;                               // seconds

    static readonly int idleAnimID = Animator.Hash("Idle"), openAnimID = Animator.Hash("Open");

    public Animator animator;

    bool hintInProgress, inPause;
    float lastAlpha;
    CanvasGroup canvasGroup;
    Hint requested, interrupted;                                // the second comes again: a menu took the whole screen from it
    float requestedFor;
    Routine layoutCoroutine;

    public Hint lastHint { get; private set; }

    /// The one that is being laid out, which takes some frames; else the one shown last.
    public Hint NewestHint => IsComing ? requested : lastHint;

    public bool IsComing => layoutCoroutine.IsRunning;
    public bool HintInProgress => hintInProgress;

    public CanvasGroup CanvasGroup => canvasGroup != null ? canvasGroup : canvasGroup = Get<CanvasGroup>();

    public override void OnWake()
    {
        if (hintText != null) maxWidthText = hintText.Box.Width;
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
        if (interrupted == hint) ApplyHint(hint, requestedFor, hintImg.player, Get<Notice>().Is(out var notice) ? notice.about : null);
    }

    public override void OnDisabled()
    {
        interrupted = inPause && hintInProgress ? requested : null;
        StopRoutines();
        (CanvasGroup.alpha, inPause, hintInProgress) = (0, false, false);
    }

    public override void OnDestroyed() => EventManager.RemoveListener(CustomMessage.StartLoadingAll, DestroyCustomObjects);

    /// Without a duration it stays until it is removed. Its buttons are those of the reader, or of the first who plays.
    public void ApplyHint(Hint hint, float duration, InputPlayer reader = null, Transform about = null)
    {
        Object.Active = true;
        StopRoutines();
        if (Get<Notice>().Is(out var notice)) notice.about = about;
        (requested, requestedFor, interrupted, hintImg.player, hintImg2.player) = (hint, duration, null, reader, reader);
        layoutCoroutine = Run(LayOut(hint, duration));
    }

    void Show(Hint hint, float duration)
    {
        FitBackground();
        TavikAnimation.CrossFadeAlphaCanvasGroup(this, CanvasGroup, 1, FadeInTime);
        if (animator != null) animator.Play(hint == lastHint ? idleAnimID : openAnimID);
        (hintInProgress, lastHint) = (true, hint);
        if (duration > 0) TavikUtility.RunAfterWithCoroutine(this, RemoveHint, duration);
        if (hint.displayInput) Run(TellEveryone());
    }

    // Whoever comes second plays by other buttons: they take turns.
    IEnumerator<Wait> TellEveryone()
    {
        for (int turn = 1; ; turn++)
        {
            yield return Wait.Seconds(EachReads);
            var people = PlayerNetSpawner.PlayersHardwareController;
            if (people.Count > 1) hintImg.player = hintImg2.player = people[turn % people.Count].Player;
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
