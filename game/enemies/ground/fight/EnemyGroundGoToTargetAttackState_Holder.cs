/// Gives an enemy the attack that carries it to its target.
public class EnemyGroundGoToTargetAttackState_Holder : StateHolder
{
    public EnemyGroundGoToTargetAttackState state = new();

    public override State GetState() => state;
}
