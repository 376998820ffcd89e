/// One stage in the life of a column's block.
public class LavaToStoneItemState : State
{
    public const string Lava = "Lava", Stoning = "Stoning", Stone = "Stone", Falling = "Falling", Exploding = "Exploding", Hide = "Hide";

    protected LavaToStoneItem lavaItem;

    public override void Init()
    {
        lavaItem = ((LavaToStoneItemStatemachine)StateMachine).lavaItem;
        base.Init();
    }

    protected void GoTo(string state) => StateMachine.TransitionTo(state);
}
