/// The block glows. It has no colliders of its own now: the column as a whole burns heroes.
public class Lava_LavaToStoneItemState : LavaToStoneItemState
{
    bool initDone;

    public override void Enter()
    {
        initDone = false;
        if (lavaItem.myLavaToStoneGroup is { IsSideways: false }) lavaItem.Tag = GroundTags.NoGround;
        base.Enter();
    }

    public override void UpdateState()
    {
        if (lavaItem.wasInit && !initDone)
        {
            initDone = true;
            lavaItem.BecomeLava();
        }
        else if (lavaItem.wasInit) lavaItem.AnimateMaterial(Clock.Delta);
        base.UpdateState();
    }

    public override void ReceiveMessage(Enum enumValue, object value)
    {
        if (enumValue is LavaToStoneItemMessage.Stoned) GoTo(Stoning);
    }
}
