// Players may let a cinematic run four times as fast. One press starts the fast-forwarding, and the next one ends it.
// A pause only interrupts it.
public partial class CinematicManager
{
    const float PromptFadeTime = 1;                             // seconds

    public SceneObject skipButtonRoot;                          // the prompt that shows how to fast-forward
    public CanvasGroup skipButtonCanvasGroup;
    [AudioEvent] public string sndEvtSkipOn = "UI_Cine_FX_Skip_On", sndEvtSkipOff = "UI_Cine_FX_Skip_Off";

    [NotStored] public bool isHoldingSkipCineButton;            // a toggle: nobody has to hold the button

    static bool canSkip = true;

    bool isPromptComing;
    Routine skipFadeRun;

    // Without a HUD the prompt is invisible, but its button still works.
    static float PromptAlpha => PlayerUI.alwaysHideUI ? 0 : 1;

    static bool IsFastForward => TimeManager.CurrentTimeScale == TimeManager.CINE_SKIP_TIMESCALE;

    static bool IsLevelOver => PlayerUI.IsInAdditionalMenu && GlobalGameplayManager.singleton.Is(out var game)
        && game.adventureBehavior.Is(out var adventure) && adventure.LevelFinished;

    public static bool IsSkippingCine() => isInCinematic && singleton != null && singleton.isHoldingSkipCineButton;

    public static float SkipCineTime() => IsSkippingCine() ? TimeManager.CINE_SKIP_TIMESCALE : MathF.Max(1, TimeManager.CurrentTimeScale);

    /// Ends fast-forwarding, and forbids it for the rest of the running cinematic.
    public static void StopSkipCine()
    {
        canSkip = false;
        ForgetSkip();
        PlaySkipEndSound();
        RunAtNormalSpeed();
        ToggleSkipCineButton(false);
    }

    public override void OnFrame()
    {
        if (isInCinematic)
        {
            if (PauseManager.IsPaused || IsLevelOver)
            {
                YieldToMenu();
                return;
            }
            ToggleSkipCineButton(true);
            if (IsSkipInputDone() && canSkip) FastForward();
            else
            {
                PlaySkipEndSound();
                RunAtNormalSpeed();
            }
        }
        if (skipButtonRoot != null && !skipButtonRoot.Active) isHoldingSkipCineButton = false;
    }

    void FastForward()
    {
        if (!IsFastForward) Audio.Fire(sndEvtSkipOn);
        skipFadeRun.Stop();
        if (skipButtonCanvasGroup != null) skipButtonCanvasGroup.alpha = PromptAlpha;
        GlobalAudioManager.SetMusicAndSFXPitch(TimeManager.CINE_SKIP_TIMESCALE);
        TimeManager.SetCinematicSkipTimeScale();
    }

    // While a menu is open: sounds play at their normal pitch, and the prompt hides.
    void YieldToMenu()
    {
        GlobalAudioManager.SetMusicAndSFXPitch(1);
        ToggleSkipCineButton(false);
        if (!IsFastForward || !IsLevelOver) return;
        PlaySkipEndSound();
        TimeManager.ResetTimeScale();
    }

    static void RunAtNormalSpeed()
    {
        if (!PauseManager.IsPaused) TimeManager.ResetTimeScale();
        GlobalAudioManager.SetMusicAndSFXPitch(1);
    }

    static void PlaySkipEndSound()
    {
        if (IsFastForward && singleton != null) Audio.Fire(singleton.sndEvtSkipOff);
    }

    static void ForgetSkip()
    {
        if (singleton != null) singleton.isHoldingSkipCineButton = false;
    }

    /// Returns whether fast-forwarding is on. If several players press the button in one frame, it counts as one press.
    public static bool IsSkipInputDone()
    {
        if (singleton == null) return false;
        if (Input.AnyPressed(ActionId.MenuCancel)) singleton.OnSkipCineButtonDown();
        return singleton.isHoldingSkipCineButton;
    }

    /// Called by the prompt itself, which can be clicked and touched.
    public void OnSkipCineButtonDown() => isHoldingSkipCineButton = !isHoldingSkipCineButton;

    public void OnSkipCineButtonUp() { }

    // ---- the prompt

    public static void ToggleSkipCineButton(bool enable)
    {
        if (singleton == null || singleton.skipButtonRoot == null || singleton.skipButtonCanvasGroup == null) return;
        if (!enable) singleton.HidePrompt();
        else if (canSkip) singleton.ShowPrompt();
    }

    void ShowPrompt()
    {
        if (isPromptComing) return;
        (isPromptComing, skipButtonRoot.Active) = (true, true);
        FadePrompt(shown: true);
    }

    // Fades the prompt out. In a pause it disappears at once.
    void HidePrompt()
    {
        if (!skipButtonRoot.Active) return;
        if (TimeManager.CurrentTimeScale <= 0) HidePromptWithoutFade();
        else if (isPromptComing) FadePrompt(shown: false);
        isPromptComing = false;
    }

    /// Hides the prompt without a fade, for black screens: it would be the only thing left to see.
    public static void HidePromptAtOnce()
    {
        if (singleton != null && singleton.skipButtonRoot != null && singleton.skipButtonCanvasGroup != null) singleton.HidePromptWithoutFade();
    }

    void HidePromptWithoutFade()
    {
        skipFadeRun.Stop();
        (skipButtonRoot.Active, skipButtonCanvasGroup.alpha, isPromptComing) = (false, 0, false);
    }

    void FadePrompt(bool shown)
    {
        skipFadeRun.Stop();
        skipFadeRun = Run(TavikAnimation.FadeAlpha(skipButtonCanvasGroup, skipButtonCanvasGroup.alpha, shown ? PromptAlpha : 0, PromptFadeTime, shown ? null : skipButtonRoot, realTime: !shown));
    }
}
