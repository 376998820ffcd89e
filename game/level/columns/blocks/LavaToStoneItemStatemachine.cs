/// Takes a column's block through its states: hot, stone, hidden. It runs only while the column is on screen.
public class LavaToStoneItemStatemachine : StateMachine
{
    public LavaToStoneItem lavaItem;                // if not set, the one on the same object

    readonly Lava_LavaToStoneItemState lava = new();
    readonly Stoning_LavaToStoneItemState stoning = new();
    readonly Stone_LavaToStoneItemState stone = new();
    readonly Falling_LavaToStoneItemState falling = new();
    readonly Destroying_LavaToStoneItemState destroying = new();
    readonly Hidden_LavaToStoneItemState hidden = new();

    public override void DoItOnlyOnce()
    {
        cheapStateMachine = true;
        base.DoItOnlyOnce();
        if (lavaItem == null) lavaItem = Get<LavaToStoneItem>();
        rootState.AddChild(lava, LavaToStoneItemState.Lava);
        rootState.AddChild(stoning, LavaToStoneItemState.Stoning);
        rootState.AddChild(stone, LavaToStoneItemState.Stone);
        rootState.AddChild(falling, LavaToStoneItemState.Falling);
        rootState.AddChild(destroying, LavaToStoneItemState.Exploding);
        rootState.AddChild(hidden, LavaToStoneItemState.Hide);
    }

    public override void ResetStateMachine()
    {
        base.ResetStateMachine();
        InitStateMachine(LavaToStoneItemState.Lava);
    }
}
