/// Runs the tiger.
// later: its own base, run, dash, attack and slide.
public class PlayerStateMachine_Tiger : PlayerStateMachine_Generic
{
    public override void StartStateMachine()
    {
        controller = Get<PlayerControllerCustom>();
        InitStateMachine(StateNames.NormalMovement);
    }
}
