/// It carries its hero through the air, until he has enough.
public class EnemyFlyControlledBaseState : EnemyControlledBaseState
{
    const float Righting = 5;                                   // shares of the way a second

    public override void Enter()
    {
        base.Enter();
        controller.AlwaysGrounded = true;
        Show("AlwaysGrounded", true);
    }

    public override void FixedUpdateState()
    {
        if (!Is(StateNames.FlySpecialJump)) controller.SetRotation(Quaternion.Lerp(controller.GetRotation(), Quaternion.Identity, Righting * Clock.Step));
        base.FixedUpdateState();
    }
}
