/// The hero steers: every other state of the enemy returns to this one. After a moment, the hero may get off.
public abstract class EnemySteeredState : EnemyState
{
    protected const float BeforeLeaving = 0.5f;                 // seconds before the hero may get off

    bool firstTime = true;

    protected static bool MayAct => !PauseManager.IsTimePaused && !PlayerUI.IsPauseMenuShown;

    public override void Enter()
    {
        if (firstTime && !Plays("Ready")) controller.AnimatorPlay("Idle");
        firstTime = false;
        base.Enter();
    }

    ControlledStateMachine Machine => StateMachine as ControlledStateMachine;

    bool IsLent => Machine is { playerController: { isInControlledBonus: true } };

    // Shows the touch-screen button for getting off.
    protected void OfferToLeave(bool may)
    {
        if (!ControlEnemyButton.IsFor(controller) || !PlayerUI.Current.Is(out var hud)) return;
        hud.mobileControlButton.SetActive(may && !IsLent);
        if (!may || IsLent) return;
        hud.ChangeMobileControlButtonSprite(false);
        hud.EnableMobileControlButtonBlink(false);
    }

    public static bool AsksToLeave(AI2DController beast) => ControlEnemyButton.Takes(beast) || beast.IsPressed(InputType.grab);

    protected bool HasSatLongEnough => timeSinceInState > BeforeLeaving || Machine is { IsAskedToStop: true };

    protected bool TryLeave()
    {
        bool isAsked = AsksToLeave(controller) || Machine is { IsAskedToStop: true };
        if (Machine != null) Machine.IsAskedToStop = false;
        if (!isAsked || IsLent) return false;
        MobileSpecialInputHandler.Steer(controller, ControllableType.None);
        GoTo(StateNames.WaitForControl);
        return true;
    }

    /// Turns to where the stick points, and returns how far it is pushed.
    protected float Face(float wanted)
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
