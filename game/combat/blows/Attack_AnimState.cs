/// Returns a character to normal movement if its animator has left the attack but its state machine hasn't.
public class Attack_AnimState : StateCallback
{
    public string tagAfterAttack = StateNames.NormalMovement;

    StateMachine stateMachine;

    public override void OnStateEnter(Animator animator, StateInfo state, int layer) => stateMachine = animator.GetAbove<StateMachine>();

    public override void OnStateExit(Animator animator, StateInfo state, int layer)
    {
        if (stateMachine != null && stateMachine.IsStateActive(StateNames.Attack) && !state.IsTag("Attack")) stateMachine.TransitionTo(tagAfterAttack);
    }
}
