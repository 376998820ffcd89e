/// The block has lost its support and wobbles before it bursts. The one on top of it will follow.
public class Falling_LavaToStoneItemState : LavaToStoneItemState
{
    public override void Enter()
    {
        lavaItem.isFalling = true;
        lavaItem.isLinkedToTheRoot = false;
        lavaItem.Wobble(true);
        lavaItem.StartAnimation(lavaItem.fallingDuration);
        lavaItem.Tag = SceneObject.Untagged;
        if (lavaItem.myLavaToStoneGroup.isMoveOut) GoTo(Exploding);
        base.Enter();
    }

    public override void UpdateState()
    {
        if (lavaItem.IsAnimationEnded()) GoTo(Exploding);
        base.UpdateState();
    }

    public override void Exit()
    {
        lavaItem.isFalling = false;
        lavaItem.Wobble(false);
        base.Exit();
    }

    public override void ReceiveMessage(Enum enumValue, object value)
    {
        if (enumValue is LavaToStoneItemMessage.hit) GoTo(Exploding);
    }
}
