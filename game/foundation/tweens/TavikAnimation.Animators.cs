namespace Tavik.Helpers;

// Animators: layers, states and triggers.
public static partial class TavikAnimation
{
    /// Returns false if the layer has no such state.
    /// `blend` is a share of the length of the state that was playing before; `start` is a share of the new state's length.
    /// Layer -1 means the first layer.
    public static bool PlayState(this Animator animator, string state, float blend = 0, int layer = -1, float start = 0)
    {
        if (!animator.HasState(state, Math.Max(layer, 0))) return false;
        if (blend > 0) animator.CrossFadeByShare(state, blend, Math.Max(layer, -1), start);
        else animator.Play(state, Math.Max(layer, -1), start);
        return true;
    }

    /// Ends at once if the layer already has the weight `newWeight`.
    public static IEnumerator<Wait> ChangeLayerWeight(Animator animator, int layer, float newWeight, float timeToFade)
    {
        float start = animator.GetLayerWeight(layer);
        if (start == newWeight) yield break;
        for (var time = new TweenProgress(timeToFade); animator != null && !time.IsOver;)
        {
            animator.SetLayerWeight(layer, Blend(start, newWeight, time.Next()));
            yield return Wait.NextFrame;
        }
    }

    /// Waits until the animator runs. `blend` is a share of the length of the state that was playing before.
    public static IEnumerator<Wait> PlayAnimatorStateWhenPossible(Animator animator, string state, float blend = 0, int index = 0)
    {
        if (animator == null || !animator.HasState(state, index)) yield break;
        while (animator != null && animator.speed <= 0) yield return Wait.NextFrame;
        if (animator != null) animator.CrossFadeByShare(state, blend);
    }

    public static IEnumerator<Wait> SetTriggerAndReset(Animator anim, string paramName, float duration)
    {
        anim.SetTrigger(paramName);
        yield return Wait.Seconds(duration);
        anim.ResetTrigger(paramName);
    }

    /// Waits for the state to begin and then to end. A state that begins and ends between two frames is missed.
    public static IEnumerator<Wait> LaunchAtEndOfAnim(Animator anim, string stateName, Action toLaunch, int layer = 0)
    {
        if (toLaunch is null) yield break;
        while (anim != null && !anim.State(layer).IsName(stateName)) yield return Wait.NextFrame;
        while (anim != null && anim.State(layer).IsName(stateName)) yield return Wait.NextFrame;
        if (anim != null) toLaunch();
    }

    public static bool HasParameter(Animator animator, IReadOnlyList<AnimatorParameter> animatorParams, string paramName)
    {
        if (animatorParams is null) return false;
        for (int i = 0; i < animatorParams.Count; i++)
            if (animatorParams[i].name == paramName) return true;
        return false;
    }

    /// Looks the parameter up by the hash of its name.
    public static bool HasParameter(Animator animator, IReadOnlyList<AnimatorParameter> animatorParams, int paramName)
    {
        for (int i = 0; i < animatorParams.Count; i++)
            if (Animator.Hash(animatorParams[i].name) == paramName) return true;
        return false;
    }
}
