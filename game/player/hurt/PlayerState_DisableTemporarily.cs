/// The hero can't do anything for some seconds. The child states are the different reasons.
public class PlayerState_DisableTemporarily : PlayerState
{
    float duration;                                 // seconds left

    public override void Enter()
    {
        controller.BlockInputs(this);
        base.Enter();
    }

    public override void Exit()
    {
        controller.UnblockInputs(this);
        base.Exit();
    }

    public override void GetTransitionParam(object param)
    {
        base.GetTransitionParam(param);
        if (param is float seconds) duration = seconds;
        else if (param is Stunner.StunParameters stun) duration = float.Max(stun.physicFreezeDuration, stun.animFreezeDuration);
    }

    public override void ReceiveMessage(Enum enumValue, object value)
    {
        if (enumValue is PlayerStateMachineMessage.UpdateStunDuration && value is float seconds) duration = seconds;
    }

    public override void FixedUpdateState()
    {
        duration -= Clock.Step;
        if (duration > 0) base.FixedUpdateState();
        else if (IsInState(StateNames.Stun) && playerStatemachine.previousState is not PlayerState_Stun) playerStatemachine.TransitionToPreviousState();
        else if (!controller.IsDead) GoTo(StateNames.NormalMovement);
    }
}
