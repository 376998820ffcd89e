/// The column stands and glows.
public class WaitHot_LavaToStoneGroupState : LavaToStoneGroupState
{
    public override void Enter()
    {
        lavaItem.StartAnimation(lavaItem.waitHotDuration);
        base.Enter();
    }

    public override void FixedUpdateState()
    {
        if (lavaItem.IsAnimationEnded()) GoTo(MoveOut);
        base.FixedUpdateState();
    }

    public override void ReceiveMessage(Enum enumValue, object value)
    {
        if (enumValue is LavaToStoneGroupMessage.Stoned) GoTo(Stoning);
    }

    public override void Exit()
    {
        lavaItem.mainRigidbody2D.Velocity = Vector2.Zero;
        base.Exit();
    }
}
