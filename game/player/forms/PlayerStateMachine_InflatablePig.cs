/// Runs the inflatable pig. Each time it is switched on it begins afresh.
// later: its own base, and its flight in place of the run.
public class PlayerStateMachine_InflatablePig : PlayerStateMachine_Generic
{
    bool alreadyDone;

    public override void DoItOnlyOnce()
    {
        base.DoItOnlyOnce();
        if (alreadyDone) return;
        alreadyDone = true;
        KeepLittle(baseState);
    }

    public override void OnEnabled()
    {
        if (globalInit && initStateMachineAlreadyCalled) TransitionTo(StateNames.NormalMovement);
    }

    public override void ResetStateMachine()
    {
        base.ResetStateMachine();
        InitStateMachine(StateNames.NormalMovement);
    }
}
