// later: the others.
public enum EnemyStateMachineMessage { StartBeingControlled = 2, ForceStartBeingControlled = 12 }
