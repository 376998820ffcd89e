// later: the states of an enemy that a hero steers.
public class ControlledStateMachine : StateMachine
{
    public PlayerControllerCustom playerController { get; set; }
}
