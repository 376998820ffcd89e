/// One stage in the life of a column.
public class LavaToStoneGroupState : State
{
    /// <summary>
    /// `LavaToStoneGroupStatemachine` registers its states under these names, and `TransitionTo`
    /// gets them as targets.
    /// </summary>
    public const string Initialize = "Initialize", MoveIn = "MoveIn", WaitHot = "WaitHot", Stoning = "Stoning", Stone = "Stone", MoveOut = "MoveOut", Hide = "Hide";

    protected LavaToStoneGroup lavaItem;

    public override void Init()
    {
        // Works only for states of a `LavaToStoneGroupStatemachine`, which fills `lavaGroup`
        // before it adds them.
        lavaItem = ((LavaToStoneGroupStatemachine)StateMachine).lavaGroup;
        base.Init();
    }

    protected void GoTo(string state) => StateMachine.TransitionTo(state);

    protected void Sound(string name, string label = "Moving START Lava to Stone") => Audio.Fire(name, lavaItem.Object, label);
}
