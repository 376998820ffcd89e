namespace Tavik.Helpers;

// Fades of the alpha leave red, green and blue alone, so that other code can change those meanwhile.
// If its images or texts are destroyed, a fade may never end: whoever started it must stop it.
public static partial class TavikAnimation
{
    static readonly Action<Graphic, float> SetGraphicAlpha = static (graphic, alpha) => graphic.color.A = alpha;
    static readonly Action<SpriteRenderer, float> SetSpriteAlpha = static (sprite, alpha) => sprite.color.A = alpha;
    static readonly Action<CanvasGroup, float> SetGroupAlpha = static (group, alpha) => group.alpha = alpha;
    static readonly Action<Renderer, float> SetMaterial = static (renderer, alpha) =>
    {
        if (renderer.Material.Is(out var material)) material.Color = material.Color.WithAlpha(alpha);
        else if (renderer is SpriteRenderer sprite) SetSpriteAlpha(sprite, alpha);
        else if (renderer is Graphic graphic) SetGraphicAlpha(graphic, alpha);
    };

    public static IEnumerator<Wait> FadeAlpha(IEnumerable<SpriteRenderer> renderers, float startingAlpha, float newAlpha, float timeToFade,
        SceneObject desactivateAtEnd = null, bool realTime = false) =>
        Fade(renderers, SetSpriteAlpha, startingAlpha, newAlpha, timeToFade, realTime, desactivateAtEnd);

    /// Without images, it ends at once.
    public static IEnumerator<Wait> FadeAlpha(IEnumerable<Image> renderers, float startingAlpha, float newAlpha, float timeToFade,
        SceneObject desactivateAtEnd = null, Action todoAtEnd = null, bool realTime = false) =>
        Fade(renderers, SetGraphicAlpha, startingAlpha, newAlpha, timeToFade, realTime, desactivateAtEnd, todoAtEnd, mayBeEmpty: true, skipsMissing: true);

    public static IEnumerator<Wait> FadeAlphaAndDisableBehaviour(IEnumerable<Image> renderers, float startingAlpha, float newAlpha, float timeToFade,
        Behaviour desactivateAtEnd = null, Action todoAtEnd = null, bool realTime = false) =>
        Fade(renderers, SetGraphicAlpha, startingAlpha, newAlpha, timeToFade, realTime, desactivateAtEnd, todoAtEnd, mayBeEmpty: true, skipsMissing: true);

    public static IEnumerator<Wait> FadeAlpha(IEnumerable<Text> renderers, float startingAlpha, float newAlpha, float timeToFade,
        SceneObject desactivateAtEnd = null, bool realTime = false) =>
        Fade(renderers, SetGraphicAlpha, startingAlpha, newAlpha, timeToFade, realTime, desactivateAtEnd, mayBeEmpty: true, skipsMissing: true);

    /// Each renderer gets a material of its own for the fade; one without a material fades by its colour.
    public static IEnumerator<Wait> FadeAlpha(IEnumerable<Renderer> renderers, float startingAlpha, float newAlpha, float timeToFade,
        SceneObject desactivateAtEnd = null, bool realTime = false) =>
        Fade(renderers, SetMaterial, startingAlpha, newAlpha, timeToFade, realTime, desactivateAtEnd, mayBeEmpty: true);

    public static IEnumerator<Wait> FadeAlpha(Graphic graphic, float startingAlpha, float newAlpha, float timeToFade,
        SceneObject desactivateAtEnd = null, bool realTime = false) =>
        Fade([graphic], SetGraphicAlpha, startingAlpha, newAlpha, timeToFade, realTime, desactivateAtEnd);

    public static IEnumerator<Wait> FadeAlpha(CanvasGroup canvasGroup, float startingAlpha, float newAlpha, float timeToFade,
        SceneObject desactivateAtEnd = null, bool realTime = false) =>
        Fade([canvasGroup], SetGroupAlpha, startingAlpha, newAlpha, timeToFade, realTime, desactivateAtEnd);

    public static IEnumerator<Wait> FadeColor(Graphic graphic, Color startColor, Color newColor, float timeToFade,
        SceneObject desactivateAtEnd = null, bool realTime = false) =>
        Fade<Graphic>([graphic], (each, share) => each.color = Blend(startColor, newColor, share), 0, 1, timeToFade, realTime, desactivateAtEnd);

    /// Fades a numeric parameter of a material's shader.
    public static IEnumerator<Wait> FadeMatParam(Material mat, float startingAlpha, float newAlpha, float timeToFade, int paramID) =>
        Fade<Material>([mat], (each, value) => each.Set(paramID, value), startingAlpha, newAlpha, timeToFade, false);

    static IEnumerator<Wait> Fade<T>(IEnumerable<T> targets, Action<T, float> write, float from, float to, float seconds, bool realTime,
        EngineObject switchOff = null, Action atEnd = null, bool mayBeEmpty = false, bool skipsMissing = false) where T : EngineObject
    {
        var all = targets is null && mayBeEmpty ? [] : targets.ToArray();
        if (all.Length > 0 || !mayBeEmpty)
        {
            for (var time = new TweenProgress(seconds, realTime); !time.IsOver;)
            {
                foreach (var target in all)
                {
                    if (target != null) write(target, Blend(from, to, time.Next()));
                    else if (!skipsMissing) yield break;
                }
                yield return realTime ? waitRealTime : Wait.NextFrame;
            }
        }
        if (switchOff is SceneObject thing && thing != null) thing.Active = false;
        if (switchOff is Behaviour behaviour && behaviour != null) behaviour.Enabled = false;
        atEnd?.Invoke();
    }

    /// Fades from the group's current alpha. Without `unscaleTime`, it waits during a pause.
    public static Routine CrossFadeAlphaCanvasGroup(Component me, CanvasGroup canvasGrp, float alpha, float fadeDuration,
        bool unscaleTime = false, SceneObject desactivateAtEnd = null) =>
        me.Run(CrossFadeAlphaCanvasGroupCoroutine(canvasGrp, alpha, fadeDuration, unscaleTime, desactivateAtEnd));

    static IEnumerator<Wait> CrossFadeAlphaCanvasGroupCoroutine(CanvasGroup canvasGrp, float alpha, float fadeDuration, bool unscaleTime, SceneObject desactivateAtEnd)
    {
        if (canvasGrp == null) yield break;
        var time = new TweenProgress(fadeDuration, unscaleTime);
        float start = canvasGrp.alpha;
        while (!time.IsOver)
        {
            yield return unscaleTime ? waitRealTime : Wait.NextFrame;
            if (unscaleTime || Clock.Scale > 0) TrySetAlpha(canvasGrp, Blend(start, alpha, time.Next()));
        }
        if (TrySetAlpha(canvasGrp, alpha) && desactivateAtEnd != null) desactivateAtEnd.Active = false;
    }

    static bool TrySetAlpha(CanvasGroup group, float alpha)
    {
        if (group != null) group.alpha = alpha;
        else TavikDebug.DebugLog("The canvas group that fades is gone");
        return group != null;
    }
}
