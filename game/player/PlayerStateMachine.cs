/// Runs one of the four heroes.
// later: flying, controlling enemies, power-ups, grabbing, dashes, attacks, corners and the choice of a hero.
public class PlayerStateMachine : PlayerStateMachine_Generic
{
    public PlayerState_StickOnWall stickOnWall = new();
    public PlayerState_PowerUp powerUp;

    public override void DoItOnlyOnce()
    {
        base.DoItOnlyOnce();
        normalBehavior.AddChild(stickOnWall, StateNames.StickOnWall);
    }

    public override void ResetStateMachine()
    {
        base.ResetStateMachine();
        InitStateMachine(StateNames.NormalMovement);
    }
}
