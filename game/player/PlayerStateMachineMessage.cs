// later: the others.
public enum PlayerStateMachineMessage { endOfGrab = 4, SlideEnterNew = 14, SlideExit = 15, Teleported = 21 }
