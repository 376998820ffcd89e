/// Lets a part of a menu appear slowly, also while the game is paused.
public class FadeAlphaOnEnable : Behaviour
{
    public CanvasGroup canvasGroup;
    public float duration = 2.5f;               // seconds
    public float waitBefore;

    Routine run;

    public override void OnEnabled()
    {
        if (canvasGroup == null) return;
        // An earlier fade may still be running; without this stop, both would write alpha in turn,
        // each at its own stage.
        run.Stop();
        Component host = GlobalGameplayManager.singleton;
        run = (host != null ? host : this).Run(Fade());
    }

    public IEnumerator<Wait> Fade()
    {
        canvasGroup.alpha = 0;
        if (waitBefore > 0) yield return Wait.RealSeconds(waitBefore);
        // After 1 second of a 2.5 second fade, alpha is 0.4. A duration of 0 skips the loop, so
        // alpha goes straight to 1.
        for (float time = 0; time < duration && canvasGroup != null; time += Clock.UnscaledDelta)
        {
            canvasGroup.alpha = time / duration;
            yield return Wait.NextFrame;
        }
        if (canvasGroup != null) canvasGroup.alpha = 1;
    }
}
