/// Runs the states of one of the four heroes.
public class PlayerStateMachine : PlayerStateMachine_Generic
{
    public PlayerState_Dash dash = new();
    public PlayerState_StickOnWall stickOnWall = new();
    public PlayerState_ChoosePlayer choosePlayer = new();
    public PlayerState_GrabCorner grabCorner = new();
    public PlayerState_GrabIdle grabIdle = new();
    public PlayerState_Grab grab = new();
    public PlayerState_GrabRun grabRun = new();                 // not in the tree of states: `PlayerGrabRunStateHolder` adds a state of its own
    public PlayerState_PowerUp powerUp = new();
    public PlayerState_Grabbed_NeedInput grabedInputNeeded = new();
    public PlayerState_ControlNPC controlNPC = new();
    public PlayerState_FlyMode flyMode = new();

    [NotStored] public PlayerState_Attack attack = new();
    [NotStored] public PlayerState_GrabKill grabKill = new();   // not in the tree of states: `PlayerGrabKillStateHolder` adds a state of its own
    [NotStored] public PlayerState_Dash slideDash = new();

    public override List<string> FxReferences => attack.FxReferences;

    public override void DoItOnlyOnce()
    {
        base.DoItOnlyOnce();
        rootState.AddChild(controlNPC, StateNames.Control);
        rootState.AddChild(flyMode, StateNames.FlyMode);
        normalBehavior.AddChild(grab, StateNames.Grab);
        normalBehavior.AddChild(dash, StateNames.Dash);
        normalBehavior.AddChild(attack, StateNames.Attack);
        normalBehavior.AddChild(stickOnWall, StateNames.StickOnWall);
        normalBehavior.AddChild(grabCorner, StateNames.GrabCorner);
        normalBehavior.AddChild(grabedInputNeeded, StateNames.GrabbedInputNeeded);
        normalBehavior.AddChild(choosePlayer, StateNames.ChangePlayer);
        grab.AddChild(grabIdle, StateNames.GrabIdle);
        baseState.AddChild(powerUp, StateNames.PowerUp);
        slideDash.CopySettings(dash);
        slide.AddChild(slideDash, StateNames.SlideDash);
    }

    public override void ResetStateMachine()
    {
        base.ResetStateMachine();
        InitStateMachine(StateNames.NormalMovement);
    }
}
