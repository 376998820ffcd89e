// later: the others.
public enum EnemyStateMachineMessage { StartBeingControlled = 2, ControllerNear = 3, ControllerFar = 4, ForceStartBeingControlled = 12 }
