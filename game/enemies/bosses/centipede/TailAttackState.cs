/// The tail's strike. Until the tail is stuck, heroes' blows don't hurt it; only thrown things do.
public class TailAttackState : TailStrikeState
{
    /// The side from which the tail comes. The numbers match the types of attack sets.
    public enum AttackFrom { Left = 0, Up = 1, Down = 2, Right = 3 }

    /// When the tail strikes, its picture reaches this many units farther than its object.
    /// While the tail is stuck, the part that feels blows is made longer by the same length.
    public float lungeLength;

    float addedReach;                                           // units by which the part that feels blows is longer now

    EnemyGroundStateMachine_Boss_Centipede_Tail Machine => (EnemyGroundStateMachine_Boss_Centipede_Tail)StateMachine;

    public override void Enter()
    {
        Fight.AttackColliderOn(false, false);
        Fight.shrugsOffBlows = true;
        controller.Animator.SetTrigger("PerformAttack");
        Machine.ShowFace("Attack");
        base.Enter();
    }

    // When the fight changes to its next step, nothing can hurt the tail until it has fallen down.
    // Now blows must hurt it again: this is the best moment to strike.
    protected override void OnStuck()
    {
        Fight.shrugsOffBlows = false;
        Switch(Machine.landingMark, false);
        if (IsPlaying("AfterAttack_Idle")) SetAddedReach(lungeLength);
        controller.ActivateDamageReceiver();
    }

    void SetAddedReach(float further)
    {
        if (addedReach == further || controller.damageReceiverCollider is not BoxCollider soft) return;
        (soft.size, soft.offset) = (soft.size + new Vector2(further - addedReach, 0), soft.offset + new Vector2((further - addedReach) / 2, 0));
        addedReach = further;
    }

    public override void Exit()
    {
        SetAddedReach(0);
        Fight.shrugsOffBlows = false;
        Fight.AttackColliderOff();
        base.Exit();
    }
}
