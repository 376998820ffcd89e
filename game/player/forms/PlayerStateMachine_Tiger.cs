/// Runs the states of the tiger, a form that a hero takes.
public class PlayerStateMachine_Tiger : PlayerStateMachine_Generic
{
    public PlayerState_Tiger_Run tigerRun = new();
    public PlayerState_Dash dash = new();
    public PlayerState_Tiger_Base tigerBase = new();
    public PlayerState_Slide_Tiger slideT = new();

    [NotStored] public PlayerState_Attack attack = new();

    public override void StartStateMachine()
    {
        controller = Get<PlayerControllerCustom>();
        if (tigerBase.ParentState is null) AddStates();
        InitStateMachine(StateNames.NormalMovement);
    }

    void AddStates()
    {
        baseState.AddChild(tigerBase, StateNames.Base);
        tigerBase.AddChild(transformation, StateNames.Transform);
        normalBehavior.AddChild(attack, StateNames.Attack);
        normalBehavior.AddChild(tigerRun, StateNames.NormalMovement);
        normalBehavior.AddChild(dash, StateNames.Dash);
        normalBehavior.AddChild(slideT, StateNames.Slide);
    }
}
