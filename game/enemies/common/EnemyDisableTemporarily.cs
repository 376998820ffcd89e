/// The enemy stands still for the given seconds. If no time is given, it stands still until something puts it into another state.
public class EnemyDisableTemporarily : EnemyState
{
    const float ForGood = -1;

    float duration = ForGood;

    public override void GetTransitionParam(object param) => duration = param is float seconds ? seconds : ForGood;

    public override void Enter()
    {
        if (ActiveChildState is null) Body.Velocity = Vector2.Zero;         // stops the enemy, but not in a stun, which is a child state: a stunned enemy must fly on
        base.Enter();
    }

    public override void FixedUpdateState()
    {
        if (duration == ForGood || (duration -= Clock.Step) > 0) base.FixedUpdateState();
        else if (StateMachine.previousState is null or EnemyStun || StateMachine.previousState.tags.Contains(StateNames.Attack)) GoTo(StateNames.AfterAttack);
        else StateMachine.TransitionToPreviousState();
    }
}
