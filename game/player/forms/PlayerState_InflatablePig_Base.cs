/// The inflatable pig bursts when its player strikes or grabs, and when somebody hits it. Then it is a hero again.
public class PlayerState_InflatablePig_Base : PlayerState
{
    public float attackValue = 3;

    bool goOutOnNextFrame;

    public override void Enter()
    {
        controller.Fight.CurrentAttackValue = attackValue;
        goOutOnNextFrame = false;
        base.Enter();
    }

    public override void UpdateState()
    {
        var forms = controller.TransformationManager;
        bool comes = forms != null && forms.IsInTransitionTransform_In, goes = forms != null && forms.IsInTransitionTransform_Out;
        goOutOnNextFrame |= !PauseManager.IsTimePaused && !goes
            && (IsPressed(InputType.grab) || IsPressed(InputType.attack) || IsPressed(InputType.heavyAttack));
        if (controller.IsAnimatorStateWithNameActive("TransformIn")) controller.AnimatorPlay("Falling");
        if (goOutOnNextFrame && !comes && !goes)
        {
            controller.GoOutOfTransformation();
            MobileSpecialInputHandler.EnableJumpButtonBlink(false);
            goOutOnNextFrame = false;
        }
        base.UpdateState();
    }

    public override void ReceiveMessage(Enum enumValue, object value) => goOutOnNextFrame |= enumValue is PlayerStateMachineMessage.ReceivedHit;

    /// When the computer plays, it holds the button for a while.
    public override void FixedUpdatePlayerIAState()
    {
        base.FixedUpdatePlayerIAState();
        if (controller.TransformationManager.Is(out var forms) && forms.holdButton && timeSinceInState < controller.playerAI.maxTimeInPowerup) Inputs.SetInputValue(InputType.powerUpHold, true);
    }
}
