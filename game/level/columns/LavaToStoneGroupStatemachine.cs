/// Makes a column come out and sink back over and over. It runs only while the column is on screen.
public class LavaToStoneGroupStatemachine : StateMachine
{
    public LavaToStoneGroup lavaGroup;              // if not set, the one on the same object

    readonly Initialize_LavaToStoneGroupState initialize = new();
    readonly MoveIn_LavaToStoneGroupState moveIn = new();
    readonly MoveOut_LavaToStoneGroupState moveOut = new();
    readonly WaitHot_LavaToStoneGroupState waitHot = new();
    readonly Stoning_LavaToStoneGroupState stoning = new();
    readonly Stoned_LavaToStoneGroupState stoned = new();
    readonly Hidden_LavaToStoneGroupState hidden = new();

    public override void DoItOnlyOnce()
    {
        cheapStateMachine = true;
        base.DoItOnlyOnce();
        if (lavaGroup == null) lavaGroup = Get<LavaToStoneGroup>();
        rootState.AddChild(initialize, LavaToStoneGroupState.Initialize);
        rootState.AddChild(moveIn, LavaToStoneGroupState.MoveIn);
        rootState.AddChild(moveOut, LavaToStoneGroupState.MoveOut);
        rootState.AddChild(waitHot, LavaToStoneGroupState.WaitHot);
        rootState.AddChild(stoning, LavaToStoneGroupState.Stoning);
        rootState.AddChild(stoned, LavaToStoneGroupState.Stone);
        rootState.AddChild(hidden, LavaToStoneGroupState.Hide);
    }

    public override void ResetStateMachine()
    {
        base.ResetStateMachine();
        InitStateMachine(LavaToStoneGroupState.Initialize);
    }
}
