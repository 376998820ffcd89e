// What hits do to both sides: after a hard hit, the attacker freezes for a moment. The victim flies, and may be stunned.
public partial class Custom2DController
{
    const float MAX_WAIT_ANIM = 0.5f;                           // seconds to wait for the hit's animation to start

    Routine freezeAnim, freezePhysic, lastHitStun;
    Action thawAnim, thawBody;                                  // stored, so that not every hit creates them again
    float freezeCd;                                             // seconds until it may freeze again
    bool lastHitWasStun, hitStarted, ejected;

    /// Freezes an attacker after a hard hit: his animation and his body, each for its own time.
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
            freezePhysic = LevelRoutineHost.Run(thawBody ??= ThawBody, physic);
        }
    }

    // The character may have left the level meanwhile.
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

    // Gets a stopped animator going again as soon as nothing freezes it, whatever had stopped it.
    void AnimatorChecks()
    {
        if (!Frozen && !freezeAnim.IsRunning && Animator != null && Animator.speed <= 0 && !IsInState(StateNames.Frozen)) UnFreezeAnimation();
        if (freezeCd > 0) freezeCd -= Clock.Delta;
    }

    /// Whether the character is flying through the air because a hit or a friend has thrown it.
    public bool Ejected
    {
        get => ejected && !IsGrounded && (CurrentStateInfo.IsTag("Hit") || IsInState(StateNames.Thrown));
        set
        {
            if (isPlayer && ejected != value && Animator != null) Animator.SetBool("EjectedHit", value);
            ejected = value;
            if (groundCollidingEnumerator != null) groundCollidingEnumerator.Enabled = value;
        }
    }

    /// Whether the last hit stunned the character. It is true only while that hit's animation plays.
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

    // Sets the stun again once the animation has started, because reading `LastHitWasStun` before that clears it.
    IEnumerator<Wait> LasHitWaitAndStun()
    {
        for (float waited = 0; waited < MAX_WAIT_ANIM && !CurrentStateInfo.IsTag("Hit"); waited += Clock.Delta) yield return Wait.NextFrame;
        hitStarted = lastHitWasStun = true;
    }

    // These do nothing here; characters can override them.
    public virtual void OnFightColliderHit(float attackValue, bool generatePowerup) { }
    public virtual void OnReceiveDamage(float attackValue) { }
}
