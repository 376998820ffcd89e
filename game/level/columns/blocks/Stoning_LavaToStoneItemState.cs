/// Frost covers the block, which can already carry heroes.
public class Stoning_LavaToStoneItemState : LavaToStoneItemState
{
    public override void Enter()
    {
        lavaItem.isSupportingCornerTrigger = true;
        lavaItem.StartAnimation(LavaToStoneItem.MatTransitionDuration);
        lavaItem.EnableCollidersFromThis(true);
        lavaItem.endMatParams = LavaToStoneItem.matParamsStone;
        base.Enter();
    }

    public override void UpdateState()
    {
        lavaItem.AnimateMaterial(Clock.Delta);
        if (lavaItem.IsAnimationEnded()) GoTo(Stone);
        base.UpdateState();
    }

    public override void Exit()
    {
        lavaItem.AnimateMaterial(Clock.Delta);
        base.Exit();
    }

    public override void ReceiveMessage(Enum enumValue, object value)
    {
        if (enumValue is LavaToStoneItemMessage.hit) GoTo(Exploding);
    }
}
