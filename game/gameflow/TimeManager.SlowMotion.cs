// Only one slow motion runs at a time. A new one stops the old one. A fade starts from the speed that the game has at that moment.
public partial class TimeManager
{
    Routine slowMotionRun;
    bool inSlowMo;

    /// The duration is measured in slowed time.
    public static void SlowMotion(float speed, float duration)
    {
        if (singleton != null) singleton.StartSlowMotion(singleton.SlowDown(speed, duration));
    }

    /// All times are in real seconds, not in slowed time.
    public static void SlowMotionWithFade(float fadeInTime, float speed, float duration, float fadeOutTime)
    {
        if (singleton != null) singleton.StartSlowMotion(singleton.SlowDownSoftly(fadeInTime, speed, duration, fadeOutTime));
    }

    /// Lasts until somebody stops it or fades it out.
    public static void FadeInSlowMotion(float fadeInTime, float speed)
    {
        if (singleton != null) singleton.StartSlowMotion(singleton.FadeIn(fadeInTime, speed));
    }

    public static void FadeOutSlowMotion(float fadeOutTime, float speed)
    {
        if (singleton != null) singleton.StartSlowMotion(singleton.FadeOut(fadeOutTime));
    }

    public static void StopSlowMotion()
    {
        if (singleton == null) return;
        singleton.slowMotionRun.Stop();
        singleton.inSlowMo = false;
        ResetTimeScale();
    }

    void StartSlowMotion(IEnumerator<Wait> slowMotion)
    {
        slowMotionRun.Stop();
        slowMotionRun = Run(slowMotion);
    }

    void EndSlowMotion()
    {
        inSlowMo = false;
        ResetTimeScale();
    }

    IEnumerator<Wait> SlowDown(float speed, float duration)
    {
        inSlowMo = true;
        SetTimeScale(speed);
        for (float elapsed = 0; elapsed < duration; elapsed += Clock.Delta) yield return Wait.NextFrame;
        EndSlowMotion();
    }

    IEnumerator<Wait> SlowDownSoftly(float fadeInTime, float speed, float duration, float fadeOutTime)
    {
        yield return Wait.For(FadeIn(fadeInTime, speed));
        yield return Wait.RealSeconds(duration);
        yield return Wait.For(FadeOut(fadeOutTime));
    }

    IEnumerator<Wait> FadeIn(float seconds, float speed)
    {
        inSlowMo = true;
        yield return Wait.For(Fade(speed, seconds));
        SetTimeScale(speed);
    }

    IEnumerator<Wait> FadeOut(float seconds)
    {
        if (!inSlowMo) yield break;
        yield return Wait.For(Fade(normalTimeScale, seconds));
        EndSlowMotion();
    }

    static IEnumerator<Wait> Fade(float to, float seconds)
    {
        float from = Clock.Scale;
        for (float t = 0; t < seconds; t += Clock.UnscaledDelta)
        {
            SetTimeScale(Numbers.Blend(from, to, t / seconds));
            yield return Wait.NextFrame;
        }
    }
}
