/// The column is stone: its blocks carry heroes, each by itself.
public class Stoned_LavaToStoneGroupState : LavaToStoneGroupState
{
    bool isOver;

    public override void Enter()
    {
        isOver = false;
        lavaItem.Begin(lavaItem.StoneDuration);
        lavaItem.UpdateCornerTriggerPosition();
        lavaItem.groundCol.Enabled = false;
        base.Enter();
    }

    /// It waits for those of its blocks that are still coming down.
    public override void FixedUpdateState()
    {
        isOver |= lavaItem.IsAnimationEnded();
        if (isOver && !Array.Exists(lavaItem.lavaToStoneItems, static item => item.isFalling)) GoTo(MoveOut);
        base.FixedUpdateState();
    }
}
