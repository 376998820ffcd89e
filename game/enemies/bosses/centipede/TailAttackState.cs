/// The strike of a tail that nobody can hurt before it is stuck.
public class TailAttackState : TailStrikeState
{
    /// Where it comes from, by the type of the attack set.
    public enum AttackFrom { Left = 0, Up = 1, Down = 2, Right = 3 }

    public override void Enter()
    {
        Fight.AttackColliderOn(false, false);
        Fight.shrugsOffBlows = true;
        controller.Animator.SetTrigger("PerformAttack");
        ((EnemyGroundStateMachine_Boss_Centipede_Tail)StateMachine).Face("Attack");
        base.Enter();
    }

    // Also after a fall, though its damage is off since the step before: that is the best moment to strike it.
    protected override void IsStuck()
    {
        Fight.shrugsOffBlows = false;
        controller.ActivateDamageReceiver();
    }

    public override void Exit()
    {
        Fight.shrugsOffBlows = false;
        Fight.AttackColliderOff();
        base.Exit();
    }
}
