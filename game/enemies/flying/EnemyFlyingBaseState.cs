/// A flyer has no weight until it is hit: then it sinks.
public class EnemyFlyingBaseState : EnemyState
{
    public override void Init()
    {
        base.Init();
        StateMachine.Object.Name = nameof(EnemyFlyingBaseState);
    }

    public override void Enter()
    {
        controller.SetIsGrounded(false);
        base.Enter();
    }

    public override void FixedUpdateState()
    {
        base.FixedUpdateState();
        if (IsPlayingTag("Hit")) Body.Velocity = Body.Velocity with { Y = Math.Clamp(Body.Velocity.Y - controller.CustomGravity, -controller.maxSpeedY, controller.maxSpeedY) };
    }
}
