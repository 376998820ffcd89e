/// He strikes the part of the arena that he was told.
public class TailAttackStateV2 : TailStrikeState
{
    public enum AttackType { Left = 0, center = 1, right = 2 }

    /// Whoever stands there is struck so.
    public class AttackTypeAndZone
    {
        public AttackType type;
        public Collider zone;
    }

    AttackStateParam attackParam;

    public override void GetTransitionParam(object param)
    {
        if (param is AttackStateParam given) attackParam = given;
    }

    public override void Enter()
    {
        Show("AttackIndex", attackParam.attackIndex);
        controller.AnimatorCrossFade("Attack", 0.3f);
        base.Enter();
    }

    public override void Exit()
    {
        Fight.attackColliders.attackCol.Enabled = false;
        base.Exit();
    }
}
