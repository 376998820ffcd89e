/// The enemy is in this state while the hero simply steers it; every other state returns here. After a moment, the hero may get off.
public abstract class EnemySteeredState : EnemyState
{
    protected const float MinRidingTime = 0.5f;                 // seconds before the hero may get off

    bool firstTime = true;

    protected static bool CanAct => !PauseManager.IsTimePaused && !PlayerUI.IsPauseMenuShown;

    public override void Enter()
    {
        if (firstTime && !IsPlaying("Ready")) controller.AnimatorPlay("Idle");
        firstTime = false;
        base.Enter();
    }

    ControlledStateMachine Machine => StateMachine as ControlledStateMachine;

    bool IsBonusRide => Machine is { playerController: { isInControlledBonus: true } };

    // Shows the touch-screen button for getting off.
    protected void ShowLeaveButton(bool may)
    {
        if (!ControlEnemyButton.IsFor(controller) || !PlayerUI.Current.Is(out var hud)) return;
        hud.mobileControlButton.SetActive(may && !IsBonusRide);
        if (!may || IsBonusRide) return;
        hud.ChangeMobileControlButtonSprite(false);
        hud.EnableMobileControlButtonBlink(false);
    }

    public static bool WantsToLeave(AI2DController beast) => ControlEnemyButton.ConsumePress(beast) || beast.IsPressed(InputType.grab);

    protected bool HasSatLongEnough => timeSinceInState > MinRidingTime || Machine is { IsLeavingRequested: true };

    protected bool TryLeave()
    {
        bool isAsked = WantsToLeave(controller) || Machine is { IsLeavingRequested: true };
        if (Machine != null) Machine.IsLeavingRequested = false;
        if (!isAsked || IsBonusRide) return false;
        MobileSpecialInputHandler.SetSteeredKind(controller, ControllableType.None);
        GoTo(StateNames.WaitForControl);
        return true;
    }

    /// Turns to where the stick points, and returns how far it is pushed.
    protected float FaceStickDirection(float wanted)
    {
        if (!controller.EnableInputs) return 0;
        controller.MeshDirectionChoose(wanted, false, false, 1, true);
        if (wanted != 0) controller.Direction = Sign(wanted);
        controller.BackwardWalk = controller.Direction != controller.GetSpriteDirection();
        return wanted;
    }

    public override void FixedUpdatePlayerIAState()
    {
        controller.playerAI.NormalAIBehavior(true);
        base.FixedUpdatePlayerIAState();
    }
}
