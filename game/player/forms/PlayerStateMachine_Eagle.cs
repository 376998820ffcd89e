/// Runs the eagle.
// later: its flight in place of the run.
public class PlayerStateMachine_Eagle : PlayerStateMachine_Generic
{
    public override void StartStateMachine()
    {
        controller = Get<PlayerControllerCustom>();
        InitStateMachine(StateNames.NormalMovement);
    }
}
