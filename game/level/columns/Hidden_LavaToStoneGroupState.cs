/// The column of hot clay is hidden in the ground, until it comes out again.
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
