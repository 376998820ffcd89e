/// Runs the states of the eagle, a form that a hero takes.
public class PlayerStateMachine_Eagle : PlayerStateMachine_Generic
{
    [NotStored] public PlayerState_Eagle_Fly fly = new();
    [NotStored] public PlayerState_Attack attack = new();       // not in the tree of states, so that an attack doesn't interrupt the flight

    public override void StartStateMachine()
    {
        controller = Get<PlayerControllerCustom>();
        if (fly.ParentState is null) normalBehavior.AddChild(fly, StateNames.NormalMovement);
        InitStateMachine(StateNames.NormalMovement);
    }
}
