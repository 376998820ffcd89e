/// Drives a character that only runs, jumps, glides and drops through platforms.
public class WalkerMachine : StateMachine
{
    public override void DoItOnlyOnce()
    {
        base.DoItOnlyOnce();
        rootState.AddChild(new WalkerState(), StateNames.NormalMovement);
    }

    public override void StartStateMachine() => InitStateMachine(StateNames.NormalMovement);
}
