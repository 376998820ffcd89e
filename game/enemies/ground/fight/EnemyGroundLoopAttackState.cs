// later: the attack that goes on and on.
public class EnemyGroundLoopAttackState : EnemyState;
