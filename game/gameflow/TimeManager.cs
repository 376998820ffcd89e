/// Keeps the game's speed right: whatever slowed it down, play comes back to the speed that the player chose.
public partial class TimeManager : SingletonTavik<TimeManager>
{
    public const float CINE_SKIP_TIMESCALE = 4, CHEAT_TIMESCALE = 2;
    public const float maxTimeScale = 2.5f;                 // at this speed, the speed button starts again from 1
    const float MostTimeScale = 2, SpeedStep = 0.05f;
    const float AlternatingFrameInterval = 1 / 30f;         // seconds between two even frames, and between two odd ones

    public static float normalTimeScale = 1;

    [NotStored] public float levelDesignTimeRatio = 1;      // speed set by the level; 1 if it sets none
    [NotStored] public bool isEvenFrame, isOddFrame;        // true 30 times a second each, taking turns
    [NotStored] public float lastEvenFrame, lastOddFrame;   // real time in seconds when the last even frame was due, and the last odd one
    int unscaledTimeShaderPropertyID;

    public static float CurrentTimeScale => Clock.Scale;

    /// Seconds of game time since the last frame, smoothed.
    public static float SpecialDeltaTime => Clock.SmoothDelta;

    public static void SetTimeScale(float newTimeScale) => Clock.Scale = Math.Clamp(newTimeScale, 0, MostTimeScale);

    /// The speed stays until somebody resets it.
    public static void SetTimeScaleFromLevelDesign(float newTimeScale)
    {
        if (singleton != null) singleton.levelDesignTimeRatio = newTimeScale;
        SetTimeScale(newTimeScale);
    }

    public static void SetCinematicSkipTimeScale() => Clock.Scale = CINE_SKIP_TIMESCALE;

    /// Does nothing while a slow motion runs.
    public static void ResetTimeScale(object obj = null)
    {
        var manager = singleton;
        if (manager != null && manager.inSlowMo) return;
        Clock.Scale = normalTimeScale;
        if (manager != null) manager.levelDesignTimeRatio = 1;
    }

    public static void ChangeNormalTimeScale() => SetNormalTimeScale(MathF.Max(1, (normalTimeScale + SpeedStep) % maxTimeScale));
    public static void ChangeTimeScaleWithCheat() => SetNormalTimeScale(normalTimeScale == CHEAT_TIMESCALE ? 1 : CHEAT_TIMESCALE);
    public static void ResetNormalTimeScale() => SetNormalTimeScale(1);

    static void SetNormalTimeScale(float speed)
    {
        normalTimeScale = speed;
        ResetTimeScale();
    }

    public override void OnEnabled()
    {
        unscaledTimeShaderPropertyID = Shader.PropertyId("_UnscaledTime");
        EventManager.AddListener(CustomMessage.AllScenesLoaded, ResetTimeScale);
    }

    public override void OnDisabled() => EventManager.RemoveListener(CustomMessage.AllScenesLoaded, ResetTimeScale);

    public override void OnFrame()
    {
        if (PauseManager.IsPaused) SetTimeScale(0);
        else if (Clock.Scale != normalTimeScale && CanResetTimeScale()) ResetTimeScale();
        UpdateAlternatingFrames();
        UpdateShaderUnscaledTime();
    }

    // Returns false while an attack, a cutscene or the level controls the speed.
    bool CanResetTimeScale()
    {
        if (CinematicManager.isInCinematic || levelDesignTimeRatio != 1) return false;
        foreach (var hero in PlayerNetSpawner.SpawnedPlayers)
            if (hero != null && hero.stateMachine != null && hero.stateMachine.IsStateActive(StateNames.Attack)) return false;
        return true;
    }

    void UpdateAlternatingFrames()
    {
        float now = Clock.UnscaledNow;
        if (lastEvenFrame == 0 || lastOddFrame == 0) (lastEvenFrame, lastOddFrame) = (now + AlternatingFrameInterval / 2, now + AlternatingFrameInterval);
        isEvenFrame = IsDue(ref lastEvenFrame, now);
        isOddFrame = IsDue(ref lastOddFrame, now);
    }

    static bool IsDue(ref float last, float now)
    {
        if (now < last + AlternatingFrameInterval) return false;
        last += MathF.Max(1, MathF.Floor((now - last) / AlternatingFrameInterval)) * AlternatingFrameInterval;     // all intervals in one step: after 12 days, a single one is too short to change `last`
        return true;
    }

    public void UpdateShaderUnscaledTime() => ShaderGlobals.Set(unscaledTimeShaderPropertyID, Clock.UnscaledNow);
}
