namespace Tavik.Helpers;

// Switches between two colours for a while. The last colour is always `color1`, even if `color2` was shown first.
public static partial class TavikAnimation
{
    public static IEnumerator<Wait> SwitchBetweenColors(Image renderer, Color color1, Color color2, float timeInColor1, float timeInColor2,
        float totalDuration, bool firstIsColor2 = false) =>
        Blink(renderer, static (each, color) => each.color = color, color1, color2, timeInColor1, timeInColor2, totalDuration, firstIsColor2, false);

    public static IEnumerator<Wait> SwitchBetweenColors(SpriteRenderer renderer, Color color1, Color color2, float timeInColor1, float timeInColor2,
        float totalDuration, bool firstIsColor2 = false) =>
        Blink(renderer, static (each, color) => each.color = color, color1, color2, timeInColor1, timeInColor2, totalDuration, firstIsColor2, false);

    /// Each colour flows into the other.
    public static IEnumerator<Wait> SwitchSmoothBetweenColors(Image renderer, Color color1, Color color2, float timeSwitching,
        float totalDuration, bool firstIsColor2 = false) =>
        Blink(renderer, static (each, color) => each.color = color, color1, color2, timeSwitching, timeSwitching, totalDuration, firstIsColor2, true);

    internal static IEnumerator<Wait> Blink<T>(T target, Action<T, Color> show, Color color1, Color color2, float time1, float time2,
        float totalDuration, bool firstIsColor2, bool flows) where T : class
    {
        var (shown, other, shownTime, otherTime) = firstIsColor2 ? (color2, color1, time2, time1) : (color1, color2, time1, time2);
        if (!EngineObject.IsMissing(target)) show(target, shown);
        float inPhase = 0;
        for (float total = 0; total <= totalDuration;)
        {
            if (EngineObject.IsMissing(target)) yield break;
            total += Clock.Delta;
            inPhase += Clock.Delta;
            if (flows) show(target, shownTime > 0 ? Blend(shown, other, inPhase / shownTime) : other);
            if (inPhase > shownTime)
            {
                inPhase = 0;
                (shown, other, shownTime, otherTime) = (other, shown, otherTime, shownTime);
                show(target, shown);
            }
            yield return Wait.NextFrame;
        }
        if (!EngineObject.IsMissing(target)) show(target, color1);
    }
}
