/// Runs the states of the inflatable pig, from the beginning each time it is switched on.
public class PlayerStateMachine_InflatablePig : PlayerStateMachine_Generic
{
    public PlayerState_InflatablePig_Base baseS = new();
    public PlayerState_InflatablePig_Fly run = new();

    bool alreadyDone;

    public override void DoItOnlyOnce()
    {
        base.DoItOnlyOnce();
        if (alreadyDone) return;
        alreadyDone = true;
        KeepOnlyBasicStates(baseS);
        normalBehavior.AddChild(run, StateNames.NormalMovement);
        normalBehavior.AddChild(slide, StateNames.Slide);
        normalBehavior.AddChild(fastRunTransition, StateNames.FastRunTransition);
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
