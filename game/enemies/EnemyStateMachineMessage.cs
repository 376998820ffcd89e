// later: the others.
public enum EnemyStateMachineMessage { StartBeingControlled = 2, ControllerNear = 3, ControllerFar = 4, HitReceived = 6, BreakDefend = 11, ForceStartBeingControlled = 12 }
