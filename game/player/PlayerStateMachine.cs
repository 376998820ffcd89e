/// Runs one of the four heroes.
// later: flying, controlling enemies, power-ups, grabbing and corners.
public class PlayerStateMachine : PlayerStateMachine_Generic
{
    public PlayerState_Dash dash = new();
    public PlayerState_StickOnWall stickOnWall = new();
    public PlayerState_ChoosePlayer choosePlayer = new();
    public PlayerState_PowerUp powerUp;

    [Runtime] public PlayerState_Attack attack = new();
    [Runtime] public PlayerState_Dash slideDash = new();

    public override List<string> FxReferences => attack.FxReferences;

    public override void DoItOnlyOnce()
    {
        base.DoItOnlyOnce();
        normalBehavior.AddChild(dash, StateNames.Dash);
        normalBehavior.AddChild(attack, StateNames.Attack);
        normalBehavior.AddChild(stickOnWall, StateNames.StickOnWall);
        normalBehavior.AddChild(choosePlayer, StateNames.ChangePlayer);
        slideDash.CopyMoves(dash);
        slide.AddChild(slideDash, StateNames.SlideDash);
    }

    public override void ResetStateMachine()
    {
        base.ResetStateMachine();
        InitStateMachine(StateNames.NormalMovement);
    }
}
