/// Nothing is there until the column comes out anew.
public class Hidden_LavaToStoneItemState : LavaToStoneItemState
{
    public override void Enter()
    {
        lavaItem.animationTime = 0;
        lavaItem.endMatParams = LavaToStoneItem.matParamsHide;
        base.Enter();
    }
}
