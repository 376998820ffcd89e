/// The block is stone, as long as the one below it stands.
public class Stone_LavaToStoneItemState : LavaToStoneItemState
{
    public override void Enter()
    {
        lavaItem.StartAnimation(LavaToStoneItem.MatTransitionDuration);
        lavaItem.EnableCollidersFromThis(true);
        lavaItem.endMatParams = LavaToStoneItem.matParamsStone;
        base.Enter();
    }

    public override void UpdateState()
    {
        if (lavaItem.IsParentNotlinked()) GoTo(Falling);
        base.UpdateState();
    }

    public override void ReceiveMessage(Enum enumValue, object value)
    {
        if (enumValue is LavaToStoneItemMessage.hit) GoTo(Exploding);
    }
}
