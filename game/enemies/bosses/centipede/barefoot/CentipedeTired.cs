/// The Centipede is tired and sits still, and heroes can strike his sore spot. If heroes break the spot, the next part of the fight begins.
/// If heroes are too slow, he gets back some life, but the damage to the spot stays.
public class CentipedeTired : EnemyState
{
    const float FullLife = 999;

    public Collider weakness;
    public float maxLifeDuringTired = 5;
    public float tiredDuration = 5;                             // seconds
    public float recoveredLifeRatio = 1 / 3f;                   // if the heroes are too slow, he recovers to this share of his full life
    public SceneObject heart;                                   // shown while he recovers
    public Activable atEndActivable;
    public string tiredAnimName = "Tired", weaknessBrokenAnimName = "WeaknessBroken", returnToIdleAnimName = "TiredLoop_ToIdle";

    CentipedeGeneralStateV2 generalState;
    FightTailV2 fightTail;
    float currentLife, timeSinceStarted;
    bool end, isRecovering;

    /// The share of life that his sore spot has left.
    public float WeakSpotLife => float.Max(0, currentLife / maxLifeDuringTired);

    public override void Init()
    {
        base.Init();
        generalState = (CentipedeGeneralStateV2)StateMachine.GetState(StateNames.FightGeneral);
        fightTail = (FightTailV2)StateMachine.GetState(StateNames.AfterAttack);
        currentLife = maxLifeDuringTired;
        weakness.Enabled = false;
    }

    public override void Enter()
    {
        Listen(CustomMessage.PlayerHitEnemy, PlayerHit);
        weakness.Enabled = true;
        generalState.DesactivateAllColliderReceiver();
        controller.AnimatorCrossFade(tiredAnimName, 0.1f);
        (timeSinceStarted, end, isRecovering) = (0, false, false);
        base.Enter();
    }

    public override void UpdateState()
    {
        if (!end && (timeSinceStarted += Clock.Delta) > tiredDuration * EasierAfterLosses.TimeFactorFor(controller)) TooLate();
        if (isRecovering && IsPlaying(returnToIdleAnimName)) Recover(ClipProgress);
        base.UpdateState();
    }

    void PlayerHit(object hit)
    {
        if (end || hit is not FightComponent.HitInfo info || info.victim != weakness.Object && info.victim != controller.Object) return;
        currentLife -= info.damageValue;
        if (currentLife <= 0) WeaknessDestroyed();
    }

    void TooLate()
    {
        isRecovering = true;
        Switch(heart, true);
        EndWith(returnToIdleAnimName, ResumeFight);
    }

    // Gives him back his life little by little, so that players see on his life bar that they were too slow.
    void Recover(float share)
    {
        var health = controller.HealthManager;
        health.ApplyHeal(recoveredLifeRatio * Math.Clamp(share, 0, 1) * health.maxLife - health.CurrentLife);
    }

    void WeaknessDestroyed()
    {
        currentLife = maxLifeDuringTired;
        bool wasLast = generalState.currentStepIndex >= fightTail.allBossSteps.Length - 1;
        if (wasLast) generalState.isBeaten = true;
        else generalState.currentStepIndex++;
        EndWith(weaknessBrokenAnimName, wasLast ? Death : ChangeState);
    }

    void EndWith(string clip, Action then)
    {
        (end, weakness.Enabled) = (true, false);
        controller.AnimatorCrossFade(clip, 0.3f);
        controller.Run(TavikAnimation.LaunchAtEndOfAnim(controller.Animator, clip, then));
    }

    void ChangeState()
    {
        controller.HealthManager.ApplyHeal(FullLife);
        ResumeFight();
    }

    void ResumeFight()
    {
        if (isRecovering) Recover(1);
        Activable.Set(atEndActivable, true);
        generalState.alreadyTired = false;
        GoTo(StateNames.AfterAttack);
    }

    void Death()
    {
        generalState.alreadyTired = false;
        GoTo(StateNames.Dead);
    }

    public override void Exit()
    {
        weakness.Enabled = false;
        Switch(heart, false);
        generalState.ActivateAllColliderReceiver();
        base.Exit();
    }
}
