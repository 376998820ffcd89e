/// The column is stone, and each of its blocks can carry heroes.
public class Stoned_LavaToStoneGroupState : LavaToStoneGroupState
{
    const float Warning = 1;                        // seconds of trembling before it sinks

    bool isOver, trembles;

    public override void Enter()
    {
        isOver = trembles = false;
        lavaItem.StartAnimation(lavaItem.StoneDuration);
        lavaItem.UpdateCornerTriggerPosition();
        lavaItem.groundCol.Enabled = false;
        base.Enter();
    }

    /// Before sinking, the column waits for its falling blocks.
    public override void FixedUpdateState()
    {
        isOver |= lavaItem.IsAnimationEnded();
        if (!trembles && lavaItem.StoneDuration > 0 && (1 - lavaItem.animationTime) * lavaItem.StoneDuration < Warning) Tremble(true);
        if (isOver && !Array.Exists(lavaItem.lavaToStoneItems, static item => item.isFalling)) GoTo(MoveOut);
        base.FixedUpdateState();
    }

    public override void Exit()
    {
        if (trembles) Tremble(false);
        base.Exit();
    }

    void Tremble(bool on)
    {
        trembles = on;
        foreach (var item in lavaItem.lavaToStoneItems) item.Wobble(on || item.isFalling);
    }
}
