// later: the others.
public enum EnemyStateMachineMessage { SpawnProjectile = 1, StartBeingControlled = 2, ControllerNear = 3, ControllerFar = 4, HitReceived = 6, SpawnEnemy = 10, BreakDefend = 11, ForceStartBeingControlled = 12 }
