/// A blow has put its fuse out. Until it burns again it stands there, and a hero can lift it; a ring that closes shows for how long.
public class ExplosiveStoppedState : EnemyState
{
    const float Fade = 0.1f, RelightTime = 0.15f;               // seconds
    const float Shrinks = 0.5f;                                 // to that share of its size

    /// A part of the effect, as large as it was at first.
    public record struct TransformAndInitialScale(Transform transform, Vector3 scale);

    public float maxTimeInState = 5;                            // seconds
    public string goToNormalStateAnim = "BouncingToIdle", stoppedAnim = "Stopped", stoppedFallingAnim = "StoppedFalling";
    public string stoppedFxName = "";
    public bool wakeUpInGrabbed;                                // it does so also in a hero's hands, who then lets go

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
        PutAway();
    }

    public override void Enter()
    {
        reactivateExploRun.Stop();
        nextStateIsGrabbed = isOver = false;
        controller.ResetTarget();
        controller.AnimatorCrossFade(Pose, Fade);
        BaseState.RemoveFxAndExploseOnContact();
        PutAway();
        FxSpawner.SpawnFx(stoppedFxName, controller, TakeEffect);
        base.Enter();
    }

    string Pose => controller.IsGrounded ? stoppedAnim : stoppedFallingAnim;

    // It may come when all is over.
    void TakeEffect(SceneObject effect)
    {
        PutAway();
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
        if (!Plays(Pose) && !Shows("Hit")) controller.AnimatorCrossFade(Pose, Fade);
        Shrink(timeSinceInState);
        base.UpdateState();
    }

    void Shrink(float time)
    {
        foreach (var (part, scale) in allChilds)
            if (part != null) part.LocalScale = scale * Blend(1, Shrinks, time / maxTimeInState);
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
        else reactivateExploRun = controller.Run(StayOutInHands(timeSinceInState));
        base.Exit();
    }

    IEnumerator<Wait> StayOutInHands(float time)
    {
        var hands = (EnemyGroundGrabbed)StateMachine.GetState(StateNames.Grabbed);
        do
        {
            yield return Wait.NextFrame;
            time += Clock.Delta;
            if (!wakeUpInGrabbed) continue;
            Shrink(time);
            if (time <= maxTimeInState || !Is(StateNames.Grabbed)) continue;
            isOver = true;
            PutAway();
            if (hands.attackerController != null) hands.attackerController.stateMachine.SendMessageToStateMachine(PlayerStateMachineMessage.endOfGrab, null);
            yield break;
        }
        while (Is(StateNames.Grabbed));
        Relight();
    }

    void Relight()
    {
        isOver = true;
        PutAway();
        if (controller.IsDead) return;
        BaseState.AddExplosiveFXs();
        reactivateExploRun = controller.Run(BaseState.ActivateExploseOnContact, RelightTime);
    }

    void PutAway()
    {
        foreach (var (part, scale) in allChilds)
            if (part != null) part.LocalScale = scale;
        allChilds.Clear();
        if (spawnedStoppedFx != null && spawnedStoppedFx.Active) PrefabPool.Release(spawnedStoppedFx);
        spawnedStoppedFx = null;
    }
}
