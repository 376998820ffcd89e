/// The column rests in its bed.
public class Hidden_LavaToStoneGroupState : LavaToStoneGroupState
{
    public override void Enter()
    {
        lavaItem.StartAnimation(lavaItem.hiddenDuration);
        lavaItem.RemoveAllCornerTriggers();
        base.Enter();
    }

    public override void FixedUpdateState()
    {
        if (lavaItem.IsAnimationEnded()) GoTo(Initialize);
        base.FixedUpdateState();
    }
}
