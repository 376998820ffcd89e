/// He sits there, and his sore spot is open. Who breaks it is a step further; who doesn't in time has him whole again.
public class CentipedeTired : EnemyState
{
    const float FullLife = 999;

    public Collider weakness;
    public float maxLifeDuringTired = 5;
    public float tiredDuration = 5;                             // seconds
    public Activable atEndActivable;
    public string tiredAnimName = "Tired", weaknessBrokenAnimName = "WeaknessBroken", returnToIdleAnimName = "TiredLoop_ToIdle";

    CentipedeGeneralStateV2 generalState;
    FightTailV2 fightTail;
    float currentLife, timeSinceStarted;
    bool end;

    /// Of his sore spot.
    public float ShareLeft => float.Max(0, currentLife / maxLifeDuringTired);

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
        (timeSinceStarted, end) = (0, false);
        base.Enter();
    }

    public override void UpdateState()
    {
        if (!end && (timeSinceStarted += Clock.Delta) > tiredDuration * EasesUp.Of(controller)) TooLate();
        base.UpdateState();
    }

    void PlayerHit(object hit)
    {
        if (end || hit is not FightComponent.HitInfo info || info.victim != weakness.Object && info.victim != controller.Object) return;
        currentLife -= info.damageValue;
        if (currentLife <= 0) WeaknessDestroyed();
    }

    void TooLate() => EndWith(returnToIdleAnimName, ChangeState);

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
        Activable.Set(atEndActivable, true);
        controller.HealthManager.ApplyHeal(FullLife);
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
        generalState.ActivateAllColliderReceiver();
        base.Exit();
    }
}
