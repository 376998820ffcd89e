/// The enemy gets up with its hero on its back.
public class EnemyGroundControlledTransition : EnemyState
{
    public float duration = 0.5f;                               // seconds

    float left;

    public override void Enter()
    {
        left = duration;
        base.Enter();
    }

    public override void FixedUpdateState()
    {
        if (left < 0)
        {
            GoTo(StateNames.NormalMovement);
            return;
        }
        left -= Clock.Step;
        base.FixedUpdateState();
    }

    public override void Exit()
    {
        controller.AlwaysGrounded = StateMachine is EnemyFlyControlledStateMachine;
        Show("AlwaysGrounded", controller.AlwaysGrounded);
        EventManager.SendMessage(CustomMessage.RefreshPlayerList);
        EventManager.SendMessage(CustomMessage.PlayerSpawned);
        base.Exit();
    }
}
