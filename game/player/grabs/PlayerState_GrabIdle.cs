using static MobileInputParam.OverrideStickParam;

/// The hero stands and holds his load. The player can aim and throw it, or jump and drop it. A friend can't be held for long.
public class PlayerState_GrabIdle : PlayerState
{
    const float MAX_TIME_RESET_ANGLE = 30;                      // seconds for which the last aim is remembered
    const float ThingHoldTimeFactor = 100;                      // how many times longer things can be held than friends
    const float NoAngle = -1;

    public bool aimingBehavior = true;
    public Vector3 aimingUIOffset;                              // from the load to the arrow, when the hero faces right

    PlayerState_Grab grabState;
    Transform target;                                           // the thing or friend that the hero holds and throws
    Custom2DController targetC;
    SceneObject spawnedAimingUI;
    bool finished, startedThrowing, initTimeDone;
    float countdownSinceStarted;                                // seconds until the hero lets go
    float angle;                                                // degrees; 90 is straight up
    KeyboardAiming keyAiming;
    float lastTime, lastDir;                                    // when the last hold ended, and where the hero faced
    float aiTimeBeforeRelease, aiReleaseTimer;                  // seconds until a hero played by the computer throws; seconds that he has waited

    public override void Init()
    {
        base.Init();
        grabState = (PlayerState_Grab)ParentState;
        (target, targetC, angle, lastTime, lastDir) = (null, null, 0, 0, 0);
        (finished, startedThrowing, initTimeDone, countdownSinceStarted) = (false, false, false, 0);
        HideArrow();
    }

    public override void Enter()
    {
        controller.EveryStartEndAnim = false;
        grabState.readyToChoose = finished = startedThrowing = initTimeDone = false;
        (countdownSinceStarted, keyAiming) = (0, default);
        (target, targetC) = (grabState.target, grabState.targetController);
        HideArrow();
        float facing = controller.Facing;
        if (facing != lastDir || Clock.Now - lastTime > MAX_TIME_RESET_ANGLE || angle == NoAngle) angle = facing > 0 ? 45 : 135;
        if (controller.GetIsPlayerIA()) (aiTimeBeforeRelease, aiReleaseTimer) = (Dice.Shared.Float(0.2f, 0.8f), 0);
        MobileSpecialInputHandler.ApplyAimMode(controller, ActionType.GrabAim);
        base.Enter();
    }

    bool IsAiming => aimingBehavior && !startedThrowing && !finished && grabState.target != null;

    public override void UpdateState()
    {
        if (finished) return;
        if (IsAiming) Aim();
        if (grabState.readyToChoose && !PauseManager.IsTimePaused && !startedThrowing)
        {
            if (TryThrow() || TryJump()) return;
            ShowArrow();
        }
        grabState.readyToChoose |= IsLoadLifted && !IsPressed(InputType.grab) && !IsPressed(InputType.attack);
        base.UpdateState();
    }

    bool IsLoadLifted => !controller.IsAnimatorStateWithNameActive("Grab")
        && (!controller.IsAnimatorStateWithNameActive("GrabSuccess") || controller.GetAnimatorStateTime(false) >= 0.5f);

    void Aim()
    {
        angle = keyAiming.TurnAim(angle, controller, Footing.Up.Y * Inputs.data.vertical, Inputs.data.horizontal);
        controller.MeshDirectionChoose(controller.FlipIfUpsideDown(angle is > 90 and < 270 or < -90 ? -1 : 1), false, false, 0.5f, true);
        if (spawnedAimingUI != null) (spawnedAimingUI.Transform.Position, spawnedAimingUI.Transform.Rotation) = (ArrowPlace, ArrowTurn);
        if (!grabState.target.Object.ActiveInHierarchy) EndOfGrab(true);
    }

    bool TryThrow()
    {
        if (!controller.IsGrounded || !IsPressed(InputType.grab) && !IsPressed(InputType.attack) && !IsPressed(InputType.heavyAttack)) return false;
        ThrowEnemy(Inputs.data.horizontal);
        return true;
    }

    bool TryJump()
    {
        if (!controller.IsGrounded || !IsPressed(InputType.jump) || !controller.PerformJump(Quaternion.Identity, true)) return false;
        EndOfGrab(false);
        GoTo(StateNames.NormalMovement);
        return true;
    }

