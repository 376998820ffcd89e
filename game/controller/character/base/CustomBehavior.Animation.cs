// The character's animations. While the animator changes from one state to another, the methods that ask for its state still return the old one.
public abstract partial class CustomBehavior
{
    public StateInfo CurrentStateInfo { get; set; } = StateInfo.None;
    public List<ClipInfo> CurrentClipInfo { get; set; } = new();

    Routine animatorWaitForAnim;                    // plays a state as soon as the animator runs again

    /// Remembers what the animator plays now.
    public void UpdateAnimatorData()
    {
        if (Animator == null || !Animator.IsOnAndActive) return;
        CurrentStateInfo = Animator.State();
        Animator.GetClips(0, CurrentClipInfo);
    }

    public bool IsAnimatorStateWithNameActive(string name) => CurrentStateInfo.IsName(name);
    public bool IsAnimatorStateWithTagActive(string tag) => CurrentStateInfo.IsTag(tag);

    /// The time in clip lengths: 1.5 is the middle of the second pass. With `modulo`, only the current pass counts.
    public float GetAnimatorStateTime(bool modulo) => modulo ? CurrentStateInfo.NormalizedTime % 1 : CurrentStateInfo.NormalizedTime;

    /// Plays a state. A frozen animator plays it once it runs again; only the last request counts.
    public void AnimatorPlay(string state)
    {
        if (Animator == null) return;
        if (Animator.speed > 0)
        {
            if (Animator.Object.ActiveInHierarchy) Animator.Play(state, 0);
            return;
        }
        animatorWaitForAnim.Stop();
        if (Enabled) animatorWaitForAnim = Run(TavikAnimation.PlayAnimatorStateWhenPossible(Animator, state));
    }

    /// Blends into a state. Baked frames can't blend, so they switch at once.
    public void AnimatorCrossFade(string state, float time)
    {
        if (GlobalGameParam.singleton.newAnimSystem)
        {
            AnimatorPlay(state);
            return;
        }
        if (Animator == null) return;
        if (Animator.speed > 0)
        {
            Animator.CrossFade(state, time, 0);
            return;
        }
        animatorWaitForAnim.Stop();
        animatorWaitForAnim = Run(TavikAnimation.PlayAnimatorStateWhenPossible(Animator, state, time));
    }
}
