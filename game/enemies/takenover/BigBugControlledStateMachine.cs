// later: its states.
public class BigBugControlledStateMachine : ControlledStateMachine;
