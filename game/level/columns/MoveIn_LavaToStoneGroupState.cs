/// The column comes out by its own length.
public class MoveIn_LavaToStoneGroupState : LavaToStoneGroupState
{
    public override void Enter()
    {
        lavaItem.StartAnimation(lavaItem.moveInDuration);
        lavaItem.startPosition = lavaItem.Transform.Position.Flat();
        // The way follows the column's rotation: 4 blocks at an angle of 90 move 40 units to the
        // left.
        lavaItem.finalPosition = lavaItem.startPosition + new Vector2(0, lavaItem.columnSizeY).Rotate(lavaItem.Transform.Angle);
        Sound("GPE_LavaToStone_Column_MoveIn");
        base.Enter();
    }

    public override void FixedUpdateState()
    {
        lavaItem.MoveInAnimation(Clock.Step);
        if (lavaItem.IsAnimationEnded()) GoTo(WaitHot);
        base.FixedUpdateState();
    }

    public override void ReceiveMessage(Enum enumValue, object value)
    {
        // With a duration of 2 and a ratio of 0.2, cold air has no effect during the first 0.4
        // seconds.
        if (enumValue is LavaToStoneGroupMessage.Stoned && lavaItem.animationTime > lavaItem.forceMoveInDurationRatio) GoTo(Stoning);
    }

    public override void Exit()
    {
        // Records how far the column came, which `MoveOut` needs for its starting point and its
        // duration.
        lavaItem.Halt();
        base.Exit();
    }
}
