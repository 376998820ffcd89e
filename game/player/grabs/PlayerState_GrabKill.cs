/// The hero finishes the enemy that he holds. This state is entered with the enemy's transform.
public class PlayerState_GrabKill : PlayerState
{
    Transform target;

    public override void GetTransitionParam(object param)
    {
        // Any other parameter leaves the target as it was; without a target, the clip still plays
        // but nobody is killed.
        if (param is Transform held) target = held;
    }

    public override void Enter()
    {
        if (target != null && target.GetBelow<Custom2DController>(true).Is(out var held) && held.Animator != null) held.Animator.SetBool("Grabbed_Kill", true);
        Show("Grab_Kill", true);
        base.Enter();
    }

    public override void ReceiveMessage(Enum enumValue, object value)
    {
        if (enumValue is PlayerStateMachineMessage.grabOFF) Finish();
    }

    public override void Exit()
    {
        // If the state ends before the clip sends grabOFF, the enemy still dies here.
        Finish();
        Show("Grab_Kill", false);
        base.Exit();
    }

    void Finish()
    {
        // Finish can run twice, on the message and on Exit. The first run clears the target, so
        // the second does nothing.
        if (target == null) return;
        target.SetParent(null);
        if (target.Get<AI2DController>().Is(out var enemy)) enemy.Death(playerStatemachine.Object);
        target = null;
    }
}
