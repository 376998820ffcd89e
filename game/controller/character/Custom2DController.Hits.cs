// Hits: it freezes for a moment, flies, and may be stunned.
public partial class Custom2DController
{
    const float MAX_WAIT_ANIM = 0.5f;                           // seconds in which a hit must show

    Routine freezeAnim, freezePhysic, lastHitStun;
    Action thawAnim, thawBody;                                  // kept: each hit asks for them
    float freezeCd;                                             // seconds until it may freeze again
    bool lastHitWasStun, hitStarted, ejected;

    /// The look of a hard hit: the animation and the fall stand still, each for its own time.
    public void StartFreezeCoroutines(float anim, float physic, float cooldown, bool delayCanApplyDamage)
    {
        if (freezeCd > 0) return;
        freezeCd = cooldown;
        if (anim > 0 && Animator != null && Animator.speed > 0)
        {
            freezeAnim.Stop();
            if (Fight != null) Fight.DelayCanApplyDamage = delayCanApplyDamage;
            FreezeAnimation(false);
            freezeAnim = Run(thawAnim ??= UnFreezeAnimation, anim);
        }
        if (physic > 0 && !Frozen)
        {
            freezePhysic.Stop();
            Frozen = true;
            freezePhysic = LevelHost.Run(thawBody ??= ThawBody, physic);
        }
    }

    // He may have left the level meanwhile.
    void ThawBody()
    {
        if (this != null) Frozen = false;
    }

    public void StopFreezeCoroutines()
    {
        UnFreezeAnimation();
        Frozen = false;
        freezeAnim.Stop();
        freezePhysic.Stop();
    }

    // Whatever stopped it, it goes on when nothing freezes it any more.
    void AnimatorChecks()
    {
        if (!Frozen && !freezeAnim.IsRunning && Animator != null && Animator.speed <= 0 && !Is(StateNames.Frozen)) UnFreezeAnimation();
        if (freezeCd > 0) freezeCd -= Clock.Delta;
    }

    /// Thrown through the air by a hit.
    public bool Ejected
    {
        get => ejected && !IsGrounded && (CurrentStateInfo.IsTag("Hit") || Is(StateNames.Thrown));
        set
        {
            if (isPlayer && ejected != value && Animator != null) Animator.SetBool("EjectedHit", value);
            ejected = value;
            if (groundCollidingEnumerator != null) groundCollidingEnumerator.Enabled = value;
        }
    }

    /// While its animation of the hit plays.
    public bool LastHitWasStun
    {
        get
        {
            if (!CurrentStateInfo.IsTag("Hit")) lastHitWasStun = hitStarted = false;
            return lastHitWasStun;
        }
        set
        {
            lastHitWasStun = value;
            lastHitStun.Stop();
            if (value) lastHitStun = Run(LasHitWaitAndStun());
            else hitStarted = false;
        }
    }

    // A question that comes too early doesn't lose the stun.
    IEnumerator<Wait> LasHitWaitAndStun()
    {
        for (float waited = 0; waited < MAX_WAIT_ANIM && !CurrentStateInfo.IsTag("Hit"); waited += Clock.Delta) yield return Wait.NextFrame;
        hitStarted = lastHitWasStun = true;
    }

    // For characters with more to do.
    public virtual void OnFightColliderHit(float attackValue, bool generatePowerup) { }
    public virtual void OnReceiveDamage(float attackValue) { }
}
