// later: its own states.
public class PlayerStateMachine_InflatablePig : PlayerStateMachine_Generic;
