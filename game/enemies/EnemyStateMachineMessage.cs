/// Messages to the active states of an enemy, with their parameters. Stored data contain these numbers.
public enum EnemyStateMachineMessage
{
    KeepDistanceFromOthersState_IsMovingFromCloseEnemies = 0,       // a question, with a flag for the answer
    SpawnProjectile = 1,                                            // the projectile's index; -1 for all
    StartBeingControlled = 2,
    ControllerNear = 3,
    ControllerFar = 4,
    DesactivateUIButton = 5,
    HitReceived = 6,                                                // carries the attacker's transform
    controlledLinkStatemachine = 7,
    ReconstructionObjectTargetReached = 8,                          // carries the transform of the bone that a piece has reached
    TouchingGround = 9,
    SpawnEnemy = 10,
    BreakDefend = 11,
    ForceStartBeingControlled = 12,
}
