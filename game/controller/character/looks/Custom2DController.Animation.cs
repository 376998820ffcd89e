// What a character's states and attacks do with the animator.
public partial class Custom2DController
{
    const float MaxAnimatorSpeed = 2;

    float oldAnimatorSpeed = 1;                                     // speed to return to after a freeze
    readonly List<ClipPair> overridedAnims = new(), anims = new();  // the original clips; the current ones

    // For slow motion when players hit each other online. Nothing in this game switches it on.
    public bool isInSlowMotionOnline { get; set; }
    public Wait slowAnimOnHitWait { get; set; }
    public float oldAnimSpeed { get; set; }

    public virtual void UpdateAnimationParameters()
    {
        if (Animator == null || !updateAnimationParam || !hasSpeedAnimParam) return;
        Animator.SetFloat(AnimToHashCode.speedX, MathF.Abs(RigidB2D.Velocity.X));
        Animator.SetFloat(AnimToHashCode.speedY, RigidB2D.Velocity.Y);
    }

    public void SetAnimatorSpeed(float speed)
    {
        if (Animator != null) Animator.speed = Math.Clamp(speed, 0, MaxAnimatorSpeed);
    }

    /// Stops the animation. Unless `update` is on, also remembers the animation's speed for later.
    public void FreezeAnimation(bool update)
    {
        if (Animator == null) return;
        if (!update && Animator.speed != 0) oldAnimatorSpeed = Animator.speed;
        SetAnimatorSpeed(0);
    }

    public void UnFreezeAnimation() => SetAnimatorSpeed(float.Max(oldAnimatorSpeed, 1));

    public void SetOldAnimatorSpeed(float newVal) => oldAnimatorSpeed = newVal;

    // Sets the animator back to normal speed. Attacks and puppets keep a speed of their own.
    void UpdateAnimatorSpeed()
    {
        if (Animator == null || Animator.speed is <= 0 or 1) return;
        if (IsInState(StateNames.Attack) || IsInState(StateNames.SlowMoHit) || IsInState(StateNames.Puppet)) return;
        SetAnimatorSpeed(1);
        oldAnimatorSpeed = 1;
    }

    public IEnumerator<Wait> DelayedResumeAnimationNormalSpeed()
    {
        yield return slowAnimOnHitWait;
        isInSlowMotionOnline = false;
        if (Animator != null) Animator.speed = oldAnimSpeed;
    }

    /// The length of the current state in seconds.
    public float GetAnimatorStateTotalTime() => CurrentStateInfo.Length;
    public float GetAnimatorStateLength() => CurrentStateInfo.Length;

    /// Empty if no clip plays.
    public string GetCurrentAnimName() => Animator != null && CurrentClipInfo.Count > 0 ? GetCurrentAnimClipInfo().Name : "";

    /// The name of the clip with the least weight: enough for callers who only check in each frame whether the clip has changed.
    public string GetCurrentAnimNameNoAlloc() =>
        Animator != null && CurrentClipInfo.Count > 0 ? CustomAnimator.AllAnimators.NameOf(CurrentClipInfo[^1]) : "";

    /// The clip with the greatest weight.
    public ClipInfo GetCurrentAnimClipInfo()
    {
        ClipInfo best = default;
        foreach (var clip in CurrentClipInfo)
            if (best.Clip == null || clip.Weight > best.Weight) best = clip;
        return best;
    }

    /// Sets all parameters back to their start values, and clears the triggers.
    public void ResetParameters(Animator animator)
    {
        if (animator == null || animatorParams is null) return;
        for (int i = 0; i < animatorParams.Count; i++)
            if (animatorParams[i].type == ParameterType.Trigger) animator.ResetTrigger(animatorParams[i].name);
            else animator.SetFloat(animatorParams[i].name, animatorParams[i].start);
    }

    /// Replaces one of the character's clips with another.
    public void OverrideAnimation(Clip animationToOverride, Clip newAnimationClip)
    {
        if (Animator == null || animationToOverride == null || newAnimationClip == null) return;
        Animator.GetReplacements(anims);
        int at = anims.FindIndex(pair => pair.Original.Name == animationToOverride.Name);
        if (at < 0) return;
        if (!overridedAnims.Exists(pair => pair.Original.Name == animationToOverride.Name)) overridedAnims.Add(anims[at]);
        anims[at] = anims[at] with { Replacement = newAnimationClip };
        Animator.SetReplacements(anims);
    }

    /// Restores one of the original clips, or all of them if none is given.
    public void ReinitOverrideAnim(Clip animationToOverride)
    {
        if (Animator == null || overridedAnims.Count == 0) return;
        anims.Clear();
        for (int i = overridedAnims.Count - 1; i >= 0; i--)
        {
            if (animationToOverride != null && overridedAnims[i].Original.Name != animationToOverride.Name) continue;
            anims.Add(overridedAnims[i]);
            overridedAnims.RemoveAt(i);
        }
        Animator.SetReplacements(anims);
    }

    public void OnAnimEvent(string e) => AnimEvent?.Invoke(e);
}
