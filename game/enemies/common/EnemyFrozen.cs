/// The enemy is frozen stiff, and any blow shatters it. Left alone, it thaws and is as well as before.
public class EnemyFrozen : EnemyState
{
    const float FreezeTime = 5;                                 // seconds

    float freezeDuration, lastLife;

    public override void Enter()
    {
        (freezeDuration, lastLife) = (FreezeTime, controller.HealthManager.CurrentLife);
        controller.ResetTarget();
        controller.FreezeAnimation(false);
        controller.HealthManager.SetLifeTo(1);
        base.Enter();
    }

    public override void FixedUpdateState()
    {
        freezeDuration -= Clock.Step;
        if (freezeDuration <= 0) GoTo(StateNames.NormalMovement);
        else base.FixedUpdateState();
    }

    public override void Exit()
    {
        if (!controller.IsDead && controller.HealthManager.CurrentLife > 0) controller.HealthManager.SetLifeTo(lastLife);
        controller.UnFreezeAnimation();
        base.Exit();
    }
}
