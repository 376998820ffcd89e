// later: its states.
public class PlayerStateMachine_InflatablePig : StateMachine;
