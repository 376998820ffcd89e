/// Runs nothing but the states that are added to it.
public class EmptyStateMachine : StateMachine
{
    public new CustomBehavior controller;
    [RaskoToTavikLib.StateName] public string firstState;

    public override void ResetStateMachine()
    {
        base.ResetStateMachine();
        InitStateMachine(firstState, null);
    }
}
