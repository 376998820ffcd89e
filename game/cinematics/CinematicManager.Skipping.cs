// Players may let a cinematic run four times as fast. A press begins it, the next one ends it, and a pause only interrupts it.
public partial class CinematicManager
{
    const float PromptFade = 1;                                 // seconds

    public SceneObject skipButtonRoot;                          // the prompt
    public CanvasGroup skipButtonCanvasGroup;
    [AudioEvent] public string sndEvtSkipOn = "UI_Cine_FX_Skip_On", sndEvtSkipOff = "UI_Cine_FX_Skip_Off";

    [Runtime] public bool isHoldingSkipCineButton;              // nobody has to hold it

    static bool canSkip = true;

    bool isPromptComing;
    Routine skipFadeRun;

    // Without a HUD nobody sees it, but it listens.
    static float PromptAlpha => PlayerUI.alwaysHideUI ? 0 : 1;

    static bool IsFastForward => TimeManager.CurrentTimeScale == TimeManager.CINE_SKIP_TIMESCALE;

    static bool IsLevelOver => PlayerUI.IsInAdditionalMenu && GlobalGameplayManager.singleton.Is(out var game)
        && game.adventureBehavior.Is(out var adventure) && adventure.LevelFinished;

    public static bool IsSkippingCine() => isInCinematic && singleton != null && singleton.isHoldingSkipCineButton;

    public static float SkipCineTime() => IsSkippingCine() ? TimeManager.CINE_SKIP_TIMESCALE : MathF.Max(1, TimeManager.CurrentTimeScale);

    /// Nobody can fast-forward the rest of what runs.
    public static void StopSkipCine()
    {
        canSkip = false;
        ForgetSkip();
        TellEndOfSkip();
        RunAtNormalSpeed();
        ToggleSkipCineButton(false);
    }

    public override void OnFrame()
    {
        if (isInCinematic)
        {
            if (PauseManager.IsPaused || IsLevelOver)
            {
                StandAside();
                return;
            }
            ToggleSkipCineButton(true);
            if (IsSkipInputDone() && canSkip) FastForward();
            else
            {
                TellEndOfSkip();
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

    // Menus are heard at their own pitch.
    void StandAside()
    {
        GlobalAudioManager.SetMusicAndSFXPitch(1);
        ToggleSkipCineButton(false);
        if (!IsFastForward || !IsLevelOver) return;
        TellEndOfSkip();
        TimeManager.ResetTimeScale();
    }

    static void RunAtNormalSpeed()
    {
        if (!PauseManager.IsPaused) TimeManager.ResetTimeScale();
        GlobalAudioManager.SetMusicAndSFXPitch(1);
    }

    static void TellEndOfSkip()
    {
        if (IsFastForward && singleton != null) Audio.Fire(singleton.sndEvtSkipOff);
    }

    static void ForgetSkip()
    {
        if (singleton != null) singleton.isHoldingSkipCineButton = false;
    }

    /// However many players press in a frame, it counts once.
    public static bool IsSkipInputDone()
    {
        if (singleton == null) return false;
        if (Input.AnyPressed(ActionId.MenuCancel)) singleton.OnSkipCineButtonDown();
        return singleton.isHoldingSkipCineButton;
    }

    /// For the prompt itself, which mouse and fingers can press.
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

    // In a pause it is gone at once.
    void HidePrompt()
    {
        if (!skipButtonRoot.Active) return;
        if (TimeManager.CurrentTimeScale <= 0) DropPrompt();
        else if (isPromptComing) FadePrompt(shown: false);
        isPromptComing = false;
    }

    /// In the dark it would be all that one sees.
    public static void HidePromptAtOnce()
    {
        if (singleton != null && singleton.skipButtonRoot != null && singleton.skipButtonCanvasGroup != null) singleton.DropPrompt();
    }

    void DropPrompt()
    {
        skipFadeRun.Stop();
        (skipButtonRoot.Active, skipButtonCanvasGroup.alpha, isPromptComing) = (false, 0, false);
    }

    void FadePrompt(bool shown)
    {
        skipFadeRun.Stop();
        skipFadeRun = Run(TavikAnimation.FadeAlpha(skipButtonCanvasGroup, skipButtonCanvasGroup.alpha, shown ? PromptAlpha : 0, PromptFade, shown ? null : skipButtonRoot, realTime: !shown));
    }
}
