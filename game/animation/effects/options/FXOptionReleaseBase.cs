/// The base of the options that wait until the effect's particles and animations are over. Particles that loop aren't waited for.
public abstract class FXOptionReleaseBase : CharacterFXOption
{
    public bool WaitForParticleSystems = true, WaitForAnimators = true;

    Animator[] animators;
    WaitForEffectEnd waiting;
    Routine routine;

    public abstract void AllFinished();

    public override void OnActivation(CustomBehavior character)
    {
        base.OnActivation(character);
        if (!FX.IsOnAndActive) return;
        routine.Stop();
        waiting ??= new(this);
        waiting.Reset();
        routine = FX.Run(waiting);
    }

    // Used again and again, so that it leaves no garbage: a running character shows an effect at every footstep.
    class WaitForEffectEnd(FXOptionReleaseBase option) : IEnumerator<Wait>
    {
        int step;

        public Wait Current { get; private set; }
        object System.Collections.IEnumerator.Current => Current;

        public void Reset() => step = 0;
        public void Dispose() { }

        public bool MoveNext()
        {
            step++;
            if (step == 2 && option.WaitForParticleSystems && option.LongestLifetime() is > 0 and var seconds) Current = Wait.Seconds(seconds);
            else if (step == 1 || option.WaitForAnimators && option.IsAnimated()) Current = Wait.NextFrame;
            else
            {
                option.AllFinished();
                return false;
            }
            return true;
        }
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
