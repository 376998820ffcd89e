/// Fades sprites to an alpha value, and back when it is deactivated. A fade that is reversed halfway needs only half the time to go back.
public class SpriteFadingActivable : ReferenceActivable
{
    readonly record struct Fade(float From, float To, float Length);

    public float fadeDuration;                      // seconds
    public float targetAlpha;

    readonly Dictionary<SpriteRenderer, float> startingValues = new();
    readonly Dictionary<SpriteRenderer, Fade> fades = new();
    Routine fading;
    float startTime, lastDuration;                  // game time of the last activation or deactivation; seconds that its fade takes

    public override Type[] CompatibleTypes => ObjectOrComponent<SpriteRenderer>();

    public override void OnEnabled()
    {
        Prepares<SceneObject>(target => Array.ForEach(target.GetAllBelow<SpriteRenderer>(), InitSpriteRenderer));
        Prepares<SpriteRenderer>(InitSpriteRenderer);
        ActsOnAllBelow<SpriteRenderer>(ActivateRenderer);
        base.OnEnabled();
        if (!fading.IsRunning) fades.Clear();       // unfinished fades ended when the object was switched off
        fades.EnsureCapacity(startingValues.Count);
    }

    void InitSpriteRenderer(SpriteRenderer renderer) => startingValues[renderer] = renderer.color.A;

    public override void Activate() => Activation(true);
    public override void Deactivate() => Activation(false);

    public void Activation(bool activated)
    {
        (lastDuration, startTime) = (Math.Min(fadeDuration, Clock.Now - startTime), Clock.Now);
        ActivateReferences(activated, References);
    }

    void ActivateRenderer(bool activated, SpriteRenderer renderer)
    {
        float to = targetAlpha;
        if (!activated && !startingValues.TryGetValue(renderer, out to)) fades.Remove(renderer);
        else if (Advance(renderer, fades[renderer] = new(renderer.color.A, to, lastDuration)) && !fading.IsRunning) fading = Run(FadeAll());
    }

    // One routine for all sprites, because there may be hundreds.
    IEnumerator<Wait> FadeAll()
    {
        while (fades.Count > 0)
        {
            yield return Wait.NextFrame;
            foreach (var (renderer, fade) in fades) Advance(renderer, fade);
        }
    }

    /// Returns false when the fade is over.
    bool Advance(SpriteRenderer renderer, Fade fade)
    {
        float share = fade.Length > 0 ? (Clock.Now - startTime) / fade.Length : 1;
        if (renderer != null) renderer.color.A = Blend(fade.From, fade.To, share);
        if (renderer != null && share < 1) return true;
        fades.Remove(renderer);
        return false;
    }
}
