/// The block is hidden until the column comes out again.
public class Hidden_LavaToStoneItemState : LavaToStoneItemState
{
    public override void Enter()
    {
        lavaItem.animationTime = 0;
        lavaItem.endMatParams = LavaToStoneItem.matParamsHide;
        base.Enter();
    }
}