    public override void FixedUpdateState()
    {
        if (finished) return;
        var held = grabState.targetController;
        if (!initTimeDone && grabState.target != null)
        {
            initTimeDone = true;
            float patience = held == null ? ThingHoldTimeFactor : held.Fight != null ? held.Fight.grabMaxTimeMultiplier : 1;
            countdownSinceStarted = GlobalGameParam.singleton.timeBeforeLeaveGrab * patience;
        }
        if (initTimeDone && !startedThrowing && (countdownSinceStarted -= Clock.Step) <= 0)
        {
            if (held != null && held.GetIsEnemy()) ThrowEnemy(0);
            else EndOfGrab(true);
        }
        base.FixedUpdateState();
    }

    /// When the computer plays, the hero throws after a moment.
    public override void FixedUpdatePlayerIAState()
    {
        if (aiReleaseTimer < aiTimeBeforeRelease) aiReleaseTimer += Clock.Step;
        else
        {
            Inputs.SetInputValue(InputType.grab, true);
            Inputs.SetInputValue(InputType.attack, true);
            Inputs.SetInputValue(InputType.heavyAttack, true);
        }
        base.FixedUpdatePlayerIAState();
    }

    public override void ReceiveMessage(Enum enumValue, object value)
    {
        switch (enumValue)
        {
            case PlayerStateMachineMessage.grabOFF: EffectiveThrow(); break;
            case PlayerStateMachineMessage.endOfGrab when !startedThrowing: EndOfGrab(true); break;
            case PlayerStateMachineMessage.InteruptGrabIdle when !controller.IsAnimatorStateWithTagActive("Grab"): GoTo(StateNames.NormalMovement); break;
        }
    }

    /// Starts the throw. The clip decides when the load leaves the hero's hands. The argument is ignored.
    public void ThrowEnemy(float horizontal)
    {
        if (grabState.target == null) return;
        if (!controller.IsAnimatorStateWithTagActive("Uturn")) controller.MeshDirectionChoose(controller.FlipIfUpsideDown(Inputs.data.horizontal), true, true, 1, true);
        (target, targetC) = (grabState.target, grabState.targetController);
        controller.BlockInputs(this);
        AllowTurning(false);
        Show("Grab_Project", true);
        controller.AnimatorPlay("Grab_Project");
        startedThrowing = true;
        HideArrow();
    }

    public void EffectiveThrow()
    {
        if (!startedThrowing || target == null) return;
        var direction = Angles.ToDirection(angle * Footing.Up.Y);
        if (targetC != null)
        {
            if (controller.WallFront) targetC.SetPosition(controller.GetPosition());      // so that the friend doesn't get stuck in the wall
            targetC.stateMachine.TransitionTo(StateNames.Thrown, direction with { X = MathF.Abs(direction.X) * controller.Facing });
        }
        else if (target.Get<Grabbable>().Is(out var thing)) thing.Throw(direction);
        grabState.isThrowing = true;
        GoTo(StateNames.NormalMovement);
    }

    /// Ends the hold without a throw. The hero leaves this state once his clip for letting go is over.
    public void EndOfGrab(bool grabLoose)
    {
        HideArrow();
        if (finished) return;
        finished = true;
        if (grabState.target != null && grabState.target.GetBelow<Animator>(true).Is(out var held)) held.SetTrigger("Grabbed_Loose");
        if (grabLoose) SetTrigger("Grab_Loose");
    }

    public override void Exit()
    {
        controller.EveryStartEndAnim = true;
        controller.UnblockInputs(this);
        AllowTurning(true);
        Show("Grab_Project", false);
        Show("Grab_Run", false);
        (target, targetC) = (null, null);
        (lastTime, lastDir) = (Clock.Now, controller.Facing);
        MobileSpecialInputHandler.ApplyAimMode(controller, ActionType.Normal);
        HideArrow();
        base.Exit();
    }

    // ---- the arrow

    Vector3 ArrowPlace => grabState.target.Position + new Vector3(aimingUIOffset.X * controller.Facing, aimingUIOffset.Y * Footing.Up.Y, -1);

    Quaternion ArrowTurn => Angles.PlaneRotation(angle * Footing.Up.Y - 90);

    void ShowArrow()
    {
        if (IsAiming && spawnedAimingUI == null && GlobalGameParam.singleton.aimingUIArrowPrefab.Is(out var arrow))
            spawnedAimingUI = PrefabPool.Instantiate(arrow, ArrowPlace, ArrowTurn);
    }

    void HideArrow()
    {
        if (spawnedAimingUI != null) PrefabPool.Release(spawnedAimingUI);
        spawnedAimingUI = null;
    }

    public override void OnDestroyed()
    {
        HideArrow();
        base.OnDestroyed();
    }
}
