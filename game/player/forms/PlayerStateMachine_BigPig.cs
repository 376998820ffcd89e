/// Runs the states of the big pig, a form that a hero takes.
public class PlayerStateMachine_BigPig : PlayerStateMachine_Generic
{
    public PlayerState_BigPig_Base baseS = new();
    public PlayerState_BigPig_Roll run = new();
    public PlayerState_Slide_BigPig slideP = new();

    public override void DoItOnlyOnce()
    {
        base.DoItOnlyOnce();
        KeepOnlyBasicStates(baseS);
        normalBehavior.AddChild(run, StateNames.NormalMovement);
        normalBehavior.AddChild(slideP, StateNames.Slide);
        normalBehavior.AddChild(fastRunTransition, StateNames.FastRunTransition);
    }

    public override void ResetStateMachine()
    {
        base.ResetStateMachine();
        InitStateMachine(StateNames.NormalMovement);
    }
}
