/// The block bursts.
public class Destroying_LavaToStoneItemState : LavaToStoneItemState
{
    public override void Enter()
    {
        lavaItem.Burst();
        lavaItem.animationTime = 0;
        base.Enter();
    }

    public override void UpdateState()
    {
        if (lavaItem.IsAnimationEnded()) GoTo(Hide);
        base.UpdateState();
    }
}
