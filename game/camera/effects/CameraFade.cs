/// Draws a black veil over the screen, removes it, or both. All fades of a veil sit on one object, and the latest one wins.
public class CameraFade : Activable
{
    [Needed] public CanvasGroup veil;
    public bool darkens, clears;
    public float holdTimeFactor;                    // time in the dark; 1 is as long as a loading fade

    readonly List<CameraFade> fades = new();

    public override void Activate()
    {
        fades.Clear();
        GetAll(fades);
        foreach (var fade in fades) fade.StopRoutines();
        Run(Fade(GlobalGameParam.singleton.loadingFadeTime, unscaled: PauseManager.IsPaused));
    }

    // Uses real time during a pause, as does other code that waits for the dark.
    IEnumerator<Wait> Fade(float seconds, bool unscaled)
    {
        if (darkens) yield return Wait.For(FadeTo(1, seconds, unscaled));
        if (holdTimeFactor > 0) yield return unscaled ? Wait.RealSeconds(holdTimeFactor * seconds) : Wait.Seconds(holdTimeFactor * seconds);
        if (clears) yield return Wait.For(FadeTo(0, seconds, unscaled));
    }

    IEnumerator<Wait> FadeTo(float alpha, float seconds, bool unscaled)
    {
        while (veil.alpha != alpha)
        {
            veil.alpha = Approach(veil.alpha, alpha, CameraBlends.Progress(unscaled ? Clock.UnscaledDelta : Clock.Delta, seconds));
            veil.Object.Active = veil.alpha > 0;
            yield return Wait.NextFrame;
        }
    }
}
