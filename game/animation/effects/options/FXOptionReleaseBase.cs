/// The base of the options that wait until the effect's particles and animations are over. What loops doesn't count.
public abstract class FXOptionReleaseBase : CharacterFXOption
{
    public bool WaitForParticleSystems = true, WaitForAnimators = true;

    Animator[] animators;

    public abstract void AllFinished();

    public override void OnActivation(CustomBehavior character)
    {
        base.OnActivation(character);
        if (FX.IsOnAndActive) FX.Run(WaitForEnd());
    }

    IEnumerator<Wait> WaitForEnd()
    {
        yield return Wait.NextFrame;
        if (WaitForParticleSystems && LongestLifetime() is > 0 and var seconds) yield return Wait.Seconds(seconds);
        while (WaitForAnimators && IsAnimated()) yield return Wait.NextFrame;
        AllFinished();
    }

    float LongestLifetime()
    {
        float longest = 0;
        foreach (var emitter in FX.ParticleSystems)
            if (!emitter.loops) longest = float.Max(longest, emitter.duration + emitter.startDelay.Largest + emitter.lifetime.Largest);
        return longest;
    }

    bool IsAnimated()
    {
        foreach (var animator in animators ??= FX.Object.GetAllBelow<Animator>(true))
            if (animator != null && animator.IsOnAndActive && animator.LayerCount > 0 && animator.State().NormalizedTime < 1) return true;
        return false;
    }
}
