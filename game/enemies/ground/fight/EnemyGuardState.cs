/// A state in which an enemy parries what comes from the front. When it is over, the enemy strikes back at once.
public abstract class EnemyGuardState : EnemyState
{
    protected float timeBeforeExit;                             // seconds

    public override void Enter()
    {
        Show("Defend", true);
        base.Enter();
    }

    public override void UpdateState()
    {
        if (timeBeforeExit <= 0)
        {
            Fight.nextAttackInstant = true;
            Fight.DropGuard();
            GoTo(StateNames.AfterAttack);
            return;
        }
        timeBeforeExit -= Clock.Delta;
        base.UpdateState();
    }

    // The message comes before the hit lands, so a blow from behind finds the enemy open.
    public override void ReceiveMessage(Enum enumValue, object value)
    {
        if (enumValue is not EnemyStateMachineMessage.HitReceived || value is not Transform attacker || attacker == null) return;
        if (IsBehindGuard(attacker)) GoTo(StateNames.AfterAttack);
        else
        {
            controller.AnimatorPlay("HitDefend");
            OnParry();
        }
    }

    protected virtual bool IsBehindGuard(Transform attacker) => attacker.Tag != "FxCollider" && !Faces(attacker.Position.X);

    protected abstract void OnParry();

    public override void Exit()
    {
        Show("Defend", false);
        base.Exit();
    }
}
