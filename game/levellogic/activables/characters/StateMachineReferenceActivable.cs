/// Switches state machines to a state, both when activated and when deactivated.
public class StateMachineReferenceActivable : ReferenceActivable
{
    [Needed, RaskoToTavikLib.StateName] public string stateName = "";          // the state's tag

    public override Type[] CompatibleTypes => [.. ObjectOrComponent<Custom2DController>(), typeof(StateMachine)];

    public override void OnEnabled()
    {
        ActsOnComponent<Custom2DController>((activated, character) => ChangeState(activated, character.stateMachine));
        ActsOn<StateMachine>(ChangeState);
        base.OnEnabled();
    }

    void ChangeState(bool activated, StateMachine machine)
    {
        if (machine != null) machine.TransitionTo(stateName);
    }
}
