/*
 * Builds routines that fade skeletons, drive the strength of an art sphere or blink a character
 * between looks. Calling an iterator here changes nothing yet: the work starts when the returned
 * enumerator is run, and each pass sets the look and then waits for the next frame. The fades and
 * the sphere take their progress from a `TweenProgress` and call the given action after the last
 * pass. A routine that is stopped early doesn't reach its final step, be it that action or the
 * removal of a preset.
 */
using Tavik.Visual;
using static Tavik.Helpers.TavikAnimation;

namespace RaskoToTavikLib;

// How characters look: fading and blinking.
public static partial class RaskoToTavikAnimation
{
    /// Fades one slot by its name, or all slots if no name is given.
    public static IEnumerator<Wait> FadeAlphaSkeleton(SkeletonRenderer skeleton, float startingAlpha, float newAlpha, float timeToFade,
        Action tolauchAtEnd = null, string slotToApply = "")
    {
        // The pose is read at the call, so the fade stays with this pose even if the renderer gets
        // another one later.
        if (skeleton != null && skeleton.Pose is { } pose) return FadeAlphaSkeleton(pose, startingAlpha, newAlpha, timeToFade, tolauchAtEnd, slotToApply);
        return FinishAtOnce(tolauchAtEnd);
    }

    /// <summary>
    /// Being an iterator, it holds the action back until the routine is first advanced, as a real
    /// fade would.
    /// </summary>
    static IEnumerator<Wait> FinishAtOnce(Action atEnd)
    {
        atEnd?.Invoke();
        yield break;
    }

    public static IEnumerator<Wait> FadeAlphaSkeleton(SkeletonPose skeleton, float startingAlpha, float newAlpha, float timeToFade,
        Action tolauchAtEnd = null, string slotToApply = "")
    {
        for (var time = new TweenProgress(timeToFade); !time.IsOver;)
        {
            float alpha = Blend(startingAlpha, newAlpha, time.Next());
            for (int i = 0; i < skeleton.Slots.Length; i++)
            {
                var slot = skeleton.Slots[i];
                // If no slot has the given name, the full time still passes and the action still
                // runs.
                if (string.IsNullOrEmpty(slotToApply) || slot.Definition.name == slotToApply) slot.Color = slot.Color.WithAlpha(alpha);
            }
            yield return Wait.NextFrame;
        }
        tolauchAtEnd?.Invoke();
    }

    /// <summary>
    /// Unlike the overload for a renderer, this one ends without calling `tolauchAtEnd` if the
    /// graphic is missing at the start or disappears during the fade.
    /// </summary>
    public static IEnumerator<Wait> FadeAlphaSkeleton(SkeletonGraphic skeleton, float startingAlpha, float newAlpha, float timeToFade, Action tolauchAtEnd = null)
    {
        if (skeleton == null) yield break;
        for (var time = new TweenProgress(timeToFade); !time.IsOver;)
        {
            if (skeleton == null) yield break;
            skeleton.color.A = Blend(startingAlpha, newAlpha, time.Next());
            yield return Wait.NextFrame;
        }
        tolauchAtEnd?.Invoke();
    }

    public static IEnumerator<Wait> FadeAlphaSkeleton(IEnumerable<SkeletonPose> skeletons, float startingAlpha, float newAlpha, float timeToFade, Action tolauchAtEnd = null)
    {
        // Copied once when the routine first runs, so later changes to the source collection can't
        // disturb the loop.
        var all = skeletons.ToArray();
        for (var time = new TweenProgress(timeToFade); !time.IsOver;)
        {
            float alpha = Blend(startingAlpha, newAlpha, time.Next());
            foreach (var skeleton in all) skeleton.Color.A = alpha;
            yield return Wait.NextFrame;
        }
        tolauchAtEnd?.Invoke();
    }

    /// Without a sphere, a curve or a duration, it ends at once and doesn't call `toPlayAtEnd`.
    public static IEnumerator<Wait> ChangeArtSphereIntensity(ArtSettingSphere artSphere, Curve intensityDuringTime, float duration, Action toPlayAtEnd = null)
    {
        // `!(duration > 0)` also turns away NaN, which `duration <= 0` would let through.
        if (artSphere == null || intensityDuringTime is null || !(duration > 0)) yield break;
        for (var time = new TweenProgress(duration); !time.IsOver;)
        {
            if (artSphere == null) yield break;
            artSphere.intensity = intensityDuringTime.At(time.Next());
            yield return Wait.NextFrame;
        }
        toPlayAtEnd?.Invoke();
    }

    public static IEnumerator<Wait> SwitchBetweenColors(SkeletonPose skeleton, Color color1, Color color2, float timeInColor1, float timeInColor2,
        float totalDuration, bool firstIsColor2 = false) =>
        Blink(skeleton, static (each, color) => each.Color = color, color1, color2, timeInColor1, timeInColor2, totalDuration, firstIsColor2, false);

    /// Switches a look on and off by turns, and removes it at the end.
    /// The look is on at first, or off with `firstIsColor2`. This first phase lasts for `timeInColor1` and `timeInColor2` together.
    /// After that, the look is on for `timeInColor2` and off for `timeInColor1`.
    public static IEnumerator<Wait> IntermitentColors(PixelShaderPresets shaderPresetComp, string preset1, float timeInColor1, float timeInColor2,
        float totalDuration, bool firstIsColor2 = false)
    {
        if (shaderPresetComp == null) yield break;
        // Tells what the next switch does, not what is shown now: true means that it applies the
        // preset. With times of 0.2 and 0.1, the look goes on at 0, is applied again after 0.2,
        // removed after 0.3 and back after 0.5.
        bool isColor1 = !firstIsColor2;
        if (isColor1) shaderPresetComp.ApplyChange(preset1, 1, 1);
        float t = 0;
        for (float totalTime = 0; totalTime <= totalDuration; totalTime += Clock.Delta)
        {
            if (shaderPresetComp == null) yield break;
            t += Clock.Delta;
            if (t > (isColor1 ? timeInColor1 : timeInColor2))
            {
                if (isColor1) shaderPresetComp.ApplyChange(preset1, 1, 1);
                else shaderPresetComp.RemoveChanges(preset1);
                (t, isColor1) = (0, !isColor1);
            }
            yield return Wait.NextFrame;
        }
        // The time can run out while the look is on, so it is removed whatever the phase.
        if (shaderPresetComp != null) shaderPresetComp.RemoveChanges(preset1);
    }
}
