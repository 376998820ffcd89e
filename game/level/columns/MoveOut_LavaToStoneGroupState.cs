/// The column sinks, and takes its riders down.
public class MoveOut_LavaToStoneGroupState : LavaToStoneGroupState
{
    public override void Enter()
    {
        lavaItem.RemoveAllCornerTriggers();
        // Shortens the time to match a shorter way: a column that stopped at 0.5 sinks in 1 second
        // if `moveOutDuration` is 2.
        float share = lavaItem.animationTimeWhenExitMove > 0 ? lavaItem.animationTimeWhenExitMove : 1;
        // Progress runs backwards here, from 1 at the place where the column stopped to 0 in its
        // bed, so it ends once it drops below 0.
        lavaItem.animationTime = 1;
        lavaItem.animationSpeed = lavaItem.moveOutDuration > 0 ? -1 / (lavaItem.moveOutDuration * share) : 0;
        lavaItem.SendScriptEvent("MoveOutEvent");
        lavaItem.isMoveOut = true;
        Sound("GPE_LavaToStone_Column_MoveOut");
        base.Enter();
    }

    public override void FixedUpdateState()
    {
        lavaItem.MoveOutAnimation(Clock.Step);
        if (lavaItem.IsAnimationEnded()) GoTo(Hide);
        base.FixedUpdateState();
    }

    public override void ReceiveMessage(Enum enumValue, object value)
    {
        // Only a column that sinks while still hot can freeze, and only before its progress has
        // fallen to the ratio.
        if (enumValue is LavaToStoneGroupMessage.Stoned && !lavaItem.wasStoned && lavaItem.animationTime > lavaItem.forceMoveInDurationRatio) GoTo(Stoning);
    }

    public override void Exit()
    {
        lavaItem.isMoveOut = false;
        lavaItem.Halt();
        base.Exit();
    }
}
