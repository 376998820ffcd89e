using Tavik.Visual;

/// Stops all updates and the animation of a sleeping enemy while it is off screen, to save time.
public class SleepsUnseen : RestsUnseen
{
    AI2DController controller;

    public override void OnWake() => controller = Get<AI2DController>();

    protected override bool IsStill => base.IsStill && controller.IsIn(StateNames.WaitForTrigger) && controller.IsAnimatorStateWithNameActive(EnemyWaitForTrigger.Sleep);

    /// Call this first when you wake an enemy.
    public static void Wake(Custom2DController enemy)
    {
        if (enemy.Get<SleepsUnseen>().Is(out var sleeper)) sleeper.WakeUp();
    }
}
