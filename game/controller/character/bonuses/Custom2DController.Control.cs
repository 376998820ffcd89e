// A bonus may give the hero an enemy to steer for some seconds.
public partial class Custom2DController
{
    const float MinControlTime = 0.5f;                          // seconds before the player may leave the enemy

    bool getOutOfControlled;                                    // ends the bonus in the next frame

    public bool isInControlledBonus { get; set; }
    public float timeLeft { get; set; }                         // seconds

    public void ReceiveBonusControlled(SceneObject controlledPrefab, float duration)
    {
        if (!IsTransformed)
        {
            EffectiveBonusControlled(controlledPrefab, duration);
            return;
        }
        var manager = PlayerController.TransformationManager;
        GoOutOfTransformation();
        TavikUtility.RunAfterCoroutine(LevelRoutineHost, () => manager.Controllers[0].EffectiveBonusControlled(controlledPrefab, duration),
            manager.Run(WaitEndOfTransformation(manager)));
    }

    public IEnumerator<Wait> WaitEndOfTransformation(TransformationManager trans)
    {
        while (trans.IsTransformed) yield return Wait.NextFrame;
        yield return Wait.Seconds(0.1f);
    }

    public void EffectiveBonusControlled(SceneObject controlledPrefab, float duration)
    {
        if (controlledPrefab == null || !isPlayer || IsInState(StateNames.Control)) return;
        var template = controlledPrefab.GetBelow<Custom2DController>(true);
        if (template == null || !template.GetIsControlled()) return;
        var controlled = PrefabPool.Instantiate(controlledPrefab, GetPosition(), GetRotation()).GetBelow<Custom2DController>(true);
        ForceControlThisControlled(controlled, true);
        FollowWithCamera(this, controlled);
        Run(EndOfControlBonus(controlled, duration));
    }

    public void ForceControlThisControlled(Custom2DController controlledController, bool instantControl)
    {
        var controlled = controlledController;
        controlled.ControllingPlayer = PlayerController;
        controlled.UpdatePlayerInput(playerIdInputs);
        var control = stateMachine.GetState(StateNames.Control) as PlayerState_ControlNPC;
        control?.NextControlIsFake();
        stateMachine.TransitionTo(StateNames.Control, controlled);
        if (instantControl)
        {
            controlled.OnWake();
            controlled.OnStart();
            controlled.stateMachine.ForceStart(StateNames.WaitForControl);
            controlled.stateMachine.ResetStateMachine();
        }
        else controlled.stateMachine.TransitionTo(StateNames.WaitForControl);
        control?.ControlNPCStarted();
        if (instantControl) controlled.SendMessageToStateMachine(EnemyStateMachineMessage.ForceStartBeingControlled, null);
        else controlled.SendMessageToStateMachine(EnemyStateMachineMessage.StartBeingControlled, this);

        if (HealthManager != null && controlled.HealthManager != null)
        {
            controlled.HealthManager.maxLife = HealthManager.maxLife;
            controlled.HealthManager.SetLifeRatioTo(HealthManager.CurrentLifeRatio);
        }
        if (controlled.GetSpriteDirection() != GetSpriteDirection() && controlled.stateMachine is not BigBugControlledStateMachine) controlled.FlipCharacter(true);
        TavikUtility.RunAfterOneFrame(() =>
        {
            if (controlled == null) return;
            controlled.RecheckWalls();
            controlled.AnimatorPlay("Idle");
        });
    }

    /// Ends the bonus when its time is up, when the player leaves the enemy, or when the hero or the enemy dies.
    /// During a stun, it goes on even when its time is up.
    public IEnumerator<Wait> EndOfControlBonus(Custom2DController controlled, float duration)
    {
        isInControlledBonus = true;
        var home = controlled.stateMachine.GetState(StateNames.Base);
        bool ends = false, instant = false;
        while (true)
        {
            if (IsDead || ends || duration <= 0 && !controlled.IsInState(StateNames.Stun)) break;
            duration -= Clock.Delta;
            timeLeft = duration;
            yield return Wait.NextFrame;
            instant = getOutOfControlled;
            ends = instant || controlled == null || MustEndControl(controlled) || WantsToLeave(controlled, home);
            if (ends) getOutOfControlled = false;
        }
        Run(EffectiveEndOfControlBonus(controlled, instant));
    }

    bool MustEndControl(Custom2DController controlled) =>
        IsDead || CurrentStateInfo.IsName("Death") || HealthManager != null && HealthManager.CurrentLifeRatio <= 0 || controlled.IsDead;

    static bool WantsToLeave(Custom2DController controlled, State home) =>
        home is { isActive: true } && home.timeSinceInState > MinControlTime && !controlled.Frozen && controlled.inputHandler != null
        && (controlled.inputHandler.GetInputValue(InputType.changePlayerShortPress, DisabledType.none)
            || controlled.inputHandler.GetInputValue(InputType.changePlayerLeftShortPress, DisabledType.none))
        && !PauseManager.IsTimePaused && !PauseManager.IsPaused && controlled.IsOnSafePlace(false, true);

    public IEnumerator<Wait> EffectiveEndOfControlBonus(Custom2DController controlled, bool instant)
    {
        if (controlled == null || controlled.stateMachine == null) yield break;
        if (!IsDead)
        {
            if (controlled.stateMachine.GetState(StateNames.WaitForControl) is EnemyGroundControlledWaitControl waiting) waiting.CanBeControlled = false;
            if (controlled.GetSpriteDirection() != GetSpriteDirection()) FlipCharacter(true);
            if (stateMachine.GetState(StateNames.Base) is PlayerState_BaseState home) home.cannotChangePlayerTime = 0.5f;
            controlled.stateMachine.TransitionTo(StateNames.WaitForControl);
            FollowWithCamera(controlled, this);
        }
        if (!instant) yield return Wait.Seconds(0.1f);
        PlayerNetSpawner.InstanciateSpawnFX(controlled.GetRigidPosition(), this);
        EventManager.SendMessage(this, CustomMessage.HeroLeftEnemy);
        if (!IsDead && HealthManager != null && controlled.HealthManager != null) HealthManager.SetLifeRatioTo(controlled.HealthManager.CurrentLifeRatio);
        controlled.ControllingPlayer = null;
        PrefabPool.Release(controlled.Object);
        isInControlledBonus = false;
    }
}
