/// A flying enemy carries its hero until the hero gets off.
public class EnemyFlyControlledBaseState : EnemyControlledBaseState
{
    const float UprightingRate = 5;                             // how fast it turns upright: share of the tilt a second

    public override void Enter()
    {
        base.Enter();
        controller.AlwaysGrounded = true;
        Show("AlwaysGrounded", true);
        Show("Fly", 1f);
    }

    public override void Exit()
    {
        Show("Fly", 0f);
        base.Exit();
    }

    public override void FixedUpdateState()
    {
        if (!IsIn(StateNames.FlySpecialJump)) controller.SetRotation(Quaternion.Lerp(controller.GetRotation(), Quaternion.Identity, UprightingRate * Clock.Step));
        base.FixedUpdateState();
    }
}
