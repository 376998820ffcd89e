/// A blow has put out the bomb's fuse. Until the fuse burns again, the bomb stands there and a hero can lift it; a closing ring shows how much time is left.
public class ExplosiveStoppedState : EnemyState
{
    const float Fade = 0.1f, RelightTime = 0.15f;               // seconds
    const float MinScale = 0.5f;                                // share of its size to which the ring shrinks

    /// A part of the ring's effect, with its original size.
    public record struct TransformAndInitialScale(Transform transform, Vector3 scale);

    public float maxTimeInState = 5;                            // seconds
    public string goToNormalStateAnim = "BouncingToIdle", stoppedAnim = "Stopped", stoppedFallingAnim = "StoppedFalling";
    public string stoppedFxName = "";
    public bool wakeUpInGrabbed;                                // the fuse also lights in a hero's hands, and he lets go

    readonly List<TransformAndInitialScale> allChilds = new();
    SceneObject spawnedStoppedFx;
    Routine reactivateExploRun;
    bool nextStateIsGrabbed, isOver;

    EnemyExplosiveBaseState BaseState => ((ExplosiveStateMachine)StateMachine).baseExplo;

    public override void Init()
    {
        base.Init();
        reactivateExploRun.Stop();
        isOver = true;
        ReleaseEffect();
    }

    public override void Enter()
    {
        reactivateExploRun.Stop();
        nextStateIsGrabbed = isOver = false;
        controller.ResetTarget();
        controller.AnimatorCrossFade(Pose, Fade);
        BaseState.RemoveFxAndExploseOnContact();
        ReleaseEffect();
        FxSpawner.SpawnFx(stoppedFxName, controller, ReceiveEffect);
        base.Enter();
    }

    string Pose => controller.IsGrounded ? stoppedAnim : stoppedFallingAnim;

    // The effect may arrive when the state is already over.
    void ReceiveEffect(SceneObject effect)
    {
        ReleaseEffect();
        if (isOver)
        {
            PrefabPool.Release(effect);
            return;
        }
        spawnedStoppedFx = effect;
        foreach (var part in effect.GetAllBelow<Transform>(true)) allChilds.Add(new(part, part.LocalScale));
    }

    public override void UpdateState()
    {
        if (timeSinceInState > maxTimeInState)
        {
            controller.AnimatorCrossFade(goToNormalStateAnim, Fade);
            GoTo(StateNames.FightGoNearPlayer);
            return;
        }
        if (!IsPlaying(Pose) && !IsPlayingTag("Hit")) controller.AnimatorCrossFade(Pose, Fade);
        Shrink(timeSinceInState);
        base.UpdateState();
    }

    void Shrink(float time)
    {
        foreach (var (part, scale) in allChilds)
            if (part != null) part.LocalScale = scale * Blend(1, MinScale, time / maxTimeInState);
    }

    public override bool CanExitState(string nextStateTag)
    {
        nextStateIsGrabbed = nextStateTag == StateNames.Grabbed;
        return nextStateTag != StateNames.Stun && base.CanExitState(nextStateTag);
    }

    public override void Exit()
    {
        reactivateExploRun.Stop();
        if (!nextStateIsGrabbed) Relight();
        else reactivateExploRun = controller.Run(RelightAfterGrab(timeSinceInState));
        base.Exit();
    }

    IEnumerator<Wait> RelightAfterGrab(float time)
    {
        var hands = (EnemyGroundGrabbed)StateMachine.GetState(StateNames.Grabbed);
        do
        {
            yield return Wait.NextFrame;
            time += Clock.Delta;
            if (!wakeUpInGrabbed) continue;
            Shrink(time);
            if (time <= maxTimeInState || !IsIn(StateNames.Grabbed)) continue;
            isOver = true;
            ReleaseEffect();
            if (hands.attackerController != null) hands.attackerController.stateMachine.SendMessageToStateMachine(PlayerStateMachineMessage.endOfGrab, null);
            yield break;
        }
        while (IsIn(StateNames.Grabbed));
        Relight();
    }

    void Relight()
    {
        isOver = true;
        ReleaseEffect();
        if (controller.IsDead) return;
        BaseState.AddExplosiveFXs();
        reactivateExploRun = controller.Run(BaseState.ActivateExploseOnContact, RelightTime);
    }

    void ReleaseEffect()
    {
        foreach (var (part, scale) in allChilds)
            if (part != null) part.LocalScale = scale;
        allChilds.Clear();
        if (spawnedStoppedFx != null && spawnedStoppedFx.Active) PrefabPool.Release(spawnedStoppedFx);
        spawnedStoppedFx = null;
    }
}
