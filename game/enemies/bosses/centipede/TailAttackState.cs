/// The strike of a tail that nobody can hurt before it is stuck.
public class TailAttackState : TailStrikeState
{
    /// Where it comes from, by the type of the attack set.
    public enum AttackFrom { Left = 0, Up = 1, Down = 2, Right = 3 }

    /// Units that it is drawn further in its strike than its object is; while it is stuck, what feels blows reaches as far.
    public float lunge;

    float reaches;                                              // units of them that are added just now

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
        if (Plays("AfterAttack_Idle")) Reach(lunge);
        controller.ActivateDamageReceiver();
    }

    void Reach(float further)
    {
        if (reaches == further || controller.damageReceiverCollider is not BoxCollider soft) return;
        (soft.size, soft.offset) = (soft.size + new Vector2(further - reaches, 0), soft.offset + new Vector2((further - reaches) / 2, 0));
        reaches = further;
    }

    public override void Exit()
    {
        Reach(0);
        Fight.shrugsOffBlows = false;
        Fight.AttackColliderOff();
        base.Exit();
    }
}
