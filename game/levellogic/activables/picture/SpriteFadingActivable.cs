/// Fades sprites to an alpha, and back when it is deactivated. A fade that is called back half-way returns in the time it had run.
public class SpriteFadingActivable : ReferenceActivable
{
    public float fadeDuration;                      // seconds
    public float targetAlpha;

    readonly Dictionary<SpriteRenderer, float> startingValues = new();
    readonly Dictionary<SpriteRenderer, Routine> routines = new();
    float startTime, lastDuration;                  // of the last activation or deactivation

    public override Type[] CompatibleTypes => ObjectsOr<SpriteRenderer>();

    public override void OnEnabled()
    {
        Prepares<SceneObject>(target => Array.ForEach(target.GetAllBelow<SpriteRenderer>(), InitSpriteRenderer));
        Prepares<SpriteRenderer>(InitSpriteRenderer);
        ActsOnAllBelow<SpriteRenderer>(ActivateRenderer);
        base.OnEnabled();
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
        routines.GetValueOrDefault(renderer).Stop();
        if (activated) routines[renderer] = Run(Fade(renderer, targetAlpha));
        else if (startingValues.TryGetValue(renderer, out float alpha)) routines[renderer] = Run(Fade(renderer, alpha));
    }

    IEnumerator<Wait> Fade(SpriteRenderer renderer, float to)
    {
        float from = renderer.color.A, length = lastDuration;
        while (renderer != null)
        {
            float share = length > 0 ? (Clock.Now - startTime) / length : 1;
            renderer.color.A = Blend(from, to, share);
            if (share >= 1) yield break;
            yield return Wait.NextFrame;
        }
    }
}
